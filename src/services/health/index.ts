import { provide, services } from '../../runtime/services';

/** Loaded when first needed: most of those who open the app for the first time have permitted nothing yet. */
const connection = () => import('./connectHealthStore');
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

function observeSteps(listener: () => void): () => void {
  let isOver = false;
  let stop = () => {
    isOver = true;
  };
  store().then((health) => {
    if (!isOver) stop = health.observeSteps(listener);
  }, services.SentryManager.logError);
  return () => stop();
}

provide({
  health: {
    connectHealthStore: () => quietly(connection().then((part) => part.connectHealthStore())),
    recordMilestones: () => quietly(milestones().then((part) => part.recordMilestones())),
    forceRecordMilestones: () => quietly(milestones().then((part) => part.forceRecordMilestones())),
    stepCountOfDay: async (day) => (await store()).stepCountOfDay(day),
    distanceOfDay: async (day) => (await store()).distanceOfDay(day),
    observeSteps,
  },
});
