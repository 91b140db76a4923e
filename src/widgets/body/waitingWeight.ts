import { METRIC_IDS } from '../../api/metricIds';
import { getMetricHistoryData } from '../../api/metricsClient';
import { dayOf } from '../../platform/dates';
import {
  getDataFromLocalStorage,
  removeDataFromLocalStorage,
  setDataToLocalStorage,
  userKey,
} from '../../store/localStorage';
import { State } from '../../store/state';

interface WaitingWeight {
  value: number;
  /** When it was reported first. */
  day: string;
}

/** The present user's weight that the profile has, while its report has no answer yet or failed. */
export function createWaitingWeight() {
  const key = userKey('waitingWeight', State.getUser().id);
  return {
    read: () => getDataFromLocalStorage<WaitingWeight>(key).catch(() => null),
    keep: (value: number) => setDataToLocalStorage(key, { value, day: dayOf() }).catch(() => undefined),
    forget: () => removeDataFromLocalStorage(key),
  };
}

/** Whether only the answer was lost: a second report would earn the points again. */
export async function hasArrived({ value, day }: WaitingWeight): Promise<boolean> {
  const [last] = await getMetricHistoryData(METRIC_IDS.WEIGHT, 1);
  return last !== undefined && Number(last.value) === value && dayOf(last.date) >= day;
}
