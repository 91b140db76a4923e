import { useEffect, useRef, useState } from 'react';
import type { FastWorkout } from '../../../api/records';
import { counted } from '../../../i18n';
import { allowRestarts } from '../../../platform/restartBlock';
import type { ScreenProps } from '../../../runtime/routes';
import { runtime } from '../../../runtime/values';
import { root } from '../../../store/root';
import { State } from '../../../store/state';

/** If the workout was opened from the checklist of the home tab, marks it as done there. Returns whether it was. */
function closeTask(): boolean {
  if (runtime.lastScreen !== 'checklist') return false;
  runtime.lastScreen = '';
  const id = State.getUserInfo().randomFW?.id;
  if (id) root.dispatch({ type: 'SET_LAST_FINISHED_RANDOM_FW', data: id });
  return true;
}

/** The celebration of a quick workout. Closing it leads to the home tab if the workout was opened there. */
export function useQuickCelebration(
  { navigation, route: { params } }: ScreenProps<'WorkoutsGroup'>,
  chosen?: FastWorkout,
) {
  const isDue = Boolean(params?.showCelebrationModal);
  const [isShown, setShown] = useState(false);
  const isFromHome = useRef(false);
  useEffect(() => {
    // Marked as done at once, since the user may leave without closing the celebration.
    if (isDue && closeTask()) isFromHome.current = true;
    // Lets the screen appear first.
    const timer = setTimeout(setShown, 0, isDue);
    return () => clearTimeout(timer);
  }, [isDue]);

  const workout = chosen ?? runtime.currentFastWorkout;
  const exercises = State.getInfoOfWorkout(workout?.entry).numOfWorkouts;
  return {
    isShown,
    workoutName: workout?.name ?? '',
    seconds: params?.seconds,
    workoutGran: counted(exercises, 'exercise'),
    close: () => {
      setShown(false);
      navigation.setParams({ showCelebrationModal: false });
      allowRestarts();
      if (!isFromHome.current) return;
      isFromHome.current = false;
      navigation.navigate('Landing');
    },
  };
}
