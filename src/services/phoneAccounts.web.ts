import { settings } from '../api/settings';
import { signIn } from '../platform/googleSignIn';

const { google } = settings.accounts;

/** Only Google's: Apple and Facebook want code of their own in the page, and Twitter answers no requests of browsers. */
export const phoneAccounts =
  settings.isStandIn || !google.webClientId ? {} : { google: { signIn: () => signIn(google) } };
