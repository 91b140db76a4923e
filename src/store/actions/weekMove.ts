import { State } from '../state';
import type { Dispatch } from '../types';

/** The full program loads that this process has begun, and how many of them when a move was last accepted. */
let begun = 0;
let begunAtMove = 0;

/** Kept in the store, since the app may end between an accepted move and the load that shows it. */
const mark = (dispatch: Dispatch, isMoved: boolean) =>
  dispatch({ type: 'RESET_STATE_VALUE', data: { key: 'isWeekMoved', resetValue: isMoved } });

/** The program has moved to its next week, but the stored one may still be the one from before. */
export const isMoveUnseen = (): boolean => Boolean(State.getAppState().isWeekMoved);

export function noteMove(dispatch: Dispatch): void {
  begunAtMove = begun;
  mark(dispatch, true);
}

/** Call it when a load begins; the returned function when its program is stored. */
export function noteLoad(dispatch: Dispatch): () => void {
  begun += 1;
  const number = begun;
  return () => {
    // A load that was under way at the move may not show it, and may cover one that does.
    const isFromBefore = number <= begunAtMove;
    if (isFromBefore !== isMoveUnseen()) mark(dispatch, isFromBefore);
  };
}
