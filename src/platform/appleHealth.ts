import {
  AuthorizationRequestStatus,
  getMostRecentQuantitySample,
  getRequestStatusForAuthorization,
  isHealthDataAvailableAsync,
  queryQuantitySamples,
  queryStatisticsForQuantity,
  requestAuthorization,
  subscribeToChanges,
} from '@kingstinct/react-native-healthkit';
import type { AppleHealthAnswers, RawHealthStore } from './healthStore.types';

const STEPS = 'HKQuantityTypeIdentifierStepCount';
const DISTANCE = 'HKQuantityTypeIdentifierDistanceWalkingRunning';
const HEART_RATE = 'HKQuantityTypeIdentifierHeartRate';
const ACTIVE_ENERGY = 'HKQuantityTypeIdentifierActiveEnergyBurned';
const BASAL_ENERGY = 'HKQuantityTypeIdentifierBasalEnergyBurned';
const BODY_MASS_INDEX = 'HKQuantityTypeIdentifierBodyMassIndex';
const BODY_FAT = 'HKQuantityTypeIdentifierBodyFatPercentage';

const ACCESS = {
  toRead: [STEPS, DISTANCE, HEART_RATE, ACTIVE_ENERGY, BASAL_ENERGY, BODY_MASS_INDEX, BODY_FAT],
} as const;

type Summed = typeof STEPS | typeof DISTANCE | typeof ACTIVE_ENERGY | typeof BASAL_ENERGY;

const during = (start: string, end: string) => ({
  date: { startDate: new Date(start), endDate: new Date(end), strictStartDate: true },
});

/** Phone and watch both count the same steps. Only the sum that the store calculates itself counts them once. */
async function sumOf(
  kind: Summed,
  unit: 'count' | 'm' | 'kcal',
  start: string,
  end: string,
): Promise<number | undefined> {
  const { sumQuantity } = await queryStatisticsForQuantity(kind, ['cumulativeSum'], {
    filter: during(start, end),
    unit,
  });
  return sumQuantity?.quantity;
}

const energy = (kind: Summed) => async (start: string, end: string) => [
  { value: (await sumOf(kind, 'kcal', start, end)) ?? 0 },
];

export const appleHealth: RawHealthStore<AppleHealthAnswers> = {
  isAvailable: () => isHealthDataAvailableAsync(),

  /** Apple's store doesn't tell whether the user agreed, only that there is nothing left to ask. */
  hasAccess: async () =>
    (await getRequestStatusForAuthorization(ACCESS)) === AuthorizationRequestStatus.unnecessary,

  async askForAccess() {
    if (!(await requestAuthorization(ACCESS))) throw new Error('Apple Health: access was refused');
  },

  async steps(start, end) {
    const value = await sumOf(STEPS, 'count', start, end);
    return value === undefined ? undefined : { value };
  },
  distance: async (start, end) => ({ value: (await sumOf(DISTANCE, 'm', start, end)) ?? 0 }),

  async heartRate(start, end) {
    const samples = await queryQuantitySamples(HEART_RATE, {
      filter: during(start, end),
      unit: 'count/min',
      limit: 0,
      ascending: true,
    });
    return samples.map(({ quantity, startDate, sourceRevision }) => ({
      value: quantity,
      startDate: startDate.toISOString(),
      sourceId: sourceRevision?.source.bundleIdentifier ?? '',
    }));
  },

  activeEnergy: energy(ACTIVE_ENERGY),
  basalEnergy: energy(BASAL_ENERGY),
  bodyMassIndex: async () => (await getMostRecentQuantitySample(BODY_MASS_INDEX, 'count'))?.quantity ?? -1,

  async bodyFat() {
    const sample = await getMostRecentQuantitySample(BODY_FAT, '%');
    // The store's percent runs from 0 to 1.
    return sample ? sample.quantity * 100 : -1;
  },

  observeSteps(listener) {
    const subscription = subscribeToChanges(STEPS, () => listener());
    return () => void subscription.remove();
  },
};
