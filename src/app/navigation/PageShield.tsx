import { useNavigationState, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DOUBLE_TAP_MS } from '../../ui/windows/useSecondTap';

/**
 * Lies over a page that has just come, or come back. The button that led to it may have stood right here, and the
 * second half of a double tap would lead on: past the page, or back by two. Another tab moves nothing under the finger.
 */
export function PageShield() {
  const { key } = useRoute();
  const isOnTop = useNavigationState(({ routes, index }) => routes[index].key === key);
  const [isAway, setAway] = useState(false);
  useEffect(() => {
    if (!isOnTop) return;
    const timer = setTimeout(() => setAway(true), DOUBLE_TAP_MS);
    return () => {
      clearTimeout(timer);
      setAway(false);
    };
  }, [isOnTop]);
  // A phone leaves out views that draw nothing, and no touch would meet them.
  return isOnTop && !isAway ? <View collapsable={false} style={StyleSheet.absoluteFill} /> : null;
}
