import { API } from '../../api/API';
import { dayOf } from '../../platform/dates';
import { awaitGameInfo, reportEfforts } from '../../store/actions/effortReports';
import { isAnyWaiting } from '../../store/actions/waitingEfforts';
import { root } from '../../store/root';
import { State } from '../../store/state';

/** Most starts and returns load the program, which settles what waits: only after that is it worth a request. */
const PAUSE = 10_000;

const isAnyLeft = async (): Promise<boolean> => {
  const { id } = State.getUser();
  return id !== undefined && State.IsLoggedIn() && (await isAnyWaiting(id));
};

/** Holds what waits against the service's copy of points and badges, and so sends what that lacks. */
async function settle(): Promise<void> {
  if (!(await isAnyLeft())) return;
  const takeGameInfo = awaitGameInfo();
  const { gameinfo } = await API.endPoints.GetProfile(dayOf(), false);
  const gameInfo = await takeGameInfo(gameinfo);
  if (gameInfo) root.dispatch({ type: 'SET_GAME_INFO', gameInfo });
}

let isPlanned = false;

/** Sends the reports again that had no good answer, unless something else does so first. Never rejects. */
export async function sendWaitingEfforts(): Promise<void> {
  if (isPlanned) return;
  isPlanned = true;
  const isLeft = await isAnyLeft();
  if (isLeft) await new Promise((resolve) => setTimeout(resolve, PAUSE));
  isPlanned = false;
  // On a bad line the next occasion tries again.
  if (isLeft) await settle().catch(() => undefined);
}

/** Tells the service what the user did; the phone's own record doesn't wait for it. */
export function report(...efforts: Parameters<typeof reportEfforts>): void {
  void reportEfforts(...efforts).then((isLeft) => {
    if (isLeft) void sendWaitingEfforts();
  });
}
