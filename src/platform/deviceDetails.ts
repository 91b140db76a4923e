import * as Application from 'expo-application';
import * as Cellular from 'expo-cellular';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { getCalendars, getLocales } from 'expo-localization';
import { getIpAddressAsync } from 'expo-network';

/**
 * Facts about the device that only reports need. They are read each time, since a phone changes its place and network.
 */
export const deviceDetails = {
  manufacturer: () => Device.manufacturer,
  /** The name that the owner has given the device. */
  deviceName: () => Device.deviceName,
  bundleId: () => Application.applicationId,
  applicationName: () => Application.applicationName,
  /** The most preferred one first. */
  locales: (): { languageTag: string }[] => getLocales(),
  timeZone: async () => getCalendars()[0].timeZone,
  carrier: (): Promise<string | null> => Cellular.getCarrierNameAsync(),
  ipAddress: (): Promise<string | null> => getIpAddressAsync(),
  userAgent: (): Promise<string | null> => Constants.getWebViewUserAgentAsync(),
};
