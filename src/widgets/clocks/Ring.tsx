import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AppColors, Responsive, TrivonaView } from '../../ui';
import { Arc } from '../../ui/components/Arc';

const THICKNESS = Responsive.rw(9);

const styles = StyleSheet.create({
  middle: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});

interface RingProps {
  /** The part of the time that is left, from 0 to 1. */
  share: number;
  size: number;
  children?: ReactNode;
}

/** A ring that shows how much time is left, for dark backgrounds. */
export const Ring = ({ share, size, children }: RingProps) => (
  <TrivonaView style={{ width: size, height: size }}>
    <Arc
      share={share}
      size={size}
      thickness={THICKNESS}
      color={AppColors.pumpkinOrange}
      unfilledColor="rgba(255, 255, 255, .1)"
    />
    <TrivonaView style={styles.middle}>{children}</TrivonaView>
  </TrivonaView>
);
