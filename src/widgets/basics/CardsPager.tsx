import { Children, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Responsive, TrivonaScrollView } from '../../ui';

const { rh, rw } = Responsive;
const GAP = 10;

const styles = StyleSheet.create({
  // Without vertical padding the row would cut off the cards' shadows.
  row: { gap: GAP, paddingHorizontal: rw(16), paddingVertical: rh(4) },
  single: { flexGrow: 1, justifyContent: 'center' },
});

interface CardsPagerProps {
  cardWidth: number;
  children: ReactNode;
}

/** A row of cards that scrolls card by card. */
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
