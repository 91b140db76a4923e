import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Responsive, TrivonaScrollView } from '../../../ui';
import { SUMMARY_WIDTH } from './Summary';

const GAP = 10;

const styles = StyleSheet.create({
  row: { gap: GAP, paddingHorizontal: Responsive.rw(16) },
  single: { flexGrow: 1, justifyContent: 'center' },
});

/** Summary cards side by side, which move one at a time. */
export const CardsPager = ({ count, children }: { count: number; children: ReactNode }) => (
  <TrivonaScrollView
    horizontal
    snapToInterval={SUMMARY_WIDTH + GAP}
    decelerationRate="fast"
    contentContainerStyle={[styles.row, count === 1 && styles.single]}
  >
    {children}
  </TrivonaScrollView>
);
