import { useEffect, useState } from 'react';
import { currentAppState, watchAppState } from '../platform/appState';
import { date, dayOf } from '../platform/dates';

/**
 * The local day, "YYYY-MM-DD". Components that use it are drawn again after midnight, also if the app was in the
 * background.
 */
export function useCalendarDay(): string {
  const [day, setDay] = useState(dayOf);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each day waits for its own end
  useEffect(() => {
    const look = () => setDay(dayOf());
    look();
    const timer = setTimeout(look, date().endOf('day').diff(date()) + 1);
    const end = watchAppState(currentAppState(), { onReturn: look });
    return () => {
      clearTimeout(timer);
      end();
    };
  }, [day]);
  return day;
}
