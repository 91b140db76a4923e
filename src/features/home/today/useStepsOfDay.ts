import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { METRIC_IDS } from '../../../api/metricIds';
import { readGoal, valueOfToday } from '../../../services/metrics';
import { State } from '../../../store/state';
import { useCalendarDay } from '../../../widgets/useCalendarDay';
import { useHome } from '../home';

const { STEP_COUNT, STEP_DISTANCE } = METRIC_IDS;

/** Today's steps or distance, as the user has chosen. Each new count redraws the caller. */
export function useStepsOfDay() {
  const { liveSteps } = useHome();
  const day = useCalendarDay();
  const isPermitted = useSelector(State.isStepsPermitted);
  const isDistance = useSelector(State.getStepsUnit) === STEP_DISTANCE;
  const current = useSelector(() => valueOfToday(isDistance ? STEP_DISTANCE : STEP_COUNT));
  const goal = useSelector(() => readGoal(isDistance ? STEP_DISTANCE : STEP_COUNT).value);
  // biome-ignore lint/correctness/useExhaustiveDependencies: on a new day the count starts at 0
  useEffect(() => {
    if (!isPermitted) return liveSteps.stop();
    void liveSteps.start();
    void liveSteps.read();
  }, [liveSteps, isPermitted, day]);
  return { isPermitted, isDistance, current, goal: goal || -1 };
}
