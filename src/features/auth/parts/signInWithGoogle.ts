import { GOOGLE_FAILURES, type GoogleAccount } from '../../../services/accountKits';
import { kits } from '../../../services/kits';

/**
 * Who the user is for Google: the account for `googleLogin` and `googleRegister`. Rejects with the kit's failure;
 * `googleFailure` tells which one it is.
 */
export async function signInWithGoogle(): Promise<GoogleAccount> {
  kits.google.configure();
  // The sign-in below fails in its own way without them.
  kits.google.hasPlayServices().catch(() => undefined);
  return (await kits.google.signIn()).user;
}

export type GoogleFailure = keyof typeof GOOGLE_FAILURES | 'other';

export function googleFailure(reason: unknown): GoogleFailure {
  const code = (reason as { code?: unknown } | undefined)?.code;
  const kinds = Object.keys(GOOGLE_FAILURES) as (keyof typeof GOOGLE_FAILURES)[];
  return kinds.find((kind) => GOOGLE_FAILURES[kind] === code) ?? 'other';
}
