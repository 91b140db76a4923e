import { percent, shownNumber } from '../i18n/digits';

/** The unit of a share. It stands close to its number, and in Arabic on the other side of it. */
export const PERCENT = '%';

/** A figure to be read, with its unit behind it: "70 kg", "22%". */
export const withUnit = (value: number | string, unit = ''): string =>
  unit === PERCENT ? percent(value) : `${shownNumber(value)} ${unit}`.trim();
