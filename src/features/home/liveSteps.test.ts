/*
 * Runs the step observer against a fake health store and compares what reaches the app's metrics.
 * `phone` resets the shared `steps` and `running` before it builds that store, so no test inherits
 * counts or listeners. A test then sets the count through `steps`, and plays the phone by calling
 * the listeners in `running`.
 */
import { provide, quietServices } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { valueOfToday } from '../../services/metrics';
import { settle } from '../../store/actions/testing';
import { resetStore } from '../../store/testing';
import { createLiveSteps } from './liveSteps';

const walked = () => [valueOfToday('step_count'), valueOfToday('step_distance')];

let steps = 500;
let running: (() => void)[] = [];

function phone({ permitted = true, connects = true } = {}) {
  steps = 500;
  running = [];
  resetStore({ appState: { isStepsPermitted: permitted } });
  provide({
    health: {
      ...quietServices().health,
      connectHealthStore: async () => {
        // Gives way before connecting, so that a second `start` or a `stop` can arrive while the
        // first `start` still waits.
        await settle();
        runtime.isStepsPermitted = connects;
      },
      stepCountOfDay: async () => {
        if (steps < 0) throw new Error('refused');
        return steps;
      },
      distanceOfDay: async () => steps / 1000,
      observeSteps: (listener) => {
        running.push(listener);
        return () => {
          running = running.filter((one) => one !== listener);
        };
      },
    },
  });
  return createLiveSteps();
}

test('follows the phone by one observer, and keeps the last count when a read fails', async () => {
  const live = phone();
  await Promise.all([live.start(), live.start()]);
  await settle();
  expect(running).toHaveLength(1);
  expect(walked()).toEqual([500, 0.5]);
  // A negative count makes the fake read throw, so the 500 steps and 0.5 km from before must
  // remain.
  steps = -1;
  running[0]();
  await settle();
  expect(walked()).toEqual([500, 0.5]);
  steps = 620;
  running[0]();
  running[0]();
  await settle();
  expect(walked()).toEqual([620, 0.62]);
  live.stop();
  expect(running).toEqual([]);
});

test.each([
  ['without the permission', { permitted: false }, false],
  ['when the store refuses', { connects: false }, false],
  ['when it is stopped while it starts', {}, true],
])('observes nothing %s', async (_when, state, isStopped) => {
  const live = phone(state);
  const start = live.start();
  // `start` hasn't been awaited yet, so this lands in the middle of connecting.
  if (isStopped) live.stop();
  await start;
  await settle();
  expect(running).toEqual([]);
});
