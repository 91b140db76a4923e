/*
 * Shows a centred paragraph, or nothing if the text is missing or empty; `Boolean` matters because
 * React Native rejects a bare empty string outside a text element.
 */
import { StyleSheet } from 'react-native';
import { COLORS, letters, Responsive, TrivonaText } from '../../../ui';

const styles = StyleSheet.create({
  text: {
    ...letters('Regular', 15, COLORS.text.t700),
    marginTop: Responsive.rh(16),
    textAlign: 'center',
  },
});

export const Description = ({ text }: { text?: string }) =>
  Boolean(text) && <TrivonaText style={styles.text}>{text}</TrivonaText>;
