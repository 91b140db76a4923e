/*
 * Draws today's workout as a task card. `Workout` gets the task through `useToday` and shows a
 * placeholder while it loads, nothing if there is none, and otherwise `Card`. `Card` draws either
 * the tour's version with fixed texts or the usual one, whose picture and texts are derived from
 * the flags of the task by three small functions. Both versions share the press handler that
 * `useWorkoutPress` returns.
 */
import { shallowEqual } from 'react-redux';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import { COLORS } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';
import { TOOLTIPS_KEYS } from '../../../widgets/featureParts';
import { LoadingLogo } from '../../../widgets/placeholders';
import { WorkoutOnBoardingTooltip } from '../../../widgets/tour/WorkoutOnBoardingTooltip';
import { useTooltipsSelector } from '../../../widgets/useTooltipsSelector';
import type { AssignRandomFW } from './inputs';
import { Task, type TaskProps } from './Task';
import { useToday } from './useToday';
import { useWorkoutPress } from './useWorkoutPress';
import { getWorkoutTask, type WorkoutTask } from './workoutTask';

interface WorkoutProps {
  assignRandomFW?: AssignRandomFW;
  hideProgressBar?: boolean;
}

/** The picture is round, so the rest of the frame has its colour. */
const REST_LOOK = {
  image: IMAGES.autoRest,
  imageResizeMode: 'contain',
  imageBackground: '#e9f1fc',
} as const;

const END_LOOK = { image: IMAGES.clap, imageResizeMode: 'contain', imageBackground: '#fff8e6' } as const;

/**
 * The end of the program wins over a rest day. A rest day that has a picture of its own keeps it,
 * and an empty picture falls back to the sample just like a missing one.
 */
function lookOf({ isOver, isRest, picture }: WorkoutTask): Partial<TaskProps> {
  if (isOver) return END_LOOK;
  if (isRest && !picture) return REST_LOOK;
  return { image: picture || IMAGES.WorkoutDaySample };
}

/**
 * The first match wins: a guarded task on a rest day gets the text about customizing, not the one
 * about resting.
 */
function mainTextOf({ isGuarded, isRest, isOver, title }: WorkoutTask): string {
  if (isGuarded) return translate('Landing.TodayPanel.todayWorkout.customized');
  if (isOver) return translate('workout.program.finished.title', true);
  if (isRest) return translate('GoalTracking.common.todayIsRestDay');
  return title || translate('Landing.TodayPanel.todayWorkout.maintitle', true);
}

/**
 * Tests the flags in the same order as `mainTextOf`, so that both texts on a card speak of the
 * same case. Change the two together.
 */
function actionTextOf({ isGuarded, isRest, isOver }: WorkoutTask): string {
  if (isGuarded) return translate('Landing.TodayPanel.todayWorkout.prepare');
  if (isOver) return translate('workout.program.finished.again', true);
  return translate(
    isRest ? 'Landing.TodayPanel.buttons.showNow' : 'Landing.TodayPanel.todayWorkout.actiontitle',
  );
}

function Card({ task, assignRandomFW, hideProgressBar }: WorkoutProps & { task: WorkoutTask }) {
  const { isWorkoutTooltipsFinished, isWorkoutTooltipsDismissed } = useTooltipsSelector();
  const isMember = State.isPremiumUser();
  // Finishing or dismissing the tour ends it, and users who aren't premium are never in it.
  const isInTour = isMember && !isWorkoutTooltipsFinished && !isWorkoutTooltipsDismissed;
  // Called before the branch below, because a hook may not depend on which version is drawn.
  const { open, startTour } = useWorkoutPress(task, isInTour);
  const shared: TaskProps = { testID: 'todayWorkout', hideProgressBar, onPress: open, action: open };

  // Nothing shown here depends on the task. The tooltip's own press starts the tour, while the
  // card inside it keeps `open`.
  if (isInTour)
    return (
      <WorkoutOnBoardingTooltip
        allowChildInteraction
        showChildInTooltip
        tooltipKey={TOOLTIPS_KEYS.YOUR_PROGRAM}
        onPress={startTour}
      >
        <Task
          {...shared}
          type="Workout"
          image={IMAGES.trainer}
          imageResizeMode="contain"
          imageBackground={COLORS.gray.g200}
          title={translate('task.paid.user.workout.title')}
          TitleIconSVG={SVG.NoteSVG}
          titleIconFill="transparent"
          mainText={translate('task.paid.user.workout.main.text', true)}
          actionText={translate('task.paid.user.workout.action.text', true)}
        />
      </WorkoutOnBoardingTooltip>
    );
  // The close button appears only for a quick workout, and closing resets it; tools and muscle are
  // left empty because they matter only when assigning.
  return (
    <Task
      {...shared}
      type={!isMember && State.getFreeVersion() === 'v2' ? 'Premiumworkouts' : 'Workout'}
      title={translate(task.quick ? 'Fast.workout.text' : 'Landing.TodayPanel.todayWorkout')}
      mainText={mainTextOf(task)}
      actionText={actionTextOf(task)}
      {...lookOf(task)}
      isCompleted={task.isCompleted}
      showClose={Boolean(task.quick)}
      onCloseTask={() => assignRandomFW?.('reset', '', '')}
    />
  );
}

/**
 * Treats a newly built task with equal fields as the same one. The comparison goes one level deep,
 * so a nested object that was built anew counts as a change. `null` also has the type "object",
 * which `shallowEqual` copes with.
 */
const sameTask = (one: unknown, other: unknown) =>
  one === other || (typeof one === 'object' && typeof other === 'object' && shallowEqual(one, other));

/**
 * 'loading' must be tested first: it is a truthy string and would otherwise reach `Card` as if it
 * were a task.
 */
export function Workout(props: WorkoutProps) {
  const task = useToday(getWorkoutTask, sameTask);
  if (task === 'loading') return <LoadingLogo force type="task" />;
  return task ? <Card {...props} task={task} /> : null;
}
