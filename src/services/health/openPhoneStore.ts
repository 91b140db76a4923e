import { androidFormats, inOurUnits, type PhoneStore } from './formats';

export const openPhoneStore = async (): Promise<PhoneStore | undefined> =>
  inOurUnits((await import('../../platform/healthConnect')).healthConnect, androidFormats);
