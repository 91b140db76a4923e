import type { TrainerProfile } from '../../api/records';
import type { ChatResult } from '../chat';
import type { CodeUse } from './codeUses';

/** What the way to an account carries along: screens hand it on as they got it. */
export interface SignUpParams {
  /** The trainer that the quiz has found. */
  profile?: TrainerProfile;
  /** The outcome of the questionnaire, for those who answer it before they sign up. */
  message?: string;
  result?: ChatResult;
  flow?: string;
}

interface RegisterParams extends SignUpParams {
  /** The question about notifications has been asked. */
  allowNotificationPermissionLater?: boolean;
}

interface RegisterEmailParams extends SignUpParams {
  /** A partner's code has just been accepted. */
  QRCodeSuccess?: boolean;
  /** Of the partner. */
  eventName?: string;
}

interface RegisterVerifyParams extends SignUpParams {
  /** Where the code went. */
  email?: string;
  /** The code is for a new password, not for the account. */
  resetPassword?: boolean;
}

interface GuestSignupParams {
  /** The caller goes on with it once this screen has gone. */
  onSignup?: () => void;
  withBackIcon?: boolean;
  subTitle?: string;
}

interface MobileNumberParams {
  /** The new number is stored. */
  onSuccess?: () => void;
  /** Gets it right after that. */
  setMobile?: (mobile: string) => void;
  /** For the analytics. */
  from?: string;
}

type OtpParams = CodeUse & {
  /** Where the code went. */
  mobile: string;
  /** For the analytics. */
  from?: string;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** `failure`: why the user is sent here. */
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
