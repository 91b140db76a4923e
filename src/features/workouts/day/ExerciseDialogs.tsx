import type { ExerciseItem } from '../../../api/records';
import { translate } from '../../../i18n';
import { exerciseOf } from '../../../store/state/entries';
import type { SubRecord } from '../../../store/state/program';
import { AppColors, PopupContainer, Window } from '../../../ui';
import { WorkoutInfoCarousel } from '../../../widgets/workouts/WorkoutInfo';
import { WorkoutPreview } from '../../../widgets/workouts/WorkoutPreview';
import { keepSwap } from '../list/swapExercise';
import type { ShownDay } from './day';

/** The exercise to look at, or the training modes of the day. */
export type OpenDialog = { item: ExerciseItem } | 'modes';

interface ExerciseDialogsProps {
  open?: OpenDialog;
  onClose: () => void;
  shown: ShownDay;
  sub: SubRecord;
  modes: string[];
  isAllowedDay: boolean;
  /** Called when an exercise was swapped in the preview. */
  noteSwap?: () => void;
}

/** Opens over the list of exercises after a touch on it. */
export function ExerciseDialogs({
  open,
  onClose,
  shown,
  sub,
  modes,
  isAllowedDay,
  noteSwap,
}: ExerciseDialogsProps) {
  if (!open) return null;
  if (open === 'modes')
    return (
      <PopupContainer
        show
        withCorner
        maxHeight="90%"
        label={translate('Workouts.workoutList.trainingMethod.text', true)}
        togglePopup={onClose}
      >
        <WorkoutInfoCarousel workoutModesKeys={modes} />
      </PopupContainer>
    );
  const { day, week, isDemoDay } = shown;
  return (
    <Window
      isUnderBars
      motion="slide"
      duration={500}
      backdrop={AppColors.opacityBlack}
      label={exerciseOf(open.item)?.name}
      onBackKey={onClose}
      onBackdropPress={onClose}
    >
      <WorkoutPreview
        item={open.item}
        trainer={sub.program?.trainer}
        isAllowedDay={isAllowedDay}
        replaceWorkout={(item, sourceId) => {
          keepSwap({ activeDay: day, activeWeek: week, isDemoDay }, sourceId, item);
          noteSwap?.();
        }}
        onPressClose={onClose}
      />
    </Window>
  );
}
