import { API } from '../../api/API';
import type { GameInfo, UserAction } from '../../api/records';
import { isKeptInVain, isRefusedForGood } from '../../api/refusals';
import { dayOf } from '../../platform/dates';
import { randomId } from '../../platform/ids';
import { besideOtherPages, unlessUnderWay } from '../../platform/otherPages';
import { services } from '../../runtime/services';
import type { UserId } from '../keptForUser';
import { root } from '../root';
import { type OwnGameInfo, readGameInfo } from '../slices/gameInfo';
import { State } from '../state';
import { rememberUser } from '../state/rememberUser';
import { later } from './protocol';
import {
  compareEfforts,
  type Effort,
  type EffortReport,
  forgetEfforts,
  keepEfforts,
  LATE_ARRIVAL,
  noteSending,
  withoutUnsent,
} from './waitingEfforts';

/** Tells other browser tabs that efforts are being reported. Otherwise they would report the same ones. */
const REPORTING = 'reporting efforts';

let underWay = 0;
let begun = 0;

export const isReporting = (): boolean => underWay > 0;

/** Counts a report while it is being sent: until that has ended, the service's points and badges may lack it. */
async function follow<Result>(report: () => Promise<Result>): Promise<Result | undefined> {
  underWay += 1;
  begun += 1;
  try {
    return await report();
  } catch {
    // The report is kept until the service's next record shows whether it has arrived.
    return undefined;
  } finally {
    underWay -= 1;
  }
}

/**
 * Reports what the user has done. `efforts` are the actions that count, and `before` is the record without them.
 * Resolves true if this report got through while others still wait.
 */
export async function reportEfforts(
  actions: UserAction[],
  efforts: Effort[],
  before: OwnGameInfo,
): Promise<boolean> {
  const user = State.getUser().id;
  // Without the service's counts, nothing could tell later whether the report has arrived.
  const isUnsent = !State.getNetworkState().isConnected || before.isFromZero === true;
  const report = { key: randomId(), day: dayOf(), level: before.level_id, efforts };
  const { points, level_id, badges } = State.getGameInfo();
  // Stored first, since the app may end before the answer comes.
  if (user !== undefined && efforts.length)
    void keepEfforts(user, isUnsent ? report : noteSending(report), before.actions ?? {}, {
      points,
      level_id,
      badges: [...(badges ?? [])],
    });
  if (isUnsent) return false;
  const isLeft = await follow(async () => {
    await besideOtherPages(REPORTING, () => API.LogUserActions(actions, true));
    return user !== undefined && forgetEfforts(user, [report], efforts);
  });
  return isLeft === true;
}

function combine(reports: EffortReport[]): Effort[] {
  const kinds = new Map<string, Effort>();
  for (const { id, action } of reports.flatMap(({ efforts }) => efforts)) {
    const kind = JSON.stringify({ ...action, quantity: 0 });
    const quantity = (kinds.get(kind)?.action.quantity ?? 0) + action.quantity;
    kinds.set(kind, { id, action: { ...action, quantity } });
  }
  return [...kinds.values()];
}

/** Resolves with the efforts that the service has taken. If it refuses the list for good, each is sent alone. */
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

/** Sends reports that haven't arrived, as long as `mayGoOn`. */
async function sendAgain(user: UserId, missing: EffortReport[], mayGoOn: () => boolean): Promise<void> {
  // The service values a whole list at the level before it, so there is a list for each level.
  for (const level of new Set(missing.map((report) => report.level))) {
    if (!mayGoOn()) return;
    const reports = missing.filter((report) => report.level === level);
    const accepted = await send(combine(reports)).catch((reason) => {
      if (reports.every(({ day }) => isKeptInVain(reason, day))) return [];
      throw reason;
    });
    await forgetEfforts(user, reports, accepted);
  }
}

/**
 * Call this before a request that loads the service's points and badges, and the returned function with the answer.
 * That resolves with the record to show, or undefined if the phone's own is ahead. It also sends missing reports again:
 * reports add up and answers can be lost, so only this record tells which ones have arrived.
 */
export function awaitGameInfo(): (copy?: GameInfo) => Promise<GameInfo | undefined> {
  const isSameUser = rememberUser();
  const { gameInfo } = State.getSubsState();
  const before = begun;
  const wasReporting = underWay > 0;
  const isOwnCurrent = () => State.getSubsState().gameInfo === gameInfo;
  const isNoneKnown = () => State.getSubsState().gameInfo?.isFromZero ?? !State.getSubsState().gameInfo;

  return async (answered) => {
    const user = State.getUser().id;
    // Efforts from just before or during the request may be missing in the record.
    const isBehind = wasReporting || begun !== before;
    if (!isNoneKnown() && (isBehind || !isOwnCurrent())) return undefined;
    // The service may have no record of a new user yet.
    const copy = answered ?? (gameInfo?.isFromZero ? {} : undefined);
    if (!copy || user === undefined || !isSameUser()) return copy;

    const compared = compareEfforts(user, readGameInfo(copy) ?? {}, gameInfo);
    const sent = follow(async () => {
      const missing = isBehind ? [] : await withoutUnsent(user, (await compared).missing);
      if (missing.length) await unlessUnderWay(REPORTING, () => sendAgain(user, missing, isSameUser));
    });
    const { missing, isAnyOnItsWay, record } = await compared;
    if (isAnyOnItsWay) later(LATE_ARRIVAL, loadQuietly);
    // What these efforts are worth at the user's level, only the service can tell.
    if (gameInfo?.isFromZero && missing.length) void sent.then(loadQuietly);
    return isOwnCurrent() || isNoneKnown() ? record : undefined;
  };
}

const loadQuietly = () => void loadGameInfo().catch(() => undefined);

/** Loads the points and badges alone. */
export async function loadGameInfo(): Promise<void> {
  const takeGameInfo = awaitGameInfo();
  const { gameinfo } = await API.endPoints.GetProfile(dayOf(), false);
  const gameInfo = await takeGameInfo(gameinfo);
  if (gameInfo) root.dispatch({ type: 'SET_GAME_INFO', gameInfo });
}
