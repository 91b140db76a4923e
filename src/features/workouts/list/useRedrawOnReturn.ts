import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useReducer } from 'react';

/**
 * Redraws a list of exercises when its screen comes back: an exercise may have been swapped in the day's own object,
 * which React doesn't notice.
 */
export function useRedrawOnReturn(): void {
  const navigation = use(NavigationContext);
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    let wasCovered = false;
    const ends = [
      navigation?.addListener('blur', () => {
        wasCovered = true;
      }),
      navigation?.addListener('focus', () => wasCovered && redraw()),
    ];
    return () => {
      for (const end of ends) end?.();
    };
  }, [navigation]);
}
