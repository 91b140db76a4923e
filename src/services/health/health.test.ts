import { date } from '../../platform/dates';
import { keyValueStore } from '../../platform/keyValueStore';
import { services } from '../../runtime/services';
import { initialRuntimeValues, runtime } from '../../runtime/values';
import { settle } from '../../store/actions/testing';
import { getDataFromLocalStorage, setDataToLocalStorage } from '../../store/localStorage';
import { State } from '../../store/state';
import { resetStore } from '../../store/testing';
import { HealthStore } from './HealthStore';
import './index';

/** The phone's health store. Nothing can be read while `granted` is empty. */
const phone = {
  granted: ['Steps', 'Distance'],
  answer: ['Steps', 'Distance'],
  asked: 0,
  steps: 0,
  meters: 0 as number | undefined,
  ranges: [] as string[][],
};

jest.mock('react-native-health-connect', () => {
  const permissions = (kinds: string[]) => kinds.map((recordType) => ({ accessType: 'read', recordType }));
  return {
    SdkAvailabilityStatus: { SDK_AVAILABLE: 3 },
    getSdkStatus: async () => 3,
    initialize: async () => true,
    getGrantedPermissions: async () => permissions(phone.granted),
    requestPermission: async () => {
      phone.asked++;
      phone.granted = phone.answer;
      return permissions(phone.granted);
    },
    aggregateRecord: async ({ recordType, timeRangeFilter: { startTime, endTime } }: never) => {
      phone.ranges.push([startTime, endTime]);
      if (!phone.granted.includes(recordType)) throw new Error('SecurityException');
      const dataOrigins = phone.meters === undefined ? [] : ['com.google.android.apps.fitness'];
      return { dataOrigins, COUNT_TOTAL: phone.steps, DISTANCE: { inMeters: phone.meters ?? 0 } };
    },
    aggregateGroupByDuration: async () => [],
  };
});

const updateMetric = jest.fn(async (..._: unknown[]) => true);
const event = jest.fn();

function start(isStepsPermitted = true) {
  Object.assign(phone, { granted: ['Steps', 'Distance'], answer: ['Steps', 'Distance'], asked: 0 });
  Object.assign(runtime, initialRuntimeValues(), { appIsInForeground: true });
  services.metrics = { ...services.metrics, updateMetric };
  services.FacebookManager = { ...services.FacebookManager, event };
  updateMetric.mockClear();
  event.mockClear();
  return resetStore({ appState: { ac: 'T', isStepsPermitted } });
}

function walk(steps: number, kilometers: number): void {
  phone.steps = steps;
  phone.meters = kilometers * 1000;
}

const reports = () => updateMetric.mock.calls.map(([, values]) => values);
const { connectHealthStore, recordMilestones, forceRecordMilestones } = services.health;

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-03-02T09:00'), doNotFake: ['nextTick', 'setImmediate'] });
  start();
});
afterEach(() => jest.useRealTimers());

describe('the health store', () => {
  it('reads the whole local day, in kilometers unless told otherwise', async () => {
    walk(3000, 2.5);
    const evening = date('2026-03-01T23:30');
    expect(await HealthStore.stepCountOfDay(evening)).toBe(3000);
    expect(phone.ranges.at(-1)).toEqual([
      new Date('2026-03-01T00:00').toISOString(),
      new Date('2026-03-01T23:59:59.999').toISOString(),
    ]);
    expect(await HealthStore.distanceOfDay()).toBe(2.5);
    expect(await HealthStore.distance(undefined, undefined, 'm')).toBe(2500);
  });

  it('refuses what it does not have, in place of giving 0', async () => {
    phone.meters = undefined;
    await expect(HealthStore.distanceOfDay()).rejects.toThrow('no distance');
    phone.granted = [];
    await expect(HealthStore.stepCountOfDay()).rejects.toThrow('no steps');
  });
});

describe('connecting', () => {
  it('asks once for all that want to know, and keeps the permission', async () => {
    start(false);
    phone.granted = [];
    await Promise.all([connectHealthStore(), connectHealthStore()]);
    expect(phone.asked).toBe(1);
    expect([runtime.isStepsPermitted, State.isStepsPermitted()]).toEqual([true, true]);
  });

  it('does not ask again at each return when the permission was taken back', async () => {
    Object.assign(phone, { granted: [], answer: [] });
    await connectHealthStore();
    await connectHealthStore();
    expect(phone.asked).toBe(1);
    expect([runtime.isStepsPermitted, State.isStepsPermitted()]).toEqual([false, true]);
    phone.granted = ['Steps'];
    await connectHealthStore();
    expect(runtime.isStepsPermitted).toBe(true);
  });
});

describe('counting', () => {
  const stored = (kilometers: number, hoursAgo: number) =>
    Promise.all([
      setDataToLocalStorage('LAST_READ_DISTANCE', kilometers),
      setDataToLocalStorage('LAST_READ_DISTANCE_DATE', date().subtract(hoursAgo, 'hour').toISOString()),
    ]);

  it.each([
    ['an odd kilometer', 2, 1, 3.9, 2, undefined],
    ['an even one', 2, 1, 4.1, 4, '4KM'],
    ['one that was jumped over', 2, 1, 5.2, 2, undefined],
    ['the day before, yet less than 24 hours ago', 2, 23, 4.1, 4, '4KM'],
    ['another day', 8, 25, 4.1, 4, undefined],
    ['a time to come, from a wrong clock', 8, -9000, 4.1, 4, undefined],
  ])('%s', async (_, last, hoursAgo, walked, kept, milestone) => {
    await stored(last, hoursAgo);
    walk(0, walked);
    await forceRecordMilestones();
    expect(await getDataFromLocalStorage('LAST_READ_DISTANCE')).toBe(kept);
    expect(event.mock.calls).toEqual(milestone ? [['steps progress', { milestone }]] : []);
  });

  it('reports while the user walks, in front, and at once after a return', async () => {
    const halfMinuteLater = async (steps: number) => {
      walk(steps, 1.256);
      await jest.advanceTimersByTimeAsync(30_000);
      return reports().at(-1);
    };
    walk(30, 0.02);
    await recordMilestones();
    await settle();
    expect(reports()).toEqual([[30, 0.02]]);
    expect(await halfMinuteLater(50)).toEqual([30, 0.02]);
    expect(await halfMinuteLater(51)).toEqual([51, 1.26]);
    expect(State.getMetricsState().currentStepsValue).toBe(51);

    runtime.appIsInForeground = false;
    expect(await halfMinuteLater(500)).toEqual([51, 1.26]);
    runtime.appIsInForeground = true;
    await forceRecordMilestones();
    expect(reports().at(-1)).toEqual([500, 1.26]);
    // Midnight has passed.
    expect(await halfMinuteLater(25)).toEqual([25, 1.26]);

    // A second call counts at once, but doesn't start a second timer.
    const reads = phone.ranges.length;
    await recordMilestones();
    await settle();
    expect(phone.ranges.length).toBe(reads + 2);
    await jest.advanceTimersByTimeAsync(30_000);
    expect(phone.ranges.length).toBe(reads + 4);
  });

  it('reports the steps also for the next user of the phone, who stands still', async () => {
    walk(400, 0.3);
    await forceRecordMilestones();
    resetStore({ appState: { ac: 'U', isStepsPermitted: true } });
    await recordMilestones();
    await jest.advanceTimersByTimeAsync(60_000);
    expect(reports()).toEqual([
      [400, 0.3],
      [400, 0.3],
    ]);
  });

  it('reports steps from a phone without room for milestones', async () => {
    const full = jest.spyOn(keyValueStore, 'set').mockRejectedValue(new Error('full'));
    walk(100, 9);
    await stored(2, 1).catch(() => undefined);
    await forceRecordMilestones();
    full.mockRestore();
    expect(reports()).toEqual([[100, 9]]);
  });

  it('outlives a store that fails and a report that is refused', async () => {
    phone.granted = [];
    await forceRecordMilestones();
    expect(reports()).toEqual([]);
    phone.granted = ['Steps'];
    walk(100, 1);
    updateMetric.mockResolvedValueOnce(false);
    await forceRecordMilestones();
    expect(reports()).toEqual([[100, 0]]);
  });
});
