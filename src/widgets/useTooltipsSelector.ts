import { useSelector } from 'react-redux';
import type { RootState } from '../store/types';

const NAMES = [
  'isWorkoutTooltipsFinished',
  'isWorkoutTooltipsDismissed',
  'isNutritionTooltipHidden',
  'isWorkoutOnBoardingDismissedTooltipHidden',
] as const;

type Tours = Record<(typeof NAMES)[number], boolean>;

/** Which tours the user has behind him, on this device or, by the profile, on another one. */
export function useTooltipsSelector(): Tours {
  const profile: Record<string, unknown> | undefined = useSelector(
    ({ appState }: RootState) => appState.user?.info,
  );
  const flags = useSelector(({ globalState }: RootState) => globalState);
  return Object.fromEntries(
    NAMES.map((name) => [name, profile?.[name] === true || flags[name] === true]),
  ) as Tours;
}
