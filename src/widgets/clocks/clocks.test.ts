/*
 * Runs the clocks without any component, on Jest's fake time. `wait` moves the timers and the date
 * together, whereas `jest.setSystemTime` moves only the date and fires nothing, which imitates a
 * sleeping phone, a late tick or a changed clock. `put` plays the part of the system when the app
 * goes to the background or returns. Stopwatches share their seconds through
 * `runtime.workoutTime`, so it is set back to 0 before each test.
 */
import { AppState, type AppStateStatus } from 'react-native';
import { runtime } from '../../runtime/values';
import { SoundManager } from '../../ui';
import { createCountdown } from './createCountdown';
import { createStopWatch } from './createStopWatch';
import { createTimer, type TimerOptions } from './createTimer';

const sound = jest.spyOn(SoundManager, 'playNotification').mockResolvedValue();

/**
 * Holds the app state listeners now registered. Removing a subscription takes its listener out, so
 * the size shows whether a stopped clock has cleaned up after itself.
 */
const listeners = new Set<(state: AppStateStatus) => void>();
jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
  const heard = listener as (state: AppStateStatus) => void;
  listeners.add(heard);
  return { remove: () => void listeners.delete(heard) } as ReturnType<typeof AppState.addEventListener>;
});
/**
 * The current state changes before the listeners hear of it, so one that reads it sees the new
 * value. They are copied first, because a listener may add or remove others while the loop runs.
 */
const put = (state: AppStateStatus) => {
  AppState.currentState = state;
  for (const listener of [...listeners]) listener(state);
};

const wait = (seconds: number) => jest.advanceTimersByTime(seconds * 1000);

beforeEach(() => {
  jest.useFakeTimers();
  AppState.currentState = 'active';
  sound.mockClear();
  runtime.workoutTime = 0;
});

describe('a countdown', () => {
  test('counts its seconds, warns at three and ends at none', () => {
    const onEnd = jest.fn();
    const onSecond = jest.fn();
    const { left, run } = createCountdown({ length: 45, onEnd, onSecond });
    const stop = run();
    // 41 ticks have passed by now, which leaves 4. The tick at 42 seconds brings 3 and the sound.
    wait(41.9);
    expect([left.get(), sound.mock.calls]).toEqual([4, []]);
    wait(0.1);
    expect([left.get(), sound.mock.calls]).toEqual([3, [['gran_end']]]);
    expect(onEnd).not.toHaveBeenCalled();
    wait(3);
    expect(left.get()).toBe(0);
    expect(onEnd).toHaveBeenCalledTimes(1);
    expect(onSecond).toHaveBeenLastCalledWith(0);
    // `onEnd` is called again at each tick while the countdown runs at 0, so it has to be stopped
    // before the next wait.
    stop();
    wait(5);
    expect(onEnd).toHaveBeenCalledTimes(1);
    // The set isn't emptied between tests. Zero can be expected here because no earlier test has
    // started a clock.
    expect(listeners.size).toBe(0);
  });

  test('of no length ends at its first tick', () => {
    const onEnd = jest.fn();
    // `run` itself never ends a countdown. The first tick finds 0, skips the subtraction and calls
    // `onEnd`.
    createCountdown({ length: 0, onEnd }).run();
    expect(onEnd).not.toHaveBeenCalled();
    wait(1);
    expect(onEnd).toHaveBeenCalledTimes(1);
  });

  test('goes on from where another one stood, even if that was longer', () => {
    expect(createCountdown({ length: 30, from: 50, onEnd: jest.fn() }).left.get()).toBe(50);
    // A `from` of 0 counts as not given, so the full length applies.
    expect(createCountdown({ length: 30, from: 0, onEnd: jest.fn() }).left.get()).toBe(30);
  });

  // 20 runs of half a second make 10 whole seconds. A stop keeps the rest of the started second as
  // the wait for the next start, so every second run brings a tick.
  test('loses and gains nothing by pauses', () => {
    const { left, run } = createCountdown({ length: 60, onEnd: jest.fn() });
    for (let pause = 0; pause < 20; pause++) {
      const stop = run();
      wait(0.5);
      stop();
      wait(7);
    }
    expect(left.get()).toBe(50);
  });

  // Moving the date leaves the pending timer its full delay, so the tick finds itself late. Up to
  // 5 seconds, its due time still advances by just one second: after a tick that is 150 ms late,
  // the next timer is set to 850 ms.
  test('keeps its time on a busy phone', () => {
    const { left, run } = createCountdown({ length: 60, onEnd: jest.fn() });
    run();
    // Each tick comes 150 ms late; once the phone is busy for two and a half seconds.
    for (let tick = 0; tick < 20; tick++) {
      jest.advanceTimersToNextTimer();
      jest.setSystemTime(Date.now() + (tick === 10 ? 2500 : 150));
    }
    jest.advanceTimersByTime(0);
    expect(60 - left.get()).toBeGreaterThanOrEqual(20);
  });

  test('stands in the background and makes up for nothing', () => {
    const { left, run } = createCountdown({ length: 60, onEnd: jest.fn() });
    run();
    // Half of the eleventh second is over when the app leaves. The other half is still to come
    // after the return, so 49 appears 0.5 seconds later.
    wait(10.5);
    put('background');
    wait(100);
    expect(left.get()).toBe(50);
    put('active');
    wait(0.4);
    expect(left.get()).toBe(50);
    wait(0.1);
    expect(left.get()).toBe(49);
    // The phone sleeps for an hour without having reported that the app is in the background.
    jest.setSystemTime(Date.now() + 3_600_000);
    // The first tick is an hour late, more than the 5 seconds that are caught up on. It counts as
    // one second and sets a new rhythm, so two seconds take off just 2.
    wait(2);
    expect(left.get()).toBe(47);
  });

  test('takes added seconds with its next tick', () => {
    let added = 40;
    const takeAdded = () => {
      const taken = added;
      added = 0;
      return taken;
    };
    const { left, run } = createCountdown({ length: 4, takeAdded, onEnd: jest.fn() });
    run();
    wait(1);
    // The added seconds go in before the check for the warning: 4 - 1 + 40 is 43, so the 3 is
    // never reached here and no sound plays.
    expect([left.get(), sound.mock.calls]).toEqual([43, []]);
    wait(40);
    expect([left.get(), sound.mock.calls]).toEqual([3, [['gran_end']]]);
  });
});

describe('a timer', () => {
  const create = (options: Partial<TimerOptions>) => {
    const onEnd = jest.fn();
    return { onEnd, ...createTimer({ seconds: 60, onEnd, ...options }) };
  };

  // The last second is the one at 0: `left` becomes undefined and `onEnd` is called only when it
  // is over. In the second run, 20 seconds, one for the pause, one for the resume, 38 down to 0
  // and that last one again add up to 61.
  test('of a minute lasts 61 seconds, and each pause and each resume takes one off', () => {
    const first = create({});
    first.play(true);
    wait(60);
    expect(first.left.get()).toBe(0);
    expect(sound).toHaveBeenCalledTimes(1);
    expect(first.onEnd).not.toHaveBeenCalled();
    wait(1);
    expect(first.left.get()).toBeUndefined();
    wait(10);
    expect(first.onEnd).toHaveBeenCalledTimes(1);

    const second = create({});
    second.play(true);
    wait(20);
    expect(second.left.get()).toBe(40);
    second.play(false);
    wait(300);
    expect(second.left.get()).toBe(39);
    second.play(true);
    expect(second.left.get()).toBe(38);
    wait(38);
    expect(second.onEnd).not.toHaveBeenCalled();
    wait(1);
    expect(second.onEnd).toHaveBeenCalledTimes(1);
  });

  test('that is paused on a full minute begins the next one first, and goes on after a pause that ends on one', () => {
    const { left, play } = create({ seconds: 300 });
    play(true);
    play(false);
    wait(5);
    expect(left.get()).toBe(299);

    const other = create({ seconds: 62 });
    other.play(true);
    other.play(false);
    wait(5);
    expect(other.left.get()).toBe(60);
    other.play(true);
    wait(2);
    // Two seconds lead from 60 to 58, so this resume costs nothing, unlike the one from 39 above.
    expect(other.left.get()).toBe(58);
  });

  test('that is paused at its last moment waits, too', () => {
    const { left, play, onEnd } = create({ seconds: 2 });
    play(true);
    play(false);
    wait(60);
    // The pause has already brought it to 0, but the end waits for one more second of running
    // time.
    expect([left.get(), onEnd.mock.calls]).toEqual([0, []]);
    play(true);
    wait(1);
    expect(onEnd).toHaveBeenCalledTimes(1);
  });

  test('on hold begins no new minute', () => {
    const { left, play } = create({ seconds: 123, isOnHold: () => true });
    play(true);
    wait(30);
    // It counts the 3 seconds down to the full minute and stays there for the other 27.
    expect(left.get()).toBe(120);
  });
});

describe('a stopwatch', () => {
  test('goes on from the kept seconds and keeps those that it shows', () => {
    runtime.workoutTime = 125;
    const { seconds, setPause } = createStopWatch();
    setPause(false);
    expect(seconds.get()).toBe(125);
    wait(1);
    expect([seconds.get(), runtime.workoutTime]).toEqual([126, 126]);
  });

  test("keeps its time when the phone's clock is put back", () => {
    const { seconds, setPause } = createStopWatch();
    setPause(false);
    wait(600);
    jest.setSystemTime(Date.now() - 3_600_000);
    wait(1);
    // The step back gives a negative gap, which counts as 0. Counting goes on from the new date,
    // so only this one second is lost.
    expect(seconds.get()).toBe(600);
    wait(60);
    expect(seconds.get()).toBe(660);
  });

  const [MINUTE, HOUR] = [60, 3600];
  // The numbers are jumps of the date in seconds, and the last one is what they should add to the
  // time. A jump counts as one hour at most and a negative one as nothing: 11 hours and 5 minutes
  // make 65 minutes.
  test.each<[string, string, number[], number]>([
    ['in other apps between two sets', 'background', [10 * MINUTE, 50 * MINUTE, 50 * MINUTE], 110 * MINUTE],
    ['a night with the app left open', 'background', [11 * HOUR, 5 * MINUTE], 65 * MINUTE],
    ['a sleeping phone that reports nothing', 'active', [10 * MINUTE], 10 * MINUTE],
    ['a night of such a phone', 'active', [11 * HOUR], HOUR],
    ["the phone's clock put back", 'background', [-8 * HOUR, 5 * MINUTE], 5 * MINUTE],
  ])('away from the app, each stretch counts up to one hour: %s', (_, state, stretches, counted) => {
    const { seconds, setPause } = createStopWatch();
    setPause(false);
    wait(10);
    for (const stretch of stretches) {
      put(state as AppStateStatus);
      jest.setSystemTime(Date.now() + stretch * 1000);
      put('active');
      wait(10);
    }
    // A second of the training itself may get lost with each long stretch.
    const trained = 10 * (stretches.length + 1);
    // The tick after a jump measures the jump and the second of training before it as one gap. 11
    // hours and a second are cut to one hour, so that second is gone.
    expect(seconds.get()).toBeGreaterThanOrEqual(counted + trained - 1);
    expect(seconds.get()).toBeLessThanOrEqual(counted + trained);
  });

  test('leaves out a pause that begins before its first second is over', () => {
    const { seconds, setPause } = createStopWatch();
    setPause(false);
    wait(0.5);
    setPause(true);
    wait(600);
    setPause(false);
    wait(11);
    // The pause adds the half second before it. Of the 11 seconds after it the first is left out,
    // which makes 10.5, shown as 10.
    expect(seconds.get()).toBe(10);
  });

  test('leaves out a pause and the second after it', () => {
    const { seconds, setPause, isPaused } = createStopWatch();
    setPause(false);
    wait(300);
    setPause(true);
    // Repeated calls must change nothing: a second pause would otherwise count the time since the
    // first, and a second resume would skip another second.
    setPause(true);
    wait(500);
    expect([isPaused(), seconds.get(), runtime.workoutTime]).toEqual([true, 300, 300]);
    setPause(false);
    setPause(false);
    wait(1);
    expect(seconds.get()).toBe(300);
    wait(1);
    expect(seconds.get()).toBe(301);
  });

  test('takes over what another one has counted', () => {
    const overview = createStopWatch();
    overview.setPause(false);
    wait(5);
    overview.setPause(true);
    const player = createStopWatch();
    player.setPause(false);
    wait(60);
    // `reset` puts the player's own reading to 0 but leaves the stored 65 seconds alone, and the
    // other stopwatch continues from those.
    player.reset();
    overview.resumeAfterIncreasePausedTime();
    // It is already running by now, so this only clears the paused flag and no second is skipped:
    // 65 + 1 is 66.
    overview.setPause(false);
    wait(1);
    expect(overview.seconds.get()).toBe(66);
  });
});
