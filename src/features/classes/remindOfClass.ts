import type { NotificationSystem } from '../../api/records';
import { changeReminders, setClassReminder, subscribeToSession, updateUserInfo } from '../../store/actions';
import { root } from '../../store/root';
import { type PlannedClass, serverId } from './schedule';

/** Stores the reminder on the phone and with the service, and tells the service that the user will take part. */
export function remindOfClass(item: PlannedClass, moment: string): void {
  const id = serverId(item);
  const reminder = { id, schedule_type: 'date', schedule: moment, body: item.name ?? '' } as const;
  const add = ({ upcoming_classes }: NotificationSystem) => ({
    upcoming_classes: [...(upcoming_classes ?? []).filter((entry) => entry.id !== id), reminder],
  });
  void root.dispatch(changeReminders(add, updateUserInfo));
  root.dispatch(subscribeToSession(id));
  root.dispatch(setClassReminder(item.id, moment));
}
