import type { ChallengeProgress } from '../../../store/state/quickWorkouts';

/** Days count by their position in the list, which leaves out days without a workout. */
export const isDayOpen = ({ activeDay }: ChallengeProgress, position: number): boolean =>
  position === activeDay - 1;

/** How a day of the list is marked; before the first one is done, none is. */
export function dayStatusOf(progress: ChallengeProgress, position: number): 'finished' | 'current' | '' {
  if (!progress.isStarted) return '';
  if (isDayOpen(progress, position)) return 'current';
  return position < progress.activeDay ? 'finished' : '';
}
