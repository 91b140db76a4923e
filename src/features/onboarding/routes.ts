import type { TrainerProfile, UserInfo } from '../../api/records';

interface QuizParams {
  /** "workouts" sets up the workouts of a user whose gender is known. */
  flow?: string;
  hideBack?: boolean;
  /** The question about notifications has been asked. */
  allowNotificationPermissionLater?: boolean;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SelectAppLanguage: undefined;
      Intro: { logout?: boolean } | undefined;
      Wizard: QuizParams | undefined;
      AllowNotifications: undefined;
      /** `answers` goes out with the request for trainers. */
      Trainers: { answers?: UserInfo } | undefined;
      TrainerFAQ: { trainer?: TrainerProfile; type?: string } | undefined;
    }
  }
}
