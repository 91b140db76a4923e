import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../ui';

const { rw } = Responsive;

const styles = StyleSheet.create({
  badge: {
    // No fixed height: it would cut off the tails of Arabic letters.
    paddingHorizontal: rw(6),
    borderRadius: rw(10),
    backgroundColor: COLORS.orange.o600,
  },
  text: letters('Bold', 9, COLORS.primary.white),
});

interface FreeBadgeProps {
  text: string;
  style?: StyleProp<ViewStyle>;
}

/** Shown on the picture of a user without a membership. */
export const FreeBadge = ({ text, style }: FreeBadgeProps) => (
  <TrivonaView style={[styles.badge, style]}>
    <TrivonaText style={styles.text}>{text}</TrivonaText>
  </TrivonaView>
);
