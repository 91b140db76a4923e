/*
 * Draws a list of texts as grey chips that wrap onto further rows, under an optional title. It
 * holds no state, and each part takes a style from the owner that is applied after its own.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { AppColors } from '../AppColors';
import { rh, rw } from '../Responsive';
import { TrivonaView } from '../wrappers/plain';
import { TrivonaText } from '../wrappers/TrivonaText';
import { letters } from './letters';

/**
 * The chips' `marginTop` separates the rows from each other and the first row from the title;
 * `columnGap` only separates neighbours within a row.
 */
const styles = StyleSheet.create({
  title: { ...letters('Bold', 15, AppColors.semiBlack), textAlign: 'left' },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: rw(8) },
  chip: {
    marginTop: rh(8),
    paddingHorizontal: rw(10),
    paddingVertical: rh(2),
    borderRadius: rw(4),
    backgroundColor: '#f3f3f3',
  },
  text: letters('SemiBold', 13, AppColors.dimGray),
});

interface LabelsListProps {
  /**
   * An empty title counts as none and takes up no line.
   */
  title?: string;
  labels?: readonly string[] | null;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Of the row around all chips, whereas `labelContainerStyle` is for each single chip.
   */
  labelsContainerStyle?: StyleProp<ViewStyle>;
  labelContainerStyle?: StyleProp<ViewStyle>;
  /** Of the text in each chip. */
  labelText?: StyleProp<TextStyle>;
}

/** A title over a row of chips; nothing while there are none. */
export const LabelsList = memo(({ title, labels, ...own }: LabelsListProps) => {
  // Covers undefined, null and an empty list alike, and leaves out the title too, so that it never
  // stands over nothing.
  if (!labels?.length) return null;
  return (
    <TrivonaView style={own.containerStyle}>
      {Boolean(title) && <TrivonaText style={[styles.title, own.titleStyle]}>{title}</TrivonaText>}
      <TrivonaView style={[styles.row, own.labelsContainerStyle]}>
        {labels.map((label, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a label may occur twice
          <TrivonaView key={index} style={[styles.chip, own.labelContainerStyle]}>
            <TrivonaText style={[styles.text, own.labelText]}>{label}</TrivonaText>
          </TrivonaView>
        ))}
      </TrivonaView>
    </TrivonaView>
  );
});
