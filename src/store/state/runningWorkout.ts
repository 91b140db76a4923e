import type { Position } from '../../api/records';
import { runtime, type StopWatchTime } from '../../runtime/values';
import { root, writeInPlace } from '../root';
import type { AppState, DownloadedDay } from '../types';
import { getAppState } from './access';
import { getDefaultSub, isOfProgram, isProgramKnown } from './program';

/**
 * The running workout, with what is needed to resume it. It ends with its program, since the next one has days of the
 * same numbers. Until the program has loaded, the workout counts.
 */
export function getCurrentWorkoutDetails(): AppState['workoutDetails'] {
  const { workoutDetails } = getAppState();
  const isOver = workoutDetails?.subId && isProgramKnown() && !isOfProgram(workoutDetails, getDefaultSub());
  return isOver ? null : workoutDetails;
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
