import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { TrivonaText, TrivonaView } from '../../../ui';
import { fieldLook } from '../../../widgets/inputs/fieldLook';

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});

interface LabelledBoxProps {
  label: string;
  /** Draws the box, which looks like a text field. */
  children: (style: StyleProp<ViewStyle>) => ReactNode;
}

/** Looks like a text field, for a value that isn't typed. */
export const LabelledBox = ({ label, children }: LabelledBoxProps) => (
  <TrivonaView style={fieldLook.field}>
    <TrivonaText style={fieldLook.label}>{label}</TrivonaText>
    {children([fieldLook.box, styles.box])}
  </TrivonaView>
);
