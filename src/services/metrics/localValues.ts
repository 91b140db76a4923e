import { METRIC_IDS, type MetricId } from '../../api/metricIds';
import type { MetricValue } from '../../api/records';
import { roundNumber } from '../../helpers/numbers';
import { dayOf } from '../../platform/dates';
import { updateMetricsValues } from '../../store/actions/metrics';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { FIELDS_OF_DAY, fieldOfDay, isCount, METRICS } from './table';
import type { Report } from './waitingReports';

type Values = Record<string, MetricValue>;

/**
 * The sum as the service has it: below 0 if two devices have taken back the same glass of water. Daily metrics start at 0
 * each day, so values counted on another day don't count.
 */
function sumOfToday(id: MetricId): number {
  const { metricsState } = root.state;
  const { countedOn } = metricsState;
  const field = fieldOfDay(id);
  if (!field || (countedOn && countedOn !== dayOf())) return 0;
  return Number((metricsState[field] as MetricValue | undefined)?.value) || 0;
}

export const valueOfToday = (id: MetricId): number => Math.max(sumOfToday(id), 0);

/** Makes up for a sum below 0. Otherwise the next glass would count for nothing. */
export function withShortfall(id: MetricId, value: unknown): unknown {
  const sum = sumOfToday(id);
  return sum < 0 && Number(value) > 0 ? Number(value) - sum : value;
}

export const isSent = (id: MetricId): boolean => State.isPremiumUser() || METRICS[id].isOpenToAll;

/**
 * Today's totals that the phone knows better than the service, in the form of a report: metrics that aren't sent for
 * this user, and counted steps.
 */
export function unsentToday(): Report[] {
  const isCountedHere = (id: MetricId) => isCount(id) && State.isStepsPermitted();
  const ids = Object.values(METRIC_IDS).filter(
    (id) => valueOfToday(id) && (!isSent(id) || isCountedHere(id)),
  );
  return ids.length ? [{ ids, values: ids.map(valueOfToday), at: new Date().toISOString() }] : [];
}

function endedValues(countedOn?: string): Values {
  if (!countedOn || countedOn === dayOf()) return {};
  return Object.fromEntries(FIELDS_OF_DAY.map((field) => [field, { value: 0 }]));
}

export function takeToday(values: Values): void {
  const { countedOn, lastUpdated } = State.getMetricsState();
  const today = dayOf();
  updateMetricsValues({ ...endedValues(countedOn), ...values, countedOn: today }, lastUpdated === today);
}

export function showSteps(steps: number, kilometres: number): void {
  const ids = [METRIC_IDS.STEP_COUNT, METRIC_IDS.STEP_DISTANCE];
  const counted = [steps, roundNumber(kilometres, 2)];
  if (counted.some((value, place) => value > valueOfToday(ids[place]))) updateLocalMetrics(ids, counted);
}

/** Shows new values at once, before the service has them. Skips metrics that only the service keeps. */
export function updateLocalMetrics(ids: MetricId[], values: unknown[]): void {
  const changed = endedValues(State.getMetricsState().countedOn);
  ids.forEach((id, position) => {
    const value = Number(values[position]);
    const field = fieldOfDay(id);
    if (field) {
      const before = Number(changed[field]?.value ?? sumOfToday(id)) || 0;
      // Another phone may have counted more today.
      changed[field] = { value: isCount(id) ? Math.max(value, before) : before + value };
    }
    // Only the latest value. Screens show those that `showMeasure` stores.
    if (METRICS[id].kind === 'measure') changed[id] = { value };
  });
  if (Object.keys(changed).length) updateMetricsValues({ ...changed, countedOn: dayOf() });
}
