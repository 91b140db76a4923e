import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { sliding } from './animations';

const ABOVE = -500;
const SLIDE = 1000;
const FADE = 1300;
const STAY = 1000;
/** Milliseconds of the way out: of the slide, and of the fading. */
const LEAVING = [SLIDE, FADE];

/**
 * In from the top, a while in sight, out again: once for each mount, with the inputs of that moment. `onLeave`
 * comes when the way out begins, and comes even to an owner that took the banner away before.
 */
export function useBannerMotion(stay = STAY, onLeave?: () => void, [slide, fade] = LEAVING) {
  const [{ offset, opacity }] = useState(() => ({
    offset: new Animated.Value(ABOVE),
    opacity: new Animated.Value(0),
  }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: later inputs have no effect
  useEffect(() => {
    sliding(offset, ABOVE, 0, SLIDE);
    sliding(opacity, 0, 1, FADE, () => {
      setTimeout(() => {
        sliding(offset, 0, ABOVE, slide);
        sliding(opacity, 1, 0, fade);
        onLeave?.();
      }, stay || STAY);
    });
    return () => {
      offset.stopAnimation();
      opacity.stopAnimation();
    };
  }, []);
  return { opacity, transform: [{ translateY: offset }] };
}
