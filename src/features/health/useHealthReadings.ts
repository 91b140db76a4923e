import { useEffect, useState } from 'react';
import type { HealthSample } from '../../platform/healthStore.types';
import { HealthStore } from '../../services/health/HealthStore';

const NONE = -1;

const UNREAD = {
  steps: NONE,
  distance: NONE,
  activeEnergy: NONE,
  basalEnergy: NONE,
  totalEnergy: NONE,
  bodyMassIndex: NONE,
  bodyFat: NONE,
  heartRate: [] as HealthSample[],
};
export type HealthReadings = typeof UNREAD;

/** In the order in which they are read. */
const READS: { [Name in keyof HealthReadings]: (day: Date) => Promise<HealthReadings[Name]> } = {
  steps: HealthStore.stepCountOfDay,
  distance: HealthStore.distanceOfDay,
  activeEnergy: HealthStore.activeEnergyBurnedTotalOfDay,
  basalEnergy: HealthStore.basalEnergyBurnedTotalOfDay,
  totalEnergy: HealthStore.energyBurnedTotalOfDay,
  bodyMassIndex: HealthStore.bodyMassIndex,
  bodyFat: HealthStore.bodyFatPercentage,
  heartRate: HealthStore.heartRateSamplesOfDay,
};

/** Reads a day's values one after the other, up to the first that the store refuses. */
export function useHealthReadings(day: Date) {
  const [isAvailable, setAvailable] = useState(false);
  const [isPermitted, setPermitted] = useState(false);
  const [readings, setReadings] = useState(UNREAD);

  useEffect(() => {
    const connect = async () => {
      setAvailable(await HealthStore.isHealthStoreAvailable());
      await HealthStore.initHealthStore();
      setPermitted(true);
    };
    // The screen says what is missing.
    connect().catch(() => undefined);
  }, []);

  useEffect(() => {
    if (!isAvailable || !isPermitted) return undefined;
    let isOver = false;
    const readAll = async () => {
      for (const [name, read] of Object.entries(READS)) {
        const reading = await read(day);
        if (isOver) return;
        setReadings((now) => ({ ...now, [name]: reading }));
      }
    };
    readAll().catch(() => undefined);
    return () => {
      isOver = true;
    };
  }, [day, isAvailable, isPermitted]);

  return { isAvailable, isPermitted, readings };
}
