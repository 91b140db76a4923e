import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { getDataFromLocalStorage, setDataToLocalStorage, userKey } from '../../store/localStorage';
import type { RootState } from '../../store/types';

/** Whether the user has ever opened the More tab (true until that is read), and a function that stores it. */
export function useSeenMoreOrangeDot(): [boolean, () => void] {
  const userId = useSelector(({ appState }: RootState) => appState.user?.id);
  const key = userKey('seenMoreOrangeDot', userId);
  const [seen, setSeen] = useState(true);
  const latestKey = useRef('');

  useEffect(() => {
    latestKey.current = key;
    getDataFromLocalStorage<boolean>(key).then(
      (stored) => {
        if (latestKey.current === key) setSeen(stored === true);
      },
      () => undefined,
    );
  }, [key]);

  const noteSeen = () => {
    // Ignores a read that is still running.
    latestKey.current = '';
    setSeen(true);
    setDataToLocalStorage(key, true).catch(() => undefined);
  };
  return [seen, noteSeen];
}
