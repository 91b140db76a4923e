import type { TouchPoint } from '../types';
import { getAppState } from './access';
import { isStandardArabic } from './language';
import { getDefaultSub } from './program';

/** The home tab starts its tour unless this is 2. */
export const getAppTourSkipping = (): number => getAppState().appTourSkipping || 0;

export const getWorkoutTourStatus = () => getAppState().workoutTourDone;
export const getNutrationTourStatus = () => getAppState().isNutritionTourDone;
export const getProfileTourStatus = () => getAppState().profileTourDone;
export const getWorkoutElementTourStatus = () => getAppState().workoutElementTourDone;
export const superSetsTutor = () => getAppState().superSetsTutorFinished;
export const isVerticalWorkoutGuideHidden = (): boolean => getAppState().verticalWorkoutGuideStatus || false;
export const getShowStarterWeekToolTip = () => getAppState().showStarterWeekToolTip;

/** True once the dot that points to something new is hidden. */
export const getRedDotState = () => getAppState().hideRedDot;
export const getWorkoutOrangeDotState = () => getAppState().hideWorkoutOrangeDot;
export const getAudioOrangeDotState = () => getAppState().hideAudioOrangeDot;

/** The coach's tip for a place in the app, which comes with the program. Standard Arabic has its own text. */
export function getTooltipBubbleText(touchPoint: TouchPoint): string | undefined {
  const entry = getDefaultSub().faqs?.[touchPoint];
  return (isStandardArabic() && entry?.msgAR) || entry?.msg;
}
