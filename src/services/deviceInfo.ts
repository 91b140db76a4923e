import { Cache } from '../api/Cache';
import { settings } from '../api/settings';
import { device, getUniqueId as readUniqueId } from '../platform/device';
import { deviceDetails } from '../platform/deviceDetails';
import { getNetInfo } from '../platform/network';
import { checkAndRequestPermission } from '../platform/permissions';
import { trackingPermission } from '../platform/tracking';
import { provide, services } from '../runtime/services';
import { runtime } from '../runtime/values';
import { kits } from './kits';

/** Reads a fact about the device for reports; "" if it can't be read. */
function read<Fact>(ask: () => Fact | null | undefined): Fact | '' {
  try {
    return ask() ?? '';
  } catch {
    return '';
  }
}

async function readLater<Fact>(ask: () => Promise<Fact | null | undefined>): Promise<Fact | ''> {
  try {
    return (await ask()) ?? '';
  } catch {
    return '';
  }
}

export const getUniqueId = () => readLater(readUniqueId);
export const getManufacturer = async () => read(deviceDetails.manufacturer);
export const getBundleId = () => read(deviceDetails.bundleId) || settings.appId;
export const getApplicationName = () => read(deviceDetails.applicationName);
export const getDeviceName = async () => read(deviceDetails.deviceName);
export const getModel = () => device.model;
export const getCarrier = () => readLater(deviceDetails.carrier);
export const getIpAddress = () => readLater(deviceDetails.ipAddress);
export const getSystemVersion = () => device.osVersion;
export const getUserAgent = () => readLater(deviceDetails.userAgent);
export const getBuildNumber = () => device.appBuild;
export const getVersion = () => device.appVersion || Cache.appVersion();
export const getTimeZone = () => readLater(deviceDetails.timeZone);
export const getLocales = () => read(deviceDetails.locales);
export const isBluetoothEnabled = () => false;

/** Null while it isn't known whether the connection reaches the internet; "" when the device can't tell. */
export async function isConnectedVia(type: 'cellular' | 'wifi'): Promise<boolean | null | ''> {
  const state = await getNetInfo();
  if (!('type' in state)) return '';
  return state.type === type && (state.isConnected ?? false) && (state.isInternetReachable ?? null);
}

/** May show the system's question. */
export const isTrackingEnabled = (): Promise<boolean> => checkAndRequestPermission(trackingPermission);

const isAndroidPhone = () => device.platform === 'android' && !device.isBrowser;

export const hasGMS = (): boolean => isAndroidPhone() && kits.phoneServices.hasGoogle();
export const hasHMS = (): boolean =>
  isAndroidPhone() && kits.phoneServices.hasHuawei() && !kits.phoneServices.hasGoogle();

export async function notificationPermission(): Promise<'enabled' | 'disabled' | 'N/A'> {
  try {
    return (await services.CloudMessagingManager.checkNotificationPermission()) ? 'enabled' : 'disabled';
  } catch {
    return 'N/A';
  }
}

/** Null until the push provider has told it. */
export const getAppInstanceId = async (): Promise<string | null> => runtime.appInstanceId ?? null;

provide({ hasHMS });
