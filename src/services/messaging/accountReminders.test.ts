import { provide, services } from '../../runtime/services';
import { store } from '../../store';
import { followAccount } from './accountReminders';

test('a sign-in brings the reminders of its user, a sign-out takes them away', async () => {
  const reBuildNotificationSystem = jest.fn();
  provide({ CloudMessagingManager: { ...services.CloudMessagingManager, reBuildNotificationSystem } });
  const calls = () => reBuildNotificationSystem.mock.calls.splice(0);
  await followAccount();
  // This phone never had a user, so the sign-up reminder stays.
  expect(calls()).toEqual([]);

  const notification_system = { water: { enabled: true, times_per_day: 1 } };
  store.dispatch({ type: 'LoginSucc', data: { ac: 'T', user: { id: 1, info: { notification_system } } } });
  expect(calls()).toEqual([[notification_system]]);
  // Only now is the user known to be a member, who is also reminded of meals.
  store.dispatch({ type: 'SetSubs', data: { subs: [], subinfo: { status: 1 } } });
  expect(calls()).toEqual([[notification_system]]);
  store.dispatch({ type: 'Refresh' });
  expect(calls()).toEqual([]);

  // The last run may have ended in the middle of a rebuild.
  await followAccount();
  expect(calls()).toEqual([[notification_system]]);
  store.dispatch({ type: 'Logout' });
  expect(calls()).toEqual([[undefined], [undefined]]);
});
