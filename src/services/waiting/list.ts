import type { User } from '../../api/records';
import { isKeptInVain, isRefusedForGood } from '../../api/refusals';
import { HttpFailure } from '../../platform/http';
import { keyValueStore } from '../../platform/keyValueStore';
import { inTurnOfPages } from '../../platform/otherPages';
import { services } from '../../runtime/services';
import { forgetFormerGuest, noteFormerGuest, readFormerGuest } from '../../store/formerGuest';
import type { UserId, WaitingKind } from '../../store/keptForUser';
import { recordTogether } from '../../store/recordTogether';
import { root } from '../../store/root';
import { rememberUser } from '../../store/state/rememberUser';
import { getAC } from '../../store/state/signIn';
import { getUser } from '../../store/state/user';
import { isGuest } from '../../store/takeOver';
import { isAnyKept, KINDS, type Waiting } from './kinds';

/** Milliseconds. After a failure, `lineIsGood` starts no new attempt for this long. */
const PAUSE = 30_000;
let failedAt = 0;
/** When the item happened, if it says so: ISO time, or milliseconds since 1970. */
const momentOf = (item: unknown) => ((item ?? {}) as { at?: string | number }).at;

const ALL = Object.keys(KINDS) as WaitingKind[];

type Outcome = 'taken' | 'refused' | 'failed' | 'left';

async function sendOne<Item>(
  waiting: Waiting<Item>,
  item: Item,
  isSameUser: () => boolean,
): Promise<Outcome> {
  let isAsked = false;
  try {
    const isThere = await waiting.hasArrived?.(item);
    if (!isSameUser()) return 'left';
    isAsked = true;
    return isThere || (await waiting.send(item)) !== false ? 'taken' : 'failed';
  } catch (reason) {
    // Only a refusal of the item itself counts, not one of the question whether it has arrived.
    if (isAsked && isRefusedForGood(reason)) return 'refused';
    const at = momentOf(item);
    if (at !== undefined && isKeptInVain(reason, at)) return 'refused';
    // A bad connection isn't an error of the app.
    if (!(reason instanceof HttpFailure)) services.SentryManager.logError(reason);
    return 'failed';
  }
}

/** One after another, and no further after a failure: without a connection each would take half a minute. */
async function sendAll(kind: WaitingKind, user: UserId): Promise<void> {
  const isSameUser = KINDS[kind].isOfPhone ? () => true : rememberUser();
  if (!(await isAnyKept(kind, user))) return;
  const waiting = await KINDS[kind].load();
  for (const item of await waiting.read(user)) {
    if (!isSameUser()) return;
    const outcome = await sendOne(waiting, item, isSameUser);
    if (outcome === 'left') return;
    if (outcome === 'failed') {
      failedAt = Date.now();
      await waiting.putOff?.(item, user);
      return;
    }
    await waiting.forget?.(item, user, outcome === 'refused');
  }
}

interface Run {
  token: string;
  end: Promise<void>;
  /** Something was added during the run, or the connection came back. */
  isDueAgain: boolean;
}
const runs = new Map<WaitingKind, Run>();

async function repeat(kind: WaitingKind, run: Run): Promise<void> {
  const { isOfPhone } = KINDS[kind];
  const user = (!isOfPhone && getUser().id) || '';
  do {
    run.isDueAgain = false;
    // Otherwise two browser tabs would send the same items.
    const send = () => sendAll(kind, user);
    await inTurnOfPages(`sending ${kind}`, send).catch(services.SentryManager.logError);
  } while (run.isDueAgain && (isOfPhone || run.token === getAC()));
  if (runs.get(kind) === run) runs.delete(kind);
}

/** A run for another user, which has another token, ends by itself. */
function run(kind: WaitingKind, isNewOccasion: boolean): Promise<void> {
  const token = KINDS[kind].isOfPhone ? '' : getAC();
  const current = runs.get(kind);
  if (current?.token === token) {
    current.isDueAgain ||= isNewOccasion;
    return current.end;
  }
  const next: Run = { token, end: Promise.resolve(), isDueAgain: false };
  runs.set(kind, next);
  next.end = repeat(kind, next);
  return next.end;
}

async function runAll(isNewOccasion: boolean, only?: WaitingKind): Promise<void> {
  const isSignedIn = getAC() && getUser().id !== undefined;
  const due = (only ? [only] : ALL).filter((kind) => KINDS[kind].isOfPhone || isSignedIn);
  // At the same time: if one kind gets no answer, the others still get through.
  await Promise.all(due.map((kind) => run(kind, isNewOccasion)));
}

/**
 * Sends everything that waits, or one kind of it. Called at each start, return to the app and new connection, and when
 * the user refreshes. Never rejects.
 */
export const sendWaiting = (only?: WaitingKind): Promise<void> => runAll(true, only);

/** Call this when a request has succeeded: what waits is then sent as well, unless it has failed only just before. */
export function lineIsGood(): void {
  if (Math.abs(Date.now() - failedAt) > PAUSE) void runAll(false);
}

/** `guest` is who the member was until now. Without it, this finishes what an earlier run of the app has begun. */
async function joinGuest(member: UserId, guest?: UserId): Promise<void> {
  if (guest !== undefined) {
    await noteFormerGuest(member, guest).catch(services.SentryManager.logError);
    // Until the sign-in is saved, the next start would be the guest's. In one step, since a member's start drops
    // entries that are still the guest's.
    await recordTogether(root.flush);
    await keyValueStore.writing;
  }
  const former = guest ?? (await readFormerGuest(member));
  if (former === null) return;
  const { handOver } = await import('./formerGuest');
  if (await handOver(former, member)) await forgetFormerGuest(member);
  await sendWaiting();
}

/** Sends what waits whenever the user changes or the connection comes back. */
export function followLine(): () => void {
  let known = '';
  let user: User = {};
  const look = () => {
    const before = user;
    user = getUser();
    if (user.id !== undefined && user.id !== before.id)
      void joinGuest(user.id, isGuest(before) ? before.id : undefined).catch(services.SentryManager.logError);
    const now = root.state.network.isConnected ? `as ${getAC()}` : '';
    if (now === known) return;
    known = now;
    if (now) void sendWaiting();
  };
  look();
  return root.subscribe(look);
}
