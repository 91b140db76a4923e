import { dayOf } from '../../../platform/dates';
import { State } from '../../../store/state';

/** Whether a program day was marked done today. The markers of rest days, and nothing at all, are no dates. */
export function isDoneToday(lastFollowDate: unknown = State.getLastFollowDate()): boolean {
  const [day] = /^\d{4}-\d\d-\d\d/.exec(String(lastFollowDate ?? '')) ?? [];
  return day !== undefined && day >= dayOf();
}
