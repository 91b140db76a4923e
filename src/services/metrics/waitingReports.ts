import { METRIC_IDS, type MetricId } from '../../api/metricIds';
import { date, dayOf } from '../../platform/dates';
import { inTurn } from '../../platform/inTurn';
import {
  getDataFromLocalStorage,
  removeDataFromLocalStorage,
  setDataToLocalStorage,
  userKey,
} from '../../store/localStorage';

/** What was measured at one moment. */
export interface Report {
  ids: MetricId[];
  /** Each at the place of its metric. */
  values: unknown[];
  /** ISO time, of this report alone. */
  at: string;
}

type UserId = string | number;

/** What the service wouldn't take for so many days, it won't take. */
const KEPT_DAYS = 30;

/** A new count of these replaces that of the same day before it; all others add up. */
export const isCount = (id: MetricId): boolean =>
  id === METRIC_IDS.STEP_COUNT || id === METRIC_IDS.STEP_DISTANCE;

const keyOf = (user: UserId) => userKey('waitingReports', user);

/** One step after the other: each reads what the one before has written. */
const step = inTurn();

async function read(user: UserId): Promise<Report[]> {
  // What can't be read must not keep later reports from being kept.
  const kept = await getDataFromLocalStorage(keyOf(user)).catch(() => null);
  return Array.isArray(kept) ? kept : [];
}

const change = (user: UserId, changed: (kept: Report[]) => Report[]): Promise<unknown> =>
  step(async () => {
    const before = await read(user);
    const after = changed(before);
    if (after.length) await setDataToLocalStorage(keyOf(user), after);
    else if (before.length) await removeDataFromLocalStorage(keyOf(user));
    // A phone without room still reports.
  }).catch(() => undefined);

const without = (kept: Report[], { at }: Report) => kept.filter((other) => other.at !== at);

/** The reports of a user that the service may not have yet, whatever becomes of the app. */
export const readReports = (user: UserId): Promise<Report[]> => step(() => read(user));

export const keepReport = (user: UserId, report: Report) =>
  change(user, (kept) => {
    const isOutdated = ({ ids, at }: Report) =>
      isCount(ids[0]) && ids[0] === report.ids[0] && dayOf(at) === dayOf(report.at);
    return [...kept.filter((other) => !isOutdated(other)), report];
  });

export const forgetReport = (user: UserId, report: Report) => change(user, (kept) => without(kept, report));

/** Lets the others go first the next time: one that never gets through must not hold them up. */
export const putOff = (user: UserId, report: Report) =>
  change(user, (kept) => {
    const isStillKept = kept.some(({ at }) => at === report.at);
    const isTooOld = date().diff(report.at, 'day') > KEPT_DAYS;
    return isStillKept && !isTooOld ? [...without(kept, report), report] : without(kept, report);
  });
