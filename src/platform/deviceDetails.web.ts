import { whenIdle } from './whenIdle';

let timeZone: Promise<string> | undefined;

/** Browsers take long to find the time zone for the first time. */
const findTimeZone = () =>
  new Promise<string>((resolve) => whenIdle(() => resolve(Intl.DateTimeFormat().resolvedOptions().timeZone)));

/** Web pages can't read the device's name, carrier and IP address. */
export const deviceDetails = {
  manufacturer: () => null,
  deviceName: () => null,
  bundleId: () => null,
  applicationName: () => 'Trivona',
  locales: () => navigator.languages.map((languageTag) => ({ languageTag })),
  timeZone: () => {
    timeZone ??= findTimeZone();
    return timeZone;
  },
  carrier: async () => null,
  ipAddress: async () => null,
  userAgent: async () => navigator.userAgent,
};
