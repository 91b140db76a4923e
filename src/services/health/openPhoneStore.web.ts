import { settings } from '../../api/settings';
import { androidFormats, inOurUnits, type PhoneStore } from './formats';

/** A browser has no health store; the stand-in service plays one, so that steps can be tried and tested. */
export async function openPhoneStore(): Promise<PhoneStore | undefined> {
  if (!settings.isStandIn) return undefined;
  return inOurUnits((await import('./scriptedStore')).scriptedStore, androidFormats);
}
