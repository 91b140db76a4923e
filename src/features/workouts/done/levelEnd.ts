import { Dict } from '../../../i18n';
import type { Routes } from '../../../runtime/routes';
import { State } from '../../../store/state';
import type { FollowButtonProps } from '../../../widgets/featureParts';

/** Weeks of a level. */
const WEEKS = 4;

let ended: Routes['UserProgress'];

/**
 * Notes for `takeLevelEnd` whether this day, which the user has rated, was the last one of a level. Without a day the
 * note is cleared.
 */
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

/** Parameters of the page about a finished level. Can be read only once. */
export function takeLevelEnd(): typeof ended {
  const level = ended;
  ended = undefined;
  return level;
}
