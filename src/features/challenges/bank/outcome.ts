import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useSelector } from 'react-redux';
import {
  getDataFromLocalStorage,
  removeDataFromLocalStorage,
  setDataToLocalStorage,
  userKey,
} from '../../../store/localStorage';
import { State } from '../../../store/state';

const toldKey = () => userKey('isBankOutcomeTold', State.getUser().id);

/** New answers have a new outcome. */
export const forgetOutcome = () => removeDataFromLocalStorage(toldKey());

/**
 * What came of the user's answers to the partner bank, as the profile has it, and whether he or she is to hear of it now:
 * once, over the page that asks, however the answers were given.
 */
export function useOutcome() {
  const outcome = useSelector(() => State.getUserInfo().isWaitingReview);
  const [isDue, setDue] = useState(false);
  useFocusEffect(
    useCallback(() => {
      if (!outcome) return undefined;
      let isInFront = true;
      getDataFromLocalStorage(toldKey()).then(
        (isTold) => isInFront && setDue(!isTold),
        // The phone will know another time.
        () => undefined,
      );
      return () => {
        isInFront = false;
        setDue(false);
      };
    }, [outcome]),
  );
  const end = () => {
    setDue(false);
    setDataToLocalStorage(toldKey(), true).catch(() => undefined);
  };
  return { outcome, isDue, end };
}
