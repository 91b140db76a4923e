import { date, dayOf } from '../platform/dates';
import { isUserHaveChallenges, shouldUpateMetricPoints } from '../store/state/challenges';
import { getStartUpProperty } from '../store/state/config';
import { getUserInfo } from '../store/state/user';
import { isB2BUser } from '../store/state/userType';

/** Days between two weights while a joined challenge runs. */
export const validUpadteWeightPeriod = 7;

/** When the next weight is accepted, counted from the last one that the service has taken. */
export const nextWeightUpdate = () =>
  date(getUserInfo().s_last_weight_update).add(validUpadteWeightPeriod, 'day');

/**
 * Whether the waiting time applies after a weight of `lastDay`: from the start of the season on, or always if that
 * isn't known.
 */
function isInSeason(lastDay: string): boolean {
  const start = getStartUpProperty(isB2BUser() ? 'b2bEndDate' : 'ramadanStartDate');
  if (!start || !date(start).isValid() || lastDay >= dayOf(start)) return true;
  return lastDay === getStartUpProperty('b2bStartDate');
}

/** Whether the user may log a weight now. While a challenge gives points for it, that is once a week. */
export function isValidUpdate(): boolean {
  if (!isUserHaveChallenges() || !shouldUpateMetricPoints()) return true;
  const { s_last_weight_update: last } = getUserInfo();
  if (!last || !date(last).isValid() || !isInSeason(dayOf(last))) return true;
  return !nextWeightUpdate().isAfter(date());
}
