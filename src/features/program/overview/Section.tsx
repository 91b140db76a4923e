/*
 * Gives its children a white, padded block under a heading, the common frame of the overview's
 * sections.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { letters, Responsive, TrivonaText, TrivonaView, typography } from '../../../ui';

const { rh } = Responsive;

/**
 * Children are aligned to the start and not stretched, so one that needs the full width must set
 * alignSelf itself, as the title does.
 */
const styles = StyleSheet.create({
  section: { alignItems: 'flex-start', marginBottom: 12, padding: 16, backgroundColor: 'white' },
  title: {
    ...letters('Bold', 18, '#1C1C1C'),
    ...typography().alignStart,
    alignSelf: 'stretch',
    marginBottom: rh(20),
  },
});

interface SectionProps {
  title: string;
  /**
   * Applied after the section's own style, so it can override the padding or the margin.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const Section = ({ title, style, children }: SectionProps) => (
  <TrivonaView style={[styles.section, style]}>
    <TrivonaText accessibilityRole="header" style={styles.title}>
      {title}
    </TrivonaText>
    {children}
  </TrivonaView>
);
