/*
 * Draws a heading that has the header role for screen readers; the space below is a separate
 * style, so that `embedded` can leave it out.
 */
import { StyleSheet } from 'react-native';
import { COLORS, letters, Responsive, TrivonaText, typography } from '../../../ui';

const styles = StyleSheet.create({
  title: { flexShrink: 1, ...letters('Bold', 18, COLORS.text.t900), ...typography().alignStart },
  space: { marginBottom: Responsive.rh(12) },
});

/** A heading. With `embedded`, its container provides the space below. */
export const Section = ({ title = '', embedded = false }: { title?: string; embedded?: boolean }) => (
  <TrivonaText accessibilityRole="header" style={[styles.title, !embedded && styles.space]}>
    {title}
  </TrivonaText>
);
