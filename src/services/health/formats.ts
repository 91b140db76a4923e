import type {
  AndroidHealthAnswers,
  AppleHealthAnswers,
  HealthAnswers,
  HealthSample,
  RawHealthStore,
} from '../../platform/healthStore.types';

interface HealthFormats<Answers extends HealthAnswers> {
  format: {
    steps(answer: Answers['steps']): number;
    /** In metres. */
    distance(answer: Answers['distance']): number;
    heartRate(answer: Answers['heartRate']): HealthSample[];
  };
  mapping: {
    activeSamples(sample: Answers['energy']): number;
    basalSamples(sample: Answers['energy']): number;
  };
}

const sum = (values: number[]): number => values.reduce((total, value) => total + value, 0);

const ESTIMATED_STEPS = 'gms:estimated_steps';

export const androidFormats: HealthFormats<AndroidHealthAnswers> = {
  format: {
    steps(sources) {
      const estimated = sources.find(({ source }) => source.includes(ESTIMATED_STEPS));
      if (!estimated) throw new Error('The health store gives no steps');
      return sum(estimated.steps.map(({ value }) => value));
    },
    distance([day]) {
      if (!day) throw new Error('The health store gives no distance');
      return day.distance;
    },
    heartRate: (samples) => samples.map(({ value, startDate }) => ({ value, date: startDate })),
  },
  mapping: { activeSamples: ({ calorie }) => Math.trunc(calorie), basalSamples: () => 0 },
};

export const appleFormats: HealthFormats<AppleHealthAnswers> = {
  format: {
    steps: (sample) => Math.trunc(sample?.value ?? 0),
    distance: ({ value }) => value,
    heartRate: (samples) =>
      samples
        .filter(({ sourceId }) => sourceId.includes('com.apple.health'))
        .map(({ value, startDate }) => ({ value, date: startDate })),
  },
  mapping: { activeSamples: ({ value }) => Math.trunc(value), basalSamples: ({ value }) => value },
};

export const inOurUnits = <Answers extends HealthAnswers>(
  store: RawHealthStore<Answers>,
  { format, mapping }: HealthFormats<Answers>,
) => ({
  ...store,
  steps: async (start: string, end: string) => format.steps(await store.steps(start, end)),
  distance: async (start: string, end: string) => format.distance(await store.distance(start, end)),
  heartRate: async (start: string, end: string) => format.heartRate(await store.heartRate(start, end)),
  activeEnergy: async (start: string, end: string) =>
    sum((await store.activeEnergy(start, end)).map(mapping.activeSamples)),
  basalEnergy: async (start: string, end: string) =>
    sum((await store.basalEnergy(start, end)).map(mapping.basalSamples)),
});

export type PhoneStore = ReturnType<typeof inOurUnits>;
