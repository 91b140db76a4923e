import { keepWorkout } from '../../store/runningWorkout';
import type { PlayerStore } from './contract';

/** Keeps the place, so that the workout can be resumed. The overview reopens a player that was not left for it. */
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
