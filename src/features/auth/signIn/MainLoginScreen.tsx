import type { ScreenProps } from '../../../runtime/routes';
import { State } from '../../../store/state';
import { Login } from './Login';
import { LoginScreen } from './LoginScreen';

/** Where those who have an account come in. */
export const MainLoginScreen = (props: ScreenProps<'Login'>) =>
  State.enableMobile() ? <LoginScreen {...props} /> : <Login {...props} />;
