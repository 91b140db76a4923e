/*
 * Gives the sections of the page and the rows of stories the same spacing, heading and body text,
 * aligned to the start.
 */
import { StyleSheet } from 'react-native';
import { letters, Responsive, typography } from '../../../ui';

const { rh } = Responsive;
const text = typography();

/** Styles that the sections of the page share. */
export const parts = StyleSheet.create({
  section: { gap: rh(12), paddingHorizontal: 16 },
  title: { ...letters('Bold', 18, '#1C1C1C'), ...text.alignStart },
  description: { ...letters('Regular', 14, '#515151'), ...text.alignStart },
});
