import type { AppleCredential } from '../../../services/accountKits';
import { kits } from '../../../services/kits';
import type { AppleProfile } from '../../../store/actions/accountKits';
import { getDataFromLocalStorage, setDataToLocalStorage } from '../../../store/localStorage';

/**
 * Storage key of the first Apple account on this phone. Apple gives e-mail address and name only at an account's first
 * sign-in.
 */
const STORED = 'APPLE_ID';

function nameOf({ fullName }: AppleCredential): string {
  const { givenName, familyName } = fullName ?? {};
  if (!givenName) return '';
  return familyName ? `${givenName} ${familyName}` : givenName;
}

const constructAppleUserObject = (credential: AppleCredential): AppleProfile => ({
  user: credential.user,
  email: credential.email || '',
  name: nameOf(credential),
  subjectToken: credential.identityToken,
});

/** Rejects if the user cancels or Apple fails. */
export async function requestAppleCredentials(): Promise<AppleProfile> {
  const credential = await kits.apple.signIn();
  const { user, email, fullName } = credential;
  // Undefined if it can't be read: then it must not be overwritten.
  const stored = await getDataFromLocalStorage<AppleCredential>(STORED).catch(() => undefined);
  if (stored === null) {
    const { givenName, familyName } = fullName ?? {};
    const first = { user, email, fullName: { givenName, familyName } };
    // On a full phone, the sign-in works all the same.
    await setDataToLocalStorage(STORED, first).catch(() => undefined);
  }
  const isKnown = stored?.email && stored.user === user && !email;
  return constructAppleUserObject(isKnown ? { ...credential, ...stored } : credential);
}

/** Null without an account, undefined if Apple can't tell. */
export async function isAppleUserAuthorized(
  credential?: Pick<AppleCredential, 'user'> | null,
): Promise<boolean | null | undefined> {
  if (!credential?.user) return null;
  try {
    return (await kits.apple.getCredentialState(credential.user)) === 'authorized';
  } catch (error) {
    if (__DEV__) console.warn(error);
    return undefined;
  }
}
