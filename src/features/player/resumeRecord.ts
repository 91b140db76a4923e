import { runtime } from '../../runtime/values';
import { CurrentWorkoutDetails } from '../../store/actions';
import { root } from '../../store/root';
import type { PlayerStore } from './contract';

/** Keeps the place, so that the workout can be resumed. The overview reopens a player that was not left for it. */
export function keepPlace({ params, getState }: PlayerStore, isVideoPlayer: boolean): void {
  if (!params.trackWorkout) return;
  const { index, currentProgress } = getState();
  root.dispatch(
    CurrentWorkoutDetails({
      index,
      currentProgress,
      numberOfWorkouts: runtime.numberOfWorkouts || 1,
      currentDay: params.active_day || '',
      currentWeek: params.active_week || '',
      isDemoDay: params.isDemoDay,
      isVideoPlayer,
    }),
  );
}
