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

/** Call this after new answers: the user has to be told their outcome, too. */
export const forgetOutcome = () => removeDataFromLocalStorage(toldKey());

/**
 * `outcome` is what the partner bank made of the user's answers, from the profile. `isDue` means that the user still
 * has to be told: once, when the calling page is in front.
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
        // If the storage can't be read, the user is told at the next visit.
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
