interface ChangePasswordParams {
  /** Where the code goes, or went. */
  email?: string;
  /** The password is forgotten: has a code sent. */
  sendCode?: boolean;
  /** The code is there, and stands for the current password. */
  resetWithCode?: boolean;
  code?: string;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** Without parameters it asks for the current password. */
      ChangePassword: ChangePasswordParams | undefined;
      Settings: undefined;
      WaterSettings: undefined;
      NotificationsSettings: undefined;
      /** `fromProfileDeletion` shows the way on to it. */
      EditProfile: { fromProfileDeletion?: boolean } | undefined;
      ProfileDeletion: undefined;
      ProfileDeletionConfirmation: undefined;
      /** What changes in Ramadan, in one place. Only links lead there. */
      RamadanSettings: undefined;
      PersonalInfoSettings: undefined;
      /** `tabNum` chooses its lower section. */
      Profile: { tabNum?: number } | undefined;
    }
  }
}

export {};
