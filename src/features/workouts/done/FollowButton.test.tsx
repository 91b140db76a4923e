/*
 * Runs the end of a workout against a scripted service, through the sheet of the back button
 * (`Exit`) and through the button placed directly on a screen (`Control`). `open` begins each
 * scenario: it mounts the screen on a stack, logs in, loads the subscriptions and then empties the
 * request log. From there a test presses buttons by their Arabic texts, lets fake time pass with
 * `wait`, and compares requests, navigation stack, events and store state. The mocks, `runtime`
 * and `AsyncStorage` are shared by the tests, so they are reset before each one.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type Fault, spoil } from '../../../api/faults';
import { services } from '../../../runtime/services';
import { runtime } from '../../../runtime/values';
import { loadSubs, login } from '../../../store/actions';
import { fakeTime } from '../../../store/actions/testing';
import { readDoneDays } from '../../../store/doneDays';
import { connectionChanged } from '../../../store/slices/network';
import { State } from '../../../store/state';
import type { FollowButtonProps } from '../../../widgets/featureParts';
import { provideParts } from '../../../widgets/featureParts';
import { BackButton } from '../../../widgets/screen/BackButton';
import { events, openOnline, press, sent, service, wait } from '../../../widgets/screen/testing';
import { FollowButton } from './FollowButton';

const FOLLOW = '/api/sub/follow';
const DAY = { day: 4, week: 3 };
/**
 * The last two texts are equal; the separate names tell which kind of workout is being ended.
 */
const [IN_SHEET, AT_END, QUICK_END] = ['خلصت التمرين', 'إنهاء التمرين', 'إنهاء التمرين'];
/**
 * Shown in the dialog only if the workout counts in the program's progress, so its absence is
 * checked for demo days and quick workouts.
 */
const ADDED = 'هنسجل تمرين النهارده في تقدمك.';
const [CONTINUE, SAVE] = ['متابعة', 'حفظ ومتابعة'];

type Navigated = { navigation: FollowButtonProps['navigation'] };
/**
 * These three live as long as the module. Without the `mockReset` in `beforeEach`, calls and
 * prepared return values would leak into the next test.
 */
const onEnd = jest.fn();
const onClose = jest.fn();
const onPress = jest.fn();

const Exit = ({ navigation }: Navigated) => (
  <BackButton
    prompt
    backButtonInsideVerticalView
    navigation={navigation}
    currentEntry={DAY}
    subId={State.getDefaultSub().id}
    programId={State.getDefaultSub().program_id}
    onEndWorkouts={onEnd}
    onClose={onClose}
  />
);

/**
 * `route.params` is spread last, so a test can replace the defaults above it, such as
 * `follow_button_type`.
 */
function Control({ navigation, route }: Navigated & { route: { params?: Partial<FollowButtonProps> } }) {
  const { id: sub_id, program_id } = State.getDefaultSub();
  return (
    <FollowButton
      follow_button_type="OVER_ALL_END_OF_WORKOUTS"
      navigation={navigation}
      currentWorkoutMetaData={{ sub_id, program_id, ...DAY }}
      onPress={onPress}
      {...route.params}
    />
  );
}

/**
 * Bodies of the follow requests in the order sent. An empty list means that the day never went to
 * the service.
 */
const follows = () => service.log.filter(({ path }) => path === FOLLOW).map(({ body }) => body);
const endings = () => events.filter(([name]) => name === 'finishworkout').map(([, what]) => what);

async function open(Tested: typeof Exit | typeof Control, params?: Partial<FollowButtonProps>, screens = 4) {
  service.reset();
  // `screens` counts the tested screen too: 4 gives Tabbed, Day, Settings and Tested.
  const routes = [...['Tabbed', 'Day', 'Settings', 'Day'].slice(0, screens - 1), 'Tested'];
  const opened = await openOnline(Tested, {
    routes,
    params,
    others: ['Singleworkouts', 'WorkoutsGroup', 'Workouts'],
  });
  await act(async () => {
    // Login has to finish first, since the subscriptions are loaded for the user who is logged in.
    await opened.store.dispatch(login('sara@example.com', 'trivona1'));
    opened.store.dispatch(loadSubs(true, true));
  });
  // `loadSubs` isn't awaited above, so this gives it time to settle before the log is emptied.
  await wait(1000);
  // Drops the requests of login and loading; what the log holds later comes from the test's own
  // presses.
  service.log.length = 0;
  runtime.workoutTime = 1500;
  return opened;
}

beforeEach(async () => {
  await AsyncStorage.clear();
  // `runtime` outlives a test, so a day left over here could be taken up by the next one.
  runtime.endingDay = undefined;
  for (const mock of [onEnd, onClose, onPress]) mock.mockReset();
  fakeTime();
  provideParts({ FollowButton });
});
afterEach(() => jest.useRealTimers());

/**
 * Chooses the answer that is sent as `dailyworkoutevaluation: 2`. The choice must come first,
 * because the continue button is disabled without one.
 */
const rate = async () => {
  fireEvent.press(screen.getByRole('radio', { name: 'مناسب' }));
  await press(CONTINUE);
};

it.each<Fault>(['refused', 'out of order'])(
  'a day that fails (%s) shows its error only, and the next attempt counts it once',
  async (fault) => {
    const { stack } = await open(Exit);
    await press('رجوع');
    // Spoils only the follow path. `asked` counts the requests there, which shows below that the
    // second attempt really reached the service.
    const asked = spoil(service, FOLLOW, fault);
    await press(IN_SHEET);
    await rate();
    await wait(1000);
    // Nothing may look finished yet: `onEnd` not called, still the 4 screens of `open`, and the
    // day not marked as done.
    expect([onEnd.mock.calls, stack()?.length, State.isFinishedDay(DAY)]).toEqual([[], 4, false]);
    expect(State.getGlobalMessage()).toBeTruthy();
    // The time must survive the failure, since the next attempt reports it.
    expect(runtime.workoutTime).toBe(1500);

    // The sheet still has the user's choice. The clock runs on, but the reported time stays the same.
    runtime.workoutTime = 1510;
    await press(IN_SHEET);
    // There is no second `rate` here. Had the sheet lost the choice, this button would be disabled
    // and no second request would follow.
    await press(CONTINUE);
    await wait(2000);
    expect(asked.count).toBe(2);
    expect(follows().at(-1)).toMatchObject({
      ...DAY,
      workout_time: 1500,
      feedback: { dailyworkoutevaluation: 2 },
    });
    expect(onEnd).toHaveBeenCalledTimes(1);
    expect(onClose).not.toHaveBeenCalled();
    // One screen of the 4 has been left, by the successful attempt alone.
    expect(stack()).toHaveLength(3);
    expect(
      State.getDefaultSub().user_info?.track?.filter(({ d, w }) => d === DAY.day && w === DAY.week),
    ).toHaveLength(1);
  },
);

it.each<Fault | 'offline'>(['offline', 'a page', 'nothing', 'carried out, answer lost'])(
  'without an answer (%s) the day ends as with one, and its reminder waits too',
  async (fault) => {
    const { store, stack } = await open(Exit);
    await press('رجوع');
    // Being offline is a state of the store, not a fault of the service, so it can't go through
    // `spoil`.
    if (fault === 'offline') act(() => void store.dispatch(connectionChanged(false)));
    else spoil(service, FOLLOW, fault);
    await press(IN_SHEET);
    await rate();
    await wait(1000);
    // The same result as after a success: one call of `onEnd`, 3 of 4 screens left and the day
    // done.
    expect([onEnd.mock.calls.length, stack()?.length, State.isFinishedDay(DAY)]).toEqual([1, 3, true]);
    expect(State.getGlobalMessage()).toBeFalsy();
    // The reminder must not be sent by itself while the day is still unsent. It is stored in the
    // same entry as the day, which the next check reads.
    expect(sent()).not.toContain('/api/user/info');
    expect(await readDoneDays(State.getUser().id ?? '')).toMatchObject([
      { ...DAY, seconds: 1500, feedback: { dailyworkoutevaluation: 2 }, reminder: { schedule_type: 'date' } },
    ]);
    // The event is reported once, even though the reminder is still waiting on the phone.
    const reminders = events.filter(([name]) => name === 'workoutreminder');
    expect(reminders).toMatchObject([['workoutreminder', { from: 'celebration' }]]);
  },
);

// Columns: `fromLoadingVideos`, screens before and screens after. Coming from the download takes
// one more screen off the stack, so 4 becomes 1 in place of 2.
it.each([
  [false, 4, 2],
  [true, 4, 1],
])(
  'the last step (by way of the download: %s) leaves once, whatever is pressed twice',
  async (fromLoadingVideos, from, to) => {
    const { stack } = await open(Control, { fromLoadingVideos }, from);
    await press(AT_END);
    await press(AT_END);
    // `onPress` gets `true` when the question opens. The second press adds no call while the
    // question is there.
    expect(onPress.mock.calls).toEqual([[true]]);
    await wait(500);
    const save = screen.getByRole('button', { name: SAVE });
    fireEvent.press(save);
    await wait();
    // Closing the sheet doesn't cancel: the day is done without a rating.
    const close = screen.getByLabelText('إغلاق');
    // Both presses hit the same element with no wait between them, so the second comes before the
    // first has taken effect. Still, one request and one ending are expected below.
    fireEvent.press(close);
    fireEvent.press(close);
    await wait(1000);
    expect(follows()).toMatchObject([{ ...DAY, feedback: null }]);
    // After the opening call there is exactly one more, without arguments, when the day has ended.
    expect(onPress.mock.calls.slice(1)).toEqual([[]]);
    expect(stack()).toHaveLength(to);
    expect(endings()).toEqual([{ type: 'Iam100%done' }]);
  },
);

it('a question that is closed changes nothing', async () => {
  await open(Control);
  await press(AT_END, 500);
  expect(screen.getByText(ADDED)).toBeTruthy();
  fireEvent.press(screen.getByLabelText('إغلاق'));
  await wait(1000);
  // `onPress` had its `true` when the dialog opened. Closing the dialog adds neither a second call
  // nor a request.
  expect([follows(), onPress.mock.calls]).toEqual([[], [[true]]]);
});

it.each([false, true])(
  'the demo day ends on the phone alone (the real day of its number done: %s)',
  async (isDone) => {
    const reward = jest.spyOn(services.ActionHandler, 'handleAction').mockClear();
    const { store, shown, stack } = await open(Control, { isDemoDay: true });
    // Marks the real day as done by changing the track in place. That notifies no subscriber, so
    // an action is dispatched next for the selectors to look again.
    if (isDone) State.getDefaultSub().user_info?.track?.push({ d: DAY.day, w: DAY.week });
    act(() => void store.dispatch({ type: 'Refresh' }));
    await press(AT_END, 500);
    expect(screen.queryByText(ADDED)).toBeNull();
    await press(SAVE, 1000);
    // No request is made, and the whole stack is replaced by the tabs.
    expect([follows(), stack(), shown()]).toEqual([
      [],
      ['Tabbed'],
      ['Tabbed', { goTo: 'WorkoutsNavigator' }],
    ]);
    expect(reward.mock.calls).toEqual([[{ id: 1, quantity: 1, isDemoDay: true }]]);
    expect([onPress.mock.calls, runtime.workoutTime]).toEqual([[[true]], 0]);
    // The demo day shares its number with a real day, whose state must stay as it was, done or
    // not.
    expect(State.isFinishedDay(DAY)).toBe(isDone);
  },
);

// The last column is the expected number of rewards: one for `single` and `intro`, none for
// `challenges`.
it.each([
  [
    'single',
    'WorkoutsGroup',
    { showCelebrationModal: true, earned: 0, seconds: 1500, type: 'single', card: { id: 1 } },
    1,
  ],
  ['intro', 'Workouts', undefined, 1],
  [
    'challenges',
    'Singleworkouts',
    { showCelebrationModal: true, challengeDayFinished: true, seconds: 1500 },
    0,
  ],
])('a quick workout (%s) ends at %s', async (fastWorkoutType, route, params, rewards) => {
  const reward = jest.spyOn(services.ActionHandler, 'handleAction').mockClear();
  // The first call answers false for each type, but only a challenge heeds it and keeps the dialog
  // shut. The other two go on to the dialog at the first press.
  onPress.mockResolvedValueOnce(false).mockResolvedValue(true);
  const typeProps = { fastWorkoutType, fastWorkoutCategory: 'abs', card: { id: 1 } };
  const { shown } = await open(Control, { follow_button_type: 'OVER_ALL_END_OF_FASTWORKOUTS', typeProps });
  await press(QUICK_END, 500);
  if (fastWorkoutType === 'challenges') {
    // The first `onPress` has reported that the service refused the day.
    expect(screen.queryByText(SAVE)).toBeNull();
    runtime.workoutTime = 1510;
    await press(QUICK_END, 500);
    // The time of the first attempt is kept: the clock had moved on to 1510 and is set back to
    // 1500.
    expect(runtime.workoutTime).toBe(1500);
  }
  expect(screen.queryByText(ADDED)).toBeNull();
  await press(SAVE, 1000);
  expect(shown()).toEqual([route, params]);
  expect(reward).toHaveBeenCalledTimes(rewards);
  expect(follows()).toEqual([]);
});
