/** A page hears little of the device, and nothing of its name, carrier and address. */
export const deviceDetails = {
  manufacturer: () => null,
  deviceName: () => null,
  bundleId: () => null,
  applicationName: () => 'Trivona',
  locales: () => navigator.languages.map((languageTag) => ({ languageTag })),
  timeZone: () => Intl.DateTimeFormat().resolvedOptions().timeZone,
  carrier: async () => null,
  ipAddress: async () => null,
  userAgent: async () => navigator.userAgent,
};
