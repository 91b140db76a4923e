import { Cache } from '../../api/Cache';
import type { User } from '../../api/records';
import { parseName } from '../../helpers/texts';
import { date } from '../../platform/dates';
import { runtime } from '../../runtime/values';
import { State } from '../../store/state';
import type { Shared } from '../sharing';
import { emailOf } from '../UserTraits';

export const loyaltyLanguage = (): 'ar' | 'en' => (State.isArabicLang() ? 'ar' : 'en');

export function playerOf(user: User, custom: Shared<string>) {
  const { info = {} } = user;
  const test = Cache.getEnv() === 'stage' ? 'TEST-' : '';
  const mobile = String(info.mobile || user.phone || '');
  return {
    playerUniqueId: `CU-${test}${user.id}`,
    playerTypeId: 1,
    deviceToken: State.getDeviceToken() || '',
    referrerCode: runtime.GBReferral || State.getGBReferral() || null,
    playerAttributes: {
      ...parseName(info.name),
      country: State.getStartUpProperty('ipcountry') || null,
      preferredLanguage: loyaltyLanguage(),
      displayName: info.name || '',
      email: emailOf(user),
      gender: info.gender === 'male' ? 'M' : 'F',
      mobileNumber: mobile,
      mobile,
      joinDate: user.createdAt ? date(user.createdAt).toISOString() : null,
      custom,
    },
  };
}
export type LoyaltyPlayer = ReturnType<typeof playerOf>;
