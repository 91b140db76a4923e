import { useRoute } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { getUserSetsRange } from '../../../api/metricsClient';
import type { ExerciseElement, PerformanceRecord } from '../../../api/records';
import { getPeriodData } from '../../../helpers/periods';
import type { Routes } from '../../../runtime/routes';
import { getSelectedWorkoutDetails, resetSelectedWorkoutDetails } from '../../../store/actions/metrics';
import { root } from '../../../store/root';
import type { RootState } from '../../../store/types';
import { useCalendarDay } from '../../../widgets/useCalendarDay';
import { useNewest } from '../../../widgets/useNewest';
import { areInSeconds, classifyRecordAndGetData, formatRecord, performanceText } from '../performance';
import { useSharedPeriod } from '../period/useSharedPeriod';
import { useStoredLoad } from '../period/useStoredLoad';

const NONE: PerformanceRecord[] = [];

/** Empty for a performance of zero. */
const achieved = (record?: PerformanceRecord): string =>
  Number(formatRecord(record).value) ? performanceText(record) : '';

/** The exercise that the screen was opened for, with its performance in the chosen period. */
export function useWorkoutDetails() {
  const { recordedWorkout }: Partial<Routes['WorkoutDetails']> = useRoute().params ?? {};
  const workout: Partial<ExerciseElement> = recordedWorkout?.element ?? {};
  const { id } = workout;
  const period = useSharedPeriod();
  const key = `${id} ${period} ${useCalendarDay()}`;
  const records = useSelector(({ metricsState }: RootState) => metricsState.workoutDetails) ?? NONE;

  const { state, retry } = useStoredLoad(key, resetSelectedWorkoutDetails, async () => {
    if (id === undefined) return;
    await root.dispatch(getSelectedWorkoutDetails({ element_ids: [id], ...getPeriodData(period) }));
  });
  const chart = useNewest(key, async () => {
    if (id === undefined) return undefined;
    const { fromDayNumber, toDayNumber, fromYear, toYear } = getPeriodData(period);
    const { data } = await getUserSetsRange([id], fromDayNumber, toDayNumber, fromYear, toYear);
    const performances = data ?? NONE;
    const inSeconds = areInSeconds(performances);
    return performances.map((record) => classifyRecordAndGetData(record, inSeconds));
  });

  return {
    workout,
    firstPerformance: achieved(records[0]),
    // The service sends the first and the latest. If there are more, the last one is where the chart ends.
    latestPerformance: achieved(records.length > 1 ? records.at(-1) : undefined),
    workoutDetailsBusy: state === 'loading',
    isSlow: state === 'slow',
    /** Undefined until they have loaded. */
    points: chart.answer ?? undefined,
    hasFailed: state === 'failed' || (id !== undefined && chart.answer === null),
    retry: () => {
      retry();
      void chart.reload();
    },
  };
}
