import { useEffect, useLayoutEffect, useRef, useState } from 'react';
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
const CYCLE = 3 * STEP;

const anyPicture = () => LOADING_PICTURES[Math.floor(Math.random() * LOADING_PICTURES.length)];

/**
 * A picture that turns about its vertical axis and is another one each time it comes round. Out of sight it rests, and
 * comes back as if it had gone on: every screen has one of these, and none of them may keep the phone awake.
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
    // A turn that is cut short, since its picture went out of sight, ends there: the next step follows as ever.
    cycle.start(() => isOver || setFace({ picture: anyPicture(), turns: turns + 1 }));
    return () => {
      isOver = true;
      cycle.stop();
    };
  }, [turns, angle]);

  return { picture, angle };
}
