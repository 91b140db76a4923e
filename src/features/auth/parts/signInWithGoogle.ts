import { GOOGLE_FAILURES, type GoogleAccount } from '../../../services/accountKits';
import { kits } from '../../../services/kits';

/**
 * Resolves with the account for `googleLogin` and `googleRegister`. Rejects with the kit's error, see `googleFailure`.
 */
export async function signInWithGoogle(): Promise<GoogleAccount> {
  kits.google.configure();
  // Not awaited: without the Play services the sign-in below fails with an error of its own.
  kits.google.hasPlayServices().catch(() => undefined);
  return (await kits.google.signIn()).user;
}

export type GoogleFailure = keyof typeof GOOGLE_FAILURES | 'other';

export function googleFailure(reason: unknown): GoogleFailure {
  const code = (reason as { code?: unknown } | undefined)?.code;
  const kinds = Object.keys(GOOGLE_FAILURES) as (keyof typeof GOOGLE_FAILURES)[];
  return kinds.find((kind) => GOOGLE_FAILURES[kind] === code) ?? 'other';
}
