import { isSignupScreenOrderAfter } from '../../../helpers/signUpOrder';
import { newUserLogin, subMatchAndChange } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { resetTo, type ScreenNavigation } from '../../../widgets/screen';
import type { SignUpParams } from '../routes';

/**
 * The same for every way to sign up: the program for the answers so far, then the next screen in place of all that
 * are open, since nobody goes back to signing up with an account.
 */
export function welcomeNewAccount(
  navigation: ScreenNavigation,
  { profile, message, result, flow }: SignUpParams,
): void {
  // A copy: the creator writes days into it that nobody has chosen.
  root.dispatch(subMatchAndChange({ ...State.getUserInfo() }));
  if (isSignupScreenOrderAfter()) resetTo(navigation, 'Prepare', { message, result, flow });
  else resetTo(navigation, 'Chat', { profile });
  root.dispatch(newUserLogin(true));
}
