import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useNativeDriver } from '../windows/animations';

/** By their keys in `IMAGES`. */
export const LOADING_PICTURES = [
  'dumbbell',
  'salads',
  'arm',
  'waterBottle',
  'Kettlebell',
  'FireCartoon',
] as const;

interface Face {
  picture: (typeof LOADING_PICTURES)[number];
  turns: number;
}

/** The parts of a cycle: turning back to the user, still, turning away. */
const STEP = 250;

/**
 * A picture that turns about its vertical axis and is another one each time it comes round. Out of sight only
 * the picture changes: every screen has one of these, and none of them may keep the phone awake.
 */
export function useFlippingPicture(isInSight: boolean) {
  const [{ picture, turns }, setFace] = useState<Face>({ picture: LOADING_PICTURES[0], turns: 0 });
  const [angle] = useState(() => new Animated.Value(0));
  const inSight = useRef(isInSight);
  inSight.current = isInSight;

  useEffect(() => {
    const change = () => {
      const next = LOADING_PICTURES[Math.floor(Math.random() * LOADING_PICTURES.length)];
      setFace({ picture: next, turns: turns + 1 });
    };
    const turn = (toValue: number) => Animated.timing(angle, { toValue, duration: STEP, useNativeDriver });

    if (!inSight.current) {
      angle.setValue(0);
      const timer = setTimeout(change, turns ? 3 * STEP : 2 * STEP);
      return () => clearTimeout(timer);
    }
    const cycle = Animated.sequence([...(turns ? [turn(0)] : []), Animated.delay(STEP), turn(90)]);
    let isOver = false;
    // A turn that is cut short, since its picture went out of sight, ends there: the next step follows as ever.
    cycle.start(() => isOver || change());
    return () => {
      isOver = true;
      cycle.stop();
    };
  }, [turns, angle]);

  return { picture, angle };
}
