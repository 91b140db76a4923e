import { API } from '../../api/API';
import type { GameInfo, UserAction } from '../../api/records';
import { isKeptInVain, isRefusedForGood } from '../../api/refusals';
import { dayOf } from '../../platform/dates';
import { randomId } from '../../platform/ids';
import { besideOtherPages, unlessUnderWay } from '../../platform/otherPages';
import { services } from '../../runtime/services';
import { readGameInfo } from '../slices/gameInfo';
import { State } from '../state';
import { rememberUser } from '../state/rememberUser';
import { compareEfforts, type Effort, type EffortReport, forgetEfforts, keepEfforts } from './waitingEfforts';

/** Names it to the other pages of a browser: two of them would report the same efforts again. */
const REPORTING = 'reporting efforts';

/** How many reports of the user's efforts are on their way. */
let underWay = 0;
/** How many have ever been. */
let begun = 0;

export const isReporting = (): boolean => underWay > 0;

/** Until a report has ended, the service's copy of points and badges may lack what it tells. */
async function follow<Result>(report: () => Promise<Result>): Promise<Result | undefined> {
  underWay += 1;
  begun += 1;
  try {
    return await report();
  } catch {
    // It waits until the service's next copy tells whether it has arrived.
    return undefined;
  } finally {
    underWay -= 1;
  }
}

/**
 * Reports what the user has done. `efforts` are those of the actions that count; `before` is the user's record
 * until then. Resolves whether this one got through while others still wait.
 */
export async function reportEfforts(
  actions: UserAction[],
  efforts: Effort[],
  before: GameInfo,
): Promise<boolean> {
  const user = State.getUser().id;
  const isUnsent = !State.getNetworkState().isConnected;
  const report = { key: randomId(), day: dayOf(), level: before.level_id, efforts, isUnsent };
  const { points, level_id, badges } = State.getGameInfo();
  // The app may end before the answer comes.
  if (user !== undefined && efforts.length)
    void keepEfforts(user, report, before.actions ?? {}, { points, level_id, badges: [...(badges ?? [])] });
  if (isUnsent) return false;
  const isLeft = await follow(async () => {
    await besideOtherPages(REPORTING, () => API.LogUserActions(actions, true));
    return user !== undefined && forgetEfforts(user, [report], efforts);
  });
  return isLeft === true;
}

/** One of each kind. */
function combine(reports: EffortReport[]): Effort[] {
  const kinds = new Map<string, Effort>();
  for (const { id, action } of reports.flatMap(({ efforts }) => efforts)) {
    const kind = JSON.stringify({ ...action, quantity: 0 });
    const quantity = (kinds.get(kind)?.action.quantity ?? 0) + action.quantity;
    kinds.set(kind, { id, action: { ...action, quantity } });
  }
  return [...kinds.values()];
}

/** Resolves with what the service has taken. Of what it refuses for good, each is tried alone. */
async function send(efforts: Effort[]): Promise<Effort[]> {
  try {
    await API.LogUserActions(
      efforts.map(({ action }) => action),
      true,
    );
    return efforts;
  } catch (reason) {
    if (!isRefusedForGood(reason)) throw reason;
    if (efforts.length === 1) {
      services.SentryManager.logInfo('An effort was given up', String(efforts[0].id), 'points');
      return [];
    }
  }
  const taken: Effort[] = [];
  for (const effort of efforts) taken.push(...(await send([effort])));
  return taken;
}

/**
 * For a request that brings the service's copy of points and badges; called before it is sent. The returned function
 * takes the copy, and resolves with the record to show, or with nothing where the phone's own is ahead. Reports add up
 * and an answer may be lost, so only this copy tells which ones have to go again: that starts here, too.
 */
export function awaitGameInfo(): (copy?: GameInfo) => Promise<GameInfo | undefined> {
  const isSameUser = rememberUser();
  const { gameInfo } = State.getSubsState();
  const before = begun;
  const wasReporting = underWay > 0;
  const isOwnCurrent = () => State.getSubsState().gameInfo === gameInfo;

  return async (copy) => {
    const user = State.getUser().id;
    // Efforts from just before or while the copy was on its way may not be in it.
    const isBehind = wasReporting || begun !== before || !isOwnCurrent();
    if (isBehind && gameInfo) return undefined;
    if (!copy || user === undefined || !isSameUser()) return copy;

    const compared = compareEfforts(user, readGameInfo(copy) ?? {}, gameInfo);
    void follow(async () => {
      const { missing } = await compared;
      if (!missing.length) return;
      await unlessUnderWay(REPORTING, async () => {
        // The service values a whole list at the level before it.
        for (const level of new Set(missing.map((report) => report.level))) {
          if (isBehind || !isSameUser()) return;
          const reports = missing.filter((report) => report.level === level);
          const accepted = await send(combine(reports)).catch((reason) => {
            if (reports.every(({ day }) => isKeptInVain(reason, day))) return [];
            throw reason;
          });
          await forgetEfforts(user, reports, accepted);
        }
      });
    });
    const { record } = await compared;
    return isOwnCurrent() || !gameInfo ? record : undefined;
  };
}
