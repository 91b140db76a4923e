import type { LiveClass } from '../../api/records';
import { services } from '../../runtime/services';
import { State } from '../state';
import { quietly } from './protocol';

/** Passes the next class on to the reminders, which only members get. */
export function rebuildLiveClassessNotifications(
  answer: { sessions?: LiveClass[] },
  isMember: boolean,
): void {
  const next = answer.sessions?.[0];
  if (!next) return;
  const { date, time, name, extra_days = 0 } = next;
  const reminders =
    State.isPremiumUser() || isMember ? [{ date, time, name, extra_days, end_time: '12:00' }] : [];
  quietly(() => services.CloudMessagingManager.reBuildLiveClassesNotifications(reminders));
}
