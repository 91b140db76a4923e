import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';
import { PixelRatio, Platform } from 'react-native';
import type { DeviceFacts } from './device.types';

const locale = getLocales()[0];

export const device: DeviceFacts = {
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  isBrowser: false,
  isTablet: Device.deviceType === Device.DeviceType.TABLET,
  model: Device.modelName ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  appBuild: Application.nativeBuildVersion ?? '',
  osVersion: Device.osVersion ?? '',
  pixelRatio: PixelRatio.get(),
  country: locale?.regionCode ?? '',
  locale: locale?.languageTag ?? '',
};

export async function getUniqueId(): Promise<string> {
  if (Platform.OS === 'android') return Application.getAndroidId();
  return (await Application.getIosIdForVendorAsync()) ?? '';
}
