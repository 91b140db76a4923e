import { translate } from '../../i18n';
import type { GoogleAccount, TwitterAccount } from '../../services/accountKits';
import { error } from '../../store/actions';
import { failures } from '../../store/failures';
import { root } from '../../store/root';
import { type GoogleFailure, googleFailure, signInWithGoogle, TwitterManager } from './parts';

type Words = string | ((reason: unknown) => string);

/**
 * Signs in with Google and passes the account to `goOn`. `words` has the error texts by kind of failure. An unexpected
 * failure always shows one, the others only if they have a text.
 */
export async function withGoogle(
  goOn: (account: GoogleAccount) => void,
  words: Partial<Record<GoogleFailure, Words>> = {},
): Promise<void> {
  let account: GoogleAccount;
  try {
    account = await signInWithGoogle();
  } catch (reason) {
    const failure = googleFailure(reason);
    const say = words[failure];
    const text =
      (typeof say === 'function' ? say(reason) : say) || (failure === 'other' && translate('general.error'));
    if (text) root.dispatch(error(text));
    return;
  }
  goOn(account);
}

export async function withTwitter(goOn: (account: TwitterAccount) => void): Promise<void> {
  let account: TwitterAccount;
  try {
    TwitterManager.init();
    account = await TwitterManager.logIn();
  } catch {
    root.dispatch(error(failures.twitter));
    return;
  }
  goOn(account);
}
