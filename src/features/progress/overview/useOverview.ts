import { SCREEN_IDS } from '../../../api/metricIds';
import { getMetricsFor } from '../../../services/metrics';
import { type DayFigures, useDayFigures } from '../../../widgets/tracking';
import { createRefreshLimit } from '../tab/createRefreshLimit';
import { useRefetch } from '../tab/RefetchContext';

const limited = createRefreshLimit(SCREEN_IDS.PROGRESS_OVERVIEW);

/** Today's progress. What the service answers is put into the store, and read from there. */
export function useOverview(): DayFigures {
  useRefetch(() => void limited(() => getMetricsFor(SCREEN_IDS.PROGRESS_OVERVIEW, 'daily')));
  return useDayFigures();
}
