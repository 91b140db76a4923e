/*
 * Uses the week screen as a member would, against the test service, and checks the texts, the
 * store and the requests. openWeek has to come first, because the helpers that finish a week or
 * the program start from the subscription it has loaded. finishWeek changes the store alone, while
 * finishProgram changes the service and then loads the result.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { SampleName } from '../../../../service/types';
import { loadSubs } from '../../../store/actions';
import { fakeTime } from '../../../store/actions/testing';
import { setIsWorkoutTooltipsFinished } from '../../../store/globalActions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { events, openOnline, press, sent, service, wait } from '../../../widgets/screen/testing';
import { Workouts } from './Workouts';

/** The service speaks Arabic until the app has told it otherwise. */
const DEMO = 'تمرين تجريبي';

const others = ['WorkoutsDayScreen', 'WorkoutSetting', 'FreeWorkoutSetting', 'Browser'];

/**
 * Takes the token of a sample account straight from the service, so no login is needed. The reset
 * comes first, so that changes made by an earlier test don't show up in the sample.
 */
async function openWeek(sample: SampleName) {
  service.reset();
  const opened = await openOnline(Workouts, {
    routes: ['Tested'],
    others,
    state: { appState: { ac: service.tokenOf(sample), selectedLanguage: 3 } },
  });
  await act(async () => void root.dispatch(loadSubs(true, false, 'home')));
  // Makes the tour count as over in useWeekOverlay, so that its bubbles don't get in the way of
  // the presses.
  await act(async () => void root.dispatch(setIsWorkoutTooltipsFinished(true)));
  await wait(1000);
  return opened;
}

/** Marks every workout day of the current week as done, as a load would bring it. */
async function finishWeek(): Promise<void> {
  const sub = State.getDefaultSub();
  const { week = 0 } = sub.range?.follow ?? {};
  const track = (sub.workout?.schedule ?? [])
    .filter((entry) => entry.week === week && !entry.is_rest)
    .map(({ day }) => ({ d: day, w: week }));
  // Copies instead of changing the track in place: useSelector compares by reference, and without
  // a new array the week wouldn't render again.
  const subs = [{ ...sub, user_info: { ...sub.user_info, track } }];
  await act(async () => void root.dispatch({ type: 'SetSubs', data: { subs } } as never));
}

beforeEach(() => void fakeTime());
afterEach(() => jest.useRealTimers());

it('opens the days of this week to be done, those of the next to be read', async () => {
  const { shown, go } = await openWeek('member');
  // The demo day isn't counted.
  screen.getByText(/^Workout days: 4 · rest days: 3 /);
  await press('Up next');
  expect(shown()).toEqual(['WorkoutsDayScreen', { day: 4, week: 3, isAllowedDay: true, isDemoDay: false }]);
  go('Tested');
  await press(DEMO);
  expect(shown()).toEqual(['WorkoutsDayScreen', expect.objectContaining({ isDemoDay: true })]);
  go('Tested');
  fireEvent.press(screen.getByRole('tab', { name: 'Next week' }));
  await press('Day 1');
  expect(shown()).toEqual(['WorkoutsDayScreen', { day: 1, week: 4, isAllowedDay: false, isDemoDay: false }]);
  // One event for each of the three days opened, the demo day and the day of next week included.
  expect(events.filter(([name]) => name === 'checkworkoutday')).toHaveLength(3);
});

it('moves on to the next week once, and stays where the service refuses', async () => {
  await openWeek('member');
  expect(screen.queryByText('Week complete!')).toBeNull();
  await finishWeek();
  // Holds until end() is called, so the first attempt fails and the second one gets through.
  const end = service.fault({ path: '/api/sub/moveweek', status: 400, body: { error: 'no' } });
  await press('Start the new week');
  await press("Let's go", 1000);
  expect(State.getGlobalMessage()).toBeTruthy();
  expect(screen.getByText('Week complete!')).toBeTruthy();
  end();
  await press('Start the new week');
  await press("Let's go", 2000);
  // The refused request and the successful one. A third would mean that one press had moved the
  // program twice.
  expect(sent().filter((path) => path.endsWith('moveweek'))).toHaveLength(2);
  expect(State.getDefaultSub().range?.follow?.week).toBe(4);
  expect(screen.queryByText('Week complete!')).toBeNull();
  // Only new members are shown around.
  expect(screen.queryByText(DEMO)).toBeNull();
  // In the last week of the phase, only the workouts of this week are still missing.
  expect(screen.queryByText(/Ready for “/)).toBeNull();
  await finishWeek();
  expect(screen.getByText('100%')).toBeTruthy();
  expect(screen.getByText(/Ready for “/)).toBeTruthy();
});

it('the intro week is complete with its own workouts: the demo day doesn’t count', async () => {
  await openWeek('orientation');
  expect(screen.getByText(DEMO)).toBeTruthy();
  await finishWeek();
  // phaseProgress counts the training days of the schedule, and the demo day is kept beside the
  // schedule. Left undone, it can't hold the figure below 100.
  expect(screen.getByText('100%')).toBeTruthy();
});

it('after the intro week comes the first week of the member’s own program', async () => {
  await openWeek('orientation');
  await finishWeek();
  // Finishing the days isn't enough to leave the intro program; the switch begins with the
  // confirmation in the popup.
  expect(State.isIntroProgram()).toBe(true);
  await press('Start the new week');
  await press("Let's go", 3000);
  expect(State.isIntroProgram()).toBe(false);
  expect(State.getDefaultSub().range?.follow).toEqual({ week: 1, day: 1 });
  // Shows that useNextWeek took its branch for the intro program, which skips the week instead of
  // dispatching moveToNextWeek.
  expect(events).toContainEqual(['orientationweek', { type: 'skipped' }]);
});

/** Has the service go on to the last week and mark its days as done. */
async function finishProgram(): Promise<void> {
  // Talks to the service past the app, with the token of the signed-in member. The store learns of
  // it through the loadSubs at the end.
  const ask = (path: string, body: object) =>
    service.fetch(`http://service/api${path}`, {
      method: 'POST',
      headers: { Authorization: `Bearer ${State.getAC()}`, 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
  const schedule = State.getDefaultSub().workout?.schedule ?? [];
  const last = Math.max(...schedule.map(({ week }) => week));
  // One request per week, each awaited before the next: from week 3 to a last week 6 that makes
  // three. The counter is local, because the store still holds the old week.
  for (let week = State.getDefaultSub().range?.follow?.week ?? 0; week < last; week++)
    await ask('/sub/moveweek', {});
  // Rest days are sent too, so that no day of the last week stays open.
  for (const { day, week } of schedule) if (week === last) await ask('/sub/follow', { day, week });
  await act(async () => void root.dispatch(loadSubs(true, true)));
  await wait(1000);
}

it('congratulates at the end of the program, and begins a new one with the same settings', async () => {
  await openWeek('member');
  await finishProgram();
  // In the last week ProgramEnd takes the place of the card for a finished week, so the two
  // exclude each other.
  expect(screen.queryByText('Week complete!')).toBeNull();
  expect(screen.getByText('Program complete!')).toBeTruthy();
  // There is no next phase to announce.
  expect(screen.queryByText(/Ready for “/)).toBeNull();
  // Forgets the moves made by finishProgram, which would otherwise be counted with the requests
  // below.
  service.log.length = 0;
  const end = service.fault({ path: '/api/sub/match_and_change', status: 400, body: { error: 'no' } });
  await press('Start a new program', 1000);
  expect(State.getGlobalMessage()).toBeTruthy();
  end();
  await press('Start a new program', 3000);
  // The refused attempt and the one that succeeded.
  expect(sent().filter((path) => /moveweek|match_and_change/.test(path))).toHaveLength(2);
  expect(service.log.find(({ path }) => path.endsWith('match_and_change'))?.body).toMatchObject({
    info: { days: State.getUserInfo().days, place: State.getUserInfo().place },
  });
  expect(State.getDefaultSub().range?.follow).toEqual({ week: 1, day: 1 });
  expect(screen.queryByText('Program complete!')).toBeNull();
});
