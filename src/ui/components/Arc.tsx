import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { type ArcProps, arcOf, MOVE_MS } from './arcOf';

const MovingCircle = Animated.createAnimatedComponent(Circle);

/** A ring that is filled clockwise from the top, animated when `share` changes. */
export function Arc({ share, color, unfilledColor, ...sizes }: ArcProps) {
  const { ring, length, gapAt } = arcOf(sizes);
  const target = gapAt(share);
  const [gap] = useState(() => new Animated.Value(target));
  useEffect(() => {
    const move = Animated.timing(gap, {
      toValue: target,
      duration: MOVE_MS,
      // Fast at first, so that the ring keeps up with a share that changes all the time.
      easing: Easing.out(Easing.cubic),
      // react-native-svg takes this value from JavaScript only.
      useNativeDriver: false,
    });
    move.start();
    return () => move.stop();
  }, [target, gap]);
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
