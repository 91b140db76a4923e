import { OnBoardingTooltip, type OnBoardingTooltipProps } from '../tooltips/OnBoardingTooltip';
import { useTooltipsSelector } from '../useTooltipsSelector';
import type { TourKey } from './steps';
import { useOnboardingTooltip } from './TooltipProvider';

export interface WorkoutTooltipProps extends Omit<OnBoardingTooltipProps, 'isVisible'> {
  /** The bubble shows while the tour is at this step. */
  tooltipKey: TourKey | '';
  onPress?: () => void;
}

/** Something that the workout tour points at. Other props replace those of the step. */
export function WorkoutOnBoardingTooltip({ tooltipKey, onPress, ...others }: WorkoutTooltipProps) {
  const { currentTooltip, stepsText, next, onDismiss, onClose } = useOnboardingTooltip();
  const { isWorkoutTooltipsFinished, isWorkoutTooltipsDismissed } = useTooltipsSelector();
  const isOver = isWorkoutTooltipsFinished || isWorkoutTooltipsDismissed;
  return (
    <OnBoardingTooltip
      isVisible={currentTooltip.key === tooltipKey && !isOver}
      text={currentTooltip.text}
      buttonText={currentTooltip.buttonText}
      stepsText={stepsText}
      allowChildInteraction={false}
      onClose={onClose}
      onCloseBtnPress={onDismiss}
      onActionBtnPress={() => {
        next();
        onPress?.();
      }}
      {...others}
    />
  );
}
