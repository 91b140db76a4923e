/*
 * Drives the feed through the path of a live class: reminder, start, player, rating and
 * celebration, and checks that a repeated press counts once. A second test covers users without a
 * workout program. The real `SessionPlayer` is mounted beside the feed, so the class it hands over
 * reaches the rating as in the app.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { UserInfo } from '../../../api/records';
import { date } from '../../../platform/dates';
import { runtime } from '../../../runtime/values';
import { fakeTime } from '../../../store/actions/testing';
import { State } from '../../../store/state';
import { events, find, openOnline, press, service, wait } from '../../../widgets/screen/testing';
import { SessionPlayer } from '../../classes/player/SessionPlayer';
import { WorkoutsFeed } from './WorkoutsFeed';

jest.mock('../../../platform/Video', () => ({ Video: 'Video' }));

/**
 * Has the questions answered, so that the feed isn't guarded; a test can override it through
 * `info`.
 */
const ready: UserInfo = { gender: 'female', finish_wizard: true };
const others = ['Singleworkouts', 'DetailedFastWorkouts', 'Wizard', 'Browser'];

// The first class of the day starts at six in the evening.
beforeEach(() => {
  // Ten minutes before that class, so it can still be booked and later be joined by moving the
  // clock.
  fakeTime(date('2026-03-13T17:50').toDate());
  service.reset();
});
afterEach(() => jest.useRealTimers());

async function open(sample: 'member' | 'free', info: UserInfo = {}) {
  const appState = {
    ac: service.tokenOf(sample),
    appLang: 'en',
    selectedLanguage: 3 as const,
    user: { id: 200, info: { ...ready, ...info } },
    ...(sample === 'member' && { subs: [{ program: { type: 1 } }] }),
  };
  const opened = await openOnline(WorkoutsFeed, {
    state: { appState: appState as never },
    others,
    screens: { SessionPlayer },
  });
  await wait(1000);
  return opened;
}

/**
 * The mock makes the video a plain element named 'Video', whose properties show what the player
 * asks of it.
 */
const video = () => screen.UNSAFE_getByType('Video' as never).props;
/**
 * The paths of the requests a booking sends: one for the class, one for the user's settings.
 */
const dispatchReminder = () =>
  service.log.filter(({ path }) => /sessions\/subscribe|user\/info/.test(path)).map(({ path }) => path);

test('a class is booked, starts, is watched, rated once and celebrated', async () => {
  const { stack } = await open('free');
  expect(screen.getByText('Evening yoga')).toBeTruthy();
  const remind = async (place: number) => {
    fireEvent.press(screen.getAllByRole('button', { name: 'Remind me' }).at(place) as never);
    await wait(500);
  };
  // The second class is for members.
  await remind(1);
  expect(screen.queryByText('When should we remind you?')).toBeNull();
  expect(screen.getByText('This is for members only.')).toBeTruthy();
  await press('OK', 500);
  await remind(0);
  expect(screen.getByText('When should we remind you?')).toBeTruthy();
  // The last button of that name is the one in the dialog, which confirms the choice.
  await remind(-1);
  expect(events).toContainEqual(['Signedupforclass']);
  expect(State.getNotificationSystem()?.upcoming_classes).toMatchObject([{ id: '12', body: 'Evening yoga' }]);
  // Sorted, because the order in which the two requests go out doesn't matter.
  expect(dispatchReminder().sort()).toEqual(['/api/sessions/subscribe', '/api/user/info']);
  expect(screen.getByText(/Friday, 06:00 PM/)).toBeTruthy();

  // Moves the clock from 17:50 past 18:00, when the class can be joined.
  await wait(11 * 60 * 1000);
  await press('Join now');
  await press('Start the class', 600);
  expect(stack()?.at(-1)).toBe('SessionPlayer');
  await wait();
  expect(video()).toMatchObject({ isPlaying: false, isMuted: false });
  // Playback begins only after the video reports that it has loaded.
  fireEvent(screen.UNSAFE_getByType('Video' as never), 'load', { duration: 60 });
  await wait(500);
  expect(video().isPlaying).toBe(true);
  fireEvent(screen.UNSAFE_getByType('Video' as never), 'end');
  await wait(600);
  await press('Finish the class');
  fireEvent.press(find('Finish the class'));
  await wait(1000);
  expect(stack()).toEqual(['Tabbed', 'Day', 'Tested']);
  expect(events.filter(([name]) => name === 'finishworkout')).toEqual([
    ['finishworkout', { type: 'Classcompleted', key: 'yoga' }],
  ]);

  // Keeps the element for both presses, since the question closes after the first. One rating must
  // be reported, not two.
  const face = find("I didn't like it");
  fireEvent.press(face);
  fireEvent.press(face);
  await wait(500);
  expect(events.filter(([name]) => name === 'Classevaluation')).toEqual([
    ['Classevaluation', { type: 'sad', key: 'yoga' }],
  ]);
  // The name shows that the player's class reached the celebration.
  expect(screen.getByText(/Evening yoga$/, { exact: false })).toBeTruthy();
  await press('Close', 500);
  expect(runtime.shouldShowClassFeedback).toBe(false);
  expect(screen.getByText('Done')).toBeTruthy();
});

test('without a workout program the feed leads to the questions', async () => {
  const { shown } = await open('free', { finishedWorkoutsWizard: false });
  await press('Set up my workouts');
  await press("Let's go", 500);
  expect(shown()).toEqual(['Wizard', { flow: 'workouts' }]);
});
