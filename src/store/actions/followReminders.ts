import { services } from '../../runtime/services';
import { State } from '../state';

const inStore = () => JSON.stringify(State.getNotificationSystem());

/**
 * Takes over what the service tells about the user. It may hold other reminders than the phone: set on another one, or
 * by a save whose answer was lost.
 */
export function followReminders(takeOver: () => void): void {
  const before = inStore();
  takeOver();
  if (inStore() !== before)
    services.CloudMessagingManager.reBuildNotificationSystem(State.getNotificationSystem());
}
