import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS, TrivonaLoading } from '../../ui/basics';

/** A shorter wait shows nothing: a wheel that only flashes disturbs. */
const SHORT_MS = 500;

const styles = StyleSheet.create({ wheel: { flex: 1 } });

/** Instead of a screen whose code is on its way. */
export function WaitingScreen() {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), SHORT_MS);
    return () => clearTimeout(timer);
  }, []);
  return isLong && <TrivonaLoading size="large" color={COLORS.primary.orange} style={styles.wheel} />;
}
