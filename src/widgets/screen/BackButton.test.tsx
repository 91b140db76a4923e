import { act, fireEvent, screen } from '@testing-library/react-native';
import { provide, quietServices } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { State } from '../../store/state';
import { type FollowButtonProps, provideParts } from '../featureParts';
import { BackButton, type BackButtonProps } from './BackButton';
import type { ScreenNavigation } from './goBack';
import { openScreen } from './testing';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`. New listeners go to the front, so the latest is asked first, and the
 * first that returns true ends the search.
 */
const mockListeners: (() => boolean)[] = [];
jest.mock('../../platform/backKey', () => ({
  onBackKey: (listener: () => boolean) => {
    mockListeners.unshift(listener);
    return () => mockListeners.splice(mockListeners.indexOf(listener), 1);
  },
}));
/** Returns whether a listener has handled the key. */
function pressBackKey(): boolean {
  let isTaken = false;
  act(() => {
    isTaken = mockListeners.some((listener) => listener());
  });
  return isTaken;
}

/**
 * Emptied in place before each test. An event without properties is stored as a list of one, so
 * that it compares equal to `['Exitworkout']`.
 */
const events: [string, object?][] = [];
let follow: FollowButtonProps | undefined;
beforeEach(() => {
  jest.useFakeTimers();
  events.length = 0;
  follow = undefined;
  const event = (name: string, properties?: object) =>
    void events.push(properties ? [name, properties] : [name]);
  // Replaces only `event`; the manager's other functions stay the quiet ones.
  provide({ FacebookManager: { ...quietServices().FacebookManager, event } });
  // Renders nothing but keeps the latest props, through which a test can check what the dialog
  // passes and call `onSendFollow` itself.
  provideParts({
    FollowButton: (props) => {
      follow = props;
      return null;
    },
  });
});

afterEach(() => {
  // Pending timers run while the fake clock is still in place, and inside `act` because they may
  // update components.
  act(() => jest.runAllTimers());
  jest.useRealTimers();
});

const open = (props: BackButtonProps, opened?: Parameters<typeof openScreen>[1]) =>
  openScreen(
    ({ navigation }: { navigation: ScreenNavigation }) => <BackButton navigation={navigation} {...props} />,
    opened,
  );

const touch = () => fireEvent.press(screen.getByLabelText('رجوع'));
const answer = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * `queryByText` gives null when nothing matches, where `getByText` would throw.
 */
const isAsking = () => screen.queryByText('تأكيد الخروج؟') !== null;

// Touch and key differ in one case: a custom action is taken by touch, but the key simply goes
// back unless the button belongs to the chat. `onSubmit` without `enableOnSubmitAction` changes
// nothing.
it.each<[string, BackButtonProps, byTouch: string, byKey: string]>([
  ['plainly', {}, 'back', 'back'],
  ['with its own action', { customAction: jest.fn() }, 'action', 'back'],
  ['of the chat', { customAction: jest.fn(), fromChat: true }, 'action', 'action'],
  ['with a question', { customAction: jest.fn(), prompt: true }, 'question', 'question'],
  ['that submits', { onSubmit: jest.fn(), enableOnSubmitAction: true }, 'question', 'question'],
  ['that may not submit', { onSubmit: jest.fn() }, 'back', 'back'],
])('leaves %s', (_, props, byTouch, byKey) => {
  const outcome = (press: () => void) => {
    // The mocks in a row serve both the touch and the key, so calls from the first must not count
    // for the second.
    jest.clearAllMocks();
    const { stack } = open({ fireEvent: 'Exitworkout', ...props });
    press();
    // The question is looked for first, since a row with a question also has an action that hasn't
    // run yet. A stack of two means that the tested screen, the third, has been left.
    if (isAsking()) return 'question';
    if (props.customAction && jest.mocked(props.customAction).mock.calls.length) return 'action';
    return stack()?.length === 2 ? 'back' : 'nothing';
  };
  expect(outcome(touch)).toBe(byTouch);
  expect(events).toEqual([['Exitworkout']]);
  // Removes the first screen and its dialog, so that the second run can't find them.
  screen.unmount();
  expect(outcome(() => expect(pressBackKey()).toBe(true))).toBe(byKey);
  // The calls were cleared before the key was pressed, so the one expected submission belongs to
  // the key alone.
  expect(jest.mocked(props.onSubmit)?.mock.calls.length ?? 0).toBe(props.enableOnSubmitAction ? 1 : 0);
});

// Going back removes two screens here, the tested one and the upper 'Day', which takes the place
// of the download screen. The remembered name is cleared as well, so the next way back is a normal
// one.
it('skips the download screen once', () => {
  const { stack } = open({}, { routes: ['Tabbed', 'Day', 'Day', 'Tested'] });
  State.resetStateValue('previous_screen', 'downloadvideo');
  touch();
  expect(stack()).toEqual(['Tabbed', 'Day']);
  expect(State.getPreviousScreen()).toBe('');
});

// The tested screen is the only route, so there is nothing to return to. The new place replaces it
// instead of being put on top.
it.each([
  ['T', 'Tabbed'],
  [undefined, 'Intro'],
])('with nothing below, a user with the token %s comes to %s', (ac, place) => {
  const { stack } = open({}, { routes: ['Tested'], state: { appState: { ac, user: ac ? { id: 1 } : {} } } });
  touch();
  expect(stack()).toEqual([place]);
});

// The covered screen stays mounted, yet the key must come back unhandled and the fourth route must
// remain.
it('leaves the back key alone while its screen is covered', () => {
  const { go, stack } = open({});
  go('Settings');
  expect(pressBackKey()).toBe(false);
  expect(stack()).toHaveLength(4);
});

/**
 * Day, week and subscription are matched against the finished days below: the entry d 2, w 1 of
 * subscription 5 is this very day.
 */
const DAY = { day: 2, week: 1 };
const PLAYER: BackButtonProps = {
  prompt: true,
  backButtonInsideVerticalView: true,
  currentEntry: DAY,
  subId: 5,
  programId: 7,
};

it('in the player of a program day shows the time and lets the user go on later', () => {
  const { store, stack } = open(PLAYER, { state: { appState: { workoutDetails: { day: 2 } as never } } });
  // 307 seconds are 5 minutes and 7 seconds, shown as 05:07 in Arabic digits. The time is set
  // after the screen has opened, so the dialog must read it when it asks.
  runtime.workoutTime = 307;
  touch();
  expect(screen.getByText('٠٥:٠٧')).toBeTruthy();
  expect(follow).toMatchObject({
    follow_button_type: 'WORKOUTS_BACK_BUTTON',
    currentWorkoutMetaData: { ...DAY, sub_id: 5, program_id: 7 },
  });
  // The key neither closes the dialog nor reaches the screen behind it.
  expect(pressBackKey()).toBe(true);
  expect(stack()).toHaveLength(3);

  // Leaving for later goes back, and also drops the stored workout and resets the time, so neither
  // carries over into the next workout.
  answer('هقفل وأتمرن بعدين');
  expect(stack()).toEqual(['Tabbed', 'Day']);
  expect(store.getState().appState.workoutDetails).toBeNull();
  expect(runtime.workoutTime).toBe(0);
  expect(events).toEqual([['finishworkout', { type: 'willworkoutlater' }]]);
});

// The dialog closes at once, but `onEndWorkouts` must wait: nothing after 499 ms, exactly one call
// after 500.
it('tells the day screen half a second after the day was marked done', () => {
  const onEndWorkouts = jest.fn();
  open({ ...PLAYER, onEndWorkouts });
  touch();
  act(() => follow?.onSendFollow?.());
  expect(screen.queryByText('مدة التمرين')).toBeNull();
  act(() => jest.advanceTimersByTime(499));
  expect(onEndWorkouts).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1));
  expect(onEndWorkouts).toHaveBeenCalledTimes(1);
});

it.each<[string, BackButtonProps, object]>([
  ['a finished day', PLAYER, { subsState: { subs: [{ id: 5, user_info: { track: [{ d: 2, w: 1 }] } }] } }],
  ['the demo day, once done', { ...PLAYER, isDemoDay: true }, { globalState: { isDemoDayFinished: true } }],
])('%s only needs a plain question, whose exit takes the given way', (_, props, state) => {
  const customAction = jest.fn();
  const onClose = jest.fn();
  const { stack } = open({ ...props, customAction, onClose }, { state });
  touch();
  // Staying, like the close button further down, calls `onClose` and leaves the custom action
  // alone.
  answer('هكمّل');
  expect([isAsking(), customAction.mock.calls, onClose.mock.calls.length]).toEqual([false, [], 1]);
  touch();
  fireEvent.press(screen.getByLabelText('إغلاق'));
  expect([isAsking(), onClose.mock.calls.length]).toEqual([false, 2]);
  touch();
  answer('خروج');
  expect(customAction).toHaveBeenCalledTimes(1);
  // The custom action replaces going back, so the stack still has its three routes.
  expect(stack()).toHaveLength(3);
});

// The quick workout uses another follow button type and adds its own type to the event as the
// category. Its screen is told through `onExitWorkout`, and the user still goes back.
it('a quick workout left for later tells its screen', () => {
  const onExitWorkout = jest.fn();
  const { stack } = open({ prompt: true, isFastWorkout: true, fastWorkoutType: 'intro', onExitWorkout });
  touch();
  expect(follow?.follow_button_type).toBe('FASTWORKOUTS_BACKBUTTON');
  answer('هقفل وأتمرن بعدين');
  expect(onExitWorkout).toHaveBeenCalledTimes(1);
  expect(stack()).toEqual(['Tabbed', 'Day']);
  expect(events).toEqual([['finishworkout', { type: 'willworkoutlater', category: 'intro' }]]);
});
