import { useState } from 'react';
import type { ExerciseElement, ExerciseItem } from '../../../api/records';
import { replaceWorkoutElement } from '../../../helpers/exerciseSwap';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import { exerciseOf } from '../../../store/state/entries';
import { KnowMorePopup } from '../../../widgets/workouts/KnowMorePopup';
import { WorkoutReplacesPopup } from '../../../widgets/workouts/WorkoutReplacesPopup';

interface Day {
  activeDay?: number;
  activeWeek?: number;
  isDemoDay?: boolean;
}

/** Puts an alternative in the place of an exercise, in the day's own record. False where there is none. */
export function swapExercise(item: ExerciseItem, alternative: ExerciseElement, day: Day): boolean {
  const { newModel, sourceId } = replaceWorkoutElement(item, alternative);
  if (!newModel) return false;
  const { activeDay, activeWeek, isDemoDay } = day;
  // The demo day's number is that of a real day.
  if (activeDay && activeWeek && !isDemoDay) State.replaceWorkout(activeDay, activeWeek, sourceId, newModel);
  services.FacebookManager.event('changeworkout');
  return true;
}

/** How an exercise is done, and what can take its place: the popups of a list of exercises. */
export function useExercisePopups(day: Day) {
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
            if (swapExercise(open.item, alternative, day)) close();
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
