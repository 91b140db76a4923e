/*
 * Wraps one screen of the workout tour in a `TooltipProvider` and records in the store when that
 * screen's steps are over. `PARTS` maps each `part` to its steps, its first step number, the flag
 * that marks it finished and the action that sets this flag. Setting the flag empties the steps,
 * which also takes the provider back to its first step for a replay.
 */
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { updateUserInfo } from '../../store/actions';
import {
  setIsWorkoutOverViewScreenTooltipsFinished,
  setIsWorkoutsDayScreenTooltipsFinished,
  setIsWorkoutsProgramTooltipsFinished,
  setIsWorkoutTaskTooltipHidden,
  setIsWorkoutTooltipsFinished,
} from '../../store/globalActions';
import { root } from '../../store/root';
import type { RootState } from '../../store/types';
import {
  getCurrentStepForEachScreen,
  getLandingTooltips,
  getWorkoutOverViewScreenTooltips,
  getWorkoutsDayScreenTooltips,
  getWorkoutsProgramTooltips,
} from './steps';
import { TooltipProvider } from './TooltipProvider';

/** The last step of the overview is also that of the whole tour. */
const finishTour = (isFinished: boolean) => {
  // Not awaited, so the flags in the store change without waiting for the user's record.
  void root.dispatch(updateUserInfo({ isWorkoutTooltipsFinished: isFinished }));
  root.dispatch(setIsWorkoutTooltipsFinished(isFinished));
  // Returned rather than dispatched, because `ScreenTour` dispatches whatever `finish` gives it.
  return setIsWorkoutOverViewScreenTooltipsFinished(isFinished);
};

const PARTS = {
  home: {
    getSteps: getLandingTooltips,
    first: 'landingToolTipsCurrentStep',
    flag: 'isWorkoutTaskTooltipHidden',
    finish: setIsWorkoutTaskTooltipHidden,
  },
  week: {
    getSteps: getWorkoutsProgramTooltips,
    first: 'workoutsProgramTooltipsCurrentStep',
    flag: 'isWorkoutsProgramTooltipsFinished',
    finish: setIsWorkoutsProgramTooltipsFinished,
  },
  day: {
    getSteps: getWorkoutsDayScreenTooltips,
    first: 'workoutsDayScreenTooltipCurrentStep',
    flag: 'isWorkoutsDayScreenTooltipsFinished',
    finish: setIsWorkoutsDayScreenTooltipsFinished,
  },
  overview: {
    getSteps: getWorkoutOverViewScreenTooltips,
    first: 'workoutOverViewScreenTooltipsCurrentStep',
    flag: 'isWorkoutOverViewScreenTooltipsFinished',
    finish: finishTour,
  },
} as const;

interface ScreenTourProps {
  part: keyof typeof PARTS;
  /** Holds the steps back while something else needs the user's attention. */
  isHeld?: boolean;
  /** Called after the screen's last step. */
  onEnd?: () => void;
  children?: ReactNode;
}

/**
 * Put this around a screen of the workout tour. The `WorkoutOnBoardingTooltip`s inside show the steps, once for each
 * user.
 */
export function ScreenTour({ part, isHeld, onEnd, children }: ScreenTourProps) {
  const { getSteps, first, flag, finish } = PARTS[part];
  // A flag that was never set counts as unfinished. Holding hands over no steps either, so a hold
  // in the middle of a screen starts its steps again from the first.
  const isFinished = useSelector(({ globalState }: RootState) => globalState[flag] === true);
  return (
    <TooltipProvider
      tooltips={isFinished || isHeld ? undefined : getSteps()}
      currentStep={getCurrentStepForEachScreen()[first]}
      onLastStep={() => {
        // Runs after `onClose` too, since the provider treats closing as the end of the steps.
        root.dispatch(finish(true));
        onEnd?.();
      }}
    >
      {children}
    </TooltipProvider>
  );
}
