import { isSignupScreenOrderAfter } from '../../../helpers/signUpOrder';
import { newUserLogin, subMatchAndChange } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { resetTo, type ScreenNavigation } from '../../../widgets/screen';
import type { SignUpParams } from '../routes';

/**
 * Called after every kind of sign-up. Finds the program for the answers so far and opens the next screen. That replaces
 * all open screens, so that the user can't go back to the sign-up.
 */
export function welcomeNewAccount(
  navigation: ScreenNavigation,
  { profile, message, result, flow }: SignUpParams,
): void {
  // A copy, because `subMatchAndChange` adds days that the user hasn't chosen.
  root.dispatch(subMatchAndChange({ ...State.getUserInfo() }));
  if (isSignupScreenOrderAfter()) resetTo(navigation, 'Prepare', { message, result, flow });
  else resetTo(navigation, 'Chat', { profile });
  root.dispatch(newUserLogin(true));
}
