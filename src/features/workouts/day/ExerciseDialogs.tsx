import type { ExerciseElement, ExerciseItem } from '../../../api/records';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import { exerciseOf } from '../../../store/state/entries';
import type { SubRecord } from '../../../store/state/program';
import { AppColors, PopupContainer, Window } from '../../../ui';
import { KnowMorePopup } from '../../../widgets/workouts/KnowMorePopup';
import { WorkoutInfoCarousel } from '../../../widgets/workouts/WorkoutInfo';
import { WorkoutPreview } from '../../../widgets/workouts/WorkoutPreview';
import { WorkoutReplacesPopup } from '../../../widgets/workouts/WorkoutReplacesPopup';
import { swapExercise } from '../list/swapExercise';
import type { ShownDay } from './day';

/** What lies over the list of exercises. */
export type OpenDialog =
  { dialog: 'preview' | 'replace' | 'howTo'; item: ExerciseItem } | { dialog: 'modes' };

interface ExerciseDialogsProps {
  open?: OpenDialog;
  onOpen: (next?: OpenDialog) => void;
  shown: ShownDay;
  sub: SubRecord;
  modes: string[];
  isAllowedDay: boolean;
}

/** The swap is in the day itself by now; the store's copies of it follow. The demo day has the number of a real one. */
function keepSwap({ day, week, isDemoDay }: ShownDay, sourceId: number, item: ExerciseItem): void {
  if (!isDemoDay) State.replaceWorkout(day, week, sourceId, item);
}

/** The exercise that was touched: a look at it, how it is done, and what can take its place. */
export function ExerciseDialogs({ open, onOpen, shown, sub, modes, isAllowedDay }: ExerciseDialogsProps) {
  const close = () => onOpen();
  if (!open) return null;
  if (open.dialog === 'modes')
    return (
      <PopupContainer
        show
        withCorner
        maxHeight="90%"
        label={translate('workout.day.modes')}
        togglePopup={close}
      >
        <WorkoutInfoCarousel workoutModesKeys={modes} />
      </PopupContainer>
    );

  const { item } = open;
  const element = exerciseOf(item);
  if (!element) return null;
  if (open.dialog === 'howTo') return <KnowMorePopup visible element={element} togglePopup={close} />;
  if (open.dialog === 'replace') {
    const { day: activeDay, week: activeWeek, isDemoDay } = shown;
    const replace = (alternative: ExerciseElement) => {
      if (swapExercise(item, alternative, { activeDay, activeWeek, isDemoDay })) close();
    };
    return (
      <WorkoutReplacesPopup
        replaces={element.replaces}
        onChangeWorkoutBtnClick={close}
        onWorkoutReplaceClicked={replace}
      />
    );
  }
  return (
    <Window
      motion="slide"
      duration={500}
      backdrop={AppColors.opacityBlack}
      label={element.name}
      onBackKey={close}
      onBackdropPress={close}
    >
      <WorkoutPreview
        item={item}
        trainer={sub.program?.trainer}
        isAllowedDay={isAllowedDay}
        replaceWorkout={(newItem: ExerciseItem, sourceId: number) => keepSwap(shown, sourceId, newItem)}
        onPressClose={close}
      />
    </Window>
  );
}
