/*
 * Checks which reminders the managers leave scheduled on a fake phone, a Map that stands in for
 * the notifications module. Before each test the clock is set to 10:00 on 5 March 2026, the phone
 * is emptied, the store gets a member and a new manager is made, so the expected first times
 * follow from `settings` and that moment. Tests that need another store or clock change it before
 * they rebuild. Most comparisons cover ids, times and repeats in the order of scheduling, which
 * also pins the numbering from `L-N-1` upwards.
 */
import type { NotificationSystem } from '../../api/records';
import { beforeRestart } from '../../platform/beforeRestart';
import type { LocalNotification, Schedule } from '../../platform/notifications.types';
import { provide, services } from '../../runtime/services';
import { fakeTime, settle } from '../../store/actions/testing';
import { resetStore } from '../../store/testing';
import { connect } from '../kits';
import { FirebaseManager } from './FirebaseManager';
import { HuaweiManager } from './HuaweiManager';
import { quietHuaweiPush } from './pushKits';
import { uniqueNumOfId } from './uniqueNumOfId';

type Waiting = LocalNotification & Schedule;

/** The scheduled notifications in the order of scheduling. The phone answers with a delay, as a real one does. */
const mockPhone = new Map<string, Waiting>();

// Jest lifts this call above the imports, and its factory may refer to variables of this module
// only if their names begin with `mock`. `mockPhone` is first read when a method runs, by which
// time it is initialised.
jest.mock('../../platform/notifications', () => {
  const slowly = async <Result>(step: () => Result) => {
    // The step runs a turn of the event loop later, so the calls of overlapping rebuilds can
    // interleave.
    await new Promise(setImmediate);
    return step();
  };
  return {
    notifications: {
      createChannel: async () => undefined,
      schedule: (notification: LocalNotification, schedule: Schedule) =>
        slowly(() => mockPhone.set(notification.id, { ...notification, ...schedule })),
      cancel: (id: string) => slowly(() => mockPhone.delete(id)),
      getAll: () => slowly(() => [...mockPhone.values()]),
      onPress: () => undefined,
      onPush: () => undefined,
    },
  };
});

const time = (at: number) => {
  const local = new Date(at);
  return `${local.getDate()} ${local.toTimeString().slice(0, 8)}`;
};
/**
 * A key that is set again keeps its place in the Map; one that is deleted first moves to the end.
 */
const scheduled = () => [...mockPhone.values()].map(({ id, at, every }) => [id, time(at), every ?? 'once']);

const meal = (id: number | string, schedule: string, enabled = true) =>
  ({ id, enabled, schedule, schedule_type: 'time', repeat_interval: 'day' }) as const;

const settings = {
  next_workout: { schedule: '2026-03-06 18:30:00', schedule_type: 'date', title: 'Legs' },
  water: { enabled: true, times_per_day: 3, schedule_type: 'time', repeat_interval: 'day' },
  meals: [meal(34, '08:00:00'), meal(51, '13:00', false), meal('55-2', '17:00:00')],
} satisfies NotificationSystem;

const WORKOUT = ['L-N-1', '6 18:30:00', 'once'];
/**
 * At 10:00 the time 09:00 has passed, so it starts on the 6th, while 15:00 and 20:00 are still
 * ahead on the 5th.
 */
const WATER = [
  ['L-N-2', '6 09:00:00', 'day'],
  ['L-N-3', '5 15:00:00', 'day'],
  ['L-N-4', '5 20:00:00', 'day'],
];
/**
 * The disabled meal 51 uses up no number, so 17:00 follows 08:00 directly as `L-N-6`.
 */
const MEALS = [
  ['L-N-5', '6 08:00:00', 'day'],
  ['L-N-6', '5 17:00:00', 'day'],
];

/**
 * Meals become reminders for premium users only, and this state makes the user one.
 */
const member = { subsState: { currentSubInfo: { status: 1 } } };
let manager: FirebaseManager;
const failures = jest.fn();

beforeEach(() => {
  fakeTime(new Date('2026-03-05T10:00:00'));
  mockPhone.clear();
  failures.mockReset();
  provide({ SentryManager: { ...services.SentryManager, logError: failures } });
  resetStore(member);
  manager = new FirebaseManager();
});
afterEach(() => jest.useRealTimers());

test("a member's settings become reminders; a time that has passed today comes tomorrow first", async () => {
  await manager.reBuildNotificationSystem(settings);
  expect(scheduled()).toEqual([WORKOUT, ...WATER, ...MEALS]);
  expect([...mockPhone.values()].map(({ data }) => data.event)).toEqual([
    'openworkoutreminder',
    ...Array(3).fill('openwaterreminder'),
    ...Array(2).fill('openmealreminder'),
  ]);
  expect([...mockPhone.values()].every(({ title, body }) => title && body && !title.includes('##'))).toBe(
    true,
  );
});

// Ids are numbered without gaps over what is really scheduled: without the workout, water starts
// at `L-N-1`; without water, the meals start at `L-N-2`. Five glasses have no row of times, so
// water drops out as a whole, whereas an unknown meal drops out alone.
test.each<[string, NotificationSystem | undefined, unknown[]]>([
  ['nothing set', undefined, []],
  ['a missed workout', { next_workout: { ...settings.next_workout, schedule: '2026-03-05 08:00' } }, []],
  [
    "a workout from when the phone's clock was a year ahead",
    { next_workout: { ...settings.next_workout, schedule: '2027-03-06 18:30:00' } },
    [],
  ],
  [
    'a workout without a time',
    { ...settings, next_workout: { schedule: null, schedule_type: 'date' }, meals: [] },
    WATER.map(([, ...rest], i) => [`L-N-${i + 1}`, ...rest]),
  ],
  [
    'too many glasses',
    { ...settings, water: { ...settings.water, times_per_day: 5 } },
    [WORKOUT, ...MEALS.map(([, ...rest], i) => [`L-N-${i + 2}`, ...rest])],
  ],
  [
    'a meal without a text',
    { ...settings, meals: [settings.meals[0], meal(7, '12:00'), settings.meals[2]] },
    [WORKOUT, ...WATER, ...MEALS],
  ],
])('%s', async (_name, record, reminders) => {
  await manager.reBuildNotificationSystem(record);
  expect(scheduled()).toEqual(reminders);
});

test('what was left out is reported', async () => {
  // One report comes from water, whose missing `times_per_day` counts as 0 and finds no times, and
  // one from meal 7, which has no text.
  await manager.reBuildNotificationSystem({ water: { enabled: true }, meals: [meal(7, '12:00')] });
  expect(failures).toHaveBeenCalledTimes(2);
});

const ARABIC = /[\u0600-\u06ff]/;

test.each([1, 2, 3] as const)(
  'every kind speaks language %i, whichever of its texts is drawn',
  async (id) => {
    const draw = jest.spyOn(Math, 'random');
    // The ids cover each kind of meal text, including ids that share one, and none is disabled, so
    // all eight count below.
    const all = [34, 55, 51, '55-2', 53, 3266, 2326, 4625].map((id) => meal(id, '08:00'));
    for (const gender of ['male', 'female'] as const)
      for (const drawn of [0, 0.2, 0.4, 0.6, 0.8, 0.99]) {
        resetStore({ ...member, appState: { selectedLanguage: id, user: { id: 7, info: { gender } } } });
        // The values span the range of `Math.random`: with five texts, an index of
        // `Math.floor(random * 5)` would take each value from 0 to 4.
        draw.mockReturnValue(drawn);
        await manager.reBuildNotificationSystem({ ...settings, meals: all });
        const texts = [...mockPhone.values()].flatMap(({ title, body }) => [title, body]);
        expect(texts).toHaveLength(2 * (1 + 3 + all.length));
        // Keeps the faulty texts, so a failure prints them: empty ones, those with a `#` left,
        // those that look like an untranslated key such as `a.b`, and those in the wrong script.
        // Languages 1 and 2 must contain Arabic letters, language 3 none.
        expect(
          texts.filter((text) => !text || /#|\w\.\w/.test(text) || ARABIC.test(text) === (id === 3)),
        ).toEqual([]);
      }
    draw.mockRestore();
  },
);

test('others than members are not reminded of meals', async () => {
  resetStore();
  await manager.reBuildNotificationSystem(settings);
  expect(scheduled()).toEqual([WORKOUT, ...WATER]);
});

test('a reminder names the workout as the program has it now, not as it was saved', async () => {
  // A fixed draw makes the title the same in each run, since not each text has to name the
  // workout.
  jest.spyOn(Math, 'random').mockReturnValue(0);
  const schedule = [{ id: 1, day: 2, week: 1, title: 'Back' }];
  const range = { follow: { day: 1, week: 1 } };
  resetStore({ subsState: { subs: [{ id: 7, program_id: 203, range, workout: { schedule } }] } });
  await manager.reBuildNotificationSystem(settings);
  expect(mockPhone.get('L-N-1')?.title).toContain('Back');
  jest.mocked(Math.random).mockRestore();
});

test('a workout without a name and a time that is none', async () => {
  jest.spyOn(Math, 'random').mockReturnValue(0);
  await manager.reBuildNotificationSystem({ next_workout: { ...settings.next_workout, title: null } });
  expect(mockPhone.get('L-N-1')?.title).not.toMatch(/null|#/);
  jest.mocked(Math.random).mockRestore();
  await manager.scheduleNotification('X', '', '', '', 'soon', {}, 'day');
  expect(mockPhone.has('X')).toBe(false);
});

test('of several saves in a row the last one wins', async () => {
  // These three aren't awaited, so all four rebuilds are under way together. Nothing of the water
  // and meals may remain once the last one is done.
  void manager.reBuildNotificationSystem(settings);
  void manager.reBuildNotificationSystem({ water: { ...settings.water, times_per_day: 1 } });
  void manager.reBuildNotificationSystem(settings);
  await manager.reBuildNotificationSystem({ next_workout: settings.next_workout });
  expect(scheduled()).toEqual([WORKOUT]);
});

test('a restart of the app waits for the rebuild', async () => {
  void manager.reBuildNotificationSystem(settings);
  await beforeRestart.run();
  expect(scheduled()).toEqual([WORKOUT, ...WATER, ...MEALS]);
});

test('each rebuild leaves the other reminders alone', async () => {
  // This id contains `L-N-` but doesn't begin with it, so a rebuild that looked for the prefix
  // anywhere in the id would cancel it too.
  mockPhone.set('LC-L-N-1', { id: 'LC-L-N-1', title: '', body: '', data: {}, at: 0 });
  mockPhone.set('other', { id: 'other', title: '', body: '', data: {}, at: 0 });
  await manager.reBuildNotificationSystem({ next_workout: settings.next_workout });
  expect([...mockPhone.keys()]).toEqual(['LC-L-N-1', 'other', 'L-N-1']);
  await manager.reBuildLiveClassesNotifications([{}]);
  expect([...mockPhone.keys()]).toEqual(['other', 'L-N-1']);
});

test('a fresh install is reminded to sign up, until somebody does', async () => {
  // The reminder is due an hour later with the seconds dropped: 23:30:40 becomes 00:30:00 on the
  // next day.
  jest.setSystemTime(new Date('2026-03-05T23:30:40'));
  await manager.reBuildNoSignupNotification();
  expect(scheduled()).toEqual([['L-N-NOSIGNUP', '6 00:30:00', 'day']]);
  // Event names are case-sensitive: `Signup` leaves the reminder in place, `signup` cancels it.
  manager.logEvent('Signup', {});
  await settle();
  expect(mockPhone.size).toBe(1);
  manager.logEvent('signup', {});
  await settle();
  expect(mockPhone.size).toBe(0);
});

test("on Huawei's phones ids are numbers and a missed workout comes again", async () => {
  // For "abc" the hash goes 97, then 97 * 31 + 98 = 3105, then 3105 * 31 + 99 = 96354.
  expect(['', 'abc', 'L-N-NOSIGNUP'].map(uniqueNumOfId)).toEqual([0, 96354, 2127091929]);
  connect({ huaweiPush: quietHuaweiPush });
  const huawei = new HuaweiManager();
  await huawei.reBuildNoSignupNotification();
  expect([...mockPhone.keys()]).toEqual(['2127091929']);
  const missed = { next_workout: { ...settings.next_workout, schedule: '2026-03-05 08:00:00' } };
  await huawei.reBuildNotificationSystem(missed);
  // The sign-up reminder is gone as well, and the missed workout has moved by a day but still
  // comes once.
  expect(scheduled()).toEqual([[String(uniqueNumOfId('L-N-1')), '6 08:00:00', 'once']]);
  // A hashed id no longer shows its prefix; `tag` in the data still does.
  expect(mockPhone.get(String(uniqueNumOfId('L-N-1')))?.data).toEqual({
    event: 'openworkoutreminder',
    type: 'local',
    tag: 'L-N-',
  });
});
