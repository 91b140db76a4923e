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
/** New steps that are worth a report, unless the server sets another number. */
const DEFAULT_THRESHOLD = 20;

const orZero = (reading: Promise<number>): Promise<number> => reading.catch(() => 0);
const stored = <Value>(key: string) => getDataFromLocalStorage<Value>(key).catch(() => null);

/** Records an event at every second full kilometre of a day. */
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
  // `abs`, because the last time lies in the future if the phone's clock was wrong.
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
  void services.metrics.updateMetric([METRIC_IDS.STEP_COUNT, METRIC_IDS.STEP_DISTANCE], values);
}

function isWorthReport(steps: number): boolean {
  if (!runtime.appIsInForeground || !State.IsLoggedIn()) return false;
  const reported = State.getMetricsState().currentStepsValue ?? 0;
  // No new steps since the last count. After a sign-in nothing is `reported` yet, so an unchanged count may still be
  // due.
  if (reported && steps === runtime.lastStepsReadValue) return false;
  const threshold = Number(State.getStartUpProperty('stepssync')) || DEFAULT_THRESHOLD;
  // Fewer steps than reported are those of a new day.
  return steps > (steps < reported ? 0 : reported) + threshold;
}

async function countOnce(isForced: boolean): Promise<void> {
  const day = dayOf();
  try {
    const [steps, distance] = await Promise.all([
      orZero(HealthStore.stepCountOfDay()),
      orZero(HealthStore.distanceOfDay()),
    ]);
    // Midnight has passed during the count, so these are the steps of yesterday.
    if (day !== dayOf()) return;
    if (State.IsLoggedIn()) showSteps(steps, distance);
    // A full phone can't store milestones, but still reports its steps.
    await noteDistance(distance).catch(() => undefined);
    if ((steps > 0 || distance > 0) && (isForced || isWorthReport(steps))) report(steps, distance);
    runtime.lastStepsReadValue = steps;
  } catch (error) {
    services.SentryManager.logInfo('Steps could not be counted', String(error), 'health');
  }
}

/** One at a time: two at once would both record the same milestone. */
const takeTurn = inTurn();
const pass = (isForced: boolean) => takeTurn(() => countOnce(isForced));

let isRunning = false;

/** Counts now and then every half minute for as long as the app lives. Further calls only count once. */
export async function recordMilestones(): Promise<void> {
  if (isRunning) void pass(false);
  else runForever(() => pass(false), INTERVAL);
  isRunning = true;
}

export const forceRecordMilestones = (): Promise<void> => pass(true);
