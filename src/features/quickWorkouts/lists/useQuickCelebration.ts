import { useEffect, useRef, useState } from 'react';
import type { FastWorkout } from '../../../api/records';
import { counted } from '../../../i18n';
import { allowRestarts } from '../../../platform/restartBlock';
import type { ScreenProps } from '../../../runtime/routes';
import { runtime } from '../../../runtime/values';
import { root } from '../../../store/root';
import { State } from '../../../store/state';

/** If it was today's workout on the home, its place in the list there says that it is done. */
function closeTask(): boolean {
  if (runtime.lastScreen !== 'checklist') return false;
  runtime.lastScreen = '';
  const id = State.getUserInfo().randomFW?.id;
  if (id) root.dispatch({ type: 'SET_LAST_FINISHED_RANDOM_FW', data: id });
  return true;
}

/** What the celebration of a quick workout says, and where its end leads. */
export function useQuickCelebration(
  { navigation, route: { params } }: ScreenProps<'WorkoutsGroup'>,
  chosen?: FastWorkout,
) {
  const isDue = Boolean(params?.showCelebrationModal);
  const [isShown, setShown] = useState(false);
  const isFromHome = useRef(false);
  useEffect(() => {
    // What is done stays done, also when nobody is left to close the celebration.
    if (isDue && closeTask()) isFromHome.current = true;
    // The screen stands first.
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
