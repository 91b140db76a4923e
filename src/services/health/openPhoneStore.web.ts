import { settings } from '../../api/settings';
import { androidFormats, inOurUnits, type PhoneStore } from './formats';

/** Browsers have no health store. With the stand-in service there is a scripted one to try out and test steps. */
export async function openPhoneStore(): Promise<PhoneStore | undefined> {
  if (!settings.isStandIn) return undefined;
  return inOurUnits((await import('./scriptedStore')).scriptedStore, androidFormats);
}
