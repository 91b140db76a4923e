import { provide, type Services, services } from '../../runtime/services';

type Health = Services['health'];

/** Loaded when first needed: most of those who open the app for the first time have permitted nothing yet. */
const milestones = () => import('./milestones');
const store = async () => (await import('./HealthStore')).HealthStore;

/** For what never rejects, also when its code can't be loaded. */
const quietly = async (work: Promise<void>): Promise<void> => {
  try {
    await work;
  } catch (error) {
    services.SentryManager.logError(error);
  }
};

export const connectHealthStore: Health['connectHealthStore'] = () =>
  quietly(import('./connectHealthStore').then((part) => part.connectHealthStore()));

provide({
  health: {
    connectHealthStore,
    recordMilestones: () => quietly(milestones().then((part) => part.recordMilestones())),
    forceRecordMilestones: () => quietly(milestones().then((part) => part.forceRecordMilestones())),
    stepCountOfDay: async (day) => (await store()).stepCountOfDay(day),
    distanceOfDay: async (day) => (await store()).distanceOfDay(day),
  },
});
