import AsyncStorage from '@react-native-async-storage/async-storage';
import { createService } from '../../service';
import { type Fault, spoil } from '../api/faults';
import type { ProfileAnswer, UserAction } from '../api/records';
import { dayOf } from '../platform/dates';
import { replaceFetch } from '../platform/http';
import { keyValueStore } from '../platform/keyValueStore';
import * as otherPages from '../platform/otherPages';
import { provide, quietServices, services } from '../runtime/services';
import { runtime } from '../runtime/values';
import { loadSubs } from '../store/actions';
import { fakeTime, settle } from '../store/actions/testing';
import { keepEfforts } from '../store/actions/waitingEfforts';
import { addDoneDays, changeDoneDays, type DoneDay, readDoneDays } from '../store/doneDays';
import { State } from '../store/state';
import { doneDay, resetStore } from '../store/testing';
import type { WorkoutDetails } from '../store/types';
import { storeLogs } from '../store/unsentSets';
import { endWorkout, isInterrupted, takeOutcome } from './doneDay';
import { settleDoneDays } from './lateDays';

const FOLLOW = '/api/sub/follow';
const [SARA, OTHER] = [200, 201];
const TODAY = dayOf();
const DAY = { day: 4, week: 3 };

const service = createService();
const alert = jest.fn();
const reward = jest.fn((_action: UserAction) => []);
const record = jest.fn(async (..._values: unknown[]) => true);

const of = (more: Partial<DoneDay> = {}) => doneDay({ user: SARA, subId: 1200, programId: 203, ...more });
const PLACE: WorkoutDetails = { index: 9, startedAt: 1, currentDay: 4, currentWeek: 3 };
/** Ended and celebrated without a connection. */
const CELEBRATED = { workout: undefined, isRewarded: true };
const REPORTED = { workout: undefined, reportedOn: TODAY };
const FEEDBACK = { dailyworkoutevaluation: 3, level: 1 };

async function signIn(user = SARA, workoutDetails: WorkoutDetails | null = null) {
  const store = resetStore({
    appState: { ac: service.tokenOf(user === SARA ? 'member' : 'lite'), user: { id: user }, workoutDetails },
  });
  await store.dispatch(loadSubs());
  await settle();
  service.log.length = 0;
  return store;
}

const sent = () =>
  service.log
    .filter(({ path }) => path === FOLLOW)
    .map(({ body }) => {
      const { week, day, feedback, workout_time } = body as Record<string, number | object>;
      return [week, day, workout_time, feedback];
    });

const WORKOUT = 1;
const counted = () => [
  reward.mock.calls.filter(([{ id }]) => id === WORKOUT).length,
  record.mock.calls.length,
];
const left = async () => (await readDoneDays(SARA)).length;

beforeEach(async () => {
  fakeTime();
  await AsyncStorage.clear();
  service.reset();
  replaceFetch(service.fetch);
  runtime.endingDay = undefined;
  provide(quietServices());
  provide({
    alert,
    ActionHandler: { ...services.ActionHandler, handleAction: reward },
    metrics: { ...services.metrics, updateMetric: record },
  });
  for (const mock of [alert, reward]) mock.mockClear();
  record.mockClear();
});
afterEach(async () => {
  // Timers that a report has started must not run in the next test.
  await jest.advanceTimersByTimeAsync(1000);
  await settle();
  jest.useRealTimers();
  replaceFetch();
});

interface Row {
  fault?: Fault;
  /** Week, day, seconds and feedback of each report that has reached the service. */
  sent?: unknown[];
  /** How often the workout was rewarded, and how often it was recorded. */
  counted?: [number, number];
  left?: number;
  isDone?: boolean;
  running?: WorkoutDetails | null;
}

const SENT = [3, 4, 1500, null];
const TWO_DAYS = [of(CELEBRATED), of({ ...CELEBRATED, startedAt: 2, day: 5 })];

it.each<[string, DoneDay[], Row]>([
  ['asked how it was when the app ended', [of({ isInHand: true })], { counted: [1, 1] }],
  ['offline', [of({ ...CELEBRATED, feedback: FEEDBACK })], { sent: [[3, 4, 1500, FEEDBACK]] }],
  ['offline for two days', TWO_DAYS, { sent: [SENT, [3, 5, 1500, null]] }],
  ['offline, and its answer is lost', [of(CELEBRATED)], { left: 1, fault: 'carried out, answer lost' }],
  ['offline, and the service breaks down', [of(CELEBRATED)], { sent: [], left: 1, fault: 'out of order' }],
  [
    'offline, and the service breaks down and says why',
    [of(CELEBRATED)],
    { sent: [], left: 1, fault: 'out of order, with a reason' },
  ],
  [
    'refused after its celebration',
    [of({ ...CELEBRATED, place: PLACE })],
    { sent: [], isDone: false, fault: 'refused' },
  ],
  [
    'refused before it',
    [of({ isInHand: true, place: PLACE })],
    { sent: [], isDone: false, running: { ...PLACE, seconds: 1500 }, fault: 'refused' },
  ],
  ['of a program that is gone', [of({ programId: 7 })], { sent: [], counted: [1, 1], isDone: false }],
  ['celebrated', [of(REPORTED)], { sent: [], counted: [1, 0], isDone: false }],
  // The sample member has been rewarded for six workouts.
  [
    'about to be rewarded',
    [of({ ...REPORTED, rewardsBefore: 6 })],
    { sent: [], counted: [1, 0], isDone: false },
  ],
  ['just rewarded', [of({ ...REPORTED, rewardsBefore: 5 })], { sent: [], isDone: false }],
])('a day that an earlier run has left: %s', async (_, days, { fault, ...expected }) => {
  await changeDoneDays(SARA, () => days);
  await signIn();
  if (fault) spoil(service, FOLLOW, fault);
  await settleDoneDays();
  await jest.advanceTimersByTimeAsync(1000);
  await settle();
  expect({
    sent: sent(),
    counted: counted(),
    left: await left(),
    isDone: State.isFinishedDay(DAY),
    running: State.getCurrentWorkoutDetails(),
    told: alert.mock.calls.length,
  }).toEqual({
    sent: [SENT],
    counted: [0, 0],
    left: 0,
    isDone: true,
    running: null,
    told: Number(fault === 'refused'),
    ...expected,
  });

  // A second run finishes what is left, and sends nothing twice.
  await settleDoneDays();
  expect([await left(), new Set(sent().map(String)).size]).toEqual([0, sent().length]);
});

it.each<Fault | undefined>([undefined, 'carried out, answer lost'])(
  'the last workout of a week brings its points once, also when it arrives late (%s)',
  async (fault) => {
    const [first, last] = TWO_DAYS;
    await changeDoneDays(SARA, () => [first]);
    await signIn();
    await settleDoneDays();
    await changeDoneDays(SARA, () => [{ ...last, streaksBefore: 0 }]);
    if (fault) spoil(service, FOLLOW, fault);
    for (let times = 0; times < 3; times++) await settleDoneDays();
    expect(reward.mock.calls).toEqual([[{ id: 5, quantity: 1 }]]);

    // The points are booked already, by this phone before the app ended or by another one.
    await changeDoneDays(SARA, () => [{ ...last, streaksBefore: -1 }]);
    await settleDoneDays();
    expect(reward).toHaveBeenCalledTimes(1);
  },
);

it('a day of a program that is gone is none of the new one', async () => {
  await changeDoneDays(SARA, () => [of({ ...CELEBRATED, programId: 7 })]);
  await signIn();
  await settleDoneDays();
  expect(State.getEndedDays()).toEqual([]);
});

it("a workout that has ended can't be resumed, though the app ended before it had forgotten it", async () => {
  await changeDoneDays(SARA, () => [of({ isInHand: true })]);
  await signIn(SARA, PLACE);
  await settleDoneDays();
  expect([await isInterrupted(), counted()]).toEqual([false, [1, 1]]);
});

it('points that wait for the line are not booked again', async () => {
  const efforts = [{ id: WORKOUT, action: { id: WORKOUT, quantity: 1 } }];
  await keepEfforts(SARA, { key: 'a', day: TODAY, efforts }, { [WORKOUT]: 6 }, {});
  await changeDoneDays(SARA, () => [of({ ...REPORTED, rewardsBefore: 6 })]);
  await signIn();
  // The phone's own count doesn't include the waiting points.
  State.getGameInfo().actions = { [WORKOUT]: 6 };
  await settleDoneDays();
  expect([counted(), await left()]).toEqual([[0, 0], 0]);
});

it('a phone that is full by then rewards the workout once, as soon as it has room', async () => {
  await changeDoneDays(SARA, () => [of(REPORTED)]);
  await signIn();
  const full = jest.spyOn(keyValueStore, 'set').mockRejectedValue(new Error('full'));
  for (let starts = 0; starts < 3; starts++) await settleDoneDays();
  expect(counted()).toEqual([0, 0]);
  full.mockRestore();
  for (let starts = 0; starts < 3; starts++) await settleDoneDays();
  expect([counted(), await left()]).toEqual([[1, 0], 0]);
});

it('the sets of a workout go with its day', async () => {
  await signIn();
  storeLogs({ 73: [{ signature: 's', set_number: 1, new: true }] });
  await endWorkout(of());
  takeOutcome(of(), 'accepted');
  await settle();
  expect(service.log.at(-1)).toMatchObject({
    path: '/metric/save/user/set/metric',
    body: { user_sets: { 73: [{ signature: 's' }] } },
  });
});

it('nobody sends a refused day while it goes back, and it can be ended again at once', async () => {
  await signIn();
  const day = of({ place: PLACE });
  const asked = () => endWorkout({ ...day, isInHand: true });
  await asked();
  takeOutcome(day, 'refused');
  await settleDoneDays();
  expect([sent(), await left(), State.getCurrentWorkoutDetails()]).toEqual([
    [],
    0,
    { ...PLACE, seconds: 1500 },
  ]);
  await asked();
  takeOutcome(day, 'refused');
  await asked();
  await settleDoneDays();
  expect([sent(), await left(), State.getCurrentWorkoutDetails()]).toEqual([[], 1, null]);
});

it('as long as its user is asked how it was, nobody else sends a day, nor shows it as done', async () => {
  const { dispatch } = await signIn(SARA, PLACE);
  await endWorkout(of({ isInHand: true }));
  expect(State.getCurrentWorkoutDetails()).toBeNull();
  await settleDoneDays();
  await dispatch(loadSubs());
  expect([sent(), State.isFinishedDay(DAY), await left()]).toEqual([[], false, 1]);
});

it.each([
  ['that goes on', undefined, true],
  ['that had just ended', 1, false],
  ['of a day that was done before', 7, true],
])('asks whether to resume a workout %s: %s', async (_, startedAt, isDue) => {
  if (startedAt) await changeDoneDays(SARA, () => [of({ startedAt })]);
  await signIn(SARA, PLACE);
  expect([await isInterrupted(), State.getCurrentWorkoutDetails()]).toEqual([isDue, isDue ? PLACE : null]);
});

it('a day that ended in another page of the browser is left to that one, as long as it is open', async () => {
  const isOpen = jest
    .spyOn(otherPages, 'isOpenElsewhere')
    .mockImplementation(async (page) => page === 'other');
  await changeDoneDays(SARA, () => [of({ isInHand: true, page: 'other' })]);
  await signIn();
  await settleDoneDays();
  expect([sent(), counted(), await left()]).toEqual([[], [0, 0], 1]);
  isOpen.mockRestore();
  await settleDoneDays();
  expect([sent(), counted()]).toEqual([[SENT], [1, 1]]);
});

it('the first day of all stands in a program that knows of none yet', async () => {
  await signIn();
  await changeDoneDays(SARA, () => [of(CELEBRATED)]);
  const profile: ProfileAnswer = JSON.parse('{ "subs": [{ "id": 1200, "user_info": { "track": null } }] }');
  await addDoneDays(profile);
  expect(profile.subs?.[0].user_info?.track).toEqual([{ d: 4, w: 3 }]);
});

it('a day waits for its own user', async () => {
  await changeDoneDays(SARA, () => [of(CELEBRATED)]);
  await signIn(OTHER);
  await settleDoneDays();
  expect([sent(), await left()]).toEqual([[], 1]);
});

it('what comes of a day is never for who signs in meanwhile', async () => {
  await changeDoneDays(SARA, () => [of({ isInHand: true })]);
  await signIn();
  service.fault({ path: FOLLOW, delay: 2000 });
  const end = settleDoneDays();
  await jest.advanceTimersByTimeAsync(1000);
  await settle();
  await signIn(OTHER);
  await jest.advanceTimersByTimeAsync(2000);
  await end;
  await settleDoneDays();
  expect([counted(), State.getEndedDays()]).toEqual([[0, 0], []]);
  await signIn();
  await settleDoneDays();
  expect([counted(), await left(), State.isFinishedDay(DAY)]).toEqual([[1, 1], 0, true]);
});

it('a day that is sent after midnight keeps its own date', async () => {
  const endedAt = new Date(Date.now() - 24 * 3600_000).toISOString();
  const yesterday = dayOf(endedAt);
  await changeDoneDays(SARA, () => [of({ endedAt, date: yesterday })]);
  const { dispatch } = await signIn();
  await settleDoneDays();
  await jest.advanceTimersByTimeAsync(1000);
  await settle();
  await dispatch(loadSubs());
  expect(record.mock.calls).toEqual([[expect.any(Array), [25, 12, 90, 1], true, { at: endedAt }]]);
  expect([State.getEndedDays(), State.getLastFollowDate()]).toMatchObject([
    [{ ...DAY, date: yesterday }],
    yesterday,
  ]);
  expect(State.getDefaultSub().workout?.lastFollowDate).toBe(yesterday);
});

it.each([undefined, 'carried out, answer lost' as Fault])(
  'a challenge day moves its challenge on at once, and is sent once (%s)',
  async (fault) => {
    const day = of({ subId: null, programId: 41, isChallenge: true, week: 1, workout: undefined });
    await changeDoneDays(SARA, () => [day]);
    await signIn();
    const shown = () => State.getChallengesProgress().filter(({ id }) => id === 41);
    expect(shown()).toEqual([{ id: 41, active_day: 5 }]);
    if (fault) spoil(service, FOLLOW, fault);
    await settleDoneDays();
    await settleDoneDays();
    expect([sent(), counted(), await left(), shown()]).toEqual([
      [[1, 4, 1500, null]],
      [1, 0],
      0,
      [{ id: 41, active_day: 5 }],
    ]);
  },
);
