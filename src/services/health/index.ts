import { provide, services } from '../../runtime/services';

/** Loaded when first needed: most new users have permitted nothing yet. */
const connection = () => import('./connectHealthStore');
const milestones = () => import('./milestones');
const store = async () => (await import('./HealthStore')).HealthStore;

/** For functions that never reject, even if their code can't be loaded. */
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
