import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { SignInFailure } from './signInFailure';

/** By the codes of Google's services on Android. */
const KINDS: Record<string, SignInFailure['kind']> = {
  PLAY_SERVICES_NOT_AVAILABLE: 'noServices',
  '7': 'noConnection',
};

export async function signIn(ids: { webClientId: string; iosClientId?: string }) {
  try {
    GoogleSignin.configure(ids);
    // Also offers to install or update them.
    await GoogleSignin.hasPlayServices();
    const { data } = await GoogleSignin.signIn();
    // Otherwise the kit would store the account's tokens, and Android take the same account next time without asking.
    if (data) await GoogleSignin.signOut().catch(() => undefined);
    if (data) return data;
  } catch (reason) {
    const kind = KINDS[(reason as { code?: string }).code ?? ''];
    throw kind ? new SignInFailure(kind) : reason;
  }
  throw new SignInFailure('cancelled');
}
