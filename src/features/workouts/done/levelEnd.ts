import { Dict } from '../../../i18n';
import type { Routes } from '../../../runtime/routes';
import { State } from '../../../store/state';
import type { FollowButtonProps } from '../../../widgets/featureParts';

/** A level of the program. */
const WEEKS = 4;

let ended: Routes['UserProgress'];

/** Remembers until the celebration is over whether this day, which the user has rated, was the last one of a level. */
export function noteLevelEnd(day?: FollowButtonProps['currentWorkoutMetaData']): void {
  const week = Number(day?.week);
  const isEnd = week > 0 && week % WEEKS === 0 && State.isEndOfWeek({ day: Number(day?.day), week });
  ended = isEnd
    ? {
        level: Dict.TranslateLevel(week),
        program: State.getProgramName(),
        sub_id: day?.sub_id,
      }
    : undefined;
}

/** What the page about a finished level has to know, once. */
export function takeLevelEnd(): typeof ended {
  const level = ended;
  ended = undefined;
  return level;
}
