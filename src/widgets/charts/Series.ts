import { withUnit } from '../../helpers/withUnit';
import { getIndianNumber, translate } from '../../i18n';

/** What line and bar charts draw: one label for each value of the first data set. */
export interface Series {
  labels: string[];
  datasets: { data: number[] }[];
}

/** The chart in words: "1 May: 72 kg, 8 May: 71 kg". */
export const inWords = (labels: string[], values: number[], unit?: string): string =>
  values
    .map((value, index) => `${getIndianNumber(labels[index] ?? '')}: ${withUnit(value, unit)}`)
    .join(translate('list.comma'));
