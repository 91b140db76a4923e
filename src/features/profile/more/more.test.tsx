/*
 * Opens More with a chosen user and store, then checks its buttons, what it hides and when it
 * makes requests. Most cases run on state given to `open`; the last lets the service fail once to
 * follow a reload. The service log and the event list are compared in full, so an extra request or
 * event fails the test.
 */
import { screen } from '@testing-library/react-native';
import type { UserInfo } from '../../../api/records';
import { fakeTime } from '../../../store/actions/testing';
import type { StoredSlices } from '../../../store/types';
import { events, isSpinning, openOnline, press, pull, service, wait } from '../../../widgets/screen/testing';
import { More } from './More';

beforeEach(() => {
  fakeTime();
  service.reset();
});
afterEach(() => jest.useRealTimers());

const HELP = 'Help center';
const TOUR = 'Start the walkthrough';

/**
 * The given slices are spread first, so an appState among them would be replaced by the one built
 * here.
 */
const open = (info: UserInfo = {}, others: StoredSlices = {}, ac = 'T') =>
  openOnline(More, {
    others: ['Profile', 'Browser'],
    state: { ...others, appState: { selectedLanguage: 3, ac, user: { id: 200, info } } },
  });

test.each([
  ['Your profile', 'clickonmyaccount', 'Profile', undefined],
  ['Settings', 'clickonsettings', 'Settings', undefined],
  [HELP, 'showappvideos', 'Browser', { url: expect.stringMatching(/ar\/articles$/) }],
])('%s is behind a button of its own', async (name, event, route, params) => {
  // With no info at all the help button is present too, so an unknown language doesn't hide it.
  const { shown } = await open();
  await press(name);
  expect(events).toEqual([[event]]);
  expect(shown()).toEqual([route, params]);
});

// The lite user has an empty info, so only the subscription can be what hides the button.
test.each<[string, UserInfo, StoredSlices, boolean]>([
  ['readers of Arabic', { lang: 'eg' }, {}, true],
  ['readers of English', { lang: 'en' }, {}, false],
  [
    'lite users',
    {},
    { subsState: { currentSubInfo: { status: 1, info: { payment_method_id: 13 } } } },
    false,
  ],
])('the articles, which are in Arabic, for %s', async (_who, info, state, isThere) => {
  await open(info, state);
  expect(screen.queryAllByRole('button', { name: HELP })).toHaveLength(isThere ? 1 : 0);
});

test('the tour is offered again, unless the sample workout is gone', async () => {
  // The dismissed flag is set in both openings, here and in the user's info. Only
  // isDemoWorkoutHidden differs, so it alone accounts for the change.
  const globalState = { isWorkoutTooltipsDismissed: true };
  await open({ isWorkoutTooltipsDismissed: true }, { globalState });
  expect(screen.getByText(TOUR)).toBeTruthy();
  // Takes the first screen away so that the search below can find only the second.
  screen.unmount();
  await open(
    { isWorkoutTooltipsDismissed: true },
    { globalState: { ...globalState, isDemoWorkoutHidden: true } },
  );
  expect(screen.queryByText(TOUR)).toBeNull();
});

/**
 * One category without items is enough to count as a loaded feed, so opening the screen has
 * nothing missing to ask for.
 */
const FEED = [{ id: 'single', type: 'single', items: [] }] as never;

test('only pulling the page down loads what it shows', async () => {
  await open({}, { fwsState: { workoutfeed: FEED } });
  expect(service.log).toEqual([]);
  await pull();
  // The order counts as well. Three dispatched actions lead to four requests here.
  expect(service.log.map(({ path }) => path)).toEqual([
    '/api/challenge/active',
    '/api/program/challenges',
    '/api/program/fws',
    '/api/sessions/',
  ]);
  expect(isSpinning()).toBe(false);
});

test('quick workouts that failed to load with the program come with the next visit', async () => {
  // Fails a single time, so the next request for the same path can succeed.
  service.fault({ path: '/api/program/fws', status: 500, times: 1 });
  const { go } = await open({}, {}, service.tokenOf('member'));
  // A function, because the screen has to be searched anew at each check.
  const isThere = () => screen.queryAllByText('Quick workouts').length > 0;
  await wait();
  expect(isThere()).toBe(false);
  // Leaving and coming back gives the screen focus again, which is what repeats the load.
  go('Profile');
  go('Tested');
  await wait();
  expect(isThere()).toBe(true);
});
