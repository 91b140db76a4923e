/*
 * Checks the first steps from both ends: which finished steps earn the welcome message, and how
 * the page records steps for members and for free users. The page runs on a store filled by
 * `open`, while the operations of the home tab are mocks. A free user's video and step count are
 * noted by calling `noteVideo` and `noteStepCounting` directly.
 */
import { act, screen } from '@testing-library/react-native';
import type { Post, UserInfo } from '../../../api/records';
import { onFinishedOnboarding } from '../../../helpers/onFinishedOnboarding';
import { fakeTime } from '../../../store/actions/testing';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { resetStore } from '../../../store/testing';
import { events, openOnline, press } from '../../../widgets/screen/testing';
import { HomeContext, type HomeOperations } from '../home';
import { FirstSteps } from './FirstSteps';
import { noteStepCounting, noteVideo } from './firstSteps';

/**
 * Shared by the tests, so `beforeEach` has to clear the calls.
 */
const home = { showVideo: jest.fn(), setFlag: jest.fn(), openPermissions: jest.fn() };
const operations = home as unknown as HomeOperations;

/**
 * Makes the user a member; without it `open` gives a free user.
 */
const PAID = { subs: [{ id: 1, program_id: 1, range: { days: 9 } }] };
const welcome = (id: number, tag: string): Post => ({ id, type: 'ActivationVideo', info: [tag] });

const Page = () => (
  <HomeContext value={operations}>
    <FirstSteps />
  </HomeContext>
);
/**
 * The video with the higher id comes first, so a test sees whether the videos are sorted.
 */
const open = (info: UserInfo, subsState = {}) =>
  openOnline(Page, {
    others: ['NewProgramDetails', 'NewFreeProgramDetails'],
    state: {
      appState: {
        selectedLanguage: 3,
        user: { id: 1, info },
        videos: [welcome(4, 'ar_eg'), welcome(3, 'ar_sa')],
      },
      subsState,
    },
  });

beforeEach(() => {
  jest.clearAllMocks();
  fakeTime(new Date('2026-03-10T09:00:00'));
});
afterEach(() => jest.useRealTimers());

// The number of steps isn't enough: [4, 3, 2, 1] has four entries but lacks 5.
test.each<[string, UserInfo, boolean]>([
  ['four steps', { boarding_list: [5, 3, 2, 1], focus: 'workouts' }, true],
  ['meals are no step of their own', { boarding_list: [4, 3, 2, 1], focus: 'all' }, false],
  ['all of them', { boarding_list: [5, 4, 3, 2, 1], focus: 'all' }, true],
  ['too few', { boarding_list: [5, 3, 1], focus: 'nutrition' }, false],
  ['skipped', { boarding_list: 'skipped' }, false],
  ['welcomed before', { boarding_list: [5, 3, 2, 1], seenOnboarding: true }, false],
])('a member is welcomed: %s', (_what, info, isWelcome) => {
  resetStore({ appState: { user: { info } } });
  onFinishedOnboarding();
  expect(root.state.appState.welcomeMessage).toBe(isWelcome);
});

test("a member's steps are noted once, and skipped for good", async () => {
  const { shown, go } = await open({ focus: 'all', boarding_list: [1] }, PAID);
  expect(screen.getAllByRole('checkbox')).toHaveLength(4);
  // The second press must not add step 2 again.
  for (const _ of [1, 2]) {
    await press('Your program');
    expect(shown()[0]).toBe('NewProgramDetails');
    await go('Tested');
  }
  expect(State.getUserInfo().boarding_list).toEqual([2, 1]);
  await press('Welcome');
  // Members get the lowest id, whatever its tag.
  expect(home.showVideo).toHaveBeenCalledWith(welcome(3, 'ar_sa'));
  await press('Not now', 500);
  await press('Go on with the steps', 500);
  expect(State.getUserInfo().boarding_list).toEqual([2, 1]);
  await press('Not now', 500);
  await press('Skip the steps', 500);
  expect(State.getUserInfo()).toMatchObject({ boarding_list: 'skipped', seenOnboarding: true });
});

test("a free user's last step opens the celebration, which notes it", async () => {
  await open({ focus: 'nutrition', lang: 'eg', free_boarding_list: [] });
  // Without the program, steps 1 and 3 remain.
  expect(screen.getAllByRole('checkbox')).toHaveLength(2);
  await press('Welcome');
  expect(home.showVideo).toHaveBeenCalledWith(welcome(4, 'ar_eg'));
  await act(async () => noteVideo(operations));
  expect(State.getUserInfo().free_boarding_list).toEqual([1]);
  expect(home.setFlag).not.toHaveBeenCalled();
  // One finished step is the limit for `nutrition`, so this one opens the celebration and the list
  // stays [1].
  await act(async () => noteStepCounting(operations));
  expect(State.getUserInfo().free_boarding_list).toEqual([1]);
  expect(home.setFlag).toHaveBeenCalledWith('openFinalWelcomeMessage_freeUser', true);
  expect(events).toEqual([]);
});
