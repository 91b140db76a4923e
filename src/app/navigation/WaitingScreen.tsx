import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS, TrivonaLoading } from '../../ui/basics';

/** Milliseconds. For a shorter wait there is no spinner, since one that only flashes up disturbs. */
const SHORT_MS = 500;

const styles = StyleSheet.create({ wheel: { flex: 1 } });

/** Shown while the code of a screen loads. */
export function WaitingScreen() {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), SHORT_MS);
    return () => clearTimeout(timer);
  }, []);
  return isLong && <TrivonaLoading size="large" color={COLORS.primary.orange} style={styles.wheel} />;
}
