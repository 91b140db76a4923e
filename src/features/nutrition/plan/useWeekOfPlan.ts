import { useEffect } from 'react';
import { weekDayOf } from '../../../platform/dates';
import { State } from '../../../store';
import { loadSubs } from '../../../store/actions';
import { root } from '../../../store/root';
import { useCalendarDay } from '../../../widgets/useCalendarDay';

/** After an absence the app opens anew, which loads the program anyway. */
const PAUSE = 1000;

/** Draws a page of the meal plan anew at midnight. On Saturdays a plan begins that has to be loaded first. */
export function useWeekOfPlan(): void {
  const day = useCalendarDay();
  useEffect(() => {
    const isOld = () => {
      const { date: loadedOn } = State.getSubLastRetrieveInfo();
      return Boolean(loadedOn) && loadedOn !== day && weekDayOf() === 1;
    };
    if (!isOld()) return undefined;
    // Of several such pages the first one loads.
    const timer = setTimeout(() => isOld() && void root.dispatch(loadSubs()), PAUSE);
    return () => clearTimeout(timer);
  }, [day]);
}
