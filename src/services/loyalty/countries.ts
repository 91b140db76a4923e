import { settings } from '../../api/settings';
import { State } from '../../store/state';
import { kits } from '../kits';

/** The key for a country code, in upper or lower case; undefined where the loyalty scheme isn't offered. */
export const loyaltyKeyOf = (country = ''): string | undefined =>
  new Map(Object.entries(settings.loyaltyKeys)).get(country.toLowerCase()) || undefined;

/**
 * Whether the loyalty scheme replaces the app's own invitations. Only if its page can open: the build may lack the kit
 * or the country's key.
 */
export const isLoyaltyOffered = (): boolean => State.isGameBallEnabled() && kits.loyalty.hasKey();
