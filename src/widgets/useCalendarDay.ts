import { useEffect, useState } from 'react';
import { currentAppState, watchAppState } from '../platform/appState';
import { date, dayOf, nextMidnight } from '../platform/dates';

/**
 * The local day, "YYYY-MM-DD". Components that use it are drawn again after midnight, also if the app was in the
 * background.
 */
export function useCalendarDay(): string {
  const [day, setDay] = useState(dayOf);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const look = () => {
      setDay(dayOf());
      clearTimeout(timer);
      timer = setTimeout(look, nextMidnight().diff(date()));
    };
    look();
    const end = watchAppState(currentAppState(), { onReturn: look });
    return () => {
      clearTimeout(timer);
      end();
    };
  }, []);
  return day;
}
