import type { TrainerProfile } from '../../api/records';
import type { ChatResult } from '../chat';
import type { CodeUse } from './codeUses';

/** Parameters that the screens on the way to an account pass on unchanged. */
export interface SignUpParams {
  /** The trainer that the quiz has found. */
  profile?: TrainerProfile;
  /** Outcome of the questionnaire, if it was answered before the sign-up. */
  message?: string;
  result?: ChatResult;
  flow?: string;
}

interface RegisterParams extends SignUpParams {
  /** The user has been asked about notifications and hasn't allowed them: the quiz doesn't ask again. */
  allowNotificationPermissionLater?: boolean;
}

interface RegisterEmailParams extends SignUpParams {
  /** A partner's code has just been accepted. */
  QRCodeSuccess?: boolean;
  /** Name of the partner. */
  eventName?: string;
}

interface RegisterVerifyParams extends SignUpParams {
  /** The address that the code was sent to. */
  email?: string;
  /** The code is for a new password, not for activating the account. */
  resetPassword?: boolean;
}

interface GuestSignupParams {
  /** Called when this screen has closed, whether or not the user has signed up. */
  onSignup?: () => void;
  withBackIcon?: boolean;
  subTitle?: string;
  /** An error text to show at once. */
  failure?: string;
}

interface MobileNumberParams {
  /** Called when the new number is stored. */
  onSuccess?: () => void;
  /** Called right after `onSuccess`. */
  setMobile?: (mobile: string) => void;
  /** Where the user comes from, for the analytics. */
  from?: string;
}

type OtpParams = CodeUse & {
  /** The number that the code was sent to. */
  mobile: string;
  /** Where the user comes from, for the analytics. */
  from?: string;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** `failure` is an error text to show at once. */
      Login: { showLoginWithEmail?: boolean; failure?: string } | undefined;
      Register: RegisterParams | undefined;
      RegisterEmail: RegisterEmailParams | undefined;
      RegisterVerify: RegisterVerifyParams | undefined;
      GuestSignup: GuestSignupParams | undefined;
      MobileNumberScreen: MobileNumberParams | undefined;
      OtpScreen: OtpParams;
    }
  }
}
