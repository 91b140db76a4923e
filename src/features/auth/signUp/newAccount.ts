import type { TrainerProfile } from '../../../api/records';
import { isSignupScreenOrderAfter } from '../../../helpers/signUpOrder';
import { newUserLogin, subMatchAndChange } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { resetTo, type ScreenNavigation } from '../../../widgets/screen';
import type { ChatResult } from '../../chat';

/** What the way to an account carries along: screens hand it on as they got it. */
export interface SignUpParams {
  /** The trainer that the quiz has found. */
  profile?: TrainerProfile;
  /** The outcome of the questionnaire, for those who answer it before they sign up. */
  message?: string;
  result?: ChatResult;
  flow?: string;
}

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
