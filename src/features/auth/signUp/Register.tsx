import type { ScreenProps } from '../../../runtime/routes';
import { State } from '../../../store/state';
import { EmailSocialRegister } from './EmailSocialRegister';
import { RegisterScreen } from './RegisterScreen';

export const Register = (props: ScreenProps<'Register'>) =>
  State.enableMobile() ? <RegisterScreen {...props} /> : <EmailSocialRegister {...props} />;
