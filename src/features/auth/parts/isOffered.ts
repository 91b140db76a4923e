import { settings } from '../../../api/settings';
import { device } from '../../../platform/device';
import { services } from '../../../runtime/services';
import { phoneAccounts } from '../../../services/phoneAccounts';
import type { SocialNetwork } from './AuthButton';

/** Whether the user can sign in with the network here. The stand-in service has test accounts of all. */
export function isOffered(network: SocialNetwork): boolean {
  if (network === 'google' && services.hasHMS()) return false;
  if (network === 'apple' && device.platform !== 'ios') return false;
  return settings.isStandIn || network in phoneAccounts;
}
