import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { SoundManager } from '../../ui';
import { animateElement } from './animateElement';

interface Stage {
  /** Milliseconds from the opening on. */
  delay: number;
  type?: 'timing' | 'spring';
}

const DURATION = 1000;
const STARS_DELAY = 800;

/** How a part looks that grows while it fades in. */
export const grow = (value: Animated.Value) => ({ opacity: value, transform: [{ scale: value }] });

/** A celebration opens with its sound, and each part comes in at its own time, once. `stages` must stay the same. */
export function useEntrance<Name extends string>(stages: Record<Name, Stage>) {
  const [values] = useState(() => {
    const hidden = Object.keys(stages).map((name) => [name, new Animated.Value(0)]);
    return Object.fromEntries(hidden) as Record<Name, Animated.Value>;
  });
  const [hasStars, showStars] = useState(false);
  useEffect(() => {
    void SoundManager.playNotification('celebration');
    const ends = (Object.keys(stages) as Name[]).map((name) =>
      animateElement({ duration: DURATION, ...stages[name], initialValue: values[name] }),
    );
    const timer = setTimeout(showStars, STARS_DELAY, true);
    return () => {
      clearTimeout(timer);
      for (const end of ends) end();
    };
  }, [stages, values]);
  return { values, hasStars };
}
