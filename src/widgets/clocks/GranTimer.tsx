import { useEffect, useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { clockText } from '../../helpers/clock';
import { TrivonaPressable, TrivonaText } from '../../ui';
import { type CountdownOptions, createCountdown } from './createCountdown';
import { type Reading, useReading } from './reading';

interface GranTimerProps extends Omit<CountdownOptions, 'length'> {
  /** The full length of the countdown. */
  seconds: number;
  pause?: boolean;
  pauseOnPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const Figures = ({ left, style }: { left: Reading<number>; style?: StyleProp<TextStyle> }) => (
  <TrivonaText style={style}>{clockText(useReading(left))}</TrivonaText>
);

/**
 * The countdown of an exercise or a rest. A long press starts it over. `seconds` and the callbacks are read only once,
 * so another exercise needs another `key`.
 */
export function GranTimer({ seconds, pause, pauseOnPress, style, textStyle, ...told }: GranTimerProps) {
  const [countdown] = useState(() => createCountdown({ length: seconds, ...told }));
  useEffect(() => (pause ? undefined : countdown.run()), [countdown, pause]);
  return (
    <TrivonaPressable
      accessibilityRole="button"
      style={style}
      onPress={pauseOnPress}
      onLongPress={countdown.startOver}
    >
      <Figures left={countdown.left} style={textStyle} />
    </TrivonaPressable>
  );
}
