import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { FILL_MS, type GaugeArcProps, gaugeArc, TRACK } from './gaugeArc';

const MovingPath = Animated.createAnimatedComponent(Path);

/** Fills from empty with each new progress or value. */
export function GaugeArc({ color, value, ...look }: GaugeArcProps) {
  const { d, length, offset } = gaugeArc(look);
  const [hidden] = useState(() => new Animated.Value(length));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `value` fills the arc again
  useEffect(() => {
    hidden.setValue(length);
    // The drawing library takes this value from JavaScript only.
    const fill = { toValue: offset, duration: FILL_MS, easing: Easing.linear, useNativeDriver: false };
    const run = Animated.timing(hidden, fill);
    run.start();
    return () => run.stop();
  }, [hidden, length, offset, value]);
  const line = { d, fill: 'none', strokeWidth: look.stroke, strokeLinecap: 'round' } as const;
  return (
    <Svg width={look.width} height={look.width}>
      <Path {...line} stroke={TRACK} />
      {offset < length && (
        <MovingPath {...line} stroke={color} strokeDasharray={[length, length]} strokeDashoffset={hidden} />
      )}
    </Svg>
  );
}
