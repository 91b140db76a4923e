import * as Expo from 'expo-notifications';
import { notifications } from './notifications';

const phone = jest.mocked(Expo);
const note = { id: 'a', title: 'A', body: 'B', data: { event: 'e' }, channelId: 'C' };

/** A press on a notification, as the phone reports it. */
const press = (identifier: string, trigger: object | null, date = 1) =>
  ({
    notification: {
      date,
      request: { identifier, trigger, content: { title: 'A', body: 'B', data: { event: 'e' } } },
    },
  }) as unknown as Expo.NotificationResponse;

test('a reminder comes once, every day at its clock time, or again and again', async () => {
  const at = new Date('2026-03-05T09:30:00').getTime();
  await notifications.schedule(note, { at });
  await notifications.schedule(note, { at, every: 'day' });
  await notifications.schedule(note, { at, every: 900 });
  expect(phone.scheduleNotificationAsync.mock.calls.map(([{ trigger }]) => trigger)).toEqual([
    { type: 'date', date: at, channelId: 'C' },
    { type: 'daily', hour: 9, minute: 30, channelId: 'C' },
    { type: 'timeInterval', seconds: 900, repeats: true, channelId: 'C' },
  ]);
});

test('while the app is in front reminders show and pushes do not', async () => {
  const { handleNotification } = phone.setNotificationHandler.mock.calls[0][0]!;
  const shows = async (trigger: object) =>
    (await handleNotification(press('a', trigger).notification)).shouldShowBanner;
  expect([await shows({ type: 'daily' }), await shows({ type: 'push' })]).toEqual([true, false]);
});

test('each press counts once, also the one that started the app', () => {
  phone.getLastNotificationResponse.mockReturnValueOnce(press('a', { type: 'daily' }));
  const [onLocal, onPush] = [jest.fn(), jest.fn()];
  notifications.onPress({ onLocal, onPush });
  const [report] = phone.addNotificationResponseReceivedListener.mock.calls[0];
  report(press('a', { type: 'daily' }));
  report(press('a', { type: 'daily' }, 2));
  report(press('b', { type: 'push', remoteMessage: { data: { action: 'link' } } }));
  report(press('c', { type: 'push', payload: { action: 'flash' } }));
  expect(onLocal).toHaveBeenCalledTimes(2);
  expect(onLocal).toHaveBeenCalledWith({ id: 'a', title: 'A', body: 'B', data: { event: 'e' } });
  expect(onPush.mock.calls).toEqual([[{ data: { action: 'link' } }], [{ data: { action: 'flash' } }]]);
  expect(phone.clearLastNotificationResponse).toHaveBeenCalled();
});

test('a permission that was refused for good is up to the settings', async () => {
  expect(await notifications.getStatus()).toBe('undetermined');
  expect(await notifications.requestPermission()).toBe('blocked');
});
