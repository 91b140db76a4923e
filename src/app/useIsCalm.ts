import { useEffect, useState, useSyncExternalStore } from 'react';
import { openWindows, watchWindows } from '../ui/windows/openWindows';
import { WORKOUT_SCREENS } from './workoutScreens';

/** Longer than the gaps between a workout, its questions and its celebration. */
const CALM_MS = 1000;

const isUndisturbed = () => openWindows().some((window) => window.isOpen && window.isUndisturbed);

/** Whether no workout has been running or ending for a moment, and `isAsking` has been false. */
export function useIsCalm(route = '', isAsking = false): boolean {
  const isEnding = useSyncExternalStore(watchWindows, isUndisturbed, isUndisturbed);
  const isBusy = isEnding || isAsking || WORKOUT_SCREENS.includes(route);
  const [isCalm, setCalm] = useState(!isBusy);
  useEffect(() => {
    if (isBusy) return setCalm(false);
    const timer = setTimeout(setCalm, CALM_MS, true);
    return () => clearTimeout(timer);
  }, [isBusy]);
  return isCalm && !isBusy;
}
