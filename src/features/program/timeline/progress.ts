import { State } from '../../../store';

const WEEKS_OF_PHASE = 4;

/** Where the user is: the phase, from 1 on (0 before the first week), and how much of the program is done. */
export function standing() {
  const week = State.getDefaultSub().range?.follow?.week ?? 0;
  return {
    phase: Math.ceil(week / WEEKS_OF_PHASE),
    percent: Math.ceil(State.GetOverallProgress()),
  };
}

/** How much of the phase's bar is filled. */
export function calcHeightBasedOnIndex(index: number, phase: number, percent: number): `${number}%` {
  if (index + 1 === phase) return `${Math.min(percent, 100)}%`;
  return index + 1 < phase ? '100%' : '0%';
}

export const DONE = '#00cc3f';
export const AHEAD = '#e9e8e8';

/** The dot is reached at `target` percent. */
export function calcDotColorBasedOnTarget(index: number, phase: number, percent: number, target: number) {
  const isReached = index + 1 < phase || (index + 1 === phase && percent >= target);
  return isReached ? DONE : AHEAD;
}
