import type { MetricId } from '../../api/metricIds';
import { dayOf } from '../../platform/dates';
import { keptForUser, type UserId } from '../../store/keptForUser';
import { isCount } from './table';

/** Values that were measured at the same moment. */
export interface Report {
  ids: MetricId[];
  /** In the order of `ids`. */
  values: unknown[];
  /** ISO time. Unique, see `momentOfItsOwn`. */
  at: string;
}

const reports = keptForUser<Report[]>('waitingReports', Array.isArray);

/** Reports that are done with. A full phone may fail to remove them from its storage, so skip them when reading. */
const forgotten = new Set<string>();
const nameOf = (user: UserId, { at }: Report) => `${user} ${at}`;
const stillKept = (user: UserId, kept: Report[] = []): Report[] =>
  kept.filter((report) => !forgotten.has(nameOf(user, report)));

const change = (user: UserId, changed: (kept: Report[]) => Report[]): Promise<unknown> =>
  reports.change(user, (kept) => {
    const after = changed(stillKept(user, kept));
    return after.length ? after : undefined;
  });

const without = (kept: Report[], { at }: Report) => kept.filter((other) => other.at !== at);

export const readReports = async (user: UserId): Promise<Report[]> =>
  stillKept(user, await reports.read(user));

export const keepReport = (user: UserId, report: Report) => {
  forgotten.delete(nameOf(user, report));
  return change(user, (kept) => {
    const isOutdated = ({ ids, at }: Report) =>
      at === report.at || (isCount(ids[0]) && ids[0] === report.ids[0] && dayOf(at) === dayOf(report.at));
    return [...kept.filter((other) => !isOutdated(other)), report];
  });
};

export const forgetReport = (user: UserId, report: Report) => {
  forgotten.add(nameOf(user, report));
  return change(user, (kept) => without(kept, report));
};

export const bringReportsAlong = (guest: UserId, member: UserId): Promise<void> =>
  reports.move(guest, member, (moved, kept = []) => [...kept, ...moved]);

export const putOff = (user: UserId, report: Report) =>
  change(user, (kept) => {
    const isStillKept = kept.some(({ at }) => at === report.at);
    return isStillKept ? [...without(kept, report), report] : kept;
  });
