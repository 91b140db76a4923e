import { ACTION_IDS } from '../../api/actionIds';
import type { GameInfo, UserAction } from '../../api/records';
import { dayOf } from '../../platform/dates';
import { sameId } from '../../runtime/sameId';
import { keptForUser, type UserId } from '../keptForUser';

/** By action id. */
export type ActionCounts = Record<string, number>;

export interface Effort {
  /** The action that it counts as. */
  id: number;
  /** As it is reported. */
  action: UserAction;
}

/** What was reported at once. */
export interface EffortReport {
  /** Of this report alone. */
  key: string;
  day: string;
  /** At which it was valued. */
  level?: number;
  efforts: Effort[];
  /** There was no line: what the service has counted since came from another device. */
  isUnsent?: boolean;
}

type Shown = Pick<GameInfo, 'points' | 'level_id' | 'badges'>;

interface Waiting {
  /** How often the service has counted each action, without these reports. */
  known: ActionCounts;
  reports: EffortReport[];
  /** What the user has reached with them. */
  shown: Shown;
  /** All of this is from the guest whom the member was: the member's record may go on from there, or not. */
  isOfGuest?: true;
}

const waiting = keptForUser<Waiting>('waitingEfforts', (kept) => Array.isArray((kept as Waiting).reports));

export const isAnyWaiting = async (user: UserId): Promise<boolean> =>
  (await waiting.read(user)) !== undefined;

const effortsOf = (reports: EffortReport[]): Effort[] => reports.flatMap(({ efforts }) => efforts);

const add = (counts: ActionCounts, efforts: Effort[]): ActionCounts => {
  const sums = { ...counts };
  for (const { id, action } of efforts) sums[id] = (sums[id] ?? 0) + action.quantity;
  return sums;
};

/** How often an action will be counted once nothing waits any more; 0 where nothing does. */
export async function countWithWaiting(user: UserId, id: number): Promise<number> {
  const kept = await waiting.read(user);
  return (kept && add(kept.known, effortsOf(kept.reports))[id]) ?? 0;
}

/** `before` is how often each action was counted without this report, as far as the phone knows. */
export const keepEfforts = (user: UserId, report: EffortReport, before: ActionCounts, shown: Shown) =>
  waiting.change(user, (kept) => ({
    ...kept,
    // Of an action that waits already, the phone's own count holds what the service may lack.
    known: { ...Object.fromEntries(report.efforts.map(({ id }) => [id, before[id] ?? 0])), ...kept?.known },
    reports: [...(kept?.reports ?? []), report],
    shown,
  }));

export const bringEffortsAlong = (guest: UserId, member: UserId): Promise<void> =>
  waiting.move(guest, member, (moved, kept) =>
    kept ? { ...kept, reports: [...kept.reports, ...moved.reports] } : { ...moved, isOfGuest: true },
  );

/**
 * How often each action was counted without the reports. An account that takes over what its guest has done can only have
 * counted some of them since: any other one tells nothing of them.
 */
function countedBefore({ known, reports, isOfGuest }: Waiting, now: ActionCounts): ActionCounts {
  const all = Object.entries(add(known, effortsOf(reports)));
  const isOwn = all.every(([id, most]) => (now[id] ?? 0) >= (known[id] ?? 0) && (now[id] ?? 0) <= most);
  return isOfGuest && !isOwn ? {} : known;
}

/** The service has answered for these reports, and taken `accepted` of them. Resolves whether others wait. */
export async function forgetEfforts(
  user: UserId,
  reports: EffortReport[],
  accepted: Effort[],
): Promise<boolean> {
  const rest = await waiting.change(user, (kept) => {
    const left = kept?.reports.filter(({ key }) => !reports.some((report) => report.key === key));
    if (!kept || !left?.length) return undefined;
    // What the service's record has shown since is known already.
    const isKnown = left.length === kept.reports.length;
    return isKnown ? kept : { ...kept, known: add(kept.known, accepted), reports: left };
  });
  return rest !== undefined;
}

/** The reports without what has been counted since, by whichever of them, or by another phone. */
function withoutCounted(reports: EffortReport[], known: ActionCounts, now: ActionCounts): EffortReport[] {
  const counted: ActionCounts = {};
  const isLeft = ({ id, action }: Effort): Effort[] => {
    counted[id] ??= id in known ? Math.max((now[id] ?? 0) - known[id], 0) : 0;
    const arrived = Math.min(counted[id], action.quantity);
    counted[id] -= arrived;
    const quantity = action.quantity - arrived;
    return quantity > 0 ? [{ id, action: { ...action, quantity } }] : [];
  };
  // From now on they are sent.
  return reports.map(({ isUnsent, ...report }) =>
    isUnsent ? report : { ...report, efforts: report.efforts.flatMap(isLeft) },
  );
}

/** A whole day counts only on that day. */
const withoutOver = ({ efforts, ...report }: EffortReport): EffortReport => ({
  ...report,
  efforts: efforts.filter(({ id }) => report.day === dayOf() || id !== ACTION_IDS.ALL_DAY_ACTIONS),
});

/**
 * Holds the waiting reports against the service's own record. Resolves with what it still lacks, and with the record
 * as it will be once it has that: nothing that the user has reached is taken back meanwhile.
 */
export async function compareEfforts(
  user: UserId,
  record: GameInfo,
  own: GameInfo = {},
): Promise<{ missing: EffortReport[]; record: GameInfo }> {
  const counted = record.actions ?? {};
  const left = await waiting.change(user, (kept) => {
    if (!kept) return undefined;
    const { isOfGuest: _, ...rest } = kept;
    const reports = withoutCounted(kept.reports, countedBefore(kept, counted), counted)
      .map(withoutOver)
      .filter(({ efforts }) => efforts.length);
    // What the service has never counted isn't in its record, and yet known.
    const none = Object.fromEntries(Object.keys(kept.known).map((id) => [id, 0]));
    return reports.length ? { ...rest, known: { ...none, ...counted }, reports } : undefined;
  });
  if (!left) return { missing: [], record };

  const { reports: missing, shown } = left;
  const badges = record.badges ?? [];
  const today = dayOf();
  return {
    missing,
    record: {
      ...record,
      points: Math.max(record.points ?? 0, shown.points ?? 0),
      level_id: Math.max(record.level_id ?? 1, shown.level_id ?? 1),
      badges: [...badges, ...(shown.badges ?? []).filter((id) => !badges.some((one) => sameId(one, id)))],
      actions: add(counted, effortsOf(missing)),
      actions_per_day: {
        ...record.actions_per_day,
        [today]: { ...record.actions_per_day?.[today], ...own.actions_per_day?.[today] },
      },
    },
  };
}
