import type { ScreenProps } from '../../../runtime/routes';
import { State } from '../../../store/state';
import { EmailSocialRegister } from './EmailSocialRegister';
import { RegisterScreen } from './RegisterScreen';

/** Where those who have done the quiz make an account. */
export const Register = (props: ScreenProps<'Register'>) =>
  State.enableMobile() ? <RegisterScreen {...props} /> : <EmailSocialRegister {...props} />;
