import { Children, type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, type View } from 'react-native';
import { direction } from '../../../platform/direction';
import { screenReader } from '../../../platform/screenReader';
import { useWindowSize } from '../../../platform/window';
import { TrivonaView, useNativeDriver } from '../../../ui';
import { Covered } from '../../../ui/windows/Covered';
import { DOUBLE_TAP_MS } from '../../../ui/windows/useSecondTap';

/** Milliseconds. Pages can't be touched while they move, so the second half of a double tap has no effect. */
const MOVE_MS = DOUBLE_TAP_MS;

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  row: { flex: 1, flexDirection: 'row' },
});

interface PagesProps {
  shown: number;
  /** The title of the shown page, for screen readers. */
  title: string;
  /** Called when the page has stopped moving. */
  onShown: () => void;
  children: ReactNode;
}

/** Pages side by side, in reading order. The user can't swipe them. */
export function Pages({ shown, title, onShown, children }: PagesProps) {
  const { width } = useWindowSize();
  const [place] = useState(() => new Animated.Value(shown));
  /** The page that has stopped moving. Until then, a tap would mark a card without choosing it. */
  const [resting, setResting] = useState(shown);
  const latest = useRef(onShown);
  latest.current = onShown;

  useEffect(() => {
    const easing = Easing.out(Easing.cubic);
    Animated.timing(place, { toValue: shown, duration: MOVE_MS, easing, useNativeDriver }).start(
      ({ finished }) => {
        if (!finished) return;
        latest.current();
        setResting(shown);
      },
    );
  }, [place, shown]);

  const root = useRef<View>(null);
  const entered = useRef(shown);
  useEffect(() => {
    if (resting === entered.current) return;
    entered.current = resting;
    screenReader.enter(root.current, title);
  }, [resting, title]);

  const forward = direction.isRightToLeft() ? width : -width;
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [0, forward] });
  return (
    <TrivonaView
      ref={root}
      collapsable={false}
      style={styles.window}
      pointerEvents={resting === shown ? 'auto' : 'none'}
    >
      <Animated.View style={[styles.row, { transform: [{ translateX }] }]}>
        {Children.map(children, (page, index) => (
          <Covered isCovered={index !== shown || resting !== shown} style={{ width }}>
            {page}
          </Covered>
        ))}
      </Animated.View>
    </TrivonaView>
  );
}
