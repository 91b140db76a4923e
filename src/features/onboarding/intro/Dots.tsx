import { Animated, StyleSheet } from 'react-native';
import { outOf } from '../../../i18n';
import { TrivonaView } from '../../../ui/basics';

const DOT = 8;
const BAR = 24;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  dot: { height: DOT, borderRadius: DOT / 2 },
});

interface DotsProps {
  count: number;
  active: number;
  /** Position of the slides: 0.5 is halfway between the first and the second. */
  place: Animated.Value;
}

/** One dot for each slide. The active one is a bar, and moves with the finger. */
export const Dots = ({ count, active, place }: DotsProps) => (
  <TrivonaView
    accessible
    accessibilityRole="image"
    accessibilityLabel={outOf(active + 1, count)}
    style={styles.row}
  >
    {Array.from({ length: count }, (_, index) => {
      const follow = <Look extends number | string>(dot: Look, bar: Look) =>
        place.interpolate({
          inputRange: [index - 1, index, index + 1],
          outputRange: [dot, bar, dot] as number[],
          extrapolate: 'clamp',
        });
      return (
        <Animated.View
          // biome-ignore lint/suspicious/noArrayIndexKey: dots only differ in their position
          key={index}
          style={[styles.dot, { width: follow(DOT, BAR), backgroundColor: follow('#e5e5e5', '#ff6d38') }]}
        />
      );
    })}
  </TrivonaView>
);
