/*
 * Shows how far the user has walked today as a `Task`, in steps or kilometers. `useStepsOfDay`
 * supplies the numbers and the permission, and the permission decides between progress and an
 * invitation to switch counting on.
 */
import { useNavigation } from '@react-navigation/native';
import { roundIfNeeded } from '../../../helpers/numbers';
import { counted, shownNumber, translate } from '../../../i18n';
import { State } from '../../../store/state';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';
import { Task, type TaskProps } from './Task';
import { useStepsOfDay } from './useStepsOfDay';

export interface StepsProps extends Pick<TaskProps, 'hasCheckIcon' | 'style' | 'containerStyle'> {
  onPress: () => void;
  onPressEnableSteps: () => void;
}

/** Today's steps or distance. Each new count redraws only this card. */
export function Steps({ onPress, onPressEnableSteps, ...look }: StepsProps) {
  const navigation = useNavigation();
  const { isPermitted, isDistance, current, goal } = useStepsOfDay();
  const isMember = State.isPremiumUser();
  // Formats both the walked amount and the goal, so the two have the same unit.
  const amount = (value: number) =>
    isDistance ? `${shownNumber(value)} ${translate('Kilometers.initials.text')}` : counted(value, 'step');
  // Guards the division below, and keeps 0 of 0 steps from counting as completed.
  const hasGoal = goal > 0;

  const openTracking = isMember ? onPress : () => navigation.navigate('GoalTrackingPerUserSub');
  // The permission comes first: without it, members and others alike are asked to enable the
  // steps.
  const open = isPermitted ? openTracking : onPressEnableSteps;
  const walked = hasGoal ? amount(Number(roundIfNeeded(current))) : '';
  // With 2500 of 10000 steps, `progress` is 25. It is 0 without a goal and -1 without permission.
  return (
    <Task
      {...look}
      type="Steps"
      title={translate('Steps.text')}
      TitleIconSVG={SVG.StepsIconSVG}
      image={isMember ? IMAGES.stepsTask : undefined}
      isStepsPermitted={isPermitted}
      goalText={`${translate('Goal.text')}: ${amount(goal)}`}
      mainText={isPermitted ? walked : translate('StepsActivation.text', true)}
      progress={isPermitted ? (hasGoal ? (current / goal) * 100 : 0) : -1}
      actionText={isPermitted ? '' : translate('OnBoarding.data.item5.callToAction', true)}
      onPress={open}
      action={open}
      isCompleted={hasGoal && current >= goal}
    />
  );
}
