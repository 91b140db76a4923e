import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { getAllWorkoutIDS } from '../../../helpers/plan/signatures';
import { getParam } from '../../../helpers/routeParams';
import { Dict, translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { getUserLoggingSets } from '../../../services/loggedSets';
import { State } from '../../../store/state';
import { titleOf } from '../../../store/state/entries';
import type { RootState } from '../../../store/types';
import { useDayDone } from '../done/useDayDone';
import { entryOfDay, isLater, modesOfDay, resumeRecordOf, type ShownDay, trainingDayNumber } from './day';
import { useStartWorkout } from './useStartWorkout';

type Props = ScreenProps<'WorkoutsDayScreen'>;

const readParams = (props: Props) => ({
  shown: {
    day: getParam(props, 'day', State.getToday('Workout')),
    week: getParam(props, 'week', State.getWeek()),
    isDemoDay: getParam(props, 'isDemoDay', false),
  } satisfies ShownDay,
  isAllowedDay: getParam(props, 'isAllowedDay', false),
  subId: getParam(props, 'id', State.getDefaultSub().id ?? 0),
  isResuming: Object.keys(getParam(props, 'workoutDetails', {})).length > 0,
});

export function useWorkoutDay(props: Props) {
  const { navigation } = props;
  const [{ shown, isAllowedDay, subId, isResuming }] = useState(() => readParams(props));
  useSelector(({ subsState }: RootState) => subsState.subs);
  const isDemoDayFinished = useSelector(({ globalState }: RootState) => globalState.isDemoDayFinished);

  const sub = State.getSubById(subId) ?? {};
  const hasSub = sub.id !== undefined;
  const entry = hasSub ? entryOfDay(sub, shown) : null;
  const dayDone = useDayDone(navigation);
  const start = useStartWorkout(navigation, {
    sub,
    entry,
    shown,
    onFollowBtnPress: dayDone.onFollowBtnPress,
  });

  const opened = useRef({ entry, start });
  useEffect(() => {
    State.setActiveDay(shown.day);
    State.setActiveWeek(shown.week);
    const ids = getAllWorkoutIDS(opened.current.entry, true).filter((id) => id !== undefined);
    if (ids.length) void getUserLoggingSets(ids);
    if (isResuming && resumeRecordOf(shown)) opened.current.start();
  }, [shown, isResuming]);

  return {
    shown,
    sub,
    hasSub,
    entry,
    dayDone,
    start,
    title: titleOf(entry) || translate('Workouts.title'),
    modes: modesOfDay(entry),
    /** The day's name if its week hasn't begun yet. */
    laterDay: isLater(sub, shown) ? Dict.TranslateDay(trainingDayNumber(sub, shown)) : undefined,
    isAllowedDay,
    /** The program's current week, whatever day is shown. */
    week: sub.range?.follow?.week ?? 0,
    isRest: State.isDayRest(shown.day, shown.week),
    isStartable: isAllowedDay && Boolean(entry?.sections?.length),
    isFinished: shown.isDemoDay ? isDemoDayFinished : State.isFinishedDay(shown),
  };
}
