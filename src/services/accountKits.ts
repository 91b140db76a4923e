import { settings } from '../api/settings';
import type { FacebookKit } from './kits';

/** What a company gives for the service to check who its user is. Never stored or logged. Test accounts have none. */
type Proof = string | null;

export interface GoogleAccount {
  id: string;
  email?: string | null;
  name?: string | null;
}

/** These kits reject with a `SignInFailure` if the user cancels. */
export interface GoogleKit {
  signIn(): Promise<{ user: GoogleAccount; idToken?: Proof }>;
}

/** Apple gives e-mail address and name only at the first sign-in of an account. */
export interface AppleCredential {
  user: string;
  email?: string | null;
  fullName?: { givenName?: string | null; familyName?: string | null } | null;
  identityToken?: Proof;
}

export interface AppleKit {
  /** Has to request the e-mail address and the full name: Apple gives neither unasked. */
  signIn(): Promise<AppleCredential>;
  getCredentialState(user: string): Promise<'authorized' | 'revoked' | 'notFound' | 'transferred'>;
}

export interface TwitterAccount {
  userID: string;
  userName?: string | null;
  email?: string | null;
  subjectToken?: Proof;
}

export interface TwitterKit {
  logIn(): Promise<TwitterAccount>;
}

/**
 * Stands in for a missing sign-in kit. It fails, unless the app talks to the stand-in service: then the tester chooses
 * one of its test accounts.
 */
async function ask(maker: string) {
  if (!settings.isStandIn) throw new Error(`${maker} is not connected`);
  return (await import('./testAccounts')).chooseAccount(maker);
}

export const quietGoogle: GoogleKit = {
  signIn: async () => ({ user: await ask('Google') }),
};

export const quietApple: AppleKit = {
  async signIn() {
    const { id, email, name } = await ask('Apple');
    const [givenName, familyName] = name.split(' ');
    return { user: id, email, fullName: { givenName, familyName } };
  },
  getCredentialState: async () => 'notFound',
};

export const quietTwitter: TwitterKit = {
  async logIn() {
    const { id, email, name } = await ask('Twitter');
    return { userID: id, userName: name, email };
  },
};

let facebookAccount: unknown;

export const quietFacebook: FacebookKit = {
  async logIn() {
    facebookAccount = await ask('Facebook');
    return {};
  },
  logOut: async () => undefined,
  getAccessToken: async () => undefined,
  request: async () => facebookAccount ?? Promise.reject(new Error('Facebook is not connected')),
};
