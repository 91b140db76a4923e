/*
 * Draws an orange info icon and a text in a grey pill that sits at the end of a column instead of
 * filling its width.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AppColors } from '../AppColors';
import { SVG } from '../assets/SVG';
import { rh, rw } from '../Responsive';
import { TrivonaView } from '../wrappers/plain';
import { TrivonaText } from '../wrappers/TrivonaText';
import { letters } from './letters';

/**
 * `flexShrink` lets a long note wrap beside the icon. React Native doesn't shrink items in a row
 * by default, so the text could run out of the pill.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(6),
    paddingHorizontal: rw(10),
    paddingVertical: rh(4),
    borderRadius: rw(20),
    backgroundColor: '#f3f3f3',
  },
  text: { ...letters('SemiBold', 12, AppColors.dimGray), flexShrink: 1, textAlign: 'left' },
});

interface NoteLabelProps {
  text?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A note in a pill, after an info icon. */
export const NoteLabel = memo(({ text = '', containerStyle }: NoteLabelProps) => (
  <TrivonaView style={[styles.pill, containerStyle]}>
    <SVG.Info width={rw(20)} height={rw(20)} fill={AppColors.pumpkinOrange} />
    <TrivonaText adjustsFontSizeToFit style={styles.text}>
      {text}
    </TrivonaText>
  </TrivonaView>
));
