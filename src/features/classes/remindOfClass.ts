import { saveReminders, setClassReminder, subscribeToSession, updateUserInfo } from '../../store/actions';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { type PlannedClass, serverId } from './schedule';

/** Stores the reminder on the phone and with the service, and tells the service that the user will take part. */
export function remindOfClass(item: PlannedClass, moment: string): void {
  const id = serverId(item);
  const others = (State.getNotificationSystem()?.upcoming_classes ?? []).filter((entry) => entry.id !== id);
  const reminder = { id, schedule_type: 'date', schedule: moment, body: item.name ?? '' } as const;
  void root.dispatch(saveReminders({ upcoming_classes: [...others, reminder] }, updateUserInfo));
  root.dispatch(subscribeToSession(id));
  root.dispatch(setClassReminder(item.id, moment));
}
