/*
 * Runs the challenge page against a test service and a fake clock, and follows a day from its
 * start through the player or the overview to the celebration and the reward. `open` mounts the
 * page above 'Tabbed' and replaces the handler of rewards with the shared `reward` mock. The store
 * state passed to it sets the starting point: `shortDays` supplies days with one exercise, `after`
 * supplies progress. Since time moves only when a test waits, the waits are chosen around the 500
 * ms that pass before a celebration appears.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import type { SampleName } from '../../../../service/types';
import { restartsAllowed } from '../../../platform/restartBlock';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { fakeTime } from '../../../store/actions/testing';
import type { FwsState } from '../../../store/slices/fwsState';
import { State } from '../../../store/state';
import { resetStore } from '../../../store/testing';
import { events, find, openOnline, press, service, wait } from '../../../widgets/screen/testing';
import { SingleWorkout } from '../overview/SingleWorkout';
import { ChallengeDays } from './ChallengeDays';
import { dayStatusOf } from './dayMarks';

jest.mock('../../../platform/Video', () => ({ Video: 'Video' }));

const [START, CLOSE] = ['Start the challenge', 'Close'];
const PLANK = { id: 41, title: 'Plank', totalValue: 30, gran: 'days', type: 'free' };
const DAYS = '/api/program/challenge/41';

/**
 * Shared by the tests, so its calls have to be cleared before each one; `mockClear` keeps the
 * implementation.
 */
const reward = jest.fn(() => []);

/** Stands in for the player. Like its own button, this one leads back to the challenge, with more parameters. */
const Player = ({ navigation }: ScreenProps<'Element'>) => {
  const done = { showCelebrationModal: true, challengeDayFinished: true };
  // `merge` keeps the `card` the page already has and adds `done` to it; `pop` returns to the
  // existing page instead of putting a second one on top. The page must be the same one, because
  // it remembers in its state that the day was opened there.
  const end = () => navigation.navigate('Singleworkouts', done, { pop: true, merge: true });
  return (
    <Text accessibilityRole="button" onPress={end}>
      Done
    </Text>
  );
};

async function open(
  params: ComponentProps<typeof ChallengeDays>['route']['params'] = { card: PLANK },
  fwsState: Partial<FwsState> = {},
  sample: SampleName = 'free',
) {
  service.reset();
  const opened = await openOnline(ChallengeDays, {
    routes: ['Tabbed', 'Singleworkouts'],
    params,
    screens: { Singleworkouts: ChallengeDays, SingleWorkout, Element: Player },
    others: ['WorkoutOverView', 'Browser'],
    state: {
      appState: {
        ac: service.tokenOf(sample),
        selectedLanguage: 3,
        user: { id: 1, info: { gender: 'male' } },
      },
      subsState: { currentSubInfo: { status: sample === 'member' ? 1 : 0 } },
      fwsState,
    },
  });
  // Installed once the page is mounted, so the tests count the calls that follow from what they
  // do.
  jest.spyOn(services.ActionHandler, 'handleAction').mockImplementation(reward);
  await wait(1000);
  return opened;
}

const asked = () => service.log.filter(({ path }) => path === DAYS).length;
/**
 * Progress as the store keeps it: the last day done, with its week. `after(2)` makes day 3 the
 * next one and `after(7)` makes it day 8.
 */
const after = (day: number, week = 1, challenge_id = 41): Partial<FwsState> => ({
  currentChallenges: [{ challenge_id, progress: { follow: { day, week } } }],
});

/**
 * A promise can't be asked whether it is pending. So a flag is set when restarts are allowed, and
 * if it is still unset after a short wait, they are held back.
 */
async function isHeld(): Promise<boolean> {
  let isFree = false;
  void restartsAllowed().then(() => {
    isFree = true;
  });
  await wait();
  return !isFree;
}

beforeEach(() => {
  reward.mockClear();
  fakeTime();
});
afterEach(() => jest.useRealTimers());

/** A day with one exercise, which needs no overview. */
const short = (id: number) => ({
  id,
  name: `Hold ${id + 1}`,
  gran: '0:30',
  media: { type: 'image' as const },
  element: {
    id,
    day: 1,
    week: 1,
    sections: [{ element: { id: 2 }, items: [{ items: [{ gran: '0:30' }] }] }],
  },
});
/**
 * Has the id of `PLANK`, so the page finds its days in the store and needn't load them.
 */
const shortDays = { previewCards: [{ id: 41, items: [short(0), short(1)] }] };

it('celebrates a finished day once the screen stands, and rewards it once', async () => {
  const { shown, go } = await open({ card: PLANK }, shortDays);
  await press(START);
  expect(shown()).toMatchObject(['Element', { isFastWorkout: true, challengeId: 41, dayOfChallenge: 1 }]);
  expect(await isHeld()).toBe(true);
  // The celebration is due 500 ms after the page gets the focus: at 400 ms it must be absent, and
  // 200 ms later it must be there.
  await press('Done', 400);
  expect(screen.queryByLabelText(CLOSE)).toBeNull();
  await wait(200);
  screen.getByText('Day 1 of 2');
  screen.getByText('30 sec');
  const close = screen.getByLabelText(CLOSE);
  // The same button is pressed twice, as by a quick double tap. The first press settles the debt,
  // so the second finds nothing owed and the reward stays at one.
  fireEvent.press(close);
  fireEvent.press(close);
  await wait(1000);
  expect(reward.mock.calls).toEqual([[{ id: 1, quantity: 1 }]]);
  expect(await isHeld()).toBe(false);
  go('Browser');
  await wait(1000);
  expect(screen.queryByLabelText(CLOSE)).toBeNull();
});

it('rewards a day also when something takes the user away before the celebration', async () => {
  await open({ card: PLANK }, shortDays);
  await press(START);
  await press('Done', 100);
  // Leaves about 100 ms after the return, before the celebration can show. The reward then comes
  // from the cleanup that runs when the page unmounts.
  await press('Back', 1000);
  expect(reward).toHaveBeenCalledTimes(1);
});

it('neither celebrates nor rewards what was not begun on this screen', async () => {
  // The parameters claim a finished day, but no day was chosen on this page, so nothing is due.
  await open({ card: PLANK, showCelebrationModal: true, challengeDayFinished: true }, shortDays);
  await press('Back', 1000);
  expect(screen.queryByLabelText(CLOSE)).toBeNull();
  expect(reward).not.toHaveBeenCalled();
});

it('takes a day with several exercises over its overview', async () => {
  // Seven days done make day 8 the open one. It has more than one exercise, so the overview opens
  // instead of the player.
  const { shown } = await open({ card: PLANK }, after(7));
  await press('Start day 8', 500);
  expect(shown()).toMatchObject([
    'SingleWorkout',
    { category: 'challenges', fastWorkoutType: 'challenges', challengeId: 41, dayOfChallenge: 8 },
  ]);
  screen.getByText('15 min');
  await press('Start workout');
  expect(shown()).toMatchObject(['WorkoutOverView', { isFastWorkout: true, dayOfChallenge: 8, card: PLANK }]);
});

// Each row gives the marks of the first three days. After two days the next is day 3, at position
// 2: positions 0 and 1 are finished and 2 is current. Progress in challenge 42 must not count for
// 41.
it.each<[string, Partial<FwsState>, string[]]>([
  ['before the first day', {}, ['', '', '']],
  ['in another challenge only', after(3, 1, 42), ['', '', '']],
  ['after two days', after(2), ['finished', 'finished', 'current']],
  ['after two weeks', after(7, 2), ['finished', 'finished', 'finished']],
])('marks the days %s', (_, fwsState, marks) => {
  resetStore({ fwsState });
  expect([0, 1, 2].map((position) => dayStatusOf(State.getChallengeProgress(41), position))).toEqual(marks);
});

it('a later or finished day says why it opens nothing, and so does a day of a challenge for members', async () => {
  const { shown } = await open({ card: PLANK }, after(2));
  await press('Day 1', 500);
  screen.getByText("You've already done this day.");
  await press('OK', 500);
  await press('Day 4', 500);
  screen.getByText("This day opens once you've done the one before it.");
  await press('OK', 500);
  expect(shown()[0]).toBe('Singleworkouts');
  await press('Day 3');
  expect(shown()[0]).toBe('SingleWorkout');
  // A locked challenge has no start button, and its first day, although next in line, leads to the
  // notice for members.
  const locked = await open({ card: { ...PLANK, type: 'premium' } });
  expect(screen.queryByText(START)).toBeNull();
  await press('Day 1');
  screen.getByText('This is for members only.');
  expect(locked.shown()[0]).toBe('Singleworkouts');
});

it('asks for its days again when the store has lost them, and after a failure when the user wants it', async () => {
  const { store } = await open();
  const lose = async () => {
    act(() => void store.dispatch({ type: 'GET_CURRENT_CARD_PREVIEW', previewCards: [] }));
    await wait(1000);
  };
  expect(asked()).toBe(1);
  await lose();
  expect(asked()).toBe(2);
  find('Day 1');
  const alert = jest.spyOn(services, 'alert').mockReturnValue();
  service.fault({ path: DAYS, status: 500 });
  // The first loss causes the third request, which fails. The second loss changes nothing, as the
  // days were missing already, so neither a request nor a dialog follows.
  await lose();
  await lose();
  expect(asked()).toBe(3);
  expect(alert).toHaveBeenCalledTimes(1);
  // Removes the fault, so that the retry succeeds.
  service.reset();
  await press('Try again');
  find('Day 1');
});

it('a link without a challenge shows an empty page with a way back', async () => {
  const { shown } = await open({});
  // Without a card there is no id to load days for, so no request may go out.
  expect(service.log.filter(({ path }) => path.startsWith('/api/program'))).toEqual([]);
  await press('Back');
  expect(shown()[0]).toBe('Tabbed');
});

it('leaving a challenge leads to the workouts at once', async () => {
  const { shown, store } = await open({ card: PLANK }, after(2));
  await press('Leave challenge', 500);
  await press('Leave', 1000);
  expect(shown()).toEqual(['Tabbed', { goTo: 'WorkoutsNavigator' }]);
  expect(store.getState().fwsState.currentChallenges).toEqual([]);
  expect(events).toContainEqual(['Deactivatechallenge']);
});
