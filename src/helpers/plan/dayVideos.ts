import type { ExerciseElement, ScheduleEntry } from '../../api/records';
import { Dict } from '../../i18n/Dict';
import { exerciseOf } from '../../store/state/entries';

/**
 * The addresses of a day's videos, in the order in which it is trained; `choose` tells those of an exercise. What
 * comes twice is listed twice: it takes no time again.
 */
export const dayVideos = (
  day: Partial<ScheduleEntry>,
  choose: (element: ExerciseElement) => (string | undefined)[],
): string[] =>
  (day.sections ?? [])
    .flatMap(({ items }) => items ?? [])
    .flatMap(({ items }) => items ?? [])
    .flatMap((item) => {
      const element = exerciseOf(item);
      return element ? choose(element) : [];
    })
    .filter((video): video is string => Boolean(video))
    .map((video) => Dict.Image(video));
