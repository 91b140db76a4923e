import { sleep } from '../../helpers/asyncSteps';
import { toEnDigit, translate } from '../../i18n';
import { sendOTP } from '../../store/actions';
import { root } from '../../store/root';
import type { ScreenNavigation } from '../../widgets/screen';
import type { CodeUse } from './codeUses';

/** Lets the busy overlay close before the next screen opens. */
const PAUSE_SECONDS = 0.35;

/** Resolves whether the code was sent. */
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
 * For the button below the number on the sign-in and sign-up screens: has a code sent and opens the screen that takes
 * it. After a failure the store has the error text.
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
