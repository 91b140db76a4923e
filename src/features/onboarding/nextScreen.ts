import { isSignupScreenOrderAfter } from '../../helpers/signUpOrder';

/** Where somebody without an account goes once a trainer is found. */
export const nextScreen = () => (isSignupScreenOrderAfter() ? 'Chat' : 'Register');
