/*
 * Defines the steps of the workout tour, screen by screen, and numbers them through the whole
 * tour. The numbers are derived from the lengths of the lists, in the order landing, program, day,
 * overview. A step added to one list therefore moves the numbers of the later screens and the
 * total along with it.
 */
import { translate } from '../../i18n';

/** The places that the workout tour points at. */
export const TOOLTIPS_KEYS = {
  YOUR_PROGRAM: 'YOUR_PROGRAM',
  INIT_WORKOUT: 'INIT_WORKOUT',
  START_WORKOUT: 'START_WORKOUT_BTN',
  WORKOUT_HELPERS: 'WORKOUT_HELPERS',
  STOP_WATCH: 'STOP_WATCH',
  WORKOUT_VIEW_VIDEO: 'WORKOUT_VIEW_VIDEO',
} as const;

/**
 * The union of the values, not of the property names: `START_WORKOUT_BTN` belongs to it,
 * `START_WORKOUT` does not.
 */
export type TourKey = (typeof TOOLTIPS_KEYS)[keyof typeof TOOLTIPS_KEYS];

export interface TourStep {
  key: TourKey;
  text: string;
  buttonText: string;
}

// These are functions because the texts depend on the present language and the user's gender.

export const getLandingTooltips = (): TourStep[] => [
  {
    key: TOOLTIPS_KEYS.YOUR_PROGRAM,
    text: translate('motivation.tooltips.start.program.text', true),
    buttonText: translate('ready.btn.text', true),
  },
];

export const getWorkoutsProgramTooltips = (): TourStep[] => [
  {
    key: TOOLTIPS_KEYS.INIT_WORKOUT,
    text: translate('workouts.program.current.phase.onboarding.title', true),
    buttonText: translate('next.text'),
  },
];

export const getWorkoutsDayScreenTooltips = (): TourStep[] => [
  {
    key: TOOLTIPS_KEYS.START_WORKOUT,
    text: translate('demo.workout.start.workout.tooltip.title', true),
    buttonText: translate('next.text'),
  },
];

/**
 * The order of the list is the order of showing, as `TooltipProvider` walks it by index.
 */
export const getWorkoutOverViewScreenTooltips = (): TourStep[] => [
  {
    key: TOOLTIPS_KEYS.STOP_WATCH,
    text: translate('workout.stopWatch.workout.tooltip', true),
    buttonText: translate('next.text'),
  },
  {
    key: TOOLTIPS_KEYS.WORKOUT_HELPERS,
    text: translate('workout.helpers.title', true),
    buttonText: translate('next.text'),
  },
  {
    key: TOOLTIPS_KEYS.WORKOUT_VIEW_VIDEO,
    text: translate('workout.viewWorkout.tooltip', true),
    buttonText: translate('tutorial.tooltip.btn.cancel.text'),
  },
];

/** The number of each screen's first step in the whole tour. */
export function getCurrentStepForEachScreen() {
  // Counted from 1, because the provider adds its index, which starts at 0.
  const landingToolTipsCurrentStep = 1;
  const workoutsProgramTooltipsCurrentStep = landingToolTipsCurrentStep + getLandingTooltips().length;
  const workoutsDayScreenTooltipCurrentStep =
    workoutsProgramTooltipsCurrentStep + getWorkoutsProgramTooltips().length;
  // With one step on each earlier screen, this is 1 + 1 + 1 + 1 = 4.
  const workoutOverViewScreenTooltipsCurrentStep =
    workoutsDayScreenTooltipCurrentStep + getWorkoutsDayScreenTooltips().length;
  return {
    landingToolTipsCurrentStep,
    workoutsProgramTooltipsCurrentStep,
    workoutsDayScreenTooltipCurrentStep,
    workoutOverViewScreenTooltipsCurrentStep,
  };
}

/**
 * The steps before the last screen plus its own: 4 - 1 + 3 = 6. A screen added after the overview
 * would have to be counted here as well.
 */
export const getTooltipsCount = (): number =>
  getCurrentStepForEachScreen().workoutOverViewScreenTooltipsCurrentStep -
  1 +
  getWorkoutOverViewScreenTooltips().length;
