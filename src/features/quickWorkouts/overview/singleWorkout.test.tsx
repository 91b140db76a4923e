/*
 * Tests the page before a quick workout, with the real exercise list registered as a part. The
 * routes for the overview and the player are mere names here, so the tests read the parameters
 * that reach them and call the overview's `startWorkoutAction` by hand. Other tests cover swapping
 * an exercise, the training methods, the title and the page without a workout.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ScheduleEntry } from '../../../api/records';
import { fakeTime } from '../../../store/actions/testing';
import type { AppState } from '../../../store/types';
import { provideParts } from '../../../widgets/featureParts';
import { events, openOnline, press, wait } from '../../../widgets/screen/testing';
import { modesOfDay } from '../../workouts/day/day';
import { QuickExercises } from '../../workouts/day/QuickExercises';
import type { OverviewParams } from '../../workouts/routes';
import { SingleWorkout } from './SingleWorkout';

jest.mock('../../../platform/Video', () => ({ Video: 'Video' }));

const element = (id: number, name: string, more = {}) => ({ id, name, video: `${id}.mp4`, ...more });

/**
 * Builds a new object on each call, because a swap changes the entry in place and would otherwise
 * leak into the next test. It holds one plain set and one "emom" block whose squat can be replaced
 * by a lunge.
 */
const entry = (): ScheduleEntry => ({
  id: 601,
  day: 1,
  week: 1,
  sections: [
    {
      element: { id: 32, name: 'Main' },
      items: [
        { mode: 'single', items: [{ element: element(5, 'plank'), gran: '3x12' }] },
        {
          mode: 'emom',
          duration: 5,
          items: [{ element: element(7, 'squat', { replaces: [element(8, 'lunge')] }), gran: '10' }],
        },
      ],
    },
  ],
});

/**
 * `info` extends the user's details, whereas `state` is spread last and replaces whole fields of
 * `appState`.
 */
const open = (params?: object, info = {}, state: AppState = {}) =>
  openOnline(SingleWorkout, {
    params,
    others: ['WorkoutOverView', 'Element'],
    state: {
      appState: { selectedLanguage: 3, user: { id: 1, info: { gender: 'male', ...info } }, ...state },
    },
  });

beforeEach(() => {
  fakeTime();
  provideParts({ QuickExercises });
});
afterEach(() => jest.useRealTimers());

// The last two columns are the expected `displayTransition` and `initialStartWorkout_homePlace`.
// In the third row the stored details aren't empty, so the workout counts as resumed and both are
// false, although the user trains at home.
it.each<[string, object, AppState, boolean, boolean]>([
  ['at the gym', { place: 'gym' }, {}, true, false],
  ['at home', { place: 'home' }, {}, false, true],
  ['while another workout waits', { place: 'home' }, { workoutDetails: { index: 3 } }, false, false],
])('%s the overview begins in its own way', async (_, info, state, displayTransition, atOnce) => {
  const own = entry();
  const quick = { fastWorkoutType: 'single', category: 'Isolation workouts', card: { id: 0, title: 'Legs' } };
  const { shown } = await open({ entry: own, gran: '10 min', ...quick }, info, state);
  screen.getByText('10 min');
  await press('Start workout');
  const [route, params] = shown() as [string, OverviewParams];
  expect(route).toBe('WorkoutOverView');
  expect(params).toMatchObject({ ...quick, displayTransition, initialStartWorkout_homePlace: atOnce });

  // Does what the overview does when the user starts: hands over the entry as `payload` and
  // further options for the player.
  await act(async () => {
    params.startWorkoutAction({
      index: 2,
      payload: params.entry,
      fromOverView: true,
      resumeTimer: () => undefined,
      keepRoundSwap: () => undefined,
    });
  });
  expect(shown()).toMatchObject(['Element', { ...quick, isFastWorkout: true, index: 2, fromOverView: true }]);
  // `toBe` compares identity: the player must get the very object of the feed, not a copy, or
  // swaps wouldn't show everywhere.
  expect((shown()[1] as { payload: object }).payload).toBe(own);
});

it('a swap changes the workout itself, and is recorded', async () => {
  const own = entry();
  await open({ entry: own });
  // The second button belongs to the squat, whose first option is the lunge.
  fireEvent.press(screen.getAllByLabelText('Swap exercise')[1]);
  await wait(500);
  await press('Option 1');
  // The two trade places: the lunge becomes the element, and the squat moves into its `replaces`
  // with the former `gran`, so that the swap can be undone.
  expect(own.sections?.[0].items?.[1].items?.[0]).toMatchObject({
    element: { id: 8, replaces: [{ id: 7, gran: '10' }] },
  });
  screen.getByText('lunge');
  expect(events.filter(([name]) => name === 'changeworkout')).toEqual([['changeworkout', { type: 'free' }]]);
});

it('explains the training modes of a workout, but not plain sets', async () => {
  const own = entry();
  await open({ entry: own });
  await press("Today's training methods");
  expect(events).toContainEqual(['Checktodaystrainingmodes']);
  // The entry also has a "single" block, which is left out.
  expect(modesOfDay(own, false)).toEqual(['emom']);
});

// The first case has a card too, but neither category nor day, so the title comes from the entry.
it.each([
  ['a quick workout', { card: { id: 0, title: 'Legs' } }, 'Fast 10'],
  [
    'a day of a challenge',
    { card: { id: 41, title: 'Plank' }, category: 'challenges', dayOfChallenge: 3 },
    'Plank · Day 3',
  ],
])('the page of %s has its name', async (_, params, name) => {
  await open({ entry: { ...entry(), title: 'Fast 10' }, ...params });
  expect(screen.getByRole('header', { name })).toBeTruthy();
});

it('a link without a workout shows a page with a way back', async () => {
  const { shown } = await open();
  await press('Back');
  expect(shown()[0]).toBe('Day');
});
