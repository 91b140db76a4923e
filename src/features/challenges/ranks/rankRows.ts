import type { LeaderBoard } from '../../../api/records';
import { State } from '../../../store/state';

export type RankedLeaderBoard = LeaderBoard & { userRank?: number };

/** Missing and unreadable values count as 0. */
export const figure = (value: unknown): number => Number(value) || 0;

/**
 * Sorts the members by points, in place, and adds the user's rank. Members with equal points stay in the service's
 * order.
 */
export function rankRows(leaderBoard: LeaderBoard): RankedLeaderBoard {
  const { data } = leaderBoard;
  if (!Array.isArray(data)) return {};
  data.sort((one, other) => figure(other.value) - figure(one.value));
  const { id } = State.getUser();
  const place = data.findIndex(({ u_id }) => u_id === id);
  return place < 0 ? leaderBoard : { ...leaderBoard, userRank: place + 1 };
}
