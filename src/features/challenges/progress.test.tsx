/*
 * Checks that a slow answer from before a new weight reaches its own caller but doesn't replace
 * the newer held value.
 */
import { METRIC_IDS } from '../../api/metricIds';
import { tellArrival } from '../../services/metrics/arrivals';
import { fakeTime } from '../../store/actions/testing';
import { openOnline, service, wait } from '../../widgets/screen/testing';
import { challenge, NOW } from './cards/testing';
import { heldProgress, loadProgress } from './progress';

beforeEach(() => void fakeTime(NOW));
afterEach(() => jest.useRealTimers());

const PATH = '/metric/progress/metric';

test('the weight change is asked for anew after each weight, and the older answer counts no longer', async () => {
  const running = challenge('Lighter', -5, 5);
  await openOnline(() => null, { state: { appState: { ac: service.tokenOf('member') } } });
  // Answers -9 after a second, so it arrives later than the -2 asked for below.
  service.fault({ path: PATH, body: { data: -9 }, delay: 1000, times: 1 });
  const late = loadProgress(running);
  await wait();
  service.fault({ path: PATH, body: { data: -2 }, times: 1 });
  // Without this arrival the second call would share the first request.
  tellArrival([METRIC_IDS.WEIGHT]);
  void loadProgress(running);
  // Longer than the delay, so both answers are in.
  await wait(2000);
  expect([await late, heldProgress('Lighter')]).toEqual([{ data: -9 }, { data: -2 }]);
});
