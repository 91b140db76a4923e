import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { allowRestarts } from '../../../platform/restartBlock';
import type { ScreenProps } from '../../../runtime/routes';
import { runtime } from '../../../runtime/values';
import { rewardDone } from '../../../services/doneDay';

/** Milliseconds until the screen is there. */
const DELAY = 500;

/**
 * Celebrates the day from which the user returns. The reward follows once: when the user closes the celebration, or the
 * screen closes. `hasChosen`: the day was opened from this screen.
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
      // No finished day is to be celebrated or rewarded, so updates may restart the app again.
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
    /** The report of the day waits for a connection. */
    isWaiting: runtime.endingDay !== undefined && !runtime.endingDay.reportedOn,
    /** Called when the next day is opened. */
    forget,
    close: () => {
      forget();
      settle();
    },
  };
}
