import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { ScreenId } from '../../../api/metricIds';
import type { Period } from '../../../helpers/periods';
import { date } from '../../../platform/dates';
import { getMetricsFor, shownMetric, valueOfToday } from '../../../services/metrics';
import type { RootState } from '../../../store/types';
import { useCalendarDay } from '../../../widgets/useCalendarDay';
import { useNewest } from '../../../widgets/useNewest';
import { figuresOf, withStored } from './figures';

/**
 * Loads a metric's figures for a period, and again at midnight. They are undefined until they have loaded, so that
 * figures of another period are never shown.
 */
export function useFigures(id: ScreenId, period: Period) {
  const day = useCalendarDay();
  const { answer, reload } = useNewest(`${id} ${period} ${day}`, () => getMetricsFor(id, period));
  const recorded = useSelector(({ metricsState }: RootState) => metricsState);
  // biome-ignore lint/correctness/useExhaustiveDependencies: today's values are among what was recorded
  const figures = useMemo(() => {
    if (answer === undefined) return undefined;
    const reported = figuresOf(answer);
    const metric = shownMetric(id);
    if (period !== 'daily' || !metric) return reported;
    return withStored(reported, metric, valueOfToday, date().format('MMM D'));
  }, [answer, recorded, id, period]);
  return { figures, hasFailed: answer === null, reload };
}
