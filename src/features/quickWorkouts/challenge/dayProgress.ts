import { sameId } from '../../../runtime/sameId';
import { State } from '../../../store/state';

export interface DayProgress {
  /** The user has finished a day of this challenge. */
  isStarted: boolean;
  /** The day to do next, from 1; beyond the last one when the challenge is done. */
  activeDay: number;
}

export function progressIn(challengeId?: number | string): DayProgress {
  const progress = State.getChallengesProgress().find(({ id }) => sameId(id, challengeId));
  return { isStarted: progress !== undefined, activeDay: progress?.active_day ?? 1 };
}

/** Days count by their position in the list: what has nothing to do isn't in it. */
export const isDayOpen = ({ activeDay }: DayProgress, position: number): boolean =>
  position === activeDay - 1;

/** How a day of the list is marked; before the first one is done, none is. */
export function dayStatusOf(progress: DayProgress, position: number): 'finished' | 'current' | '' {
  if (!progress.isStarted) return '';
  if (isDayOpen(progress, position)) return 'current';
  return position < progress.activeDay ? 'finished' : '';
}
