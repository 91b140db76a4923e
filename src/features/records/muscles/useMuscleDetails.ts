import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getPeriodData } from '../../../helpers/periods';
import type { Routes } from '../../../runtime/routes';
import {
  getSelectedMusclesRecordedWorkouts,
  resetSelectedMusclesRecordedWorkouts,
} from '../../../store/actions/metrics';
import { root } from '../../../store/root';
import type { RootState } from '../../../store/types';
import type { MuscleColorEntry } from '../../../widgets/bodyMap';
import { useCalendarDay } from '../../../widgets/useCalendarDay';
import { useSharedPeriod } from '../period/useSharedPeriod';
import { useStoredLoad } from '../period/useStoredLoad';

/** The exercises logged for a muscle in the chosen period. */
export function useMuscleDetails({ muscleId, muscleColor }: Partial<Routes['MuscleDetails']>) {
  const period = useSharedPeriod();
  const day = useCalendarDay();
  const recorded = useSelector(({ metricsState }: RootState) => metricsState.musclesRecordedWorkouts) ?? [];
  const { state, retry } = useStoredLoad(
    `${muscleId} ${period} ${day}`,
    resetSelectedMusclesRecordedWorkouts,
    async () => {
      if (muscleId === undefined) return;
      const request = { muscles_ids: [muscleId], ...getPeriodData(period) };
      await root.dispatch(getSelectedMusclesRecordedWorkouts(request));
    },
  );
  const disabledMuscles = useMemo<MuscleColorEntry[]>(
    () => (muscleId === undefined || !muscleColor ? [] : [{ muscle_id: muscleId, colors: muscleColor }]),
    [muscleId, muscleColor],
  );
  return { recorded, state, retry, disabledMuscles };
}
