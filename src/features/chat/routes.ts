/*
 * Adds the `Chat` screen and its optional parameters to React Navigation's global route types.
 */
import type { TrainerProfile } from '../../api/records';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Chat:
        | { profile?: TrainerProfile; flow?: string; allowNotificationPermissionLater?: boolean }
        | undefined;
    }
  }
}
