import type { ExerciseElement, ScheduleEntry } from '../../api/records';
import { Dict } from '../../i18n/Dict';
import { State } from '../../store/state';
import { exerciseOf } from '../../store/state/entries';
import { videoOf } from './models';

/**
 * The addresses of the videos that the player shows for a day, in the order of the workout, and after them those of the
 * alternatives. Duplicates stay in the list, since they are only downloaded once.
 */
export function dayVideos(day: Partial<ScheduleEntry>, withAlternatives = false): string[] {
  const elements = (day.sections ?? [])
    .flatMap(({ items }) => items ?? [])
    .flatMap(({ items }) => items ?? [])
    .map(exerciseOf)
    .filter((element): element is ExerciseElement => element !== undefined);
  const alternatives = withAlternatives ? elements.flatMap(({ replaces }) => replaces ?? []) : [];
  const trainer = State.getDefaultSub().program?.trainer;
  return [...elements, ...alternatives]
    .map((element) => videoOf(element, State.getUserGender(), trainer?.id))
    .filter((video) => video !== undefined)
    .map((video) => Dict.Image(video));
}
