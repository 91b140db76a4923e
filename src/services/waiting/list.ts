import { HttpFailure } from '../../platform/http';
import { keyValueStore } from '../../platform/keyValueStore';
import { services } from '../../runtime/services';
import { isRefusedForGood } from '../../store/actions/protocol';
import type { UserId } from '../../store/keptForUser';
import { userKey } from '../../store/localStorage';
import { root } from '../../store/root';
import { rememberUser } from '../../store/state/rememberUser';
import { getAC } from '../../store/state/signIn';
import { getUser } from '../../store/state/user';
import { KINDS, type Kind } from './kinds';

/** Where it has just failed, each screen would try in vain. */
const PAUSE = 30_000;
/** When something last failed again. */
let failedAt = 0;

const isAnyKept = async ({ names }: Kind, user?: UserId): Promise<boolean> =>
  (await Promise.all(names.map((name) => keyValueStore.get(userKey(name, user))))).some(Boolean);

/** One after the other, until one gets no good answer: on a dead line each takes half a minute. */
async function sendAll(kind: Kind, user: UserId = ''): Promise<void> {
  if (!(await isAnyKept(kind, user))) return;
  const isSameUser = kind.isOfPhone ? () => true : rememberUser();
  const waiting = await kind.load();
  for (const item of await waiting.read(user)) {
    let isRefused = false;
    try {
      const hasArrived = await waiting.hasArrived?.(item);
      if (!isSameUser()) return;
      if (!hasArrived) await waiting.send(item);
    } catch (reason) {
      isRefused = isRefusedForGood(reason);
      if (!isRefused) {
        failedAt = Date.now();
        await waiting.putOff?.(item, user);
        throw reason;
      }
    }
    await waiting.forget?.(item, user, isRefused);
  }
}

interface Run {
  token: string;
  end: Promise<void>;
  /** Something may have been added, or the line be back, since it began. */
  isDueAgain?: boolean;
}
const runs = new Map<Kind, Run>();

async function repeat(kind: Kind, run: Run): Promise<void> {
  const user = kind.isOfPhone ? undefined : getUser().id;
  do {
    run.isDueAgain = false;
    await sendAll(kind, user).catch((reason) => {
      // A bad line is nobody's fault, and the next occasion tries again.
      if (!(reason instanceof HttpFailure)) services.SentryManager.logError(reason);
    });
  } while (run.isDueAgain && run.token === getAC());
  if (runs.get(kind) === run) runs.delete(kind);
}

function start(kind: Kind, isNewOccasion: boolean): Promise<void> {
  const token = kind.isOfPhone ? '' : getAC();
  const current = runs.get(kind);
  if (current?.token === token) {
    current.isDueAgain ||= isNewOccasion;
    return current.end;
  }
  const run: Run = { token, end: Promise.resolve() };
  runs.set(kind, run);
  run.end = repeat(kind, run);
  return run.end;
}

async function sendKinds(isNewOccasion: boolean): Promise<void> {
  const isSignedIn = getAC() && getUser().id !== undefined;
  // Each for itself: where the service is silent to one, the others get through.
  await Promise.all(
    KINDS.filter((kind) => kind.isOfPhone || isSignedIn).map((kind) => start(kind, isNewOccasion)),
  );
}

/**
 * Sends all that the service may not have yet: at each start, return to the app and new connection, and when the user
 * asks for news. Never rejects.
 */
export const sendWaiting = (): Promise<void> => sendKinds(true);

/** Something has got through: what waits can go, too, unless that has only just failed. */
export function lineIsGood(): void {
  if (Math.abs(Date.now() - failedAt) > PAUSE) void sendKinds(false);
}

/** Calls whenever a user comes, or the line comes back. Returns the end of it. */
export function followLine(): () => void {
  let known = '';
  const look = () => {
    const now = root.state.network.isConnected ? `as ${getAC()}` : '';
    if (now === known) return;
    known = now;
    if (now) void sendWaiting();
  };
  look();
  return root.subscribe(look);
}
