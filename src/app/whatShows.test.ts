import type { Fault, SampleName } from '../../service/types';
import type { User, UserInfo } from '../api/records';
import {
  ask,
  isThere,
  killApp,
  names,
  newPhone,
  openPage,
  press,
  service,
  setLine,
  startApp,
  step,
  texts,
  ticked,
  turn,
  type,
  wait,
} from './testing';

jest.mock('../platform/choosePicture', () => ({
  ...jest.requireActual('../platform/choosePicture'),
  choosePicture: async () => 'file:///1.jpg',
}));
jest.mock('../platform/drawPicture', () => ({
  measurePicture: async () => ({ width: 768, height: 1024 }),
  drawPicture: async (path: string, _area: unknown, size: object) => ({ path, data: 'JPEG', ...size }),
}));
jest.mock('../platform/notifications', () => {
  const actual = jest.requireActual('../platform/notifications');
  actual.notifications.getStatus = async () => 'granted';
  return actual;
});

type Names = (string | RegExp)[];

/** Something that users change and save. */
interface Kind {
  /** Everything before the press that saves. */
  fill: () => Promise<unknown>;
  /** The button that saves. */
  save: string;
  /** The text that is shown once the service has the change. */
  praise: string;
  /** The request that saves the change. */
  road: Pick<Fault, 'method' | 'path'>;
  /** The screen can't be left before the answer. */
  holdsUp?: true;
  /** What the app shows, on the page where users look for it. */
  shown: () => Promise<unknown>;
  /** What the service has, in the same form. */
  held: (user: SampleName) => Promise<unknown>;
}

async function tap(...wanted: Names): Promise<void> {
  for (const name of wanted) await press(name);
}
/** What follows `start` in the name of a button. */
const nameAfter = (start: string) =>
  names()
    .find((name) => name.startsWith(start))
    ?.slice(start.length)
    .trim();

const PROFILE: Kind['road'] = { method: 'PATCH', path: '/api/user/info' };
const inProfile = (read: (info: UserInfo) => unknown) => async (user: SampleName) =>
  read((await ask<User>('GET /api/user/me', undefined, user)).info ?? {});

const KINDS: Record<string, Kind> = {
  name: {
    fill: async () => {
      await openPage('PersonalInfoSettings');
      await type('Name', 'Mona');
    },
    save: 'Save',
    praise: 'Your data is saved',
    road: PROFILE,
    shown: async () => {
      await openPage('Profile');
      return texts().at(texts().lastIndexOf('Your profile') + 1);
    },
    held: inProfile(({ name }) => name),
  },
  weight: {
    fill: async () => {
      await openPage('PerformanceWeight');
      await press('Log a new value');
      await step('less');
    },
    save: 'Log your weight',
    praise: 'Your data is up to date',
    road: PROFILE,
    shown: async () => {
      await openPage('PersonalInfoSettings');
      return nameAfter('Weight:');
    },
    held: inProfile(({ weight }) => String(weight)),
  },
  goal: {
    fill: async () => {
      await openPage('WaterExpanded');
      await tap(/^Daily water goal/, 'More');
    },
    save: 'Set the goal',
    praise: 'Your data is up to date',
    road: PROFILE,
    shown: async () => {
      await openPage('WaterExpanded');
      return nameAfter('Daily water goal');
    },
    held: inProfile(({ water_goal }) => `${Number(water_goal) / 4} L`),
  },
  photo: {
    fill: async () => {
      await openPage('GoalTrackingPerUserSub');
      await tap('My photos', /^Add /, 'Photo gallery', 'Done');
      await wait(1);
    },
    save: 'Save',
    praise: 'Your photo was added',
    road: PROFILE,
    shown: async () => {
      await openPage('GoalTrackingPerUserSub');
      await press('My photos');
      return names().filter((name) => name === 'Photo options').length;
    },
    held: inProfile(({ progressImages = [] }) => progressImages.length),
  },
  reminder: {
    fill: async () => {
      await openPage('WaterSettings');
      await turn('Reminder to drink water', true);
    },
    save: 'Save',
    praise: 'Settings saved',
    road: PROFILE,
    shown: async () => {
      await openPage('WaterSettings');
      return isThere('Four times');
    },
    held: inProfile(({ notification_system }) => Boolean(notification_system?.water?.enabled)),
  },
  'workout choice': {
    fill: async () => {
      await openPage('WorkoutSetting');
      await tap(/^Workout days/, '3', 'Save changes');
    },
    save: 'Confirm',
    praise: 'Your workout program is up to date',
    road: { method: 'POST', path: '/api/sub/match_and_change' },
    holdsUp: true,
    shown: async () => {
      await openPage('WorkoutSetting');
      await press(/^Workout days/);
      return ticked()[0];
    },
    held: inProfile(({ days }) => String(days)),
  },
};

const HOUR = 3_600_000;
/** Seconds until the app has given up on an answer, and has asked the service what became of the request. */
const PATIENCE = 45;
const REFUSED = { status: 400, body: { error: 'no', error_description: 'No' } };
const SILENT = { delay: HOUR, status: 500 };
const ANSWER_LOST = { delay: HOUR };

/** The app may only say that the change is saved once the service has it. */
async function save({ save: button, praise }: Kind, isTaken = false): Promise<void> {
  await press(button);
  expect(texts().includes(praise)).toBe(isTaken);
}

/** The service answers with this fault until the app has given up. */
const spoilt = (fault: Partial<Fault>) => async (kind: Kind) => {
  const mend = service.fault({ ...kind.road, ...fault });
  await save(kind);
  await wait(PATIENCE);
  mend();
};

/** The service gets the change, but the phone is offline until the app has given up. */
async function lineLost(kind: Kind): Promise<void> {
  const mend = service.fault({ ...kind.road, ...ANSWER_LOST });
  await save(kind);
  await setLine(false);
  await wait(PATIENCE);
  mend();
  await setLine(true);
  await wait(5);
}

async function offline(kind: Kind): Promise<void> {
  await setLine(false);
  await save(kind);
  await wait(PATIENCE);
  await setLine(true);
}

/** The phone ends the app before the answer arrives. */
const endedBefore = (fault: Partial<Fault>) => async (kind: Kind) => {
  const mend = service.fault({ ...kind.road, ...fault });
  await save(kind);
  killApp();
  mend();
  await startApp();
};

/** The service gets the change, but the next start is offline. */
async function endedThenOffline(kind: Kind): Promise<void> {
  const mend = service.fault({ ...kind.road, ...ANSWER_LOST });
  await save(kind);
  killApp();
  mend();
  await setLine(false);
  await startApp();
  await setLine(true);
  await wait(5);
}

async function signIn(address: string): Promise<void> {
  await openPage('Settings');
  await tap('Log out', 'I already have an account.', 'Continue with email');
  await type('E-mail', address);
  await type('Password', 'trivona1');
  await press('Log in', 5);
}

/** The answer arrives while another user is signed in. */
async function anotherUser(kind: Kind): Promise<void> {
  const answer = service.fault({ ...kind.road, delay: HOUR });
  await save(kind);
  await signIn('organizer@example.com');
  answer();
  await wait(2);
  expect(await kind.shown()).toEqual(await kind.held('organizer'));
  await signIn('sara@example.com');
}

const SITUATIONS: [situation: string, change: (kind: Kind) => Promise<void>, isTaken: boolean][] = [
  ['taken', (kind) => save(kind, true), true],
  ['refused', spoilt(REFUSED), false],
  ['silent', spoilt(SILENT), false],
  ['answer lost', spoilt(ANSWER_LOST), true],
  ['answer and line lost', lineLost, true],
  ['offline', offline, false],
  ['app ended, never sent', endedBefore(SILENT), false],
  ['app ended, taken', endedBefore(ANSWER_LOST), true],
  ['app ended, taken, then offline', endedThenOffline, true],
  ['another user in between', anotherUser, true],
];

/** Not tested with `holdsUp`: nobody else can sign in meanwhile, and a new program arrives with the next load. */
const ASIDE = [anotherUser, endedThenOffline];

const CASES = Object.entries(KINDS).flatMap(([name, kind]) =>
  SITUATIONS.filter(([, change]) => !(kind.holdsUp && ASIDE.includes(change))).map(
    ([situation, change, isTaken]) => [name, situation, kind, change, isTaken] as const,
  ),
);

it.each(CASES)('%s, %s: what shows is what the service has', async (_name, _, kind, change, isTaken) => {
  newPhone(new Date(2027, 0, 5, 10));
  const before = await kind.held('member');
  await startApp();
  await kind.fill();
  await change(kind);
  if (isThere('OK')) await press('OK');
  // An alert with the service's own message.
  if (names().join() === 'Close') await press('Close');
  // Leaves a form that is still open: it shows what was typed.
  if (isThere('Back')) await press('Back');
  const held = await kind.held('member');
  expect([await kind.shown(), held !== before]).toEqual([held, isTaken]);
});
