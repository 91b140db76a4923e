/*
 * The common frame of the blocks on a challenge page: a title, marked as a header for screen
 * readers, above any content.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';

const { rh, rw } = Responsive;

/**
 * `Prizes` repeats the horizontal padding as its `EDGE` to cancel it, so both have to change
 * together. The thick top border separates a section from what is above it.
 */
const styles = StyleSheet.create({
  section: {
    gap: rh(12),
    paddingHorizontal: rw(20),
    paddingVertical: rh(20),
    borderTopWidth: 8,
    borderTopColor: COLORS.gray.g100,
    backgroundColor: COLORS.primary.white,
  },
  title: { ...letters('Bold', 18, COLORS.text.t900), textAlign: 'left' },
});

interface SectionProps {
  title: string;
  children?: ReactNode;
}

export const Section = ({ title, children }: SectionProps) => (
  <TrivonaView style={styles.section}>
    <TrivonaText accessibilityRole="header" style={styles.title}>
      {title}
    </TrivonaText>
    {children}
  </TrivonaView>
);
