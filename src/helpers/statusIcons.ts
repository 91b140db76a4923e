/*
 * Builds the addresses of status pictures: each function sorts its value into one of three steps
 * and leaves the address to `icon`.
 */
import { settings } from '../api/settings';
import { translate } from '../i18n/translate';

const icon = (name: string): string => `${settings.content}assets/nut_script/${name}.png`;

export function iconOfUserLevel(level: number): string {
  if (level >= 3) return icon('high-signal');
  return icon(level > 1 ? 'mid-signal' : 'low-signal');
}

/** `label` is the translated text. */
export function iconOfWorkoutStrength(label: string): string {
  // The label has to be in the language that is set now; one that matches none of the texts gets
  // the low signal.
  if (label === translate('professional.text') || label === translate('advanced.text'))
    return icon('high-signal');
  return icon(label === translate('average.text') ? 'mid-signal' : 'low-signal');
}

export function iconOfWorkoutTime(minutes: number): string {
  // Both limits are exclusive: 60 minutes still give `med`, and 30 give `short`.
  if (minutes > 60) return icon('long');
  return icon(minutes > 30 ? 'med' : 'short');
}
