import { sleep } from '../../helpers/asyncSteps';
import { toEnDigit, translate } from '../../i18n';
import { sendOTP } from '../../store/actions';
import { root } from '../../store/root';
import type { ScreenNavigation } from '../../widgets/screen';
import type { CodeUse } from './codeUses';

/** Lets the busy overlay go before the next screen comes. */
const PAUSE_SECONDS = 0.35;

/** Has a code sent to a number. Resolves whether it went out. */
export async function sendCode(mobile: string): Promise<boolean> {
  root.dispatch({ type: 'Busy' });
  const answer = await sendOTP(mobile).catch(() => undefined);
  root.dispatch({ type: 'Refresh' });
  return answer?.status === true;
}

export async function showCodeScreen(
  navigation: ScreenNavigation,
  mobile: string,
  use: CodeUse & { from?: string },
): Promise<void> {
  await sleep(PAUSE_SECONDS);
  navigation.navigate('OtpScreen', { ...use, mobile });
}

/**
 * What the number's button does on the sign-in and sign-up screens: has a code sent to the number and opens the
 * screen that takes it. A failure stands in the store's error text.
 */
export async function openCodeScreen(
  navigation: ScreenNavigation,
  number: string | null,
  use: CodeUse & { from: string },
): Promise<void> {
  const mobile = toEnDigit(number ?? '');
  if (await sendCode(mobile)) await showCodeScreen(navigation, mobile, use);
  else root.dispatch({ type: 'Error', data: translate('general.error') });
}
