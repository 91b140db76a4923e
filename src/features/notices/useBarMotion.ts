import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import type { Notice } from '../../api/records';
import { windowSize } from '../../platform/window';
import { SoundManager, useNativeDriver } from '../../ui';

const STAY = 1500;
const SLIDE_OUT = 500;

const outOfSight = () => -windowSize().height;

/**
 * Drops the bar in for each new notice and removes it again. `onShown` is called for a notice that has come in
 * completely. One that a newer notice interrupts before that doesn't count as shown.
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
