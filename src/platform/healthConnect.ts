import {
  aggregateGroupByDuration,
  aggregateRecord,
  getGrantedPermissions,
  getSdkStatus,
  initialize,
  type Permission,
  requestPermission,
  SdkAvailabilityStatus,
} from 'react-native-health-connect';
import type { AndroidHealthAnswers, RawHealthStore } from './healthStore.types';

/** The permissions to ask for. Each must also be declared in the app's configuration. */
const ACCESS: Permission[] = [
  { accessType: 'read', recordType: 'Steps' },
  { accessType: 'read', recordType: 'Distance' },
  { accessType: 'read', recordType: 'ActiveCaloriesBurned' },
];

const between = (startTime: string, endTime: string) => ({
  timeRangeFilter: { operator: 'between', startTime, endTime } as const,
});

/** Only access to the steps is required: the user may refuse the rest. */
const holdsSteps = (granted: { accessType: string; recordType: string }[]): boolean =>
  granted.some(({ accessType, recordType }) => accessType === 'read' && recordType === 'Steps');

async function hasAccess(): Promise<boolean> {
  await initialize();
  return holdsSteps(await getGrantedPermissions());
}

/** Android's Health Connect, which gathers what the phone and the user's other apps count. */
export const healthConnect: RawHealthStore<AndroidHealthAnswers> = {
  isAvailable: async () => (await getSdkStatus()) === SdkAvailabilityStatus.SDK_AVAILABLE,
  hasAccess,

  async askForAccess() {
    await initialize();
    if (!holdsSteps(await requestPermission(ACCESS))) throw new Error('Health Connect: access was refused');
  },

  async steps(start, end) {
    if (!(await hasAccess())) return [];
    const { COUNT_TOTAL: value } = await aggregateRecord({ recordType: 'Steps', ...between(start, end) });
    // The store has already merged its sources.
    return [{ source: 'com.google.android.gms:estimated_steps', steps: [{ value }] }];
  },

  async distance(start, end) {
    await initialize();
    const { DISTANCE, dataOrigins } = await aggregateRecord({
      recordType: 'Distance',
      ...between(start, end),
    });
    return dataOrigins.length ? [{ distance: DISTANCE.inMeters }] : [];
  },

  /** Averages by the hour. Rejects in builds that don't declare the permission, for which users aren't asked. */
  async heartRate(start, end) {
    await initialize();
    const hours = await aggregateGroupByDuration({
      recordType: 'HeartRate',
      timeRangeSlicer: { duration: 'HOURS', length: 1 },
      ...between(start, end),
    });
    return hours.map(({ result, startTime }) => ({ value: result.BPM_AVG, startDate: startTime }));
  },

  async activeEnergy(start, end) {
    await initialize();
    const { ACTIVE_CALORIES_TOTAL: total } = await aggregateRecord({
      recordType: 'ActiveCaloriesBurned',
      ...between(start, end),
    });
    return [{ calorie: total.inKilocalories }];
  },

  basalEnergy: async () => [],
  bodyMassIndex: async () => -1,
  bodyFat: async () => -1,
};
