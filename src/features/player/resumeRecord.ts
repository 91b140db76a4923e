import { keepWorkout } from '../../store/runningWorkout';
import type { PlayerStore } from './contract';

/**
 * Stores the current step, so that the workout can be resumed. With `isVideoPlayer` it resumes in the player, otherwise
 * in the overview.
 */
export function keepPlace({ params, getState }: PlayerStore, isVideoPlayer: boolean): void {
  if (!params.trackWorkout) return;
  const { index, currentProgress } = getState();
  keepWorkout({
    index,
    currentProgress,
    currentDay: params.active_day || '',
    currentWeek: params.active_week || '',
    isDemoDay: params.isDemoDay,
    isVideoPlayer,
  });
}
