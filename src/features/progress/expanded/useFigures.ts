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
 * Loads a metric's figures of a period, anew when either changes or midnight passes. They are undefined until the
 * first answer, so that those of one period never stand under the name of another.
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
