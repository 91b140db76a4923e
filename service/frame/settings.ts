import type { StandInSettings } from '../types';

export const defaultSettings = (): StandInSettings => ({
  features: ['mobile_reg', 'email_reg'],
  ipcountry: 'AE',
  local_metric: false,
});

/** Back to the start, in place: tests hold on to the record. */
export function resetSettings(settings: StandInSettings): void {
  for (const name of Object.keys(settings)) Reflect.deleteProperty(settings, name);
  Object.assign(settings, defaultSettings());
}
