import { useNavigationState, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DOUBLE_TAP_MS } from '../../ui/windows/useSecondTap';

/**
 * Catches touches for a moment after a page has opened or come back. Otherwise the second half of a double tap would
 * press what is now under the finger, and go one page too far. Not needed when the tab changes.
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
  // Phones leave out views that draw nothing, and touches would pass through.
  return isOnTop && !isAway ? <View collapsable={false} style={StyleSheet.absoluteFill} /> : null;
}
