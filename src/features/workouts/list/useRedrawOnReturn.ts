import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useReducer } from 'react';

/** Exercises are swapped in the day's own record: whoever lists them draws them anew when the screen comes back. */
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
