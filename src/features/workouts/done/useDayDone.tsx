import { useEffect, useRef, useState } from 'react';
import { counted, Dict } from '../../../i18n';
import { allowRestarts } from '../../../platform/restartBlock';
import { services } from '../../../runtime/services';
import { recordDone, rewardDone } from '../../../services/doneDay';
import type { DoneDay } from '../../../store/doneDays';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { ShareCelebrationModal } from '../../../widgets/celebration/ShareCelebrationModal';
import type { ScreenNavigation } from '../../../widgets/screen/goBack';
import { resetTo } from '../../../widgets/screen/resetTo';
import { takeLevelEnd } from './levelEnd';

function Celebration({ day, onClose }: { day: DoneDay; onClose: () => void }) {
  const { title, dayExercises } = day.workout ?? {};
  return (
    <ShareCelebrationModal
      visible
      toggle={onClose}
      workoutName={title}
      seconds={day.seconds}
      isWaiting={!day.reportedOn}
      userGoal={Dict.GoalTranslate(State.getUserChoosenGoal())}
      workoutGran={dayExercises ? counted(dayExercises, 'exercise') : undefined}
    />
  );
}

/**
 * `onFollowBtnPress` has to be called when a program day counts as done. It records and celebrates the workout, which
 * is rewarded when the user closes the celebration or leaves. A day counts once, however often its end is reported.
 */
export function useDayDone(navigation: ScreenNavigation) {
  const [celebrated, setCelebrated] = useState<DoneDay>();
  const isRewardDue = useRef(false);
  const isOpen = useRef(true);

  const [reward] = useState(() => () => {
    if (!isRewardDue.current) return false;
    isRewardDue.current = false;
    rewardDone();
    return true;
  });
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      // The user has left without closing the celebration.
      reward();
    };
  }, [reward]);

  const onFollowBtnPress = () => {
    if (isRewardDue.current) return;
    isRewardDue.current = true;
    const day = recordDone();
    allowRestarts();
    if (day && isOpen.current) setCelebrated(day);
    else reward();
  };
  const close = () => {
    setCelebrated(undefined);
    services.FacebookManager.event('closeworkoutcelebration');
    if (!reward()) return;
    const level = takeLevelEnd();
    if (!level) return resetTo(navigation, 'Tabbed', { goTo: 'WorkoutsNavigator' });
    // `UserProgress` asks questions of its own, so the request for a rating waits for the next workout.
    root.dispatch({ type: 'ShowRate', data: false });
    navigation.reset({ index: 1, routes: [{ name: 'Tabbed' }, { name: 'UserProgress', params: level }] });
  };

  return {
    isCelebrating: celebrated !== undefined,
    celebration: celebrated && <Celebration day={celebrated} onClose={close} />,
    onFollowBtnPress,
  };
}
