import type { LeaderBoard } from '../../../api/records';
import { State } from '../../../store/state';

export type RankedLeaderBoard = LeaderBoard & { userRank?: number };

/** Missing and unreadable figures count as none. */
export const figure = (value: unknown): number => Number(value) || 0;

/**
 * Puts the members in the order of their points, and says where the user stands. Who has as many points as another
 * keeps the place that the service gave him or her.
 */
export function rankRows(leaderBoard: LeaderBoard): RankedLeaderBoard {
  const { data } = leaderBoard;
  if (!Array.isArray(data)) return {};
  data.sort((one, other) => figure(other.value) - figure(one.value));
  const { id } = State.getUser();
  const place = data.findIndex(({ u_id }) => u_id === id);
  return place < 0 ? leaderBoard : { ...leaderBoard, userRank: place + 1 };
}
