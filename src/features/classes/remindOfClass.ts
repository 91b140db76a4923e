import { setClassReminder, subscribeToSession, updateUserInfo } from '../../store/actions';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { type PlannedClass, serverId } from './schedule';

/** Keeps the reminder on the phone and with the service, and tells the service that the user is coming. */
export function remindOfClass(item: PlannedClass, moment: string): void {
  const id = serverId(item);
  const settings = State.getNotificationSystem();
  const others = (settings?.upcoming_classes ?? []).filter((entry) => entry.id !== id);
  const reminder = { id, schedule_type: 'date', schedule: moment, body: item.name ?? '' } as const;
  root.dispatch(
    updateUserInfo({ notification_system: { ...settings, upcoming_classes: [...others, reminder] } }),
  );
  root.dispatch(subscribeToSession(id));
  root.dispatch(setClassReminder(item.id, moment));
}
