import { percent, shownNumber } from '../i18n/digits';

/** Shown without a space, and in Arabic on the other side of the number. */
export const PERCENT = '%';

/** A number for display with its unit: "70 kg", "22%". */
export const withUnit = (value: number | string, unit = ''): string =>
  unit === PERCENT ? percent(value) : `${shownNumber(value)} ${unit}`.trim();
