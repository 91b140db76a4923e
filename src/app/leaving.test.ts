/*
 * Checks what stays on a phone after a sign-out or the deletion of an account. useApp fills the
 * phone with traces of Sara and leaves it offline with the app running; each of its two tests then
 * leaves in its own way and compares the full lists of stored, protected, scheduled and cached
 * things. The last test uses a fresh phone that refuses to store anything. Since whole lists are
 * compared, a new stored entry has to be added to the constants here.
 */
import {
  ask,
  isThere,
  killApp,
  newPhone,
  openPage,
  phone,
  press,
  service,
  setLine,
  startApp,
  type,
  wait,
} from './testing';

const SARA = 200;
const OMAR = 201;

/**
 * Entries of one user end in @ and the id. Omar's have to outlast everything that Sara does.
 */
const OF_OMAR = [`isDemoDayFinished@${OMAR}`, `unsentSets@${OMAR}`];
const APPLE = 'APPLE_ID';

/** Sara trains, drinks and eats offline, on a phone that Omar has used before. */
async function useApp(): Promise<void> {
  newPhone(new Date(2027, 0, 5, 18));
  for (const name of OF_OMAR) phone.stored.set(name, '{}');
  phone.stored.set(APPLE, '{"user":"sara","email":"sara@example.com"}');
  // A picked picture left in the cache, which has to go as well.
  phone.files.set('file:///caches/ImagePicker/belly.jpg', '');
  const water = { enabled: true, times_per_day: 2, schedule_type: 'time', repeat_interval: 'day' };
  const info = { place: 'gym', nut_tour_done: true, notification_system: { water } };
  await ask('PATCH /api/user/info', { info });
  await startApp();
  await press("Let's train");
  await press(/^Up next/);
  await press('Start workout', 6);
  // The line is cut only after the workout has opened, so what she does from here on has to wait
  // on the phone.
  await setLine(false);
  await press(/^Jumping jacks/);
  // The videos can't be loaded.
  await press('Skip', 3);
  await press(/^Log your sets/, 3);
  await type(/^Set 1, /, '12');
  await press('Log your sets', 3);
  // The restarts make the app go on from what it has stored, not from its memory. This one leaves
  // a workout halfway, hence the question that follows.
  await restart();
  await press('No, drop it');
  await press('Log water');
  await press('Glass 250 ml');
  await press('Add', 3);
  await restart();
  await press('View meal');
  await press('Finish meal', 30);
  await restart();
}
async function restart(): Promise<void> {
  killApp();
  await startApp();
}
afterAll(killApp);

/**
 * Sorted, because a map lists its keys in the order they were added.
 */
const namesIn = (place: keyof typeof phone) => [...phone[place].keys()].sort();
/**
 * A missing entry counts as an empty text, so it can't break the checks on the contents.
 */
const textsOf = (...names: string[]) => names.map((name) => phone.stored.get(name)).join('\n');

/** Stored entries that are loaded again after a sign-in. */
const LOADED = [
  'CHALLENGES_STORAGE',
  'FAST_WORKOUT_STORAGE',
  'GAME_INFO',
  'LIVE_CLASSES_STORAGE',
  'NEXT_WEEK_NUTRITION',
  'RUNNING_WORKOUT',
  'SUBS_STORAGE',
];
/**
 * These names carry no user id. They stay after a sign-out, so the tests look at their contents
 * too.
 */
const RECORDS = [...LOADED, 'GLOBAL_STORAGE', 'MARKED_MEALS', 'METRICS_STORAGE', 'WORKOUT_RECORDS', 'root'];
const OF_PHONE = ['APP_ANONYMOUS_ID'];

test('a sign-out leaves only what waits, and what the same user finds again', async () => {
  await useApp();
  // Makes sure there is something to clear; otherwise the checks for nothing left would prove
  // nothing.
  expect([phone.scheduled.size, phone.files.size > 1, namesIn('secured')]).toEqual([2, true, ['session']]);
  expect(namesIn('stored')).toContain('SUBS_STORAGE.1');
  await openPage('Settings');
  await press('Log out', 10);

  // Kept under her id, 200, so that they are there for her and for nobody else.
  const hints = ['isWorkoutsDayScreenTooltipsFinished', 'seenLogsSuccessMessage'];
  const waiting = ['unsentSets', 'waitingEfforts', 'waitingReports'];
  const ofSara = [APPLE, 'setNumbers', ...[...hints, ...waiting].map((name) => `${name}@${SARA}`)];
  const all = [...OF_PHONE, ...RECORDS, ...OF_OMAR, ...ofSara];
  // The extra entry stands for the sign-out that has yet to reach the service.
  expect(namesIn('stored')).toEqual([...all, 'departures@'].sort());
  // All seven together stay below 400 characters, which leaves no room for her records.
  expect(textsOf(...LOADED).length).toBeLessThan(400);
  expect(textsOf('root')).not.toMatch(/sara|"id"/i);
  expect(phone.scheduled.size).toBe(0);
  expect(namesIn('files').filter((name) => !name.includes('/media/'))).toEqual([]);
  expect(namesIn('secured')).toEqual([expect.stringMatching(/^departure\./)]);

  // Until the sign-out has reached the service, it sends her messages to this phone.
  expect(await ask('GET /api/user/me')).toMatchObject({ info: { device_token: 'PUSH' } });
  // Back online, the sign-out is delivered: the push token goes at the service, and with it both
  // departure entries on the phone.
  await setLine(true);
  await wait(10);
  expect(await ask('GET /api/user/me')).toMatchObject({ info: { device_token: '' } });
  expect(namesIn('secured')).toEqual([]);
  expect(namesIn('stored')).toEqual(all.sort());
});

async function deleteAccount(): Promise<void> {
  await setLine(true);
  await openPage('ProfileDeletion');
  await press('Continue deleting my account');
  await press('Continue');
}
const DELETION = '/api/user/delete';

// The last value is the button she sees at the end; without one it is Exit.
test.each<[string, () => Promise<unknown>, string?]>([
  [
    'at once',
    async () => {
      await deleteAccount();
      await wait(10);
    },
  ],
  [
    'the app ends before it hears of it',
    async () => {
      // The answer takes a minute, so the app is killed while it still waits.
      service.fault({ path: DELETION, delay: 60_000 });
      await deleteAccount();
      await restart();
    },
  ],
  [
    'the app ends when only the token is gone',
    async () => {
      // Bound, since a map's delete fails without its map. The app dies first and the entry goes
      // all the same, so the next start finds no token but everything else.
      const remove = phone.secured.delete.bind(phone.secured);
      jest.spyOn(phone.secured, 'delete').mockImplementationOnce((name) => {
        killApp();
        return remove(name);
      });
      await deleteAccount();
      await restart();
    },
    'Start Now',
  ],
  [
    'she has signed out before anybody heard of it',
    async () => {
      // Only the first request is lost. The account is then deleted past the app, which learns of
      // it after she has signed out offline.
      service.fault({ path: DELETION, drop: true, times: 1 });
      await deleteAccount();
      // Closes the alert that the deletion has failed.
      await press('OK');
      await ask(`DELETE ${DELETION}`);
      await setLine(false);
      await openPage('Settings');
      await press('Log out', 10);
      await setLine(true);
      await wait(10);
    },
    'Start Now',
  ],
])('a deleted account leaves nothing: %s', async (_, leave, button = 'Exit') => {
  await useApp();
  await leave();
  expect(isThere(button)).toBe(true);
  expect(namesIn('stored')).toEqual(
    [...OF_PHONE, ...RECORDS, ...OF_OMAR, '@ASKED_DELETION', 'setNumbers'].sort(),
  );
  // The word boundaries find her id 200 but not a longer number that contains it.
  expect(textsOf(...namesIn('stored'))).not.toMatch(/sara|\b200\b|ChartData|consumed/i);
  expect([phone.scheduled.size, phone.files.size, phone.secured.size]).toEqual([0, 0, 0]);
});

const full = () => {
  throw new Error('No space left');
};

test.each<[string, (keyof typeof phone)[]]>([
  ['nothing new', []],
  // Android writes the other protected entries anew when one of them goes.
  ['nothing new, nor remove anything protected', ['secured']],
])('a sign-out holds on a phone that can store %s', async (_, closed) => {
  newPhone(new Date(2027, 0, 5, 18));
  await startApp();
  await openPage('Settings');
  expect(await ask('GET /api/user/me')).toMatchObject({ info: { device_token: 'PUSH' } });
  // Reading still works. In the second case protected entries can't be removed either, so the old
  // session stays on the phone.
  const faults = [
    ...(['stored', 'secured'] as const).map((place) => jest.spyOn(phone[place], 'set')),
    ...closed.map((place) => jest.spyOn(phone[place], 'delete')),
  ];
  for (const fault of faults) fault.mockImplementation(full);
  // A tenth of a second: the sign-out must show without waiting for storage.
  await press('Log out', 0.1);
  expect(isThere('Start Now')).toBe(true);
  // Restarts while the phone is still full, so nothing newly stored can tell the app that she has
  // left.
  await restart();
  for (const fault of faults) fault.mockRestore();
  expect(isThere("Let's train")).toBe(false);
  expect(await ask('GET /api/user/me')).toMatchObject({ info: { device_token: '' } });
});
