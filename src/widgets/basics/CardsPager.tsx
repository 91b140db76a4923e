import { Children, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Responsive, TrivonaScrollView } from '../../ui';

const { rh, rw } = Responsive;
const GAP = 10;

const styles = StyleSheet.create({
  // The row would cut the shadows off.
  row: { gap: GAP, paddingHorizontal: rw(16), paddingVertical: rh(4) },
  single: { flexGrow: 1, justifyContent: 'center' },
});

interface CardsPagerProps {
  cardWidth: number;
  children: ReactNode;
}

/** Cards side by side, which move one at a time. */
export const CardsPager = ({ cardWidth, children }: CardsPagerProps) => (
  <TrivonaScrollView
    horizontal
    snapToInterval={cardWidth + GAP}
    decelerationRate="fast"
    contentContainerStyle={[styles.row, Children.count(children) === 1 && styles.single]}
  >
    {children}
  </TrivonaScrollView>
);
