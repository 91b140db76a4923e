import { useSelector } from 'react-redux';
import type { MetricId } from '../../../api/metricIds';
import { readGoal } from '../../../services/metrics';

/** What the user aims at now: a goal that has just been changed shows at once. */
export const useGoal = (id: MetricId): number => useSelector(() => readGoal(id).value);
