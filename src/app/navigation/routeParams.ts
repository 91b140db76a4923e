import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { TrainerProfile, UserInfo } from '../../api/records';
import type { MobileNumberParams } from '../../features/auth/MobileNumberScreen';
import type { OtpParams } from '../../features/auth/OtpScreen';
import type { GuestSignupParams } from '../../features/auth/signUp/GuestSignup';
import type { SignUpParams } from '../../features/auth/signUp/newAccount';
import type { RegisterEmailParams } from '../../features/auth/signUp/RegisterEmail';
import type { RegisterVerifyParams } from '../../features/auth/signUp/RegisterVerify';
import type { QuizParams } from '../../features/onboarding/quiz/useQuiz';
import type { TrainerFAQParams } from '../../features/onboarding/trainers/TrainerFAQ';
import type { ChangePasswordParams } from '../../features/profile/password/ChangePassword';
import type { PrepareParams } from '../../features/program';
import type { FAQParams } from '../../features/support/faq/FAQ';
import type { BrowserParams } from '../../widgets/pages/Browser';
import type { DetailViewParams } from '../../widgets/pages/DetailView';

export type TabName = 'Landing' | 'WorkoutsNavigator' | 'Nutrations' | 'GoalTrackingPerUserSub' | 'More';

/** What each route of the root stack may be given. Records and functions arrive as they are, not as copies. */
export type RouteParams = {
  Home: undefined;
  /** `goTo` opens that tab, once. */
  Tabbed: { goTo?: TabName } | undefined;
  FeedsNavigator: { screen?: string; params?: object } | undefined;
  SelectAppLanguage: undefined;
  Intro: { logout?: boolean } | undefined;
  Wizard: QuizParams | undefined;
  AllowNotifications: undefined;
  /** `answers` goes out with the request for trainers. */
  Trainers: { answers?: UserInfo } | undefined;
  TrainerFAQ: TrainerFAQParams | undefined;
  /** `failure`: why the user is sent here. */
  Login: { showLoginWithEmail?: boolean; failure?: string } | undefined;
  /** `allowNotificationPermissionLater`: the question about notifications has been asked. */
  Register: (SignUpParams & { allowNotificationPermissionLater?: boolean }) | undefined;
  RegisterEmail: RegisterEmailParams | undefined;
  RegisterVerify: RegisterVerifyParams | undefined;
  GuestSignup: GuestSignupParams | undefined;
  Chat: { profile?: TrainerProfile; flow?: string; allowNotificationPermissionLater?: boolean } | undefined;
  Prepare: PrepareParams | undefined;
  MobileNumberScreen: MobileNumberParams | undefined;
  OtpScreen: OtpParams;
  /** Without parameters it asks for the current password. */
  ChangePassword: ChangePasswordParams | undefined;
  NotificationsCenter: undefined;
  FAQ: FAQParams | undefined;
  ContactSupport: undefined;
  Browser: BrowserParams | undefined;
  DetailView: DetailViewParams | undefined;
};

export type RouteName = keyof RouteParams;
export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<RouteParams, Name>;
