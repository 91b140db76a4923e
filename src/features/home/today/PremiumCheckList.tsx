/*
 * Puts the cards of a member's day in order and hands them the callbacks from above. The workout
 * is wrapped in the home tour and the meal in its own tooltip, so each hint is anchored to its
 * card. The challenges follow outside the block and don't share its style.
 */
import { translate } from '../../../i18n';
import { TrivonaView } from '../../../ui';
import { ScreenTour } from '../../../widgets/tour/ScreenTour';
import { GoalTrackingWidget } from '../../../widgets/tracking/home/GoalTrackingWidget';
import { Active30DayWorkout } from './Active30DayWorkout';
import { CurrentChallenges } from './CurrentChallenges';
import type { TodayCheckListProps } from './inputs';
import { listStyles as styles } from './listStyles';
import { MainSection } from './MainSection';
import { Meal } from './Meal';
import { NutritionTooltip } from './NutritionTooltip';
import { Water } from './Water';
import { WeeklyPhoto } from './WeeklyPhoto';
import { Workout } from './Workout';

/** Today's tasks for members. */
export function PremiumCheckList({ isAway, onPressSteps, assignRandomFW }: TodayCheckListProps) {
  // `isAway` holds back both hints: the list stays mounted while it is hidden, and a hint would
  // otherwise point to a card that nobody sees.
  return (
    <>
      <TrivonaView style={styles.block}>
        <GoalTrackingWidget onPressSteps={onPressSteps} />
        <WeeklyPhoto />
        <MainSection title={translate('TaskList.header', true)} assignRandomFW={assignRandomFW} />
        <ScreenTour part="home" isHeld={isAway}>
          <Workout hideProgressBar assignRandomFW={assignRandomFW} />
        </ScreenTour>
        <NutritionTooltip isHeld={isAway}>
          <Meal hideProgressBar />
        </NutritionTooltip>
        <Water />
      </TrivonaView>
      <CurrentChallenges />
      <Active30DayWorkout />
    </>
  );
}
