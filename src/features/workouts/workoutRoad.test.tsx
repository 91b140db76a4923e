/*
 * Follows a workout from the overview into the player and on to the rating, the celebration and
 * the reward. The tests up to openDay open the overview alone, with a day built here and a mock as
 * the start of the player, and check the clock and the params the mock receives. Those after it
 * open the day screen, sign in to the test service, train for a minute and check what is recorded
 * and rewarded, also when a request fails or the app ends in between. Fake time makes the clock
 * values exact.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { type Fault, spoil } from '../../api/faults';
import type { ScheduleEntry, Sub } from '../../api/records';
import { swapForNow } from '../../helpers/exerciseSwap';
import { services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { isInterrupted } from '../../services/doneDay';
import { settleDoneDays } from '../../services/lateDays';
import { loadSubs, login } from '../../store/actions';
import { fakeTime } from '../../store/actions/testing';
import { setIsUserShowDemoVideo, setIsWorkoutTooltipsFinished } from '../../store/globalActions';
import { connectionChanged } from '../../store/slices/network';
import { State } from '../../store/state';
import type { WorkoutDetails } from '../../store/types';
import { provideParts } from '../../widgets/featureParts';
import { find, openOnline, press, service, wait } from '../../widgets/screen/testing';
import { WorkoutsDayScreen } from './day/WorkoutsDayScreen';
import { FollowButton } from './done/FollowButton';
import { WorkoutOverView } from './overview/WorkoutOverView';

// Puts a plain element in place of the native video view, which can't be rendered in Jest.
jest.mock('../../platform/Video', () => ({ Video: 'Video' }));

const FOLLOW = '/api/sub/follow';
/**
 * The day built here and the one trained in the signed-in account share these numbers, so both
 * halves can use them.
 */
const DAY = { day: 4, week: 3 };
const [START, DONE, CONTINUE, PAUSE, RESUME] = ['يلا نتمرن', 'خلصت التمرين', 'متابعة', 'وقفي', 'كملي'];

const element = (id: number, name: string, more = {}) => ({ id, name, video: `${id}.mp4`, ...more });

/** A day with the same exercise in two sections, and one whose id begins like another's. */
const entry = (): ScheduleEntry => ({
  id: 1,
  ...DAY,
  title: 'Legs',
  sections: [
    {
      element: { id: 31, name: 'Warm-up' },
      items: [{ mode: 'single', rep: 1, items: [{ element: element(7, 'march'), gran: '0:30' }] }],
    },
    {
      element: { id: 32, name: 'Main' },
      items: [
        {
          mode: 'superset',
          sets: 2,
          items: [
            { element: element(73, 'lunge'), gran: '12', rest: '0:10' },
            { element: element(7, 'squat', { replaces: [element(8, 'wall sit')] }), gran: '3x12' },
          ],
        },
      ],
    },
  ],
});

/**
 * The load isn't awaited itself; the second of fake time afterwards gives it room to finish.
 */
async function signIn(dispatch: (action: never) => unknown): Promise<void> {
  await act(async () => {
    await dispatch(login('sara@example.com', 'trivona1') as never);
    dispatch(loadSubs(true, true) as never);
  });
  await wait(1000);
  // From here on the log holds what the test itself sets off, without the requests of the sign-in.
  service.log.length = 0;
}

// Storage, the runtime values and the service live outside the store and would carry over from one
// test to the next, so they are put back before a screen is opened.
beforeEach(async () => {
  await AsyncStorage.clear();
  runtime.endingDay = undefined;
  fakeTime();
  service.reset();
  provideParts({ FollowButton });
  runtime.workoutTime = 0;
});
afterEach(() => jest.useRealTimers());

/**
 * Stands in for the start of the player. Unless a test gives it an implementation, nothing
 * navigates and the overview stays on screen.
 */
const started = jest.fn();
/**
 * Entries in params replace the defaults of the route. The hint about the videos counts as seen
 * here, so a test that wants it has to set isUserShowDemoVideo to false after opening.
 */
async function openOverview(
  params = {},
  workoutDetails: WorkoutDetails = { index: 5, currentDay: 4, currentWeek: 3 },
  subs: Sub[] = [],
) {
  // Has to happen before the screen opens, because some params make the overview start the player
  // right away. It also drops an implementation left by an earlier test.
  started.mockReset();
  const opened = await openOnline(WorkoutOverView, {
    params: {
      entry: entry(),
      activeDay: DAY.day,
      activeWeek: DAY.week,
      trackWorkout: true,
      startWorkoutAction: started,
      ...params,
    },
    state: {
      appState: {
        user: { id: 1, info: { gender: 'female' } },
        workoutDetails,
      },
      subsState: { subs },
      globalState: { isUserShowDemoVideo: true },
    },
  });
  return opened;
}
/**
 * Reads the clock in Arabic-Indic digits, minutes before seconds. Hidden elements are included, so
 * that it is also found while something lies over it.
 */
const clock = () => screen.getByText(/^[٠-٩]{2}:[٠-٩]{2}$/, { includeHiddenElements: true }).props.children;
const startedWith = () => started.mock.calls.map(([params]) => params);

it('an exercise opens the player at its first step, while the workout runs', async () => {
  await openOverview();
  await wait(3000);
  expect(clock()).toBe('٠٠:٠٣');
  await press(PAUSE);
  fireEvent.press(find('squat'));
  await wait(5000);
  // During a pause the time stands still and a touch on an exercise starts nothing.
  expect([clock(), startedWith()]).toEqual(['٠٠:٠٣', []]);
  await press(RESUME);
  fireEvent.press(find('squat'));
  // After the warm-up, the lunge and its rest.
  expect(startedWith()).toMatchObject([{ index: 3, currentProgress: 3, playing: true, fromOverView: true }]);
  // The touch has handed the workout to the player, so these two seconds must not show on the
  // overview's clock.
  await wait(2000);
  expect(clock()).toBe('٠٠:٠٣');
  // The time went on in the player.
  runtime.workoutTime = 90;
  act(() => started.mock.calls[0][0].resumeTimer());
  await wait(1000);
  // resumeTimer goes on from runtime.workoutTime: 90 seconds and the one just waited are 91, shown
  // as 1:31.
  expect(clock()).toBe('٠١:٣١');
  expect(State.getCurrentWorkoutDetails()).toMatchObject({ index: 0, currentDay: 4, currentWeek: 3 });
});

it('whoever turns back before the player is there trains on, but not during her own pause', async () => {
  const { go, back } = await openOverview();
  // Leaves for another screen for five seconds, comes back and stays for three.
  const visit = async () => {
    go('Settings');
    await wait(5000);
    back();
    await wait(3000);
  };
  // Set after openOverview, which resets the mock. The start now leaves the screen as the player
  // would.
  started.mockImplementation(() => go('Day'));
  await wait(3000);
  // The minute away after touching an exercise doesn't count. Each round moves the clock by two
  // seconds, from 3 to 5 and from 5 to 7, all of it after the return.
  for (const time of ['٠٠:٠٥', '٠٠:٠٧']) {
    fireEvent.press(find('squat'));
    await wait(60_000);
    back();
    await wait(3000);
    expect(clock()).toBe(time);
  }
  expect(startedWith()).toHaveLength(2);
  await press(PAUSE);
  await visit();
  // A pause she made herself outlasts the visit; coming back must not set the clock going.
  expect(clock()).toBe('٠٠:٠٧');
  await press(RESUME);
  await visit();
  // Without a pause or a touched exercise the time away counts as well: the visit brings the clock
  // from 7 to 14, more than the three seconds after the return could.
  expect(clock()).toBe('٠٠:١٤');
});

it('an exercise that comes twice opens in the place that was touched, whatever the list leaves out', async () => {
  const squat = { element: element(7, 'squat'), gran: '12' };
  const unseen = { element: { id: 9, name: 'unseen' }, gran: '12' };
  // The exercise without a video takes up no step, so squat, lunge and squat are steps 0, 1 and 2.
  // Searching by id would find step 0 for both squats.
  const items = [unseen, squat, { element: element(73, 'lunge'), gran: '12' }, squat];
  const sections = [
    { element: { id: 31 }, items: [] },
    { element: { id: 32 }, items: [{ mode: 'single' as const, rep: 1, items }] },
  ];
  await openOverview({ entry: { ...entry(), sections } });
  await wait(1000);
  for (const row of screen.getAllByText('squat')) fireEvent.press(row);
  // The first touch has stopped the clock.
  expect(startedWith()).toMatchObject([{ index: 0 }]);
  // While the clock is stopped a touch opens nothing, so it has to run again before the second
  // squat can be tried.
  act(() => started.mock.calls[0][0].resumeTimer());
  fireEvent.press(screen.getAllByText('squat')[1]);
  expect(startedWith()).toMatchObject([{ index: 0 }, { index: 2 }]);
});

it('goes on with the time that it had when the app ended', async () => {
  // Day and week are those of the opened entry, so this is the same workout taken up again.
  const kept = { currentDay: 4, currentWeek: 3, startedAt: 1, seconds: 125, numberOfWorkouts: 8 };
  await openOverview({}, kept);
  await wait(5000);
  // The 125 seconds kept and the 5 waited are 130, or 2:10.
  expect(clock()).toBe('٠٢:١٠');
  expect(State.getCurrentWorkoutDetails()).toMatchObject({ ...kept, seconds: 130 });
});

it.each([
  [
    'at home',
    { initialStartWorkout_homePlace: true },
    { index: 0, playing: false, initialStartWorkout_homePlace: true },
  ],
  [
    'after the app was left inside the player',
    { isVideoPlayer: true },
    { index: 5, currentProgress: 5, playing: true },
  ],
])('%s the player opens at once', async (_, params, start) => {
  // The index 5 expected in the second row comes from the default workoutDetails of openOverview;
  // the start at home begins at 0 despite it.
  await openOverview(params);
  await wait(3000);
  expect(startedWith()).toMatchObject([start]);
  // Three seconds have passed, but they belong to the player, so the overview's clock hasn't
  // moved.
  expect(clock()).toBe('٠٠:٠٠');
});

it.each([
  ['from the start', {}, 0],
  ['where the user has got to', { isVideoPlayer: true }, 5],
])('the hint about the videos opens the player %s', async (_, params, index) => {
  const { store } = await openOverview(params);
  // With isVideoPlayer the player was already started on opening. That call is dropped, so that
  // the one made by the hint stands alone.
  started.mockClear();
  act(() => void store.dispatch(setIsUserShowDemoVideo(false)));
  await wait(1000);
  fireEvent.press(screen.getByText(/دوسي على أي تمرين/));
  await wait(1000);
  expect(startedWith()).toMatchObject([{ index, currentProgress: index, playing: true }]);
  // Only the player's clock runs now. Otherwise a pause there would count.
  runtime.workoutTime = 90;
  await wait(5000);
  expect(runtime.workoutTime).toBe(90);
});

it('the hint about the videos goes by a touch elsewhere, which opens nothing', async () => {
  const { store } = await openOverview();
  const hint = () => screen.queryByText(/دوسي على أي تمرين/);
  // Functions rather than elements, so that each element is looked up when its turn comes and not
  // before the hint is shown.
  const touches = [
    () => fireEvent.press(find(PAUSE)),
    () => fireEvent(screen.getByText('march'), 'touchEnd'),
  ];
  for (const touch of touches) {
    // The hint has to be called up again in each round, because the touch of the round before has
    // closed it.
    act(() => void store.dispatch(setIsUserShowDemoVideo(false)));
    await wait(1000);
    expect(hint()).toBeTruthy();
    touch();
    await wait(1000);
    expect([hint(), startedWith()]).toEqual([null, []]);
  }
});

it.each([
  ['no hint about the videos follows the tour', ['التالي', 'التالي', 'خلصنا'], 0],
  ['nor if it was left at its last step', ['التالي', 'التالي', 'إغلاق'], 0],
  ['but if it was left before', ['التالي', 'إغلاق'], 1],
])('%s', async (_, presses, hints) => {
  // Passing undefined keeps the default workoutDetails. The subscription is there because this
  // test needs the tour, which has to come before the hint.
  const { store } = await openOverview({}, undefined, [{ id: 5, program_id: 1, range: { days: 9 } }]);
  act(() => void store.dispatch(setIsUserShowDemoVideo(false)));
  await wait(1000);
  for (const name of presses) await press(name, 1000);
  // Counting the matches lets one line check both outcomes, since queryAllByText gives an empty
  // list where there is no hint.
  expect(screen.queryAllByText(/دوسي على أي تمرين/)).toHaveLength(hints);
});

it('at the gym the clock begins after the countdown', async () => {
  await openOverview({ displayTransition: true });
  // Five steps of one second each. The clock has to read zero in every one of them, as the
  // countdown isn't training time.
  for (const text of ['0', '1', '2', '3', 'يلا!']) {
    screen.getByText(text);
    expect(clock()).toBe('٠٠:٠٠');
    await wait(1000);
  }
  await wait(2000);
  expect(clock()).toBe('٠٠:٠٢');
});

it('a line sets a single exercise apart from the group before it', async () => {
  // Ids begin at 1 again in each group, so the same id belongs to different exercises. The rows
  // are therefore told apart by name.
  const groupOf = (mode: 'superset' | 'single', ...names: string[]) => ({
    mode,
    items: names.map((name, id) => ({ element: element(id + 1, name), gran: '12' })),
  });
  const items = [
    groupOf('superset', 'lunge', 'squat'),
    { mode: 'single' as const, items: [{ element: { id: 9, name: 'unseen' }, gran: '12' }] },
    groupOf('single', 'wall sit'),
    groupOf('single', 'run'),
    groupOf('superset', 'crunch', 'plank'),
  ];
  await openOverview({ entry: { ...entry(), sections: [{ element: { id: 32 }, items }] } });
  await wait(1000);
  const hasLineAbove = (name: string) => {
    const row = screen.getByText(name);
    const isWithin = ({ props }: typeof row) => StyleSheet.flatten(props.style)?.borderTopWidth > 0;
    // Climbs from the text to the root. Only host elements, whose type is a string, are looked at,
    // because a style passed to a component says nothing certain about what is drawn.
    for (let view = row; view.parent; view = view.parent) {
      if (typeof view.type === 'string' && isWithin(view)) return true;
    }
    return false;
  };
  // 'wall sit' is the first single exercise shown after a superset, although the unseen one stands
  // between them. 'run' follows another single and 'crunch' begins a superset, so neither gets a
  // line.
  expect(['lunge', 'squat', 'wall sit', 'run', 'crunch', 'plank'].filter(hasLineAbove)).toEqual(['wall sit']);
});

it('a swap changes the day itself, so that the player has it too', async () => {
  // Kept in a variable because the swap is expected to be written into this very object.
  const own = entry();
  await openOverview({ entry: own });
  // The buttons come in the order of the list: march, lunge, squat. Index 2 is the squat.
  fireEvent.press(screen.getAllByLabelText('تبديل التمرين')[2]);
  await wait();
  await press('البديل ١');
  // Also where the exercise stands in the warm-up, as in the program.
  expect(own.sections?.[1].items?.[0].items?.[1]).toMatchObject({ element: { id: 8 } });
  // The march has id 7 like the squat and is swapped along with it. The lunge has id 73 and must
  // stay, which the count of two below confirms.
  expect(own.sections?.[0].items?.[0].items?.[0]).toMatchObject({ element: { id: 8 } });
  expect(screen.getAllByText('wall sit')).toHaveLength(2);
});

it('a swap for this workout only, taken back in the list, is not there again after a restart', async () => {
  // Builds a new day for each start, because a swap may change the object. After a restart only
  // what the app has kept can bring the swap back.
  const day = () => {
    const own = entry();
    own.sections![1].items![0].mode = 'amrap';
    return own;
  };
  await openOverview({ entry: day() });
  fireEvent.press(find('lunge'));
  // The test plays the player's part here: it uses the callbacks that the overview has handed over
  // with the day.
  const [{ payload, keepRoundSwap, resumeTimer }] = startedWith();
  const squat = payload.sections[1].items[0].items[1];
  act(() => {
    // Section 1, item 0, sub-item 1 is the place of the squat in the payload, and 8 is the id of
    // its replacement, the wall sit.
    keepRoundSwap({ section: 1, item: 0, sub_item: 1 }, swapForNow(squat, 8));
    resumeTimer();
  });
  const restart = async () => {
    // Read before openOverview, which opens the app with a new state and would leave nothing of
    // the old one to restore.
    const kept = State.getCurrentWorkoutDetails() as WorkoutDetails;
    screen.unmount();
    await openOverview({ entry: day() }, kept);
  };
  await restart();
  screen.getByText('wall sit');
  fireEvent.press(screen.getAllByLabelText('تبديل التمرين')[2]);
  await wait();
  // Choosing the original exercise takes the swap back. The restart after it shows whether the
  // kept copy was cleared too.
  fireEvent.press(screen.getByText('squat'));
  await restart();
  screen.getByText('squat');
  expect(screen.queryByText('wall sit')).toBeNull();
});

async function openDay() {
  const opened = await openOnline(WorkoutsDayScreen, {
    routes: ['Tabbed', 'Tested'],
    params: { ...DAY, isAllowedDay: true },
    screens: { WorkoutOverView },
  });
  await signIn(opened.store.dispatch);
  // Marks the hint and the tour as seen, so that neither lies over the buttons the tests press.
  act(() => {
    opened.store.dispatch(setIsUserShowDemoVideo(true));
    opened.store.dispatch(setIsWorkoutTooltipsFinished(true));
  });
  // Training at the gym begins with the countdown, which trainMinute waits for.
  act(
    () => void opened.store.dispatch({ type: 'UserUpdateInfo', data: { user: { info: { place: 'gym' } } } }),
  );
  const spy = { event: services.FacebookManager.event };
  // The spies sit on shared services and last beyond one test. mockReset clears their earlier
  // calls, so that the counts below start at zero.
  const reward = jest.spyOn(services.ActionHandler, 'handleAction').mockReset().mockReturnValue([]);
  const record = jest.spyOn(services.metrics, 'updateMetric').mockReset().mockResolvedValue(true);
  return { ...opened, ...spy, reward, record };
}

async function trainMinute() {
  await press(START);
  // Lets the five steps of the countdown pass one by one. The minute after it is what the clock
  // counts, and is later sent as 60.
  for (let second = 0; second < 5; second++) await wait(1000);
  await wait(60_000);
  await press('خروج من التمرين');
}

// The number at the end of each row says how many rewards and records are expected after the
// restarts.
it.each<[string, Fault | 'offline' | undefined, number]>([
  ['while its user is asked how it was', undefined, 1],
  ['while the day is celebrated', undefined, 1],
  ['while a day without a line is celebrated', 'offline', 1],
  ['before the day was answered', 'carried out, never answered', 1],
  ['after the day was refused', 'refused', 0],
])('an app that ends %s makes up for it at its next start', async (when, fault, count) => {
  const { store, reward, record } = await openDay();
  const connect = (isConnected: boolean) => act(() => void store.dispatch(connectionChanged(isConnected)));
  await trainMinute();
  // The fault is set up after the training, just before the day is sent.
  if (fault === 'offline') connect(false);
  else if (fault) spoil(service, FOLLOW, fault);
  await press(DONE, 600);
  // In the first row the question about the workout stays open when the app ends. In the others it
  // is closed without an answer, which sends the day.
  if (!/asked/.test(when)) await press('إغلاق', 3000);
  // The reward is given when the celebration is closed, and no row has got that far.
  expect(reward).not.toHaveBeenCalled();

  connect(true);
  // Starts twice, because a day settled at the first start must not be rewarded or recorded again
  // at the second.
  for (let starts = 0; starts < 2; starts++) {
    // Imitates what a restart loses from memory. The store and the storage keep their contents,
    // and settleDoneDays works from there.
    runtime.endingDay = undefined;
    await act(async () => {
      await store.dispatch(loadSubs());
      await settleDoneDays();
    });
    await wait(1000);
  }
  expect(reward).toHaveBeenCalledTimes(count);
  // The expected count comes from the schedule of the loaded subscription, so it follows the
  // sample if that changes.
  const total = State.getInfoOfWorkout(
    State.getSchdEntry(State.getDefaultSub(), 4, 3, 'Workout'),
  ).numOfWorkouts;
  expect(record.mock.calls.map(([, values]) => values)).toEqual(
    Array(count).fill([1, total, expect.any(Number), 1]),
  );
  // A refused day stays unfinished and its workout still counts as interrupted. In the other rows
  // it is the other way round.
  expect([State.isFinishedDay(DAY), await isInterrupted()]).toEqual([count > 0, count === 0]);
  // Requests from before the restart time out within this test.
  await wait(31_000);
});

it('a day without a line is celebrated with a word about that', async () => {
  const { store, reward, record } = await openDay();
  await trainMinute();
  act(() => void store.dispatch(connectionChanged(false)));
  await press(DONE);
  await press('إغلاق', 3000);
  screen.getByText(/عاش يا/);
  screen.getByText(/أول ما النت يرجع/);
  // The day counts as finished on the device although the service can't have heard of it yet.
  expect(State.isFinishedDay(DAY)).toBe(true);
  await press('إغلاق', 1000);
  // The connection is still down, so neither the reward nor the record waits for it.
  expect([reward.mock.calls.length, record.mock.calls.length]).toEqual([1, 1]);
});

it.each<Fault | undefined>([undefined, 'refused', 'out of order'])(
  'a day is recorded, celebrated and rewarded once (first attempt: %s)',
  async (fault) => {
    const { shown, stack, reward, record } = await openDay();
    await trainMinute();
    // A count that doesn't fit the day. The record below must hold the total from the schedule
    // entry and not this number.
    runtime.numberOfWorkouts = 99;
    if (fault) {
      spoil(service, FOLLOW, fault);
      await press(DONE);
      await press('إغلاق', 3000);
      // The user only sees the error.
      expect([reward.mock.calls, record.mock.calls, screen.queryByText(/عاش يا/)]).toEqual([[], [], null]);
      // After the error the same screens are still open, so the day can be sent again from where
      // the user is.
      expect(stack()).toHaveLength(3);
    }
    await press(DONE);
    fireEvent.press(screen.getByRole('radio', { name: 'سهل' }));
    const send = find(CONTINUE);
    fireEvent.press(send);
    // The second press comes before the first has been answered, and must not lead to a second
    // record.
    fireEvent.press(send);
    await wait(3000);

    expect(State.isFinishedDay(DAY)).toBe(true);
    const times = service.log
      .filter(({ path }) => path === FOLLOW)
      .map(({ body }) => (body as { workout_time: number }).workout_time);
    // A set, because the number of requests depends on the fault. Each has to carry the same 60
    // seconds: time spent on a failed attempt isn't added to the workout.
    expect(new Set(times)).toEqual(new Set([60]));
    const total = State.getInfoOfWorkout(
      State.getSchdEntry(State.getDefaultSub(), 4, 3, 'Workout'),
    ).numOfWorkouts;
    // Comparing the whole list of calls also proves that there was just one, even after a failed
    // first attempt.
    expect(record.mock.calls).toEqual([
      [
        ['workout_time', 'workout_count', 'calories_workout', 'workout_days'],
        [1, total, expect.any(Number), 1],
        true,
        { at: expect.any(String) },
      ],
    ]);
    // Once the day is recorded nothing of the running workout is kept, so a later start finds none
    // to go on with.
    expect(State.getCurrentWorkoutDetails()).toBeNull();
    expect(reward).not.toHaveBeenCalled();
    screen.getByText(/عاش يا/);
    screen.getByText('دقيقة واحدة');
    const close = find('إغلاق');
    fireEvent.press(close);
    // Closing twice in a row must give the reward once and leave the screen once.
    fireEvent.press(close);
    await wait(1000);
    expect(reward.mock.calls).toEqual([[{ id: 1, quantity: 1 }]]);
    // The celebration ends on the tabs with the workouts in front, and not back on the day that
    // was trained.
    expect(shown()).toEqual(['Tabbed', { goTo: 'WorkoutsNavigator' }]);
  },
);
