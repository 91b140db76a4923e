import { notifications } from '../../platform/notifications';
import type { NotificationStatus } from '../../platform/notifications.types';
import { openAppSettings } from '../../platform/systemSettings';
import { localNotificationsManagerInstance as manager, triggers } from './LocalNotificationsManager';

jest.mock('../../platform/systemSettings', () => ({ openAppSettings: jest.fn(async () => undefined) }));

const status = jest.spyOn(notifications, 'getStatus');
const request = jest.spyOn(notifications, 'requestPermission');

const answersOf = async (step: (answers: Record<string, () => void>) => Promise<void>) => {
  const called: string[] = [];
  const answer = (name: string) => () => void called.push(name);
  await step({
    onGranted: answer('granted'),
    onDenied: answer('denied'),
    onBlocked: answer('blocked'),
  });
  return called.join();
};

afterEach(() => jest.mocked(openAppSettings).mockClear());

test.each<[NotificationStatus, string, NotificationStatus | undefined, string]>([
  ['granted', 'granted', undefined, 'granted'],
  ['undetermined', 'denied', 'granted', 'granted'],
  ['denied', 'denied', 'blocked', 'denied'],
  ['denied', 'denied', 'denied', ''],
  ['blocked', 'denied', undefined, 'blocked'],
  ['unavailable', 'denied', undefined, ''],
])('%s: a check says "%s"; a prompt answered %s says "%s"', async (now, checked, answer, asked) => {
  status.mockResolvedValue(now);
  request.mockClear();
  if (answer) request.mockResolvedValueOnce(answer);
  expect(await answersOf(manager.checkNotificationsPermission)).toBe(checked);
  expect(await answersOf((answers) => manager.checkAndRequestNotificationsPermission(answers, false))).toBe(
    asked,
  );
  expect(request).toHaveBeenCalledTimes(answer ? 1 : 0);
  expect(openAppSettings).not.toHaveBeenCalled();
});

test('a blocked permission leads to the settings; a phone that fails calls nobody', async () => {
  status.mockResolvedValue('blocked');
  expect(await answersOf(manager.checkAndRequestNotificationsPermission)).toBe('blocked');
  expect(openAppSettings).toHaveBeenCalled();
  status.mockRejectedValue(new Error('no'));
  expect(await answersOf(manager.checkAndRequestNotificationsPermission)).toBe('');
  expect(await answersOf(manager.checkNotificationsPermission)).toBe('');
});

test('triggers count from now and drop fractions of a second', () => {
  jest.useFakeTimers({ now: 1_500 });
  expect(triggers.timestamp(90.9)).toEqual({ type: 'timestamp', timestamp: 91_500 });
  expect(triggers.timestamp(0).timestamp).toBe(1_500);
  jest.useRealTimers();
});
