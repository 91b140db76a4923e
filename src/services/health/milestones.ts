import { METRIC_IDS } from '../../api/metricIds';
import { roundNumber } from '../../helpers/numbers';
import { runForever } from '../../helpers/runForever';
import { date, dayOf } from '../../platform/dates';
import { inTurn } from '../../platform/inTurn';
import { services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { updateCurrentStepsValue } from '../../store/actions/metrics';
import { getDataFromLocalStorage, setDataToLocalStorage } from '../../store/localStorage';
import { State } from '../../store/state';
import { showSteps } from '../metrics/localValues';
import { HealthStore } from './HealthStore';

const LAST_READ_DISTANCE = 'LAST_READ_DISTANCE';
const LAST_READ_DISTANCE_DATE = 'LAST_READ_DISTANCE_DATE';

const INTERVAL = 30_000;
/** So many new steps are worth a report. */
const DEFAULT_THRESHOLD = 20;

const orZero = (reading: Promise<number>): Promise<number> => reading.catch(() => 0);
/** What can't be read counts as never stored. */
const stored = <Value>(key: string) => getDataFromLocalStorage<Value>(key).catch(() => null);

/** Every second whole kilometer of a day is an event. */
async function noteDistance(distance: number): Promise<void> {
  const [last, lastTime] = await Promise.all([
    stored<number>(LAST_READ_DISTANCE),
    stored<string>(LAST_READ_DISTANCE_DATE),
  ]);
  const kilometers = Math.floor(distance);
  const keep = () =>
    Promise.all([
      setDataToLocalStorage(LAST_READ_DISTANCE, kilometers),
      setDataToLocalStorage(LAST_READ_DISTANCE_DATE, new Date().toISOString()),
    ]);
  // A time to come was noted while the phone's clock was wrong.
  const isOfLastDay = lastTime !== null && Math.abs(date().diff(lastTime, 'day')) < 1;
  if (last === null || !isOfLastDay) {
    await keep();
  } else if (kilometers > last && kilometers % 2 === 0) {
    await keep();
    services.FacebookManager.event('steps progress', { milestone: `${kilometers}KM` });
  }
}

function report(steps: number, distance: number): void {
  updateCurrentStepsValue(steps);
  const values = [steps, roundNumber(distance, 2)];
  // Shown all the same; the next steps bring the next report.
  services.metrics
    .updateMetric([METRIC_IDS.STEP_COUNT, METRIC_IDS.STEP_DISTANCE], values)
    .catch(() => undefined);
}

function isWorthReport(steps: number): boolean {
  if (!runtime.appIsInForeground || !State.IsLoggedIn()) return false;
  const reported = State.getMetricsState().currentStepsValue ?? 0;
  // Who has just signed in stands still, and has no steps yet.
  if (reported && steps === runtime.lastStepsReadValue) return false;
  const threshold = Number(State.getStartUpProperty('stepssync')) || DEFAULT_THRESHOLD;
  // Fewer than before are those of a new day.
  return steps > (steps < reported ? 0 : reported) + threshold;
}

async function countOnce(isForced: boolean): Promise<void> {
  const day = dayOf();
  try {
    const [steps, distance] = await Promise.all([
      orZero(HealthStore.stepCountOfDay()),
      orZero(HealthStore.distanceOfDay()),
    ]);
    // A count of yesterday is none of today's.
    if (day !== dayOf()) return;
    if (State.IsLoggedIn()) showSteps(steps, distance);
    // A phone without room for the milestones still reports its steps.
    await noteDistance(distance).catch(() => undefined);
    if ((steps > 0 || distance > 0) && (isForced || isWorthReport(steps))) report(steps, distance);
    runtime.lastStepsReadValue = steps;
  } catch (error) {
    services.SentryManager.logInfo('Steps could not be counted', String(error), 'health');
  }
}

/** One after the other: two at once would both find the same milestone. */
const takeTurn = inTurn();
const pass = (isForced: boolean) => takeTurn(() => countOnce(isForced));

let isRunning = false;

/** Counts now and from then on every half minute, as long as the app lives. Called again, it only counts now. */
export async function recordMilestones(): Promise<void> {
  if (isRunning) void pass(false);
  else runForever(() => pass(false), INTERVAL);
  isRunning = true;
}

export const forceRecordMilestones = (): Promise<void> => pass(true);
