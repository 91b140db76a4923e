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

/** The measures that the profile has too. */
export const PROFILE_MEASURES = [METRIC_IDS.WEIGHT, METRIC_IDS.FAT] as const;
export type ProfileMeasure = (typeof PROFILE_MEASURES)[number];

interface WaitingMeasure {
  value: number;
  /** When it was sent first. */
  day: string;
}

/**
 * The present user's weight or body fat on its way to the service. "saved" while it's open whether the profile has it
 * there, "reported" while only its report has no answer yet or failed.
 */
export function createWaitingMeasure(id: ProfileMeasure, until: 'saved' | 'reported') {
  const key = userKey(`waiting.${id}.${until}`, State.getUser().id);
  return {
    read: () => getDataFromLocalStorage<WaitingMeasure>(key).catch(() => null),
    keep: (value: number) => setDataToLocalStorage(key, { value, day: dayOf() }).catch(() => undefined),
    forget: () => removeDataFromLocalStorage(key),
  };
}

/** Whether only the answer was lost: a second report would earn the points again. */
export async function hasArrived(id: ProfileMeasure, { value, day }: WaitingMeasure): Promise<boolean> {
  const [last] = await getMetricHistoryData(id, 1);
  return last !== undefined && Number(last.value) === value && dayOf(last.date) >= day;
}
