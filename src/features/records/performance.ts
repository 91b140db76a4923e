import type { PerformanceRecord } from '../../api/records';
import { roundNumber } from '../../helpers/numbers';
import { shownDate } from '../../helpers/shownDate';
import { counted, getIndianNumber } from '../../i18n';
import { date } from '../../platform/dates';
import { isDuration, WEIGHT_RECORD_TYPES, WORKOUT_RECORD_UNITS } from './recordUnits';

const minutesOf = (seconds: number): number => roundNumber(seconds / 60, 1);

/** A performance and its unit. The unit has one form for all numbers. */
export function formatRecord(record: PerformanceRecord = {}): { unit?: string; value?: string | number } {
  const { set_type, weight, rep_count } = record;
  const { KG, MIN, SEC, SET } = WORKOUT_RECORD_UNITS();
  if (set_type === WEIGHT_RECORD_TYPES.weight) return { unit: KG.title, value: weight };
  if (set_type === WEIGHT_RECORD_TYPES.reps) return { unit: SET.title, value: rep_count };
  if (!isDuration(set_type)) return {};
  return rep_count && rep_count >= 60
    ? { unit: MIN.title, value: minutesOf(rep_count).toFixed(1) }
    : { unit: SEC.title, value: rep_count };
}

/** A performance as it is shown: "٥ عدات", "42.5 kg". Empty if none is known. */
export function performanceText(record: PerformanceRecord = {}): string {
  const { unit, value } = formatRecord(record);
  if (unit === undefined || value == null) return '';
  if (record.set_type === WEIGHT_RECORD_TYPES.weight) return `${getIndianNumber(value)} ${unit}`;
  if (record.set_type === WEIGHT_RECORD_TYPES.reps) return counted(Number(value), 'rep');
  return counted(Number(value), Number(record.rep_count) >= 60 ? 'minute' : 'second');
}

/** Whether charts draw these performances in seconds. In minutes, 45 and 50 seconds would be the same. */
export function areInSeconds(records: PerformanceRecord[]): boolean {
  const durations = records.filter(({ set_type }) => isDuration(set_type));
  return durations.length > 0 && durations.every(({ rep_count }) => Number(rep_count) < 120);
}

/** The value for charts: kilograms, repetitions, seconds, or minutes with their fraction. */
export function valueOfRecord(
  { set_type, weight, rep_count }: PerformanceRecord,
  inSeconds: boolean,
): number | undefined {
  // The service may send a text, which a chart couldn't draw.
  const value = Number(set_type === WEIGHT_RECORD_TYPES.weight ? weight : rep_count);
  if (Number.isNaN(value)) return undefined;
  return inSeconds || set_type === WEIGHT_RECORD_TYPES.weight || set_type === WEIGHT_RECORD_TYPES.reps
    ? value
    : minutesOf(value);
}

/** A performance as one point of a chart. */
export const classifyRecordAndGetData = (record: PerformanceRecord, inSeconds: boolean) => ({
  // For the service, January 1 is day 2 of the year.
  label: shownDate(
    date()
      .startOf('year')
      .add((record.day ?? 0) - 2, 'day'),
    'DD MMM',
  ),
  value: valueOfRecord(record, inSeconds) ?? 0,
});

const CHART_UNITS: Record<string, string> = { weight: 'kg', reps: 'reps', distance: 'min', time: 'min' };

/** The unit of `valueOfRecord`, the same in every language. Empty for exercises of another type. */
export const chartUnitOf = (type = '', inSeconds = false): string =>
  inSeconds && isDuration(type) ? 'sec' : (CHART_UNITS[type] ?? '');
