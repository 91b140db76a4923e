import { Children, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Responsive, TrivonaScrollView } from '../../../ui';
import { SUMMARY_WIDTH } from './Summary';

const { rh, rw } = Responsive;
const GAP = 10;

const styles = StyleSheet.create({
  // The row would cut the shadows off.
  row: { gap: GAP, paddingHorizontal: rw(16), paddingVertical: rh(4) },
  single: { flexGrow: 1, justifyContent: 'center' },
});

/** Summary cards side by side, which move one at a time. */
export const CardsPager = ({ children }: { children: ReactNode }) => (
  <TrivonaScrollView
    horizontal
    snapToInterval={SUMMARY_WIDTH + GAP}
    decelerationRate="fast"
    contentContainerStyle={[styles.row, Children.count(children) === 1 && styles.single]}
  >
    {children}
  </TrivonaScrollView>
);
