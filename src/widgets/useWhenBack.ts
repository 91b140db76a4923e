import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '../store/types';

/**
 * Calls `work` each time the user comes to the screen, and when the connection returns while the screen is shown.
 * Offline it isn't called.
 */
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
