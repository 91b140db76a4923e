import { runForever } from '../../helpers/runForever';
import { type DateInput, date, nextMidnight } from '../../platform/dates';
import { runtime } from '../../runtime/values';
import type { PhoneStore } from './formats';
import { openPhoneStore } from './openPhoneStore';

/** Start and end of a local day, as ISO texts in UTC. */
export const startOfDay = (day?: DateInput): string => date(day).startOf('day').toISOString();
export const endOfDay = (day?: DateInput): string =>
  nextMidnight(day).subtract(1, 'millisecond').toISOString();

async function open(): Promise<PhoneStore> {
  const store = await openPhoneStore();
  if (!store) throw new Error('No health store');
  return store;
}

const during =
  <Reading>(read: (store: PhoneStore, start: string, end: string) => Promise<Reading>) =>
  async (start = startOfDay(), end = endOfDay()): Promise<Reading> =>
    read(await open(), start, end);

const ofDay =
  <Reading>(read: (start: string, end: string) => Promise<Reading>) =>
  (day?: DateInput): Promise<Reading> =>
    read(startOfDay(day), endOfDay(day));

const stepCount = during((store, start, end) => store.steps(start, end));
const heartRateSamples = during((store, start, end) => store.heartRate(start, end));
const activeEnergyBurnedTotal = during((store, start, end) => store.activeEnergy(start, end));
const basalEnergyBurnedTotal = during((store, start, end) => store.basalEnergy(start, end));

async function energyBurnedTotal(start?: string, end?: string): Promise<number> {
  const [active, basal] = await Promise.all([
    activeEnergyBurnedTotal(start, end),
    basalEnergyBurnedTotal(start, end),
  ]);
  return active + basal;
}

/** In kilometres; with any other `unit` in metres. */
async function distance(start = startOfDay(), end = endOfDay(), unit = 'km'): Promise<number> {
  const meters = await (await open()).distance(start, end);
  return unit === 'km' ? meters / 1000 : meters;
}

const BETWEEN_COUNTS = 10_000;

/** For stores that don't report new steps: checks every ten seconds while the app is in front. */
function watchCount(listener: () => void): () => void {
  let isOver = false;
  let last: number | undefined;
  const look = async () => {
    if (!runtime.appIsInForeground) return;
    const count = await stepCount().catch(() => last);
    if (!isOver && last !== undefined && count !== last) listener();
    last = count;
  };
  runForever(look, BETWEEN_COUNTS, () => !isOver);
  return () => {
    isOver = true;
  };
}

const observers = new Set<() => void>();

/** Calls back when steps were added. Careful: the returned function ends all observers, not only this one. */
function observeSteps(listener: () => void): () => void {
  let isOver = false;
  let stop = () => {
    isOver = true;
  };
  observers.add(() => stop());
  open().then(
    (store) => {
      if (!isOver) stop = (store.observeSteps ?? watchCount)(listener);
    },
    () => undefined,
  );
  return () => {
    for (const end of observers) end();
    observers.clear();
  };
}

/** The only access to the phone's health store. It caches nothing, and rejects when the store refuses a read. */
export const HealthStore = {
  isHealthStoreAvailable: async (): Promise<boolean> => (await openPhoneStore())?.isAvailable() ?? false,

  /** Resolves once the app may read. With `mayAsk` false, it rejects instead of asking the user. */
  async initHealthStore(mayAsk = true): Promise<void> {
    const store = await open();
    if (await store.hasAccess()) return;
    if (!mayAsk) throw new Error('No access to the health store');
    await store.askForAccess();
  },

  stepCount,
  stepCountOfDay: ofDay(stepCount),
  observeSteps,
  distance,
  distanceOfDay: ofDay(distance),
  heartRateSamples,
  heartRateSamplesOfDay: ofDay(heartRateSamples),
  activeEnergyBurnedTotal,
  activeEnergyBurnedTotalOfDay: ofDay(activeEnergyBurnedTotal),
  basalEnergyBurnedTotal,
  basalEnergyBurnedTotalOfDay: ofDay(basalEnergyBurnedTotal),
  /** On Android the total equals the active energy, because the energy of the resting body isn't known. */
  energyBurnedTotal,
  energyBurnedTotalOfDay: ofDay(energyBurnedTotal),
  bodyMassIndex: async (): Promise<number> => (await open()).bodyMassIndex(),
  bodyFatPercentage: async (): Promise<number> => (await open()).bodyFat(),
};
