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

/** Which tours the user has behind him, on this device or, by the profile, on another one. */
export const useTooltipsSelector = (): Tours => useSelector(toursOf, shallowEqual);
