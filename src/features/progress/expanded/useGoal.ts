import { useSelector } from 'react-redux';
import type { MetricId } from '../../../api/metricIds';
import { readGoal } from '../../../services/metrics';

/** The user's current goal. A change shows at once. */
export const useGoal = (id: MetricId): number => useSelector(() => readGoal(id).value);
