import { path } from '../../api/paths';
import { settings } from '../../api/settings';
import { HttpClient } from '../../platform/http';
import { runtime } from '../../runtime/values';
import type { Shared } from '../sharing';
import type { LoyaltyPlayer } from './player';

export interface LoyaltyAccount {
  balance?: { pointsBalance?: number };
}

export interface LoyaltyKit {
  init(key: string, language: 'ar' | 'en'): void;
  /** Without a key there is no page to show. */
  hasKey(): boolean;
  /** From then on, the page and all events belong to this player. */
  registerPlayer(player: LoyaltyPlayer): Promise<LoyaltyAccount | undefined>;
  /** One event, as `{ [name]: properties }`. */
  sendEvent(event: Record<string, Shared>): Promise<void>;
  openProfile(): void;
}

/**
 * Used while a build lacks the kit. Loyalty is off then, except with the stand-in service, which has a page for
 * testing.
 */
export function createQuietLoyalty(): LoyaltyKit {
  let key = '';
  let player = '';
  const page = () => settings.service + path`/loyalty/${player}`;
  return {
    init(given) {
      if (settings.isStandIn) key = given;
    },
    hasKey: () => key !== '',
    async registerPlayer(record) {
      player = record.playerUniqueId;
      return (await new HttpClient().post<LoyaltyAccount>(page(), { json: record })).data;
    },
    async sendEvent(event) {
      if (player) await new HttpClient().post(`${page()}/events`, { json: event });
    },
    openProfile: () => runtime.navigationRef?.navigate('Browser', { url: page() }),
  };
}
