/*
 * Runs the whole home tab as one of several sample users against a simulated service, and checks
 * what is shown, which pages open and which requests go out. `openHome` starts the tab; a fault
 * that should hit the first requests is set in its third argument. The service's log covers the
 * whole test, so tests that look at later requests note its length first and compare only what
 * follows.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ProgressImage } from '../../api/records';
import { dayOf } from '../../platform/dates';
import { runtime } from '../../runtime/values';
import { setAppLastActive } from '../../store/actions/setters';
import { fakeTime } from '../../store/actions/testing';
import { changeDoneDays, readDoneDays } from '../../store/doneDays';
import { setIsWorkoutTooltipsFinished } from '../../store/globalActions';
import { getDataFromLocalStorage, userKey } from '../../store/localStorage';
import { root } from '../../store/root';
import { connectionChanged } from '../../store/slices/network';
import { State } from '../../store/state';
import { doneDay } from '../../store/testing';
import { events, press, pull, service, wait } from '../../widgets/screen/testing';
import { openHome } from './testing';

/** Paths of the requests that a start sends, in this order. */
const START = [
  '/api/posts/home',
  '/api/get_profile',
  '/api/challenge/active',
  '/api/invite/my_list',
  '/api/elementv2/nutSample',
  '/api/elementv2/nutScript',
  '/api/startupdata',
  '/api/user/info',
];

/** The sample member's workout of today. In Arabic, the service's language until the app has set another one. */
const WORKOUT = 'الصدر والذراعين';

/**
 * Paths in the order in which the requests were sent, including those of the start.
 */
const asked = () => service.log.map(({ path }) => path);
/**
 * Gives undefined while the card isn't on the page, so tests can also check that it is absent.
 */
const todayWorkout = () => screen.queryByTestId('todayWorkout')?.props.children;

// The greeting and the card of the weekly photo depend on the clock: 9:00 is morning, and the
// photo's next date is counted from a day in March.
beforeEach(() => void fakeTime(new Date('2026-03-10T09:00:00')));
afterEach(() => jest.useRealTimers());

// The order of the first eight requests is fixed; later ones are free. The events are filtered, so
// others may be reported in between.
test('a member is greeted, finds the workout of the day, and is counted', async () => {
  const { shown } = await openHome('member');
  expect(screen.getByRole('header', { name: 'Good morning Sara Ali' })).toBeTruthy();
  expect(todayWorkout()).toBe(WORKOUT);
  expect(State.getUserInfo()).toMatchObject({ launchCount: 1, appTour: true });
  expect(asked().slice(0, 8)).toEqual(START);
  await press("Let's train");
  expect(shown()[0]).toBe('WorkoutsNavigator');
  expect(events.filter(([name]) => /checklist|startworkout/i.test(String(name)))).toEqual([
    ['Clickonchecklist', { type: 'Workout' }],
    ['startworkout', { type: 'checklist' }],
  ]);
});

test('whoever has not told enough for a program goes to the quiz, and nothing more begins', async () => {
  const { stack, shown } = await openHome('new');
  expect(stack()).toEqual(['Wizard']);
  // The second entry holds the parameters of the page on top.
  expect(shown()[1]).toEqual({ hideBack: true });
  expect(asked()).not.toContain('/api/challenge/active');
});

test('a program put off until later is offered on the home', async () => {
  const { shown } = await openHome('member', { finish_wizard: false });
  await act(async () => void root.dispatch({ type: 'SetInfo', data: { finish_wizard: false } }));
  expect(todayWorkout()).toBe('A program made for you');
  fireEvent.press(screen.getByTestId('todayWorkout'));
  expect(shown()).toEqual(['Wizard', { flow: 'workouts' }]);
});

test('a program that could not be loaded is asked for again, with what shows beside it', async () => {
  let endFault: (() => void) | undefined;
  await openHome('member', {}, () => {
    // `service.fault` returns the function that ends the fault. It is kept, so that the same
    // request can succeed later in the test.
    endFault = service.fault({ path: '/api/get_profile', status: 500 });
  });
  await wait(60_000);
  expect(screen.getByText(/didn't load/)).toBeTruthy();
  // Without the program it isn't known whether the user is a member.
  expect(screen.queryByText('Free')).toBeNull();
  endFault?.();
  // Counted after the fault has ended and before the press, so that only the requests of the
  // second attempt are compared.
  const before = asked().length;
  // A workout that was reported, but the app ended before the reward was given.
  await changeDoneDays(200, () => [doneDay({ user: 200, reportedOn: dayOf() })]);
  await press('Try again', 1000);
  expect(todayWorkout()).toBe(WORKOUT);
  // The questions about meals and the start-up data have arrived before.
  expect(asked().slice(before)).toEqual(expect.arrayContaining(START.slice(0, 5)));
  // The second attempt also deals with the reported day, which then leaves the list.
  expect(await readDoneDays(200)).toEqual([]);
});

test('pulling the page down loads what may have changed meanwhile', async () => {
  await openHome('member');
  const before = asked().length;
  await pull(1000);
  const changing = ['/api/get_profile', '/api/challenge/active', '/metric/progress/overview'];
  // `arrayContaining` allows other requests and any order.
  expect(asked().slice(before)).toEqual(expect.arrayContaining(changing));
});

test('a program that found no connection is loaded with the next one, but not in the background', async () => {
  // Waits five seconds after the change, so that a load which starts with a delay is counted too.
  const connect = async (isConnected: boolean) => {
    await act(async () => void root.dispatch(connectionChanged(isConnected)));
    await wait(5000);
  };
  const loads = () => asked().filter((path) => path === '/api/get_profile').length;
  // Only the first request for the profile is dropped, so the next one brings the program.
  await openHome('member', {}, () => void service.fault({ path: '/api/get_profile', drop: true, times: 1 }));
  expect(todayWorkout()).toBeUndefined();
  const before = loads();
  await connect(false);
  await connect(true);
  expect(loads()).toBe(before);
  // The flag alone starts nothing; the change in the store that follows leads to the load.
  runtime.appIsInForeground = true;
  await act(async () => void root.dispatch(setAppLastActive(dayOf())));
  await wait(5000);
  expect(todayWorkout()).toBe(WORKOUT);
  await connect(false);
  await connect(true);
  // One load more than before, although the connection came back once more: with the program
  // there, it isn't loaded again.
  expect(loads()).toBe(before + 1);
  // `runtime` is shared by the tests of this file, so the flag must not stay set.
  runtime.appIsInForeground = false;
});

test('a load leaves the list alive behind the placeholders', async () => {
  await openHome('member');
  const workout = screen.getByTestId('todayWorkout');
  act(() => void root.dispatch({ type: 'Busy2' }));
  expect(screen.queryByTestId('todayWorkout')).toBeNull();
  act(() => void root.dispatch({ type: 'RefreshAll' }));
  // `toBe` compares the identity. A card that had been removed and built again would look the same
  // but be another instance.
  expect(screen.getByTestId('todayWorkout')).toBe(workout);
});

test('a new member is shown the program first', async () => {
  const { shown } = await openHome('orientation');
  await press("I'm ready", 1000);
  expect(shown()).toEqual(['ProgramDetails', { fromTooltip: true }]);
  expect(State.getGlobalState().isWorkoutTaskTooltipHidden).toBe(true);
});

test.each([
  ['free', 'Start over'],
  ['member', 'See the program'],
] as const)('a day without anything to do shows the program to a user who is %s', async (sample, button) => {
  const { stack } = await openHome(sample);
  // Both schedules have to be empty, or the day would still have something to do.
  const sub = { ...State.getDefaultSub(), workout: { schedule: [] }, nutration: { schedule: [] } };
  await act(async () => void root.dispatch({ type: 'SetSubs', data: { subs: [sub] } } as never));
  // Only the free user's button needs this answer: the refused request ends in a message. Calling
  // `refuse` ends the fault.
  const refuse = service.fault({ path: '/api/sub/match_and_change', status: 400, body: { error: 'no' } });
  await press(button, 1000);
  refuse();
  if (sample === 'member') expect(stack()).toEqual(['Tested', 'Workouts']);
  else expect(State.getGlobalMessage()?.body).toBeTruthy();
});

test('the card of the weekly photo asks, thanks, and stays closed', async () => {
  await openHome('member');
  const ask = () => screen.queryByText("Add this week's photo");
  expect(ask()).toBeNull();
  await act(async () => void root.dispatch(setIsWorkoutTooltipsFinished(true)));
  expect(ask()).toBeTruthy();

  // A photo of 4 March is followed by the next one seven days later. On 10 March the card
  // therefore gives thanks and names 11 March.
  const progressImages: ProgressImage[] = [{ code: 'a', date: '2026-03-4', postpoint: 'progress' }];
  await act(async () => void root.dispatch({ type: 'FILTER_PROGRESS_IMAGES', progressImages }));
  expect(ask()).toBeNull();
  expect(screen.getByText(/11 March$/)).toBeTruthy();

  // Without a photo the card asks again, which is needed to close it by hand.
  await act(async () => void root.dispatch({ type: 'FILTER_PROGRESS_IMAGES', progressImages: [] }));
  await press('Close', 1000);
  expect(ask()).toBeNull();
  // Closing is stored under a key with the user's id, so it holds for this user only.
  expect(await getDataFromLocalStorage(userKey('weeklyImageUploadCard', State.getUser().id))).toBe(true);
});

test('meals that were changed elsewhere are read again when the user comes back', async () => {
  const { go } = await openHome('member');
  go('WorkoutsNavigator');
  runtime.updateMealTask = true;
  go('Tested');
  // Coming back uses up the flag at once, while the meals are still loading.
  expect([State.getBusy(), runtime.updateMealTask]).toEqual([true, undefined]);
  await wait(1000);
  expect(State.getBusy()).toBe(false);
});
