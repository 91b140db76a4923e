import { useState } from 'react';
import type { ExerciseItem } from '../../../api/records';
import { services } from '../../../runtime/services';
import { exerciseOf } from '../../../store/state/entries';
import { KnowMorePopup } from '../../../widgets/workouts/KnowMorePopup';
import { WorkoutReplacesPopup } from '../../../widgets/workouts/WorkoutReplacesPopup';
import { type SwapDay, swapExercise } from './swapExercise';

/** The popups of a list of exercises: how an exercise is done, and its alternatives. */
export function useExercisePopups(
  day: SwapDay,
  noteSwap = () => services.FacebookManager.event('changeworkout'),
) {
  const [open, setOpen] = useState<{ popup: 'howTo' | 'swap'; item: ExerciseItem }>();
  const close = () => setOpen(undefined);
  const element = open && exerciseOf(open.item);
  const popups = open && element && (
    <>
      {open.popup === 'howTo' && <KnowMorePopup visible togglePopup={close} element={element} />}
      {open.popup === 'swap' && (
        <WorkoutReplacesPopup
          replaces={element.replaces}
          onChangeWorkoutBtnClick={close}
          onWorkoutReplaceClicked={(alternative) => {
            if (!swapExercise(open.item, alternative, day)) return;
            noteSwap();
            close();
          }}
        />
      )}
    </>
  );
  return {
    popups,
    onPressKnowMore: (item: ExerciseItem) => setOpen({ popup: 'howTo', item }),
    onPressReplace: (item: ExerciseItem) => setOpen({ popup: 'swap', item }),
  };
}
