import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';

/** Calls back each time the screen is in front again after another one has covered it. */
export function useReturn(onReturn: () => void): void {
  const navigation = use(NavigationContext);
  const latest = useRef(onReturn);
  latest.current = onReturn;
  useEffect(() => {
    let wasCovered = false;
    const ends = [
      navigation?.addListener('blur', () => {
        wasCovered = true;
      }),
      navigation?.addListener('focus', () => wasCovered && latest.current()),
    ];
    return () => {
      for (const end of ends) end?.();
    };
  }, [navigation]);
}
