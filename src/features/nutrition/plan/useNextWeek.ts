import { useEffect, useState } from 'react';
import { State } from '../../../store';
import { getNutritionNextWeek } from '../../../store/actions';
import { root } from '../../../store/root';

/** Loads next week's plan for a page that shows it, if the phone has none since the last one became this week's. */
export function useNextWeek(isShown: boolean) {
  const [hasFailed, setFailed] = useState(false);
  const { saturday, schedule } = State.getNextWeekNutrition();
  // A loaded plan has its date, even if it is empty.
  const isMissing = isShown && !schedule && saturday === undefined;
  const load = async () => {
    setFailed(false);
    setFailed(!(await root.dispatch(getNutritionNextWeek())));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once each time that the plan is missing
  useEffect(() => {
    if (isMissing) void load();
  }, [isMissing]);
  return { isMissing, hasFailed, load };
}
