import { useEffect, useRef } from 'react';
import type { Text, View } from 'react-native';
import { screenReader } from '../../platform/screenReader';

/** Milliseconds. While a view is still transparent, it doesn't exist for an iPhone's screen reader. */
const MARGIN = 100;

interface Entered {
  name?: string;
  isInFront: boolean;
  /** Milliseconds of the opening animation. */
  duration: number;
}

/** Leads users of a screen reader to the start of a window when it has opened. In a browser it takes the focus itself. */
export function useEntered(start: () => View | Text | null, { name, isInFront, duration }: Entered): void {
  const isKnown = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, with the first name
  useEffect(() => {
    if (!isInFront || isKnown.current || !screenReader.isOn()) return undefined;
    const timer = setTimeout(() => {
      isKnown.current = true;
      screenReader.enter(start(), name);
    }, duration + MARGIN);
    return () => clearTimeout(timer);
  }, [isInFront]);
}
