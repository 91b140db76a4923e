import { settings } from '../api/settings';
import { device } from '../platform/device';
import type { Kits } from './kits';

type AccountKits = Partial<Pick<Kits, 'apple' | 'facebook' | 'google' | 'twitter'>>;

const { google, facebook, twitter } = settings.accounts;
const isIPhone = device.platform === 'ios';

function connected(): AccountKits {
  const kits: AccountKits = {};
  if (isIPhone) {
    const load = () => import('../platform/appleSignIn');
    kits.apple = {
      signIn: async () => (await load()).signIn(),
      getCredentialState: async (user) => (await load()).getCredentialState(user),
    };
  }
  if (google.webClientId && (google.iosClientId || !isIPhone))
    kits.google = { signIn: async () => (await import('../platform/googleSignIn')).signIn(google) };
  if (facebook) {
    const load = () => import('../platform/facebookSignIn');
    kits.facebook = {
      logIn: async (permissions) => (await load()).logIn(permissions),
      logOut: async () => (await load()).logOut(),
      getAccessToken: async () => (await load()).getAccessToken(),
      request: async (path) => (await load()).request(path),
    };
  }
  if (twitter)
    kits.twitter = { logIn: async () => (await import('../platform/twitterSignIn')).signIn(twitter) };
  return kits;
}

/**
 * The sign-in kits of the companies that know this build. Each loads when somebody signs in with it. The stand-in
 * service has test accounts instead.
 */
export const phoneAccounts: AccountKits = settings.isStandIn ? {} : connected();
