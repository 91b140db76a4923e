import type { ProgressImage } from '../api/records';
import { date } from '../platform/dates';
import { userKey } from '../store/localStorage';
import { getUser, getUserProgressImages } from '../store/state/user';

/** The weekly photos; others were taken after a workout. */
export function getImagesUploadedFromProgress(): ProgressImage[] {
  const photos = getUserProgressImages();
  // Older photos have no `postpoint`: all of them are weekly ones.
  for (const photo of photos) photo.postpoint ??= 'progress';
  return photos.filter(({ postpoint }) => postpoint === 'progress');
}

/** A time of day and its zone, as in "2026-05-04T22:30:00.000Z". */
const ZONED_TIME = /:.*(Z|[+-]\d\d:?\d\d)$/;

/** Local midnight of the day on which the photo was taken, in milliseconds. */
export function dayTaken(photo: ProgressImage): number {
  if (ZONED_TIME.test(photo.date)) return date(photo.date).startOf('day').valueOf();
  // Older photos only name their day, as "2022-11-5".
  const [year, month, day] = photo.date.split(/\D+/).map(Number);
  return new Date(year, month - 1, day).getTime();
}

/**
 * The day of the last weekly photo as "YYYY-MM-D"; the next one is due a week later. Without a weekly photo it is so
 * long ago that the next one is already due.
 */
export function getLatestProgressImageDate(): string {
  const weekly = getImagesUploadedFromProgress();
  const latest = weekly.length
    ? date(Math.max(...weekly.map(dayTaken)))
    : date().subtract(getUserProgressImages().length ? 1 : 2, 'week');
  return latest.format('YYYY-MM-D');
}

/** The start of the day on which the next weekly photo is due. */
export function nextProgressPhoto() {
  const [year, month, day] = getLatestProgressImageDate().split('-').map(Number);
  return date(new Date(year, month - 1, day)).add(1, 'week');
}

export const isWeeklyPhotoDue = (): boolean => !nextProgressPhoto().isAfter(date());

function timeTaken(photo: ProgressImage): number {
  const time = Date.parse(photo.date);
  return Number.isNaN(time) ? dayTaken(photo) : time;
}

export const newestFirst = <Photo extends ProgressImage>(photos: readonly Photo[]): Photo[] =>
  [...photos].sort((a, b) => timeTaken(b) - timeTaken(a));

/** The storage key for one of the home tab's cards about the weekly photo: whether the user has closed it. */
export const photoCardKey = (card: 'upload' | 'success'): string =>
  userKey(card === 'upload' ? 'weeklyImageUploadCard' : 'weeklyImageUploadCardSuccess', getUser().id);
