import { shallowEqual, useSelector } from 'react-redux';
import type { RootState } from '../store/types';

const NAMES = [
  'isWorkoutTooltipsFinished',
  'isWorkoutTooltipsDismissed',
  'isNutritionTooltipHidden',
  'isWorkoutOnBoardingDismissedTooltipHidden',
] as const;

type Tours = Record<(typeof NAMES)[number], boolean>;

function toursOf({ appState, globalState }: RootState): Tours {
  const profile = appState.user?.info;
  return Object.fromEntries(
    NAMES.map((name) => [name, profile?.[name] === true || globalState[name] === true]),
  ) as Tours;
}

/** Which tours the user has finished or left, on this device or, according to the profile, on another one. */
export const useTooltipsSelector = (): Tours => useSelector(toursOf, shallowEqual);
