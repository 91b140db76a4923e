import { StyleSheet } from 'react-native';
import { COLORS, letters, Responsive, TrivonaText, typography } from '../../../ui';

const styles = StyleSheet.create({
  title: { flexShrink: 1, ...letters('Bold', 18, COLORS.text.t900), ...typography().alignStart },
  space: { marginBottom: Responsive.rh(12) },
});

/** The title of a part of the day. An embedded one leaves the space under it to what it stands in. */
export const Section = ({ title = '', embedded = false }: { title?: string; embedded?: boolean }) => (
  <TrivonaText accessibilityRole="header" style={[styles.title, !embedded && styles.space]}>
    {title}
  </TrivonaText>
);
