import { METRIC_IDS, type MetricId } from '../../api/metricIds';
import type { MetricValue } from '../../api/records';
import { roundNumber } from '../../helpers/numbers';
import { dayOf } from '../../platform/dates';
import { updateMetricsValues } from '../../store/actions/metrics';
import { State } from '../../store/state';
import type { DailyField } from '../../store/state/goalTracking';
import { isCount, type Report } from './waitingReports';

/** The fields that hold today's values on the phone. A new value takes the old one's place, */
const LATEST: Partial<Record<MetricId, string>> = {
  [METRIC_IDS.STEP_COUNT]: 'stepsValue',
  [METRIC_IDS.STEP_DISTANCE]: 'stepsDistance',
  [METRIC_IDS.WEIGHT]: 'current_weight',
  [METRIC_IDS.FAT]: 'current_fat',
  [METRIC_IDS.ARM]: 'current_arm_measure',
  [METRIC_IDS.WAIST]: 'current_waist_measure',
  [METRIC_IDS.THIGH]: 'current_thigh_measure',
};

/** or is added to it. */
const SUMS: Partial<Record<MetricId, DailyField>> = {
  [METRIC_IDS.CALORIES_WORKOUT]: 'workoutsCalories',
  [METRIC_IDS.WORKOUT_COUNT]: 'workoutsCount',
  [METRIC_IDS.WORKOUT_TIME]: 'workoutsTime',
  [METRIC_IDS.CALORIES_NUT]: 'caloriesIntake',
  [METRIC_IDS.WATER_LITERS]: 'consumedWater',
  [METRIC_IDS.CARB]: 'carb',
  [METRIC_IDS.PROTIEN]: 'protien',
  [METRIC_IDS.NUT_FAT]: 'fat',
  [METRIC_IDS.GAME_POINTS]: 'game_points',
};

/** These begin anew each day; the body's measures go on. */
export const DAILY_FIELDS: Partial<Record<MetricId, DailyField>> = {
  ...SUMS,
  [METRIC_IDS.STEP_COUNT]: 'stepsValue',
  [METRIC_IDS.STEP_DISTANCE]: 'stepsDistance',
};

/** What the service keeps of people who aren't members. */
const OPEN_TO_ALL: readonly MetricId[] = [
  METRIC_IDS.WATER_LITERS,
  METRIC_IDS.CHALLENGE_WATER_POINTS,
  METRIC_IDS.WEIGHT,
  METRIC_IDS.CHALLENGE_WEIGHT_POINTS,
  METRIC_IDS.CHALLENGE_POINTS,
  METRIC_IDS.WORKOUT_DAYS,
  METRIC_IDS.WORKOUT_TIME,
];

export const isSent = (id: MetricId): boolean => State.isPremiumUser() || OPEN_TO_ALL.includes(id);

/** Today's totals that the phone knows best, as one more report that the service hasn't taken. */
export function unsentToday(): Report[] {
  const isCountedHere = (id: MetricId) => isCount(id) && State.isStepsPermitted();
  const own = (Object.entries(DAILY_FIELDS) as [MetricId, DailyField][])
    .map(([id, field]) => ({ id, value: State.getValueOfToday(field) }))
    .filter(({ id, value }) => value && (!isSent(id) || isCountedHere(id)));
  const report = { ids: own.map(({ id }) => id), values: own.map(({ value }) => value) };
  return own.length ? [{ ...report, at: new Date().toISOString() }] : [];
}

/** With the first value of a new day those of the day before end. */
function endedValues(countedOn?: string): Record<string, MetricValue> {
  if (!countedOn || countedOn === dayOf()) return {};
  return Object.fromEntries(Object.values(DAILY_FIELDS).map((field) => [field, { value: 0 }]));
}

/** Stores what a page has loaded of today, so that all others show the same. */
export function takeToday(values: Partial<Record<DailyField, MetricValue>>): void {
  const { countedOn, lastUpdated } = State.getMetricsState();
  const today = dayOf();
  updateMetricsValues({ ...endedValues(countedOn), ...values, countedOn: today }, lastUpdated === today);
}

/** Today's steps as the phone has just counted them, for all pages. */
export function showSteps(steps: number, kilometres: number): void {
  const known = [State.getValueOfToday('stepsValue'), State.getValueOfToday('stepsDistance')];
  const counted = [steps, roundNumber(kilometres, 2)];
  if (counted.some((value, place) => value > known[place]))
    updateLocalMetrics([METRIC_IDS.STEP_COUNT, METRIC_IDS.STEP_DISTANCE], counted);
}

/** Another phone may have counted more today. */
const largerCount = (field: DailyField, value: number) => Math.max(value, State.getValueOfToday(field));

/** Shows new values at once. Metrics that only the service keeps are left out. */
export function updateLocalMetrics(ids: MetricId[], values: unknown[]): void {
  const { countedOn, ...state } = State.getMetricsState();
  const stored = state as Record<string, Partial<MetricValue> | undefined>;
  const changed = endedValues(countedOn);
  ids.forEach((id, position) => {
    const value = Number(values[position]);
    const latest = LATEST[id];
    const sum = SUMS[id];
    const count = isCount(id) && DAILY_FIELDS[id];
    if (latest) changed[latest] = { value: count ? largerCount(count, value) : value };
    if (sum) changed[sum] = { value: value + (Number((changed[sum] ?? stored[sum])?.value) || 0) };
  });
  if (Object.keys(changed).length) updateMetricsValues({ ...changed, countedOn: dayOf() });
}
