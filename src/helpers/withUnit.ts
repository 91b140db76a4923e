import { counted, type Noun, nounAfter } from '../i18n/counting';
import { percent, shownNumber } from '../i18n/digits';

/** Shown without a space, and in Arabic on the other side of the number. */
export const PERCENT = '%';

/** A text that suits every number, such as "kg", or a noun, which has several forms. */
export type Unit = string | { noun: Noun };

/** Only the unit, for numbers that are shown separately in large type. */
export const unitAfter = (value: number | string, unit: Unit = ''): string =>
  typeof unit === 'string' ? unit : nounAfter(Number(value), unit.noun);

/** A number for display with its unit: "70 kg", "22%", "3 steps". */
export function withUnit(value: number | string, unit: Unit = ''): string {
  if (typeof unit !== 'string') return counted(Number(value), unit.noun);
  return unit === PERCENT ? percent(value) : `${shownNumber(value)} ${unit}`.trim();
}
