import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../ui';

const { rh } = Responsive;

const styles = StyleSheet.create({
  list: { gap: rh(14) },
  title: { ...letters('Bold', 22, COLORS.text.t900), textAlign: 'left', marginBottom: rh(4) },
});

/** The answers to a question, under the question itself where the place around them doesn't ask it. */
export const Choices = ({ title, children }: { title?: string; children: ReactNode }) => (
  <TrivonaView role="radiogroup" aria-label={title} style={styles.list}>
    {Boolean(title) && (
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {title}
      </TrivonaText>
    )}
    {children}
  </TrivonaView>
);
