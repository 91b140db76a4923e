/*
 * Walks through whole quick workouts with the real screens, from the list or the challenge through
 * the player to the celebration. `open` puts the tested route above "Tabbed", signs in a member
 * and spies on the reward handler. Time is faked, so each wait is a known share of what the
 * workout's clock may count, and the celebration's text shows what it did count.
 */
import { act, screen } from '@testing-library/react-native';
import type { ChallengePreviewDay, FastWorkoutCard, ScheduleEntry } from '../../api/records';
import type { ScreenProps } from '../../runtime/routes';
import { services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { fakeTime } from '../../store/actions/testing';
import { connectionChanged } from '../../store/slices/network';
import type { StoredSlices } from '../../store/types';
import { provideParts } from '../../widgets/featureParts';
import { find, openOnline, press, sent, service, wait } from '../../widgets/screen/testing';
import { VerticalWorkoutView } from '../player/VerticalWorkoutView';
import { FollowButton } from '../workouts/done/FollowButton';
import { WorkoutOverView } from '../workouts/overview/WorkoutOverView';
import { ChallengeDays } from './challenge/ChallengeDays';
import { WorkoutsGroup } from './lists/WorkoutsGroup';
import { SingleWorkout } from './overview/SingleWorkout';

jest.mock('../../platform/Video', () => ({ Video: 'Video' }));

const [END, SAVE, CLOSE, START] = ['Finish workout', 'Save and continue', 'Close', 'Start workout'];

/**
 * The entry lacks fields that the type demands, such as `day`, hence the double cast.
 */
const day = (gran: string) =>
  ({
    id: 601,
    sections: [
      {
        element: { id: 32, name: 'Main' },
        items: [
          { mode: 'single', rep: 1, items: [{ element: { id: 81, name: 'Plank', image: 'p.jpg' }, gran }] },
        ],
      },
    ],
  }) as Partial<ScheduleEntry> as ScheduleEntry;

const PLANK = { id: 41, title: 'Plank', type: 'free' };

/** The app's navigator keeps the challenge when the user comes back to it. */
const Singleworkouts = ({ route, ...props }: ScreenProps<'Singleworkouts'>) => (
  <ChallengeDays {...props} route={{ ...route, params: { card: PLANK, ...route.params } }} />
);

/**
 * The player is registered as `Element`, the route to which `openPlayer` navigates.
 */
const screens = {
  WorkoutsGroup,
  Singleworkouts,
  SingleWorkout,
  WorkoutOverView,
  Element: VerticalWorkoutView,
};

/**
 * Slices in `more` are spread last and replace a whole slice instead of being merged into it.
 */
async function open(route: 'WorkoutsGroup' | 'Singleworkouts', params: object, more: StoredSlices = {}) {
  const opened = await openOnline(() => null, {
    routes: ['Tabbed', route],
    params,
    screens,
    state: {
      appState: {
        ac: service.tokenOf('member'),
        selectedLanguage: 3,
        verticalWorkoutGuideStatus: true,
        user: { id: 1, info: { gender: 'female', place: 'gym' } },
      },
      globalState: { isUserShowDemoVideo: true, isWorkoutTooltipsFinished: true },
      subsState: { subs: [{ id: 5, program_id: 7 }], currentSubInfo: { status: 1 } },
      ...more,
    },
  });
  // `mockReset` drops the calls of an earlier test, and the empty result stands for no rewards.
  const reward = jest.spyOn(services.ActionHandler, 'handleAction').mockReset().mockReturnValue([]);
  await wait(1000);
  // Forgets the requests made while opening, so `sent()` lists only those of the test's own steps.
  service.log.length = 0;
  return { ...opened, reward };
}

beforeEach(() => {
  fakeTime();
  service.reset();
  provideParts({ FollowButton });
  // Seconds left over from an earlier workout.
  runtime.workoutTime = 2000;
});
afterEach(() => jest.useRealTimers());

it('a quick workout ends without a connection, with the time that its clock has shown', async () => {
  const workout = { id: '0-0', name: 'Fast 10', entry: day('12 reps'), category: 'HIIT' };
  const card = { id: 0, title: 'HIIT', totalValue: 1, items: [workout] } as unknown as FastWorkoutCard;
  const { store, reward } = await open('WorkoutsGroup', { card, type: 'noequipment' });
  await press('Fast 10', 1000);
  await press(START, 1000);
  // Users who train at the gym see a countdown before the clock starts.
  for (let second = 0; second < 5; second++) await wait(1000);
  // The clock should count these 7 minutes and the one after "Resume", 8 in all. The 5 minutes of
  // pause and the 10 on the question before leaving stay out.
  await wait(7 * 60_000);
  await press('Pause', 5 * 60_000);
  await press('Resume', 60_000);
  // The connection is lost in the middle of the workout, so its end has to work offline.
  act(() => void store.dispatch(connectionChanged(false)));
  await press('Leave the workout', 10 * 60_000);
  await press('I finished my workout', 1000);
  screen.getByText('You finished Fast 10');
  screen.getByText('8 min');
  await press(CLOSE, 1000);
  // Finishing gives exactly one reward.
  expect(reward.mock.calls).toEqual([[{ id: 1, quantity: 1 }]]);
  expect(sent()).toEqual([]);
});

it('a challenge day without an overview has a clock of its own, to which its last question adds nothing', async () => {
  const items = [{ id: 0, name: 'Plank', gran: '0:30', media: { type: 'image' }, element: day('0:30') }];
  // The id 41 is that of `PLANK`, which ties these days to the challenge on the screen.
  const previewCards = [{ id: 41, items: items as ChallengePreviewDay[] }];
  await open('Singleworkouts', {}, { fwsState: { previewCards } });
  await press('Start the challenge', 1000);
  // Steps of one second let the player render between ticks. These 40 and the one after "Next
  // exercise" make about 41 seconds.
  for (let second = 0; second < 40; second++) await wait(1000);
  await press('Next exercise', 1000);
  // The minute spent on the last question would push the result past the "4x sec" expected below
  // if it were counted.
  await press(END, 60_000);
  await press(SAVE, 1000);
  screen.getByText('Day 1 of 1');
  screen.getByText(/^4\d sec$/);
  find(CLOSE);
});
