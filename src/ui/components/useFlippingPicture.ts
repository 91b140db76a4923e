import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useNativeDriver } from '../windows/animations';

/** Keys of `IMAGES`. */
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

/** Milliseconds for each part of a cycle: turning towards the user, standing still, turning away. */
const STEP = 250;
const CYCLE = 3 * STEP;

const anyPicture = () => LOADING_PICTURES[Math.floor(Math.random() * LOADING_PICTURES.length)];

/**
 * A picture that turns about its vertical axis, and changes each time it comes round. Every screen has one, so while
 * hidden it rests and doesn't keep the phone busy. When it shows again, it looks as if it had gone on.
 */
export function useFlippingPicture(isInSight: boolean) {
  const [{ picture, turns }, setFace] = useState<Face>({ picture: LOADING_PICTURES[0], turns: 0 });
  const [angle] = useState(() => new Animated.Value(0));
  const inSight = useRef(isInSight);
  inSight.current = isInSight;
  const restingSince = useRef<number>(undefined);

  useLayoutEffect(() => {
    const start = restingSince.current;
    if (!isInSight || start === undefined) return;
    restingSince.current = undefined;
    const hasChanged = Date.now() - start >= CYCLE;
    setFace((last) => ({ picture: hasChanged ? anyPicture() : last.picture, turns: last.turns + 1 }));
  }, [isInSight]);

  useEffect(() => {
    const turn = (toValue: number) => Animated.timing(angle, { toValue, duration: STEP, useNativeDriver });

    if (!inSight.current) {
      angle.setValue(0);
      restingSince.current = Date.now();
      return undefined;
    }
    const cycle = Animated.sequence([...(turns ? [turn(0)] : []), Animated.delay(STEP), turn(90)]);
    let isOver = false;
    // Also called if the animation ends early because the picture was hidden: the next step then rests.
    cycle.start(() => isOver || setFace({ picture: anyPicture(), turns: turns + 1 }));
    return () => {
      isOver = true;
      cycle.stop();
    };
  }, [turns, angle]);

  return { picture, angle };
}
