/*
 * Wraps its children in a tooltip that points to the meals. It shows while the screen is in front
 * and not held, the workout tour is finished, the nutrition tour isn't, and no workout is open.
 * Closing it or following its button hides it through the store.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import { nutrationTourDone, updateUserInfo } from '../../../store/actions';
import { setIsNutritionTooltipHidden } from '../../../store/globalActions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { useIsInFront } from '../../../ui';
import { OnBoardingTooltip } from '../../../widgets/tooltips';
import { useTooltipsSelector } from '../../../widgets/useTooltipsSelector';

/**
 * Sets the flag in two places: in the user's info, without waiting for the result, and in the
 * global state.
 */
function hide(): void {
  void root.dispatch(updateUserInfo({ isNutritionTooltipHidden: true }));
  root.dispatch(setIsNutritionTooltipHidden(true));
}

/**
 * Also marks the tour as done, which the action button leaves out.
 */
function close(): void {
  root.dispatch(nutrationTourDone(true));
  hide();
}

/**
 * Missing details and an empty object both count as no open workout.
 */
const hasOpenWorkout = () => Object.keys(State.getCurrentWorkoutDetails() ?? {}).length > 0;

/** After the workout tour, shows once where the meals are. */
export function NutritionTooltip({ isHeld, children }: { isHeld: boolean; children: ReactNode }) {
  const navigation = useNavigation();
  const isInFront = useIsInFront();
  const { isNutritionTooltipHidden, isWorkoutTooltipsFinished } = useTooltipsSelector();
  const isDue = useSelector(() => !State.getNutrationTourStatus() && !hasOpenWorkout());
  return (
    <OnBoardingTooltip
      isVisible={isInFront && !isHeld && isDue && isWorkoutTooltipsFinished && !isNutritionTooltipHidden}
      placement="top"
      text={translate('demo.workout.start.nutrition.tooltip.title', true)}
      buttonText={translate('demo.workout.start.nutrition.tooltip.btn')}
      onClose={close}
      onCloseBtnPress={close}
      onActionBtnPress={() => {
        hide();
        navigation.navigate('Nutrations');
      }}
    >
      {children}
    </OnBoardingTooltip>
  );
}
