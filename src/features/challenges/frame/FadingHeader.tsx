import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { COLORS, Responsive, TrivonaView } from '../../../ui';
import { useNativeDriver } from '../../../ui/windows/animations';

const { rw } = Responsive;

const FADE_MS = 100;
const AT_REST = 25;
const SCROLLED = 10;

const styles = StyleSheet.create({
  header: { position: 'absolute', zIndex: 1, top: 0, start: 0, end: 0, pointerEvents: 'box-none' },
  ground: {
    ...StyleSheet.absoluteFill,
    borderBottomWidth: 1,
    borderBottomColor: '#EEEEEE',
    backgroundColor: COLORS.primary.white,
    pointerEvents: 'none',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: rw(16),
    paddingVertical: SCROLLED,
    pointerEvents: 'box-none',
  },
  side: { flexDirection: 'row', alignItems: 'center', gap: rw(12) },
});

interface FadingHeaderProps {
  /** The scroll position of the page. */
  scroll: Animated.Value;
  /** The background appears past this scroll position. */
  from: number;
  start?: ReactNode;
  end?: ReactNode;
}

/** Buttons over the top of a page, on a white bar once the page is scrolled far enough. */
export function FadingHeader({ scroll, from, start, end }: FadingHeaderProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    let isShown = false;
    const listener = scroll.addListener(({ value }) => {
      if (value > from === isShown) return;
      isShown = !isShown;
      Animated.timing(opacity, { toValue: Number(isShown), duration: FADE_MS, useNativeDriver }).start();
    });
    return () => scroll.removeListener(listener);
  }, [scroll, from, opacity]);
  // The buttons sit a little lower until the page is scrolled.
  const translateY = scroll.interpolate({
    inputRange: [0, 1],
    outputRange: [AT_REST - SCROLLED, 0],
    extrapolate: 'clamp',
  });
  return (
    <TrivonaView style={styles.header}>
      <Animated.View style={[styles.ground, { opacity }]} />
      <Animated.View style={[styles.row, { transform: [{ translateY }] }]}>
        <TrivonaView style={styles.side}>{start}</TrivonaView>
        <TrivonaView style={styles.side}>{end}</TrivonaView>
      </Animated.View>
    </TrivonaView>
  );
}
