import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { SoundManager } from '../../ui';
import { animateElement } from './animateElement';

interface Stage {
  /** Milliseconds after the opening. */
  delay: number;
  type?: 'timing' | 'spring';
}

const DURATION = 1000;
const STARS_DELAY = 800;

/** The style of a part that grows while it fades in. */
export const grow = (value: Animated.Value) => ({ opacity: value, transform: [{ scale: value }] });

/**
 * Plays the sound of a celebration, and lets each part in at its own time. `stages` must be the same object at each
 * render, or everything starts again.
 */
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
