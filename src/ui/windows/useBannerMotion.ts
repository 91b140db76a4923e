import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { sliding } from './animations';

const ABOVE = -500;
const SLIDE = 1000;
const FADE = 1300;
const STAY = 1000;
/** Milliseconds of the closing animation: sliding and fading. */
const LEAVING = [SLIDE, FADE];

/**
 * Slides a banner in from the top, and out again after `stay` milliseconds: once for each mount, with the first inputs.
 * `onLeave` is called when the banner starts to leave, even if it has been unmounted before.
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
