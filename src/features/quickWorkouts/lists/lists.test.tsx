/*
 * Tests the lists of quick workouts against a test service: how a category leads to its cards,
 * what members and others may open, the order within a card, and the celebration afterwards. Each
 * test calls `open`, which signs a user in and loads the feed into the store, then moves between
 * screens with `go` and `press` and reads the current route with `shown`. `SingleWorkout` is
 * replaced by a single button that returns at once with the parameters of a finished workout. The
 * screens also share the mutable `runtime` object, which is reset before each test.
 */
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { SampleName } from '../../../../service/types';
import type { ScreenProps } from '../../../runtime/routes';
import { runtime } from '../../../runtime/values';
import { getWorkoutsFeedCategories } from '../../../store/actions';
import { fakeTime } from '../../../store/actions/testing';
import { State } from '../../../store/state';
import { find, openOnline, press, service, wait } from '../../../widgets/screen/testing';
import { DetailedFastWorkouts } from './DetailedFastWorkouts';
import { WorkoutsGroup } from './WorkoutsGroup';

// A plain string serves as a host component, so the tests render without the real video module.
jest.mock('../../../platform/Video', () => ({ Video: 'Video' }));

/** Stands in for a workout. Its button leads back like the one that ends a workout. */
const SingleWorkout = ({ navigation, route: { params } }: ScreenProps<'SingleWorkout'>) => (
  <Text
    accessibilityRole="button"
    onPress={() => navigation.navigate('WorkoutsGroup', done(params?.card), { pop: true })}
  >
    End
  </Text>
);
/**
 * The parameters with which a finished workout returns to its card. The 750 seconds are 12.5
 * minutes, which the celebration shows as "12 min". The button above may use this constant before
 * its definition, since it is read only when pressed.
 */
const done = (card?: object) => ({ showCelebrationModal: true, type: 'single', card, seconds: 750 });

const others = ['Singleworkouts', 'Browser', 'Landing'];
const screens = { DetailedFastWorkouts, WorkoutsGroup, SingleWorkout };

/**
 * The sample decides both the token for the service and the subscription status: 1 for a member, 0
 * for others. The `randomFW` id 99 is the home tab's task that the celebration tests look up.
 */
async function open(sample: SampleName = 'member') {
  service.reset();
  const opened = await openOnline(() => null, {
    others,
    screens,
    state: {
      appState: {
        ac: service.tokenOf(sample),
        appLang: 'en',
        selectedLanguage: 3,
        user: { id: 1, info: { randomFW: { id: 99 } } },
      },
      subsState: { currentSubInfo: { status: sample === 'member' ? 1 : 0 } },
    },
  });
  // The feed must be in the store before `State` is read below, and `act` lets the resulting
  // renders finish first.
  await act(async () => void (await opened.store.dispatch(getWorkoutsFeedCategories())));
  // Relies on the order in which the service lists its categories.
  const [challenges, single, quick] = State.getWorkoutsFeedCategories();
  const [card] = single.items;
  return { ...opened, challenges, single, quick, card };
}

const CLOSE = 'Close';
const LOCKED = 'Members only';

beforeEach(() => {
  fakeTime();
  // `runtime` outlives a single test. A leftover "checklist" would make the next celebration count
  // as the home's task.
  Object.assign(runtime, { lastScreen: '', currentFastWorkout: undefined });
});
afterEach(() => jest.useRealTimers());

test('a category shows its cards, each of which opens its own page', async () => {
  const { go, shown, challenges, single } = await open();
  go('DetailedFastWorkouts', { item: challenges });
  await press('New');
  expect(shown()).toMatchObject(['Singleworkouts', { type: 'challenges', card: { title: 'Plank' } }]);
  go('DetailedFastWorkouts', { item: single });
  await press('New');
  expect(shown()).toMatchObject(['WorkoutsGroup', { type: 'single', card: { title: 'Full Body & Core' } }]);
});

test('who is no member sees what is free first, and may look into a locked card, but start nothing', async () => {
  const { go, shown, challenges, single, card } = await open('free');
  go('DetailedFastWorkouts', { item: challenges });
  expect(screen.getAllByText('Free')).toHaveLength(2);
  expect(screen.getAllByText(/^(Plank|Squats|Push-ups)$/).map(({ props }) => props.children)).toEqual([
    'Plank',
    'Squats',
    'Push-ups',
  ]);
  go('DetailedFastWorkouts', { item: single });
  await press('New');
  expect(screen.getByLabelText(LOCKED)).toBeOnTheScreen();
  // A workout of the locked card is pressed: the message appears and the route stays the same.
  await press(String(card.items?.[0].name));
  expect(shown()[0]).toBe('WorkoutsGroup');
  expect(screen.getByText('This is for members only.')).toBeOnTheScreen();
});

test('a card lists new workouts first, and opens the one that is pressed', async () => {
  const { go, shown, card } = await open();
  const tags = ['new', null, 'new', null];
  // The ids differ because they serve as React keys. "new" falls on A and C, so these two come
  // first, ahead of the untagged D and B.
  const items = tags.map((tag, at) => ({ ...card.items![0], id: `0-${at}`, name: 'ABCD'[at], tag }));
  go('WorkoutsGroup', { type: 'single', card: { ...card, items } });
  expect(screen.getAllByText(/^[ABCD]$/).map(({ props }) => props.children)).toEqual(['A', 'C', 'D', 'B']);
  await press('C');
  expect(shown()).toEqual([
    'SingleWorkout',
    {
      entry: card.items![0].entry,
      card: { ...card, items },
      fastWorkoutType: 'single',
      gran: '10 min',
      category: 'Isolation workouts',
    },
  ]);
});

describe('after a quick workout', () => {
  test('the one that was opened here is celebrated, and isn’t the home’s task', async () => {
    const { go, shown, card } = await open();
    const [workout] = card.items!;
    // Left over from a workout that was opened from the home tab and not finished.
    runtime.lastScreen = 'checklist';
    // Pressing the workout clears the leftover `lastScreen`, so the return counts as a workout of
    // this screen and closing the celebration stays here.
    go('WorkoutsGroup', { type: 'single', card });
    await press(String(workout.name));
    // The modal is shown from a timer, so the fake clock has to move on before it can be found.
    await press('End', 1000);
    expect(screen.getByText(`You finished ${workout.name}`)).toBeOnTheScreen();
    expect(screen.getByText('12 min')).toBeOnTheScreen();
    await press(CLOSE, 1000);
    expect(shown()).toEqual(['WorkoutsGroup', { ...done(card), showCelebrationModal: false }]);
    expect(screen.queryByLabelText(CLOSE)).toBeNull();
    expect(State.isRandomFWFinished(99)).toBe(false);
  });

  test('the home’s task is done, and the user is back there', async () => {
    const { go, shown, card } = await open();
    runtime.lastScreen = 'checklist';
    // Nothing is pressed on the card in this test, so the name can only come from here.
    runtime.currentFastWorkout = card.items![1];
    go('WorkoutsGroup', done(card));
    await wait(1000);
    expect(screen.getByText(`You finished ${card.items![1].name}`)).toBeOnTheScreen();
    // Stored before the celebration is closed, because the app may end here.
    expect(State.isRandomFWFinished(99)).toBe(true);
    await press(CLOSE, 1000);
    // `lastScreen` is empty again, so a later celebration can't mark the task a second time.
    expect([shown()[0], runtime.lastScreen]).toEqual(['Landing', '']);
  });
});

test.each(['DetailedFastWorkouts', 'WorkoutsGroup'])(
  '%s without anything to show has a way back',
  async (name) => {
    const { go, shown } = await open();
    // Opened without parameters, as a link might do it.
    go(name);
    find('Back');
    await press('Back');
    expect(shown()[0]).toBe('Tested');
  },
);
