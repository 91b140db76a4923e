import { androidFormats, inOurUnits, type PhoneStore } from './formats';

/** The health store of this phone, if it has one; its code is loaded when first needed. */
export const openPhoneStore = async (): Promise<PhoneStore | undefined> =>
  inOurUnits((await import('../../platform/healthConnect')).healthConnect, androidFormats);
