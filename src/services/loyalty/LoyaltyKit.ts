import type { LoyaltyPlayer } from './player';

/** The loyalty service's own client: its requests and the page that it shows the player. */
export interface LoyaltyKit {
  init(key: string, language: 'ar' | 'en'): void;
  hasKey(): boolean;
  /** From now on the widget and the events belong to this player. */
  registerPlayer(player: LoyaltyPlayer): Promise<{ balance?: { pointsBalance?: number } } | undefined>;
  /** The event's properties under its name. */
  sendEvent(event: Record<string, Record<string, unknown>>): Promise<void>;
  /** Shows the player's page over the app. */
  openProfile(): void;
}

export const quietLoyalty: LoyaltyKit = {
  init: () => undefined,
  hasKey: () => false,
  registerPlayer: async () => undefined,
  sendEvent: async () => undefined,
  openProfile: () => undefined,
};
