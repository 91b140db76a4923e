import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { allowRestarts } from '../../../platform/restartBlock';
import type { ScreenProps } from '../../../runtime/routes';
import { runtime } from '../../../runtime/values';
import { rewardDone } from '../../../services/doneDay';

/** Until the screen stands. */
const DELAY = 500;

/**
 * The celebration of a day that the user comes back from, and its reward: once, when he closes the celebration or is
 * taken away from it for good. `hasChosen`: a day was opened from this very screen.
 */
export function useDayCelebration({ navigation, route }: ScreenProps<'Singleworkouts'>, hasChosen: boolean) {
  const [isShown, setShown] = useState(false);
  const { showCelebrationModal = false, challengeDayFinished = false } = route.params ?? {};
  const latest = useRef({ isDue: false, isDayDone: false });
  latest.current = { isDue: hasChosen && showCelebrationModal, isDayDone: challengeDayFinished };
  const isOwed = useRef(false);

  const [settle] = useState(() => () => {
    if (!isOwed.current) return;
    isOwed.current = false;
    if (latest.current.isDayDone) rewardDone();
    allowRestarts();
  });
  useEffect(() => settle, [settle]);

  useFocusEffect(
    useCallback(() => {
      isOwed.current = latest.current.isDue;
      // The workout was put off.
      if (!isOwed.current) allowRestarts();
      const timer = setTimeout(() => setShown(latest.current.isDue), DELAY);
      return () => {
        clearTimeout(timer);
        setShown(false);
      };
    }, []),
  );

  const forget = () => {
    setShown(false);
    navigation.setParams({ showCelebrationModal: false });
  };
  return {
    isShown,
    /** The service hears of the day only when the line is back. */
    isWaiting: runtime.endingDay !== undefined && !runtime.endingDay.reportedOn,
    /** The next day begins. */
    forget,
    close: () => {
      forget();
      settle();
    },
  };
}
