import { HealthStore } from './HealthStore';

const sums: Record<string, number | undefined> = {};
const heart = (quantity: number, bundleIdentifier: string) => ({
  quantity,
  startDate: new Date('2026-03-02T09:00:00Z'),
  sourceRevision: { source: { bundleIdentifier } },
});

jest.mock('@kingstinct/react-native-healthkit', () => ({
  queryStatisticsForQuantity: async (kind: string) => {
    const quantity = sums[kind.replace('HKQuantityTypeIdentifier', '')];
    return { sumQuantity: quantity === undefined ? undefined : { quantity }, sources: [] };
  },
  queryQuantitySamples: async () => [heart(64, 'com.apple.health.1234'), heart(99, 'com.other.app')],
  getMostRecentQuantitySample: async (kind: string) =>
    kind.endsWith('BodyFatPercentage') ? { quantity: 0.25 } : undefined,
}));

test("Apple's answers come in our units", async () => {
  expect(await HealthStore.stepCountOfDay()).toBe(0);
  Object.assign(sums, { StepCount: 812.6, ActiveEnergyBurned: 200.9, BasalEnergyBurned: 1500.5 });
  expect(await HealthStore.stepCountOfDay()).toBe(812);
  expect(await HealthStore.energyBurnedTotalOfDay()).toBe(1700.5);
  expect(await HealthStore.heartRateSamplesOfDay()).toEqual([
    { value: 64, date: '2026-03-02T09:00:00.000Z' },
  ]);
  expect([await HealthStore.bodyFatPercentage(), await HealthStore.bodyMassIndex()]).toEqual([25, -1]);
});
