import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { METRIC_IDS } from '../../../api/metricIds';
import { getCurrentMetricsValues, readGoal } from '../../../services/metrics';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { useCalendarDay } from '../../../widgets/useCalendarDay';
import { useHome } from '../home';
import { useLiveSteps } from '../useLiveSteps';

const { STEP_COUNT, STEP_DISTANCE } = METRIC_IDS;

const readStored = () =>
  State.getValueOfToday('stepsValue') > 0 || State.getValueOfToday('stepsDistance') > 0;

/** What the service knows of today, as long as the phone's own records have nothing. */
function useReported(day: string, isPermitted: boolean) {
  const [reported, setReported] = useState({ day, steps: 0, distance: 0 });
  const isUpdating = useSelector(({ appState }: RootState) => Boolean(appState.isUpdatingSteps));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a report that begins or ends asks anew
  useEffect(() => {
    if (!isPermitted || readStored()) return undefined;
    let isOver = false;
    getCurrentMetricsValues([STEP_COUNT, STEP_DISTANCE], 'daily', false).then(
      ({ step_count, step_distance }) => {
        if (!isOver) setReported({ day, steps: step_count?.value ?? 0, distance: step_distance?.value ?? 0 });
      },
      // What is known stays.
      () => undefined,
    );
    return () => {
      isOver = true;
    };
  }, [day, isPermitted, isUpdating]);
  return reported.day === day ? reported : { steps: 0, distance: 0 };
}

/** Today's steps, or the way walked, in the unit that the user has chosen. Draws its caller anew with each step. */
export function useStepsOfDay() {
  const { liveSteps: counter } = useHome();
  const { liveSteps, liveDistance } = useLiveSteps();
  const day = useCalendarDay();
  const isPermitted = useSelector(State.isStepsPermitted);
  const isDistance = useSelector(State.getStepsUnit) === STEP_DISTANCE;
  const stored = useSelector(() => State.getValueOfToday(isDistance ? 'stepsDistance' : 'stepsValue'));
  const goal = useSelector(() => readGoal(isDistance ? STEP_DISTANCE : STEP_COUNT).value);
  const reported = useReported(day, isPermitted);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new day counts from nothing
  useEffect(() => {
    if (!isPermitted) return counter.stop();
    void counter.start();
    void counter.read();
  }, [counter, isPermitted, day]);
  const current = isDistance
    ? Math.max(stored, reported.distance, liveDistance)
    : Math.max(stored, reported.steps, liveSteps);
  return { isPermitted, isDistance, current, goal: goal || -1 };
}
