/*
 * Drives the player object without rendering anything: a test opens a player on a small day, calls
 * its moves and reads the state, the kept record and the number of screens that were closed.
 * Opening resets the store first and remembers how to close the player, which happens after each
 * test. Time is fake, so the delays on the way out are passed by hand. The count of exercises
 * lives in `runtime` outside the player and is therefore reset before each test.
 */
import type { ExerciseItem, PlanSection, ScheduleEntry } from '../../api/records';
import { provide, quietServices } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { fakeTime, namesOf, serve, settle } from '../../store/actions/testing';
import { State } from '../../store/state';
import { positionAt } from '../../store/state/entries';
import { resetStore } from '../../store/testing';
import type { StoredSlices } from '../../store/types';
import type { Player } from './contract';
import { createPlayer } from './createPlayer';
import { cover, finishGuide, uncover } from './pauses';
import type { PlayerParams } from './routes';

/**
 * The form of `gran` decides whether a step is timed: "00:20" counts down, "12" doesn't. An
 * exercise with `rest` is followed by a rest step.
 */
const exercise = (id: number, gran: string, rest?: string): ExerciseItem => ({
  element: { id, image: `${id}.jpg` },
  gran,
  rest,
});
const section = (id: number, ...items: ExerciseItem[]): PlanSection => ({
  element: { id },
  items: [{ mode: 'single', rep: 1, items }],
});

/** Steps: 0 warm-up (timed), 1 main, 2 rest, 3 main (timed), 4 cool-down. */
const createDay = () =>
  ({
    day: 2,
    week: 3,
    sections: [
      section(31, exercise(1, '00:20')),
      section(32, exercise(2, '12', '00:30'), exercise(3, '00:40')),
      section(33, exercise(4, '10')),
    ],
  }) as Partial<ScheduleEntry> as ScheduleEntry;

const events: unknown[] = [];
const alert = jest.fn();
/**
 * Receives the number of screens being closed, whether the player goes back by one or dispatches
 * an action with a count.
 */
const left = jest.fn();
const navigation = {
  canGoBack: () => true,
  goBack: () => left(1),
  dispatch: ({ payload }: { payload: { count: number } }) => left(payload.count),
  navigate: jest.fn(),
  reset: jest.fn(),
} as unknown as Parameters<typeof createPlayer>[1];

/**
 * With this touchpoint each call of `next` keeps the place, which the tests of the record rely on.
 */
const TRACKED = { trackWorkout: true, touchpoint: 'workouts', active_day: 2, active_week: 3 };
/**
 * Without it the player begins paused to explain itself, even when asked to play.
 */
const GUIDED: StoredSlices = { appState: { verticalWorkoutGuideStatus: true } };

function open(params: Partial<PlayerParams> = {}, stored = GUIDED): Player {
  // Has to come before `createPlayer`, so that the player starts from the given slices and not
  // from what an earlier test stored.
  resetStore(stored);
  const player = createPlayer({ type: 'flow', payload: createDay(), playing: true, ...params }, navigation);
  close = player.open();
  return player;
}
/**
 * Does nothing until a player has been opened, so the cleanup also works after a test that opens
 * none.
 */
let close: () => void = () => undefined;

beforeEach(() => {
  fakeTime();
  events.length = 0;
  jest.clearAllMocks();
  runtime.numberOfWorkouts = 0;
  const event = (name: string) => void events.push(name);
  provide({ alert, FacebookManager: { ...quietServices().FacebookManager, event } });
});
afterEach(() => close());

const MOVES: Record<string, (player: Player) => unknown> = {
  // The keys follow the plan, not the method names: "right" goes on through `onClickLeft`, "left"
  // goes back through `onClickRight`.
  right: ({ onClickLeft }) => onClickLeft(),
  left: ({ onClickRight }) => onClickRight(),
  end: ({ onWorkoutTimerEnd }) => onWorkoutTimerEnd(),
  'old end': ({ onWorkoutTimerEnd, getState }) => onWorkoutTimerEnd(getState().index - 1),
  main: ({ onWarmWorkoutFinishedLayerClicked }) => onWarmWorkoutFinishedLayerClicked(),
  cool: ({ onMainWorkoutFinishedLayerClicked }) => onMainWorkoutFinishedLayerClicked(),
  stay: ({ closeAllPopup }) => closeAllPopup(),
};

/** The step, what lies over it, and how many exercises were reached. */
function place({ getState }: Player): string {
  // Gives for example "0 warm-up done #0": step 0 with the window over it and no exercise counted.
  // It can still be read after the player was closed.
  const { index, showWarmupFinishedPopup, showMainFinishedPopup, showFinishBtn, pause } = getState();
  const over = [
    showWarmupFinishedPopup && 'warm-up done',
    showMainFinishedPopup && 'main done',
    showFinishBtn && 'finish',
    pause && 'paused',
  ];
  return [index, ...over.filter(Boolean), `#${runtime.numberOfWorkouts}`].join(' ');
}

it.each([
  ['from the first step nobody goes back', 0, ['left'], '0 #0'],
  ['the warm-up ends by itself, and again and again', 0, ['end', 'end', 'end'], '0 warm-up done #0'],
  ['a touch begins the main workout', 0, ['end', 'main'], '1 #2'],
  ['the end of the warm-up can be left alone', 0, ['right', 'stay'], '0 #0'],
  ['a rest counts nothing', 1, ['right'], '2 #0'],
  ['a rest ends by itself', 1, ['right', 'end'], '3 #2'],
  ['what has no time never ends by itself', 1, ['end'], '1 #0'],
  ['a countdown that is gone ends nothing', 1, ['right', 'right', 'old end'], '3 #2'],
  ['steps back count down', 1, ['right', 'right', 'left', 'left'], '1 #1'],
  ['back over a border, and it shows again', 0, ['right', 'main', 'left', 'right'], '0 warm-up done #1'],
  ['the cool-down may follow', 3, ['end', 'cool'], '4 #2'],
  ['the end stands still', 4, ['right', 'right'], '4 finish paused #0'],
  ['a step back from the end stays paused', 4, ['right', 'left'], '3 paused #0'],
])('%s', (_, index, moves, expected) => {
  const player = open({ index });
  // The moves run one after another on the same player. For "steps back count down" that is step 2
  // with #0, 3 with #2, 2 still with #2 because a rest is entered, and 1 with #1.
  for (const move of moves) MOVES[move](player);
  expect(place(player)).toBe(expected);
});

it('offers the finish when the last countdown ends, without stopping anything', () => {
  const payload = createDay();
  // Without the cool-down, step 3 is the last one, and it is timed.
  payload.sections?.pop();
  const player = open({ payload, index: 3 });
  player.onWorkoutTimerEnd();
  // A countdown may report its end repeatedly. The second call must change nothing.
  player.onWorkoutTimerEnd();
  expect(place(player)).toBe('3 finish #0');
  expect(player.getState().currentProgress).toBe(1);
});

it('counts the progress of each section', () => {
  const player = open({ index: 0 });
  const progress = () => [player.getState().point, player.getState().currentProgress];
  player.next(true);
  // `next` adds 1 to the progress, yet the first step of a new section reads 0: the position
  // starts again with each section. The rest after it then reads 1.
  expect(progress()).toEqual([1, 0]);
  player.next();
  expect(progress()).toEqual([1, 1]);
  player.prev();
  player.prev();
  expect(progress()).toEqual([0, 0]);
});

it.each<[string, Partial<PlayerParams>, boolean, boolean]>([
  ['asked to play', { playing: true }, true, false],
  ['a first step with a time', { playing: false, index: 1 }, true, true],
  ['never seen before', { playing: true }, false, true],
])('begins paused or not: %s', (_, params, isGuided, expected) => {
  expect(open(params, isGuided ? GUIDED : {}).getState().pause).toBe(expected);
});

it('explains itself once, and lets those at home get ready first', () => {
  const player = open({ initialStartWorkout_homePlace: true, playing: false }, {});
  // The guide appears a moment after opening, not at once.
  jest.advanceTimersByTime(150);
  expect(player.getState()).toMatchObject({ showGuideLine: true, showGetReady: true, pause: true });
  finishGuide(player);
  // Closing the guide doesn't start the workout. It is also stored as seen, so it won't be shown
  // again.
  expect(player.getState()).toMatchObject({ showGuideLine: false, pause: true });
  expect(State.isVerticalWorkoutGuideHidden()).toBe(true);
});

it('stays paused behind another screen, until the user goes on himself', () => {
  // Dropping the warm-up moves all steps down by one, so index 1 is the rest, a step with a time.
  const player = open({ index: 1, payload: { ...createDay(), sections: createDay().sections?.slice(1) } });
  player.displayPauseOverViewOnPress();
  cover(player);
  // Coming back from the other screen must not lift a pause that the user made himself. Only his
  // next touch clears both flags.
  uncover(player);
  expect(player.getState()).toMatchObject({ pause: true, displayPauseOverView: true });
  player.displayPauseOverViewOnPress();
  expect(player.getState()).toMatchObject({ pause: false, displayPauseOverView: false });
});

it('keeps the place that is being left, also through the end of a section', () => {
  runtime.workoutTime = 12;
  const player = open({ ...TRACKED, index: 0, isDemoDay: true });
  // `startedAt` is taken before the clock moves on, so the later checks also prove that the start
  // isn't replaced whenever the place is kept.
  const kept = {
    currentDay: 2,
    currentWeek: 3,
    isVideoPlayer: true,
    isDemoDay: true,
    seconds: 12,
    startedAt: Date.now(),
  };
  jest.advanceTimersByTime(1000);
  expect(State.getCurrentWorkoutDetails()).toMatchObject({
    ...kept,
    index: 0,
    currentProgress: 0,
    numberOfWorkouts: 0,
  });
  // Opens the window at the end of the warm-up. The next call passes it, but each of them keeps
  // the step it leaves, so the record still says index 0 and no exercises. Only the third call,
  // made on step 1, keeps index 1 and the count of 2.
  player.next();
  player.next(true);
  expect(State.getCurrentWorkoutDetails()).toMatchObject({ ...kept, index: 0, numberOfWorkouts: 0 });
  player.next();
  expect(State.getCurrentWorkoutDetails()).toMatchObject({ index: 1, numberOfWorkouts: 2 });
});

it('shows a step that was left, a rest too, and none beyond the plan', () => {
  expect(open({ index: 2 }).getState()).toMatchObject({ index: 2, inRestMode: true, isTimer: true });
  // The plan has five steps, so an index of 40 ends up at the last one, 4.
  expect(open({ index: 40 }).getState().index).toBe(4);
});

it.each([{}, { sections: [section(32, { element: { id: 1 } })] }])(
  'leaves a day without exercises',
  (day) => {
    open({ payload: day as ScheduleEntry, fromLoadingVideos: true });
    // Takes the first button from the third argument of the first alert.
    const [[, , [{ onPress }]]] = alert.mock.calls;
    onPress();
    // Two screens, because the download screen below the player closes with it.
    expect(left).toHaveBeenCalledWith(2);
  },
);

describe('on the way out', () => {
  it('goes back to the overview once, whatever fails, and stops counting', async () => {
    const resumeTimer = jest.fn(() => {
      throw new Error('gone');
    });
    const player = open({ ...TRACKED, index: 1, resumeTimer });
    runtime.workoutTime = 90;
    void player.backButtonAction();
    // The first call marks the player as leaving before it waits for anything, so this one returns
    // at once and only one screen is closed. The same mark makes `next` do nothing.
    void player.backButtonAction();
    player.next();
    // The 0.9 seconds that the overview gets before the player goes. The error from `resumeTimer`
    // is logged and doesn't prevent that.
    await jest.advanceTimersByTimeAsync(900);
    expect(left.mock.calls).toEqual([[1]]);
    expect(State.getCurrentWorkoutDetails()).toMatchObject({ index: 1, isVideoPlayer: false });
    close();
    // The time survives this exit, whereas the next test shows that closing in another way sets it
    // to 0.
    expect(runtime.workoutTime).toBe(90);
  });

  it('begins the next workout at 0 after any other exit, and forgets the download', () => {
    open();
    runtime.workoutTime = 90;
    State.resetStateValue('previous_screen', 'downloadvideo');
    close();
    expect([runtime.workoutTime, State.getPreviousScreen()]).toEqual([0, '']);
  });

  it('celebrates a finished day, though the player is gone by then', () => {
    const onFollowBtnPress = jest.fn();
    const setWorkoutEndTime = jest.fn();
    const player = open({ index: 3, onFollowBtnPress, setWorkoutEndTime });
    player.next();
    // Only asks, so the window stays open and neither callback runs.
    player.onFollowBtnPress(true);
    expect(place(player)).toBe('3 main done #0');
    player.onFollowBtnPress();
    // The end time is set at once, but the celebration is still waiting. Its timer has to outlive
    // the player, since the day screen celebrates half a second after the press.
    close();
    expect([place(player), setWorkoutEndTime.mock.calls.length, onFollowBtnPress.mock.calls.length]).toEqual([
      '3 #0',
      1,
      0,
    ]);
    jest.advanceTimersByTime(500);
    expect(onFollowBtnPress).toHaveBeenCalledTimes(1);
  });

  it('sends a challenge day once, and again after a refusal', async () => {
    const answers = [{ status: 500 }, { body: {} }];
    const calls = serve({ 'POST /sub/follow': () => answers.shift() ?? {} });
    const player = open(
      { isFastWorkout: true, challengeId: 41, dayOfChallenge: 15 },
      { ...GUIDED, network: { isConnected: true } },
    );
    // The second call comes while the first is under way and shares its request, so one refusal
    // answers both. Only the later call sends again, which makes two requests in all.
    const sent = [player.onFWFollowBtnPress(), player.onFWFollowBtnPress()];
    await settle();
    expect(await Promise.all(sent)).toEqual([false, false]);
    expect(await player.onFWFollowBtnPress()).toBe(true);
    expect(namesOf(calls)).toEqual(['POST /sub/follow', 'POST /sub/follow']);
    // Day 15 of the challenge is the first day of week 3, after two full weeks of seven days.
    expect(calls[0].body).toMatchObject({ program_id: 41, day: 1, week: 3, type: 8 });
  });

  it('doesn’t take the answer about one challenge for that about another', async () => {
    const calls = serve({ 'POST /sub/follow': () => ({ body: {} }) });
    const ends = [41, 42].map(
      (challengeId) =>
        open({ isFastWorkout: true, challengeId }, { ...GUIDED, network: { isConnected: true } })
          .onFWFollowBtnPress,
    );
    // Both requests are under way together. If they were shared without regard to the challenge,
    // 42 would not be sent.
    expect(await Promise.all(ends.map((end) => end()))).toEqual([true, true]);
    expect(calls.map(({ body }) => (body as { program_id: number }).program_id)).toEqual([41, 42]);
  });
});

it('knows a challenge day by its week', () => {
  // The seventh day still belongs to its week, and the eighth begins the next one at day 1.
  expect([1, 7, 8, 14].map(positionAt)).toEqual([
    { week: 1, day: 1 },
    { week: 1, day: 7 },
    { week: 2, day: 1 },
    { week: 2, day: 7 },
  ]);
});
