import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  root: { gap: rh(4) },
  label: { ...letters('SemiBold', 14, COLORS.text.t700), textAlign: 'left' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: rw(14),
    borderWidth: 1,
    borderRadius: rw(12),
    borderColor: COLORS.gray.g300,
    backgroundColor: COLORS.primary.white,
  },
});

interface LabelledBoxProps {
  label: string;
  /** Draws the box, which looks like a text field. */
  children: (style: StyleProp<ViewStyle>) => ReactNode;
}

/** A value among the text fields that isn't typed. */
export const LabelledBox = ({ label, children }: LabelledBoxProps) => (
  <TrivonaView style={styles.root}>
    <TrivonaText style={styles.label}>{label}</TrivonaText>
    {children(styles.box)}
  </TrivonaView>
);

/** As large as what stands in the text fields. */
export const boxText = { ...letters('Regular', 16, COLORS.text.t900), fontSize: 16 };
