import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useNativeDriver } from '../../ui';

/** Milliseconds. */
const LENGTH = 6000;

/**
 * The bar of a preview, from 0 to 1. It fills while the video plays; when it is full the preview closes, unless the
 * user has paused it once.
 */
export function usePreviewFill(isFilling: boolean, onFull: () => void) {
  const [fill] = useState(() => new Animated.Value(0));
  const wasTouched = useRef(false);
  const latest = useRef(onFull);
  latest.current = onFull;
  const [turn, setTurn] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `turn` fills the bar again
  useEffect(() => {
    if (!isFilling) return undefined;
    const motion = Animated.timing(fill, {
      toValue: 1,
      duration: LENGTH,
      easing: Easing.linear,
      useNativeDriver,
    });
    motion.start(({ finished }) => {
      if (finished && !wasTouched.current) latest.current();
    });
    return () => motion.stop();
  }, [fill, isFilling, turn]);

  return {
    fill,
    noteTouch(): void {
      wasTouched.current = true;
    },
    restart(): void {
      fill.setValue(0);
      setTurn((count) => count + 1);
    },
  };
}
