import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { type ArcProps, arcOf, MOVE_MS } from './arcOf';

const MovingCircle = Animated.createAnimatedComponent(Circle);

/** A ring that is filled clockwise from the top; it moves to a new share. */
export function Arc({ share, color, unfilledColor, ...sizes }: ArcProps) {
  const { ring, length, gapAt } = arcOf(sizes);
  const [gap] = useState(() => new Animated.Value(gapAt(share)));
  useEffect(() => {
    // The drawing library takes this value from JavaScript only.
    const move = Animated.timing(gap, { toValue: gapAt(share), duration: MOVE_MS, useNativeDriver: false });
    move.start();
    return () => move.stop();
  }, [share, gap, gapAt]);
  return (
    <Svg width={sizes.size} height={sizes.size}>
      <Circle {...ring} stroke={unfilledColor} />
      {share > 0 && (
        <MovingCircle
          {...ring}
          stroke={color}
          strokeLinecap="round"
          strokeDasharray={length}
          strokeDashoffset={gap}
          rotation={-90}
          originX={ring.cx}
          originY={ring.cy}
        />
      )}
    </Svg>
  );
}
