import { settings } from '../api/settings';
import type { FacebookKit } from './kits';

export interface GoogleAccount {
  id: string;
  email?: string | null;
  name?: string | null;
}

/** The `code` of an expected rejection. Any other rejection is an unexpected failure. */
export const GOOGLE_FAILURES = {
  cancelled: 'SIGN_IN_CANCELLED',
  inProgress: 'IN_PROGRESS',
  noServices: 'PLAY_SERVICES_NOT_AVAILABLE',
} as const;

export interface GoogleKit {
  configure(): void;
  hasPlayServices(): Promise<unknown>;
  signIn(): Promise<{ user: GoogleAccount }>;
}

/** Apple gives e-mail address and name only at the first sign-in of an account. */
export interface AppleCredential {
  user: string;
  email?: string | null;
  fullName?: { givenName?: string | null; familyName?: string | null } | null;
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
}

export interface TwitterKit {
  init(consumerKey: string, consumerSecret: string): void;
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
  configure: () => undefined,
  hasPlayServices: async () => true,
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
  init: () => undefined,
  async logIn() {
    const { id, email, name } = await ask('Twitter');
    return { userID: id, userName: name, email };
  },
};

let facebookAccount: unknown;

export const quietFacebook: FacebookKit = {
  start: () => undefined,
  setAdvertiserTracking: () => undefined,
  async logIn() {
    facebookAccount = await ask('Facebook');
    return {};
  },
  logOut: () => undefined,
  getAccessToken: async () => undefined,
  request: async () => facebookAccount ?? Promise.reject(new Error('Facebook is not connected')),
};
