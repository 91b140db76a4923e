interface ChangePasswordParams {
  /** The address to which the code is sent, or was sent. */
  email?: string;
  /** The user has forgotten the password: shows the form that sends a code. */
  sendCode?: boolean;
  /** The user has received a code, which replaces the current password. */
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
      /** `fromProfileDeletion` shows the link to the deletion of the account. */
      EditProfile: { fromProfileDeletion?: boolean } | undefined;
      ProfileDeletion: undefined;
      ProfileDeletionConfirmation: undefined;
      /** The settings that users change for Ramadan. Only opened by links. */
      RamadanSettings: undefined;
      PersonalInfoSettings: undefined;
      /** `tabNum` chooses the lower section of the screen. */
      Profile: { tabNum?: number } | undefined;
    }
  }
}

export {};
