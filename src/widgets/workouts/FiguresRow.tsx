/*
 * Puts its children in a row and a divider before each one except the first. `Children.toArray`
 * drops null and false beforehand, so a figure left out by a condition leaves no stray divider: A,
 * false, B becomes A | B.
 */
import { Children, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../ui';

const { rh, rw } = Responsive;

/**
 * The dividers are items of the row like the figures, so `space-between` spreads the free width
 * around them too.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: rh(12),
    paddingHorizontal: rw(12),
  },
  divider: letters('Regular', 15, COLORS.gray.g300),
});

/** The figures of a workout side by side, with a line between them. */
export const FiguresRow = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <TrivonaView style={[styles.row, style]}>
    {Children.map(Children.toArray(children), (figure, position) => (
      <>
        {position > 0 && (
          <TrivonaText aria-hidden style={styles.divider}>
            |
          </TrivonaText>
        )}
        {figure}
      </>
    ))}
  </TrivonaView>
);
