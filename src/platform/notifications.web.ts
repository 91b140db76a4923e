import { date } from './dates';
import { inTurn } from './inTurn';
import { keyValueStore } from './keyValueStore';
import type { LocalNotification, NotificationStatus, Notifications, Schedule } from './notifications.types';

type Waiting = LocalNotification & Schedule;

const KEY = 'NOTIFICATIONS';
/**
 * Milliseconds after which the schedule is checked again at the latest: timers stop while the computer sleeps, and
 * other tabs may change the schedule.
 */
const LONGEST_WAIT = 60_000;

const opened = Date.now();
const shown = new Map<string, Notification>();
const change = inTurn();
let timer: ReturnType<typeof setTimeout> | undefined;
let onLocalPress: (notification: LocalNotification) => void = () => undefined;

const read = async (): Promise<Waiting[]> => JSON.parse((await keyValueStore.get(KEY)) ?? '[]');
const write = (list: Waiting[]) => keyValueStore.set(KEY, JSON.stringify(list));

const without = (list: Waiting[], id: string) => list.filter((waiting) => waiting.id !== id);

function next({ at, every }: Waiting, now: number): number {
  if (typeof every === 'number') return at + Math.ceil((now + 1 - at) / (every * 1000)) * every * 1000;
  // Adds whole days, so that the time of day stays the same when summer time begins or ends.
  const passed = date(now).diff(date(at), 'day');
  return date(at)
    .add(passed + 1, 'day')
    .valueOf();
}

function show(notification: LocalNotification): void {
  if (getStatus() !== 'granted') return;
  const { id, title, body } = notification;
  // Throws in some phones' browsers, which only allow this in service workers.
  const own = new Notification(title, { body, tag: id });
  own.onclick = () => {
    window.focus();
    own.close();
    onLocalPress(notification);
  };
  own.onclose = () => {
    // A newer notification with the same id may have replaced this one.
    if (shown.get(id) === own) shown.delete(id);
  };
  shown.set(id, own);
}

async function showDue(): Promise<void> {
  const now = Date.now();
  const list = await read();
  const due = list.filter(({ at }) => at <= now);
  if (due.length) {
    const again = due.filter(({ every }) => every).map((one) => ({ ...one, at: next(one, now) }));
    await write([...list.filter(({ at }) => at > now), ...again]);
  }
  for (const { at, every: _every, ...notification } of due) {
    // Skips what was due while the page was closed.
    if (at < opened) continue;
    try {
      show(notification);
    } catch {
      // This browser can't show notifications.
    }
  }
}

async function watch(): Promise<void> {
  clearTimeout(timer);
  await change(showDue).catch(() => undefined);
  const times = (await read().catch(() => [])).map(({ at }) => at);
  clearTimeout(timer);
  if (times.length)
    timer = setTimeout(watch, Math.min(LONGEST_WAIT, Math.max(0, Math.min(...times) - Date.now())));
}

const STATUS = { granted: 'granted', default: 'undetermined', denied: 'blocked' } as const;
const getStatus = (): NotificationStatus =>
  'Notification' in globalThis ? STATUS[Notification.permission] : 'unavailable';

/**
 * Browsers can't schedule notifications for a page. This schedule is in the page's storage and only works while the
 * page is open.
 */
export const notifications: Notifications = {
  createChannel: async () => undefined,
  hasChannel: async () => false,
  schedule: async (notification, schedule) => {
    await change(async () =>
      write([...without(await read(), notification.id), { ...notification, ...schedule }]),
    );
    void watch();
  },
  show: async (notification) => show(notification),
  cancel: async (id) => {
    shown.get(id)?.close();
    shown.delete(id);
    await change(async () => {
      const list = await read();
      const rest = without(list, id);
      if (rest.length < list.length) await write(rest);
    });
  },
  getAll: async () => [...(await change(read)), ...[...shown.keys()].map((id) => ({ id, data: {} }))],
  getStatus: async () => getStatus(),
  requestPermission: async () => {
    if (getStatus() === 'undetermined') await Notification.requestPermission();
    return getStatus();
  },
  getPushToken: async () => Promise.reject(new Error('A browser has no push provider')),
  onPress: ({ onLocal }) => {
    onLocalPress = onLocal;
    void watch();
  },
  onPush: () => undefined,
};
