import AsyncStorage from '@react-native-async-storage/async-storage';
import type { Notifications } from './notifications.types';

const shown: BrowserNotification[] = [];

class BrowserNotification {
  static permission = 'granted';
  static requestPermission = async () => {
    BrowserNotification.permission = 'denied';
  };
  onclick?: () => void;
  close = jest.fn();
  constructor(readonly title: string) {
    shown.push(this);
  }
}
Object.assign(globalThis, { Notification: BrowserNotification });
Object.assign(window, { focus: jest.fn() });

const load = (): Notifications => {
  let loaded: Notifications | undefined;
  jest.isolateModules(() => {
    jest.doMock('@react-native-async-storage/async-storage', () => AsyncStorage);
    loaded = require('./notifications.web').notifications;
  });
  return loaded!;
};

const note = (id: string) => ({ id, title: id, body: '', data: { event: id } });
const at = (time: string) => new Date(time).getTime();
const titles = () => shown.splice(0).map(({ title }) => title);
const until = async (time: string) => jest.advanceTimersByTimeAsync(at(time) - Date.now());

beforeEach(async () => {
  await AsyncStorage.clear();
  BrowserNotification.permission = 'granted';
  jest.useFakeTimers({ now: at('2026-03-05T08:00:00') });
});
afterEach(() => {
  jest.clearAllTimers();
  jest.useRealTimers();
});

test('a notification shows at its time, once or every day, and tells when it is pressed', async () => {
  const page = load();
  const pressed = jest.fn();
  page.onPress({ onLocal: pressed, onPush: jest.fn() });
  await Promise.all([
    page.schedule(note('once'), { at: at('2026-03-05T09:00:00') }),
    page.schedule(note('daily'), { at: at('2026-03-05T10:00:00'), every: 'day' }),
    page.schedule(note('cancelled'), { at: at('2026-03-05T10:00:00') }),
  ]);
  await page.cancel('cancelled');
  await until('2026-03-05T08:59:59');
  expect(titles()).toEqual([]);
  await until('2026-03-05T09:00:00');
  shown[0].onclick?.();
  expect(pressed).toHaveBeenCalledWith(note('once'));
  expect(titles()).toEqual(['once']);
  await until('2026-03-06T09:59:59');
  expect(titles()).toEqual(['daily']);
  await until('2026-03-06T10:00:00');
  expect(titles()).toEqual(['daily']);
});

test('the schedule outlives the page; what was missed meanwhile does not show', async () => {
  const closed = load();
  await closed.schedule(note('missed'), { at: at('2026-03-05T09:00:00') });
  await closed.schedule(note('daily'), { at: at('2026-03-05T09:00:00'), every: 'day' });
  jest.clearAllTimers();
  jest.setSystemTime(at('2026-03-08T12:00:00'));
  const page = load();
  page.onPress({ onLocal: jest.fn(), onPush: jest.fn() });
  await until('2026-03-09T08:59:59');
  expect(titles()).toEqual([]);
  expect((await page.getAll()).map(({ id }) => id)).toEqual(['daily']);
  await until('2026-03-09T09:00:00');
  expect(titles()).toEqual(['daily']);
});

test('without permission nothing shows, and the browser asks once', async () => {
  const page = load();
  BrowserNotification.permission = 'default';
  expect(await page.getStatus()).toBe('undetermined');
  expect(await page.requestPermission()).toBe('blocked');
  await page.show(note('a'));
  expect(titles()).toEqual([]);
});
