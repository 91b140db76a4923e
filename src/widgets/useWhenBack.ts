import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '../store/types';

/** Does it whenever the user comes to the screen, and when the line is back meanwhile. */
export function useWhenBack(work: () => void): void {
  const latest = useRef(work);
  latest.current = work;
  const isConnected = useSelector(({ network }: RootState) => network.isConnected);
  useFocusEffect(
    useCallback(() => {
      if (isConnected) latest.current();
    }, [isConnected]),
  );
}
