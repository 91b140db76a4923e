import { METRIC_IDS, type MetricId } from '../../api/metricIds';
import { date, dayOf } from '../../platform/dates';
import { keptForUser, type UserId } from '../../store/keptForUser';

/** What was measured at one moment. */
export interface Report {
  ids: MetricId[];
  /** Each at the place of its metric. */
  values: unknown[];
  /** ISO time, of this report alone. */
  at: string;
}

/** What the service wouldn't take for so many days, it won't take. */
const KEPT_DAYS = 30;

/** A new count of these replaces that of the same day before it; all others add up. */
export const isCount = (id: MetricId): boolean =>
  id === METRIC_IDS.STEP_COUNT || id === METRIC_IDS.STEP_DISTANCE;

const reports = keptForUser<Report[]>('waitingReports', Array.isArray);

const change = (user: UserId, changed: (kept: Report[]) => Report[]): Promise<unknown> =>
  reports.change(user, (kept = []) => {
    const after = changed(kept);
    return after.length ? after : undefined;
  });

const without = (kept: Report[], { at }: Report) => kept.filter((other) => other.at !== at);

/** The reports of a user that the service may not have yet, whatever becomes of the app. */
export const readReports = async (user: UserId): Promise<Report[]> => (await reports.read(user)) ?? [];

export const keepReport = (user: UserId, report: Report) =>
  change(user, (kept) => {
    const isOutdated = ({ ids, at }: Report) =>
      at === report.at || (isCount(ids[0]) && ids[0] === report.ids[0] && dayOf(at) === dayOf(report.at));
    return [...kept.filter((other) => !isOutdated(other)), report];
  });

export const forgetReport = (user: UserId, report: Report) => change(user, (kept) => without(kept, report));

export const bringReportsAlong = (guest: UserId, member: UserId): Promise<void> =>
  reports.move(guest, member, (moved, kept = []) => [...kept, ...moved]);

/** Lets the others go first the next time: one that never gets through must not hold them up. */
export const putOff = (user: UserId, report: Report) =>
  change(user, (kept) => {
    const isStillKept = kept.some(({ at }) => at === report.at);
    const isTooOld = date().diff(report.at, 'day') > KEPT_DAYS;
    return isStillKept && !isTooOld ? [...without(kept, report), report] : without(kept, report);
  });
