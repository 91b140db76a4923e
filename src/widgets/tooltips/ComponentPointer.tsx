/*
 * Lays out a static row: the child with a pointer image over its lower end corner, then two grey
 * bars that take the remaining width. It keeps no state and handles no touches itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AppColors, Responsive, TrivonaView } from '../../ui';
import { SVG } from '../../ui/assets';

const { rh, rw } = Responsive;

/**
 * The negative offsets let `pointer` hang out of the view around the child without taking room in
 * the row. `short` follows `bar` in the style list, so 50% replaces 80%.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(16),
    padding: rw(16),
    borderRadius: rw(8),
    backgroundColor: 'white',
  },
  pointer: { position: 'absolute', end: -rw(8), bottom: -rh(14) },
  bars: { flex: 1, gap: rh(8) },
  bar: { width: '80%', height: rh(8), borderRadius: rh(4), backgroundColor: AppColors.gray50 },
  short: { width: '50%' },
});

/** Shows where to press: the child with a finger on it, in the sketch of a screen. */
export const ComponentPointer = ({ children }: { children?: ReactNode }) => (
  <TrivonaView style={styles.card}>
    <TrivonaView>
      {children}
      <TrivonaView style={styles.pointer}>
        <SVG.PointerSVG width={rw(24)} height={rw(24)} />
      </TrivonaView>
    </TrivonaView>
    <TrivonaView style={styles.bars}>
      <TrivonaView style={styles.bar} />
      <TrivonaView style={[styles.bar, styles.short]} />
    </TrivonaView>
  </TrivonaView>
);
