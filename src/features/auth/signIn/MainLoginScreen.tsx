import type { ScreenProps } from '../../../runtime/routes';
import { State } from '../../../store/state';
import { Login } from './Login';
import { LoginScreen } from './LoginScreen';

export const MainLoginScreen = (props: ScreenProps<'Login'>) =>
  State.enableMobile() ? <LoginScreen {...props} /> : <Login {...props} />;
