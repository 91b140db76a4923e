/*
 * Wraps answers in a radio group that screen readers announce by `title`, and shows the title as a
 * heading above them. An undefined or empty title leaves the heading out, so the answers come
 * first in the list.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../ui';

const { rh } = Responsive;

const styles = StyleSheet.create({
  list: { gap: rh(14) },
  title: { ...letters('Bold', 22, COLORS.text.t900), textAlign: 'left', marginBottom: rh(4) },
});

/** The answers to a question. `title` is the question, if it isn't shown elsewhere. */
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
