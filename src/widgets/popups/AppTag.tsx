/*
 * Draws a short text on a rounded orange background, sized by its padding and the text.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Responsive, TrivonaText, TrivonaView } from '../../ui';
import { letters } from '../../ui/components/letters';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: rw(12),
    paddingVertical: rh(3),
    borderRadius: rw(15),
    backgroundColor: '#FF7E00',
  },
  text: { ...letters('SemiBold', 12, '#fff'), textAlign: 'center' },
});

/**
 * `style` comes last, so a caller can replace the colour or the padding. The text style is fixed.
 */
export const AppTag = ({ tag, style }: { tag?: string; style?: StyleProp<ViewStyle> }) => (
  <TrivonaView style={[styles.tag, style]}>
    <TrivonaText style={styles.text}>{tag}</TrivonaText>
  </TrivonaView>
);
