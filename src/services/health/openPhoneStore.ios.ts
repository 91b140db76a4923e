import { appleFormats, inOurUnits, type PhoneStore } from './formats';

export const openPhoneStore = async (): Promise<PhoneStore | undefined> =>
  inOurUnits((await import('../../platform/appleHealth')).appleHealth, appleFormats);
