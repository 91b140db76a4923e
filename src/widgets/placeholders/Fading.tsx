import { useEffect, useState } from 'react';
import { Animated, type ViewProps } from 'react-native';
import { fading } from '../../ui';

const FADE_MS = 700;

/** Fades its whole content out and in, again and again. */
export function Fading({ style, ...others }: ViewProps) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    fading(opacity, 0.45, 1, FADE_MS);
    return () => opacity.stopAnimation();
  }, [opacity]);
  return <Animated.View {...others} style={[style, { opacity }]} />;
}
