import type { TrainerProfile, UserInfo } from '../../api/records';

interface QuizParams {
  /** "workouts" sets up the workouts of a user whose gender is known. */
  flow?: string;
  hideBack?: boolean;
  /** True if the user has already been asked about notifications. */
  allowNotificationPermissionLater?: boolean;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SelectAppLanguage: undefined;
      Intro: { logout?: boolean } | undefined;
      Wizard: QuizParams | undefined;
      AllowNotifications: undefined;
      /** `answers` is sent with the request for trainers. */
      Trainers: { answers?: UserInfo } | undefined;
      TrainerFAQ: { trainer?: TrainerProfile; type?: string } | undefined;
    }
  }
}
