import { path } from '../../api/paths';
import { settings } from '../../api/settings';
import { HttpClient } from '../../platform/http';
import { runtime } from '../../runtime/values';
import type { Shared } from '../sharing';
import type { LoyaltyPlayer } from './player';

/** What the service answers to a registration. */
export interface LoyaltyAccount {
  balance?: { pointsBalance?: number };
}

/** The loyalty service's own client: its requests and the page that it shows the player. */
export interface LoyaltyKit {
  init(key: string, language: 'ar' | 'en'): void;
  /** Without one there is no page to show. */
  hasKey(): boolean;
  /** From now on the widget and the events belong to this player. */
  registerPlayer(player: LoyaltyPlayer): Promise<LoyaltyAccount | undefined>;
  /** The event's properties under its name. */
  sendEvent(event: Record<string, Shared>): Promise<void>;
  /** Shows the player's page over the app. */
  openProfile(): void;
}

/** While a build lacks the kit, the scheme is off; the stand-in service plays it for those who try the app. */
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
