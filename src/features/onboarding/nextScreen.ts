import { isSignupScreenOrderAfter } from '../../helpers/signUpOrder';

/** The next screen for users without an account, once a trainer was found. */
export const nextScreen = () => (isSignupScreenOrderAfter() ? 'Chat' : 'Register');
