import {
  getAdvertisingId as getId,
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import type { Permission } from './permissions';

/** Whether the user may be recognised across apps. Only iOS has the question. */
export const trackingPermission: Permission = {
  check: getTrackingPermissionsAsync,
  request: requestTrackingPermissionsAsync,
};

/** "" when the user keeps it back; nothing where there is no such id. */
export const getAdvertisingId = (): string | undefined => getId() ?? '';
