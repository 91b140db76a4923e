import { services } from '../../runtime/services';
import { State } from '../state';

const inStore = () => JSON.stringify(State.getNotificationSystem());

/**
 * Reschedules the reminders if `takeOver` changes them. The service may have others than this phone: from another
 * phone, or from a save whose answer was lost.
 */
export function followReminders(takeOver: () => void): void {
  const before = inStore();
  takeOver();
  if (inStore() !== before)
    services.CloudMessagingManager.reBuildNotificationSystem(State.getNotificationSystem());
}
