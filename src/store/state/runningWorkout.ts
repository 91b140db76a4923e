import type { Position } from '../../api/records';
import { runtime, type StopWatchTime } from '../../runtime/values';
import { root, writeInPlace } from '../root';
import type { DownloadedDay } from '../types';
import { getAppState } from './access';

/** The workout that is shown or played. */
export const getCurrentWorkoutDetails = () => getAppState().workoutDetails;

export const getMinsAndSecs = (seconds = 0): StopWatchTime => ({
  mins: Math.floor(seconds / 60) || 0,
  secs: seconds % 60 || 0,
  totalTime: seconds,
});

/** How long the running workout has taken. */
export const getStopWatchTime = (): StopWatchTime => getMinsAndSecs(runtime.workoutTime);

/** Where a countdown goes on. One that names its place in a workout takes only what was kept there. */
export function getSeconds(place?: string): number {
  const { seconds = 0, secondsPlace } = getAppState();
  return place && place !== secondsPlace ? 0 : seconds;
}

export function setSeconds(seconds: number, place?: string): void {
  writeInPlace('appState', 'seconds', seconds);
  writeInPlace('appState', 'secondsPlace', place);
}

/** A media file is being downloaded. */
export const getDownloadingVideo = (): boolean => getAppState().downloading_video ?? false;
export const setDownloadingVideo = (isDownloading: boolean): void =>
  writeInPlace('appState', 'downloading_video', isDownloading);

/** The days whose media were saved for offline use. */
export const getDownloadedDays = (): DownloadedDay[] => getAppState().downloadedDays ?? [];
export const findDownloadedDay = (day?: number, week?: number): DownloadedDay | undefined =>
  getDownloadedDays().find((one) => one.day == day && one.week == week);

export function setDownloadedDays(day: Position & { withAlternative?: boolean }): void {
  root.dispatch({ type: 'downloadedDays', downloadedDays: { ...day, id: `@${day.week}-${day.day}` } });
}
