import { useEffect } from 'react';
import { weekDayOf } from '../../../platform/dates';
import { State } from '../../../store';
import { loadSubs } from '../../../store/actions';
import { root } from '../../../store/root';
import { useCalendarDay } from '../../../widgets/useCalendarDay';

/** Milliseconds. After a long absence the app restarts, which loads the program anyway: this leaves time for that. */
const PAUSE = 1000;

/** Redraws a page of the meal plan at midnight. On Saturdays a new plan begins, which has to be loaded first. */
export function useWeekOfPlan(): void {
  const day = useCalendarDay();
  useEffect(() => {
    const isOld = () => {
      const { date: loadedOn } = State.getSubLastRetrieveInfo();
      return Boolean(loadedOn) && loadedOn !== day && weekDayOf() === 1;
    };
    if (!isOld()) return undefined;
    // Checked again, because another page may have loaded the plan meanwhile.
    const timer = setTimeout(() => isOld() && void root.dispatch(loadSubs()), PAUSE);
    return () => clearTimeout(timer);
  }, [day]);
}
