import type { Position } from '../../api/records';
import { runtime, type StopWatchTime } from '../../runtime/values';
import { root, writeInPlace } from '../root';
import type { AppState, DownloadedDay, WorkoutDetails } from '../types';
import { getAppState } from './access';
import { isFinishedDay } from './closing';
import { getDefaultSub, isOfProgram, isProgramKnown } from './program';

export const isDayDone = ({ currentDay, currentWeek }: WorkoutDetails): boolean =>
  isFinishedDay({ day: Number(currentDay), week: Number(currentWeek) });

/**
 * The running workout, with what is needed to resume it. It ends when another phone has finished its day, and with its
 * program, since the next one has days of the same numbers. Until the program has loaded, the workout counts.
 */
export function getCurrentWorkoutDetails(): AppState['workoutDetails'] {
  const { workoutDetails } = getAppState();
  if (!(workoutDetails?.subId || workoutDetails?.programId) || !isProgramKnown()) return workoutDetails;
  const isOver = workoutDetails.isFirstTime && isDayDone(workoutDetails);
  return isOfProgram(workoutDetails, getDefaultSub()) && !isOver ? workoutDetails : null;
}

export const getMinsAndSecs = (seconds = 0): StopWatchTime => ({
  mins: Math.floor(seconds / 60) || 0,
  secs: seconds % 60 || 0,
  totalTime: seconds,
});

export const getStopWatchTime = (): StopWatchTime => getMinsAndSecs(runtime.workoutTime);

/** Where a countdown resumes. With a `place`, only seconds that were stored for that place count. */
export function getSeconds(place?: string): number {
  const { seconds = 0, secondsPlace } = getAppState();
  return place && place !== secondsPlace ? 0 : seconds;
}

export function setSeconds(seconds: number, place?: string): void {
  writeInPlace('appState', 'seconds', seconds);
  writeInPlace('appState', 'secondsPlace', place);
}

export const getDownloadingVideo = (): boolean => getAppState().downloading_video ?? false;
export const setDownloadingVideo = (isDownloading: boolean): void =>
  writeInPlace('appState', 'downloading_video', isDownloading);

export const getDownloadedDays = (): DownloadedDay[] => getAppState().downloadedDays ?? [];
export const findDownloadedDay = (day?: number, week?: number): DownloadedDay | undefined =>
  getDownloadedDays().find((one) => one.day == day && one.week == week);

export function setDownloadedDays(day: Position & { withAlternative?: boolean }): void {
  root.dispatch({ type: 'downloadedDays', downloadedDays: { ...day, id: `@${day.week}-${day.day}` } });
}
