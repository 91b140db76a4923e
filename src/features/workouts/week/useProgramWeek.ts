import { useEffect, useState } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import type { ScheduleEntry } from '../../../api/records';
import { services } from '../../../runtime/services';
import { moveToNextWeek } from '../../../store/actions';
import { setIsDemoDayHidden } from '../../../store/globalActions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { useTooltipsSelector } from '../../../widgets/useTooltipsSelector';
import { skipIntroWeek } from '../skipIntroWeek';
import { isDemoDay, listedDays, type WeekName, weekTabs } from './programWeek';

/** The days of the selected week, and which of them is due. */
export function useProgramWeek() {
  const subs = useSelector(({ subsState }: RootState) => subsState.subs);
  const { isDemoWorkoutHidden, isDemoDayFinished, isWorkoutsProgramTooltipsFinished } = useSelector(
    ({ globalState }: RootState) => ({
      isDemoWorkoutHidden: globalState.isDemoWorkoutHidden,
      isDemoDayFinished: globalState.isDemoDayFinished,
      isWorkoutsProgramTooltipsFinished: globalState.isWorkoutsProgramTooltipsFinished,
    }),
    shallowEqual,
  );
  const { isWorkoutTooltipsDismissed } = useTooltipsSelector();
  const [chosen, choose] = useState<WeekName>('current');
  // biome-ignore lint/correctness/useExhaustiveDependencies: with each of them the list is another one
  useEffect(
    () => choose('current'),
    [subs, isDemoWorkoutHidden, isWorkoutTooltipsDismissed, isWorkoutsProgramTooltipsFinished],
  );

  const sub = State.getDefaultSub();
  const tabs = weekTabs(sub);
  // If only next week has workouts, only its tab is shown. Its days can be read but not started.
  const week = tabs.includes(chosen) ? chosen : (tabs[0] ?? 'current');
  const days = listedDays(sub, week, isDemoWorkoutHidden);
  // The demo day has the number of a real one, which may be done.
  const isDone = (entry: ScheduleEntry) =>
    isDemoDay(entry) ? isDemoDayFinished : State.isFinishedDay(entry);
  return {
    sub,
    tabs,
    week,
    choose,
    days,
    isDone,
    next: week === 'current' ? days.find((entry) => !isDemoDay(entry) && !isDone(entry)) : undefined,
    isFinished: week === (tabs[0] ?? 'current') && State.isWeekFinished(),
    isLastWeek: State.isLastWeek(),
  };
}

/** Moves the program to its next week, or from the intro week to the member's own program. */
export function useNextWeek() {
  const isDemoHidden = useSelector(({ globalState }: RootState) => globalState.isDemoWorkoutHidden);
  const [isAsking, ask] = useState(false);
  const [isMoving, setMoving] = useState(false);
  const goOn = (): Promise<boolean> => {
    if (State.isIntroProgram()) {
      const outcome = skipIntroWeek();
      services.FacebookManager.event('orientationweek', { type: 'skipped' });
      ask(false);
      return outcome;
    }
    if (!isDemoHidden) root.dispatch(setIsDemoDayHidden(true));
    services.FacebookManager.event('Startnextworkoutweek');
    ask(false);
    return root.dispatch(moveToNextWeek());
  };
  return {
    isAsking,
    ask,
    isMoving,
    confirm: async () => {
      setMoving(true);
      await goOn();
      setMoving(false);
    },
  };
}
