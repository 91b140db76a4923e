import { useEffect, useRef, useState } from 'react';
import type { Position } from '../../../api/records';
import { Dict, translate } from '../../../i18n';
import { allowRestarts } from '../../../platform/restartBlock';
import { services } from '../../../runtime/services';
import { rewardDone } from '../../../services/doneDay';
import { State } from '../../../store/state';
import { ShareCelebrationModal } from '../../../widgets/celebration/ShareCelebrationModal';
import type { ScreenNavigation } from '../../../widgets/screen/goBack';
import { resetTo } from '../../../widgets/screen/resetTo';
import { forgetWorkout } from '../../../widgets/screen/workoutBeingLeft';
import { takeLevelEnd } from './levelEnd';
import { programPosition, recordWorkout } from './recordWorkout';

interface CelebrationProps {
  /** Remembered: a reload may have moved the program on meanwhile. */
  position: Position;
  workoutName: string;
  onClose: () => void;
}

function Celebration({ position: { day, week }, workoutName, onClose }: CelebrationProps) {
  const [exercises] = useState(() => State.getInfoOfTodayWorkout(day, week).numOfWorkouts);
  const [{ mins, secs }] = useState(State.getWorkoutTime);
  return (
    <ShareCelebrationModal
      visible
      toggle={onClose}
      workoutName={workoutName}
      seconds={mins * 60 + secs}
      userGoal={Dict.GoalTranslate(State.getUserChoosenGoal())}
      workoutGran={`${exercises} ${translate('Workouts.celebrationPopup.workoutsAmount.subTitle')}`}
    />
  );
}

/**
 * What follows once the service has accepted a day of the program as done: the workout is recorded and celebrated,
 * and when the user closes the celebration, rewarded. Each day counts once, whoever reports its end how often.
 */
export function useDayDone(navigation: ScreenNavigation, workoutName: string) {
  const position = useRef<Position>(undefined);
  position.current ??= programPosition();
  const [celebrated, setCelebrated] = useState<Position>();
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
      // Something else took the user away from the celebration.
      reward();
    };
  }, [reward]);

  const onFollowBtnPress = () => {
    if (isRewardDue.current || !position.current) return;
    isRewardDue.current = true;
    forgetWorkout();
    recordWorkout(position.current);
    allowRestarts();
    if (isOpen.current) setCelebrated(position.current);
    else reward();
  };
  const close = () => {
    setCelebrated(undefined);
    services.FacebookManager.event('closeworkoutcelebration');
    if (!reward()) return;
    const level = takeLevelEnd();
    if (level)
      navigation.reset({ index: 1, routes: [{ name: 'Tabbed' }, { name: 'UserProgress', params: level }] });
    else resetTo(navigation, 'Tabbed', { goTo: 'WorkoutsNavigator' });
  };

  return {
    isCelebrating: celebrated !== undefined,
    celebration: celebrated && (
      <Celebration position={celebrated} workoutName={workoutName} onClose={close} />
    ),
    /** The workout of a program day begins. */
    begin: () => {
      position.current = programPosition();
    },
    onFollowBtnPress,
  };
}
