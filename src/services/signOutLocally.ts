import { leaveServices } from '../store/changeOfUser';
import { root } from '../store/root';

/** Signs the user out on this device and clears conversations and reminders for the next one. */
export function signOutLocally(): void {
  leaveServices();
  root.dispatch({ type: 'Logout' });
  // Now, since the app may end at any moment, and its next start would sign the user in again.
  void root.flush();
}
