/*
 * Draws a row of dots and marks one of them as active, moving the mark on by a timer that lives as
 * long as the component is mounted.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { TrivonaView } from '../../ui';
import { Dot, type DotProps } from './Dot';

const DOTS = 3;
const TURN_MS = 300;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});

/** For a button whose action is running. */
export function ThreeDotsLoader(props: Omit<DotProps, 'active'>) {
  const [active, setActive] = useState(0);
  useEffect(() => {
    // The effect runs once, so `active` here would stay 0; the updater gets the latest index
    // instead.
    const timer = setInterval(() => setActive((last) => (last + 1) % DOTS), TURN_MS);
    return () => clearInterval(timer);
  }, []);
  return (
    <TrivonaView style={styles.row}>
      {Array.from({ length: DOTS }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the dots never change places
        <Dot key={index} {...props} active={index === active} />
      ))}
    </TrivonaView>
  );
}
