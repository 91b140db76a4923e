import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useSelector } from 'react-redux';
import { METRIC_IDS, SCREEN_IDS } from '../../../../api/metricIds';
import { getMetricLastPeriodInDays, getMetricsFor } from '../../../../services/metrics';
import { State } from '../../../../store/state';
import type { RootState } from '../../../../store/types';
import { useCalendarDay } from '../../../../widgets/useCalendarDay';
import { caloriesOf } from './dayFigures';

const PAUSE = 30_000;

/** The eaten and the planned calories of a day. Reloaded on return, because another phone may have recorded some. */
export function useCalories(day: number, isNextWeek: boolean): ReturnType<typeof caloriesOf> {
  const today = useCalendarDay();
  const last = useRef({ today: '', at: 0 });
  useFocusEffect(
    useCallback(() => {
      // Users who read several recipes come back often.
      const isFresh = last.current.today === today && Math.abs(Date.now() - last.current.at) < PAUSE;
      if (isNextWeek || isFresh) return;
      last.current = { today, at: Date.now() };
      void getMetricsFor(SCREEN_IDS.PROGRESS_OVERVIEW, 'daily');
      // The service stores calories only for members.
      if (State.isPremiumUser()) void getMetricLastPeriodInDays(METRIC_IDS.CALORIES_NUT, 'weekly');
    }, [today, isNextWeek]),
  );
  useSelector(({ metricsState }: RootState) => metricsState);
  return caloriesOf(day, isNextWeek);
}
