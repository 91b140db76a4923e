import { describeFailure } from '../../api/describeFailure';
import { translate } from '../../i18n';
import { device } from '../../platform/device';
import { SignInFailure } from '../../platform/signInFailure';
import { services } from '../../runtime/services';
import type { TwitterAccount } from '../../services/accountKits';
import { kits } from '../../services/kits';
import { error, refresh } from '../../store/actions';
import { type AppleProfile, type Profile, whyNoAccount } from '../../store/actions/accountKits';
import { failures } from '../../store/failures';
import { root } from '../../store/root';
import { rememberAttempt } from './attempt';
import { requestAppleCredentials } from './parts';

function textFor(reason: unknown, cancelled: string, other: string): string {
  switch (reason instanceof SignInFailure && reason.kind) {
    case 'cancelled':
      return cancelled;
    case 'noServices':
      return translate('Signin.noServices');
    case 'blocked':
      return translate('Signin.blocked', true);
    case 'noConnection':
      return failures.noConnection;
    default:
      return whyNoAccount(reason, other);
  }
}

/**
 * Asks another company who the user is, and passes the account to `goOn`. Otherwise the store gets the text for the
 * failure: `other` if none fits better, and none if the user cancels without a text for that. Call this after the start
 * of the attempt.
 */
async function ask<Account>(
  signIn: () => Promise<Account>,
  goOn: (account: Account) => void,
  { cancelled = '', other }: { cancelled?: string; other: string },
): Promise<void> {
  // Browsers don't tell when the user closes the company's page, so their screen has to stay free.
  const isBusy = !device.isBrowser;
  root.dispatch(isBusy ? { type: 'Busy' } : refresh());
  // The user may leave the screen, or sign in by other means, and answer the company's page much later.
  const stillCounts = rememberAttempt();
  let end: () => void;
  try {
    const account = await signIn();
    end = () => goOn(account);
  } catch (reason) {
    services.SentryManager.logInfo('Another company has signed nobody in', describeFailure(reason));
    const text = textFor(reason, cancelled, other);
    end = () => root.dispatch(text ? error(text) : refresh());
  }
  if (stillCounts()) end();
  else if (isBusy) root.dispatch(refresh());
}

async function askGoogle(): Promise<Profile> {
  const { user, idToken } = await kits.google.signIn();
  return { ...user, subjectToken: idToken };
}

export const withGoogle = (goOn: (account: Profile) => void, cancelled?: string) =>
  ask(askGoogle, goOn, { cancelled, other: translate('general.error') });

export const withApple = (goOn: (account: AppleProfile) => void, cancelled?: string) =>
  ask(requestAppleCredentials, goOn, { cancelled, other: failures.apple });

export const withTwitter = (goOn: (account: TwitterAccount) => void) =>
  ask(kits.twitter.logIn, goOn, { cancelled: failures.twitter, other: failures.twitter });
