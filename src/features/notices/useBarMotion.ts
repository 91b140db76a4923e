import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import type { Notice } from '../../api/records';
import { windowSize } from '../../platform/window';
import { SoundManager, useNativeDriver } from '../../ui';

const STAY = 1500;
const SLIDE_OUT = 500;

const outOfSight = () => -windowSize().height;

/**
 * Drops the bar in for each new notice and takes it away again. `onShown` gets the notice that was in sight for
 * its time: one that a newer notice has cut off while it was still coming in doesn't count as shown.
 */
export function useBarMotion(id: Notice['id'], onShown: (id: Notice['id']) => void) {
  const [animate] = useState(() => new Animated.Value(outOfSight()));
  const latest = useRef(onShown);
  const isMounted = useRef(false);
  useEffect(() => {
    latest.current = onShown;
  });
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
      animate.stopAnimation();
    };
  }, [animate]);

  useEffect(() => {
    void SoundManager.playNotification('notification');
    const dropIn = Animated.spring(animate, { toValue: 0, bounciness: 4, speed: 2, useNativeDriver });
    const slideOut = Animated.timing(animate, {
      toValue: outOfSight(),
      delay: STAY,
      duration: SLIDE_OUT,
      useNativeDriver,
    });
    dropIn.start(({ finished }) => {
      if (!finished || !isMounted.current) return;
      // The next notice may cut this short, but this one has been seen.
      slideOut.start(() => isMounted.current && latest.current(id));
    });
  }, [id, animate]);
  return animate;
}
