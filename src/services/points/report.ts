import { isReporting, loadGameInfo, reportEfforts } from '../../store/actions/effortReports';
import { bringEffortsAlong, isAnyWaiting } from '../../store/actions/waitingEfforts';
import { lineIsGood } from '../waiting';
import type { Waiting } from '../waiting/kinds';

/**
 * One item for all points: `awaitGameInfo` compares them with the service's copy, and only the missing part is sent
 * again.
 */
export const waitingPoints: Waiting<undefined> = {
  read: async (user) => (!isReporting() && (await isAnyWaiting(user)) ? [undefined] : []),
  hasArrived: null,
  send: loadGameInfo,
  forget: null,
  putOff: null,
  bringAlong: bringEffortsAlong,
};

export function report(...efforts: Parameters<typeof reportEfforts>): void {
  void reportEfforts(...efforts).then((isLeft) => isLeft && lineIsGood());
}
