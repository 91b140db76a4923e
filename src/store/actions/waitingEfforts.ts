import { ACTION_IDS } from '../../api/actionIds';
import type { GameInfo, UserAction } from '../../api/records';
import { dayOf } from '../../platform/dates';
import { sameId } from '../../runtime/sameId';
import { keptForUser, type UserId } from '../keptForUser';

/** How often each action was done, by action id. */
export type ActionCounts = Record<string, number>;

export interface Effort {
  /** The id of the action that it counts as; `action` itself may only name an element. */
  id: number;
  action: UserAction;
}

export interface EffortReport {
  key: string;
  day: string;
  /** The user's level at that time, which decides what the efforts are worth. */
  level?: number;
  efforts: Effort[];
  /**
   * The last time, in milliseconds since 1970. Undefined if it was never sent, because there was no connection or no
   * record of the service yet: whatever the service has counted since came from another device.
   */
  sentAt?: number;
}

type Shown = Pick<GameInfo, 'points' | 'level_id' | 'badges'>;

interface Waiting {
  /** How often the service has counted each action, without these reports. */
  known: ActionCounts;
  reports: EffortReport[];
  /** Points, level and badges that the user has reached with these reports. */
  shown: Shown;
  /** Taken over from a guest. The service may have added the guest's record to the member's, or not. */
  isOfGuest?: true;
}

const waiting = keptForUser<Waiting>('waitingEfforts', (kept) => Array.isArray((kept as Waiting).reports));

export const isAnyWaiting = async (user: UserId): Promise<boolean> =>
  (await waiting.read(user)) !== undefined;

/** Milliseconds in which a report still arrives after the app has ended. */
export const LATE_ARRIVAL = 10_000;
/** The keys of the reports that this run of the app has sent. */
const sentHere = new Set<string>();

const isOnItsWay = ({ key, sentAt }: EffortReport): boolean =>
  sentAt !== undefined && !sentHere.has(key) && Math.abs(Date.now() - sentAt) < LATE_ARRIVAL;

/** Call this before a report is stored and sent. */
export function noteSending(report: EffortReport): EffortReport {
  sentHere.add(report.key);
  return { ...report, sentAt: Date.now() };
}

const effortsOf = (reports: EffortReport[]): Effort[] => reports.flatMap(({ efforts }) => efforts);

const add = (counts: ActionCounts, efforts: Effort[]): ActionCounts => {
  const sums = { ...counts };
  for (const { id, action } of efforts) sums[id] = (sums[id] ?? 0) + action.quantity;
  return sums;
};

/** How often an action will have been counted once nothing waits any more; 0 if nothing waits. */
export async function countWithWaiting(user: UserId, id: number): Promise<number> {
  const kept = await waiting.read(user);
  return (kept && add(kept.known, effortsOf(kept.reports))[id]) ?? 0;
}

/** `before` is how often each action was counted without this report, as far as the phone knows. */
export const keepEfforts = (user: UserId, report: EffortReport, before: ActionCounts, shown: Shown) =>
  waiting.change(user, (kept) => ({
    ...kept,
    // If reports of an action wait already, its known count stays: the phone's own count includes what the service may
    // lack.
    known: { ...Object.fromEntries(report.efforts.map(({ id }) => [id, before[id] ?? 0])), ...kept?.known },
    reports: [...(kept?.reports ?? []), report],
    shown,
  }));

export const bringEffortsAlong = (guest: UserId, member: UserId): Promise<void> =>
  waiting.move(guest, member, (moved, kept) =>
    kept ? { ...kept, reports: [...kept.reports, ...moved.reports] } : { ...moved, isOfGuest: true },
  );

/**
 * How often the service has counted each action without the reports. For a guest who became a member that is only known
 * if the service has taken over the guest's record. Then its counts now lie between those without the reports and those
 * with all of them.
 */
function countedBefore({ known, reports, isOfGuest }: Waiting, now: ActionCounts): ActionCounts {
  const all = Object.entries(add(known, effortsOf(reports)));
  const isOwn = all.every(([id, most]) => (now[id] ?? 0) >= (known[id] ?? 0) && (now[id] ?? 0) <= most);
  return isOfGuest && !isOwn ? {} : known;
}

/**
 * Removes reports that the service has answered, and of which it has taken `accepted`. Resolves whether others are
 * left.
 */
export async function forgetEfforts(
  user: UserId,
  reports: EffortReport[],
  accepted: Effort[],
): Promise<boolean> {
  const rest = await waiting.change(user, (kept) => {
    const left = kept?.reports.filter(({ key }) => !reports.some((report) => report.key === key));
    if (!kept || !left?.length) return undefined;
    // `compareEfforts` has removed them already, so `known` includes them.
    const isKnown = left.length === kept.reports.length;
    return isKnown ? kept : { ...kept, known: add(kept.known, accepted), reports: left };
  });
  return rest !== undefined;
}

/** Leaves out what the service has counted since, no matter from which report or phone that came. */
function withoutCounted(reports: EffortReport[], known: ActionCounts, now: ActionCounts): EffortReport[] {
  const counted: ActionCounts = {};
  const isLeft = ({ id, action }: Effort): Effort[] => {
    counted[id] ??= id in known ? Math.max((now[id] ?? 0) - known[id], 0) : 0;
    const arrived = Math.min(counted[id], action.quantity);
    counted[id] -= arrived;
    const quantity = action.quantity - arrived;
    return quantity > 0 ? [{ id, action: { ...action, quantity } }] : [];
  };
  return reports.map((report) =>
    report.sentAt === undefined ? report : { ...report, efforts: report.efforts.flatMap(isLeft) },
  );
}

/**
 * The reports that may be sent. A full phone may have refused to store that these are being sent for the first time:
 * then they wait until it has room, because each later comparison would send them again.
 */
export async function withoutUnsent(user: UserId, reports: EffortReport[]): Promise<EffortReport[]> {
  const stored = await waiting.readStored(user);
  const unsent = stored?.reports.filter(({ sentAt }) => sentAt === undefined) ?? [];
  return reports.filter(({ key }) => !unsent.some((report) => report.key === key));
}

/** A complete day only counts on the day itself. */
const withoutOver = ({ efforts, ...report }: EffortReport): EffortReport => ({
  ...report,
  efforts: efforts.filter(({ id }) => report.day === dayOf() || id !== ACTION_IDS.ALL_DAY_ACTIONS),
});

/**
 * Compares the waiting reports with the service's record. Resolves with what is missing there, and with the record as
 * it will be once that has arrived, so that the user loses nothing meanwhile. What was sent just before the app ended
 * isn't missing yet.
 */
export async function compareEfforts(
  user: UserId,
  record: GameInfo,
  own: GameInfo = {},
): Promise<{ missing: EffortReport[]; isAnyOnItsWay: boolean; record: GameInfo }> {
  const counted = record.actions ?? {};
  const left = await waiting.change(user, (kept) => {
    if (!kept) return undefined;
    const { isOfGuest: _, ...rest } = kept;
    const reports = withoutCounted(kept.reports, countedBefore(kept, counted), counted)
      .map(withoutOver)
      .filter(({ efforts }) => efforts.length)
      .map((report) => (isOnItsWay(report) ? report : noteSending(report)));
    // Actions that the service has never counted aren't in its record. They are 0, not unknown.
    const none = Object.fromEntries(Object.keys(kept.known).map((id) => [id, 0]));
    return reports.length ? { ...rest, known: { ...none, ...counted }, reports } : undefined;
  });
  if (!left) return { missing: [], isAnyOnItsWay: false, record };

  const { reports, shown } = left;
  const badges = record.badges ?? [];
  const today = dayOf();
  const ownToday = own.actions_per_day?.[today];
  return {
    missing: reports.filter((report) => !isOnItsWay(report)),
    isAnyOnItsWay: reports.some(isOnItsWay),
    record: {
      ...record,
      points: Math.max(record.points ?? 0, shown.points ?? 0),
      level_id: Math.max(record.level_id ?? 1, shown.level_id ?? 1),
      badges: [...badges, ...(shown.badges ?? []).filter((id) => !badges.some((one) => sameId(one, id)))],
      actions: add(counted, effortsOf(reports)),
      actions_per_day: {
        ...record.actions_per_day,
        // Without an action, the day has no entry: the day's message goes by that.
        ...(ownToday && { [today]: { ...record.actions_per_day?.[today], ...ownToday } }),
      },
    },
  };
}
