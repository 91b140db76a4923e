import { StyleSheet } from 'react-native';
import { COLORS, letters, Responsive, TrivonaText, typography } from '../../../ui';
import type { MainSectionProps } from './inputs';

const styles = StyleSheet.create({
  title: {
    ...letters('Bold', 18, COLORS.text.t900),
    ...typography().alignStart,
    marginBottom: Responsive.rh(12),
  },
});

/** The head of a check list. */
export const MainSection = ({ title }: MainSectionProps) => (
  <TrivonaText accessibilityRole="header" style={styles.title}>
    {title}
  </TrivonaText>
);
