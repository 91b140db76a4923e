import { API } from '../../api/API';
import { dayOf } from '../../platform/dates';
import { awaitGameInfo, isReporting, reportEfforts } from '../../store/actions/effortReports';
import { bringEffortsAlong, isAnyWaiting } from '../../store/actions/waitingEfforts';
import { root } from '../../store/root';
import { lineIsGood } from '../waiting';
import type { Waiting } from '../waiting/kinds';

/**
 * One item for all points: `awaitGameInfo` compares them with the service's copy, and only the missing part is sent
 * again.
 */
export const waitingPoints: Waiting<undefined> = {
  read: async (user) => (!isReporting() && (await isAnyWaiting(user)) ? [undefined] : []),
  hasArrived: null,
  async send() {
    const takeGameInfo = awaitGameInfo();
    const { gameinfo } = await API.endPoints.GetProfile(dayOf(), false);
    const gameInfo = await takeGameInfo(gameinfo);
    if (gameInfo) root.dispatch({ type: 'SET_GAME_INFO', gameInfo });
  },
  forget: null,
  putOff: null,
  bringAlong: bringEffortsAlong,
};

export function report(...efforts: Parameters<typeof reportEfforts>): void {
  void reportEfforts(...efforts).then((isLeft) => isLeft && lineIsGood());
}
