import { settings } from '../../api/settings';
import { State } from '../../store/state';
import { kits } from '../kits';

/** The key for a country, whichever way it is written; nothing where the loyalty scheme isn't offered. */
export const loyaltyKeyOf = (country = ''): string | undefined =>
  new Map(Object.entries(settings.loyaltyKeys)).get(country.toLowerCase()) || undefined;

/**
 * Whether the loyalty scheme takes the place of the app's own invitations. Not before its page can open: a build may
 * lack the kit or the country's key.
 */
export const isLoyaltyOffered = (): boolean => State.isGameBallEnabled() && kits.loyalty.hasKey();
