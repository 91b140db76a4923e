import type { StandInSettings } from '../types';

export const defaultSettings = (): StandInSettings => ({
  features: ['mobile_reg', 'email_reg'],
  ipcountry: 'AE',
  local_metric: false,
});

/** Changes the record in place, because tests hold a reference to it. */
export function resetSettings(settings: StandInSettings): void {
  for (const name of Object.keys(settings)) Reflect.deleteProperty(settings, name);
  Object.assign(settings, defaultSettings());
}
