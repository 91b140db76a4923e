import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { getCalendars, getLocales } from 'expo-localization';
import { PixelRatio, Platform } from 'react-native';
import type { DeviceFacts } from './device.types';
import { randomId } from './ids';
import { keyValueStore } from './keyValueStore';

const locale = getLocales()[0];

export const device: DeviceFacts = {
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  isBrowser: Platform.OS === 'web',
  isTablet: Platform.OS !== 'web' && Device.deviceType === Device.DeviceType.TABLET,
  model: Device.modelName ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  appBuild: Application.nativeBuildVersion ?? '',
  osVersion: Device.osVersion ?? '',
  pixelRatio: PixelRatio.get(),
  country: locale?.regionCode ?? '',
  locale: locale?.languageTag ?? '',
  timeZone: getCalendars()[0]?.timeZone ?? '',
};

const ID_KEY = 'DEVICE_ID';

/** The system's own id of this device; a browser has none and keeps a random one. */
export async function getUniqueId(): Promise<string> {
  if (Platform.OS === 'android') return Application.getAndroidId();
  if (Platform.OS === 'ios') return (await Application.getIosIdForVendorAsync()) ?? '';
  const stored = await keyValueStore.get(ID_KEY);
  if (stored) return stored;
  const id = randomId();
  await keyValueStore.set(ID_KEY, id);
  return id;
}
