import type { ScheduleEntry } from '../api/records';
import { Dict } from '../i18n/Dict';
import { exerciseOf } from '../store/state/entries';
import { getUserGender } from '../store/state/user';
import { getPlayedVideo } from './exerciseMedia';

/** The addresses of a day's videos, then those of the exercises that can take their places. */
export function videosOfDay(entry: Partial<ScheduleEntry>, withAlternatives = false): string[] {
  const exercises = (entry.sections ?? [])
    .flatMap(({ items }) => items ?? [])
    .flatMap(({ items }) => items ?? [])
    .flatMap((item) => exerciseOf(item) ?? []);
  const alternatives = withAlternatives ? exercises.flatMap(({ replaces }) => replaces ?? []) : [];
  return [...exercises, ...alternatives]
    .map((element) => getPlayedVideo(element, getUserGender()))
    .flatMap((path) => (path ? [Dict.Image(path)] : []));
}
