import {
  getAdvertisingId as getId,
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import type { Permission } from './permissions';

/** The permission to recognise the user across apps. Only iOS asks for it. */
export const trackingPermission: Permission = {
  check: getTrackingPermissionsAsync,
  request: requestTrackingPermissionsAsync,
};

/** "" if the user doesn't allow it; undefined where there is no such id. */
export const getAdvertisingId = (): string | undefined => getId() ?? '';
