import { useEffect, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { TrivonaText } from '../../../ui';
import { clockText } from './clockText';

interface CountdownProps {
  /** Its length. */
  seconds: number;
  pause?: boolean;
  onEnd: () => void;
  /** Told each second that has gone. */
  updateSecond?: (seconds: number) => void;
  style?: StyleProp<TextStyle>;
}

/** Counts to 0. */
export function Countdown({ seconds, pause, onEnd, updateSecond, style }: CountdownProps) {
  const [left, setLeft] = useState(seconds);
  // biome-ignore lint/correctness/useExhaustiveDependencies: one tick for each second shown
  useEffect(() => {
    if (pause) return undefined;
    const tick = () => {
      if (!left) return onEnd();
      updateSecond?.(left - 1);
      setLeft(left - 1);
      if (left === 1) onEnd();
    };
    const timer = setTimeout(tick, 1000);
    return () => clearTimeout(timer);
  }, [left, pause]);
  return <TrivonaText style={style}>{clockText(left)}</TrivonaText>;
}
