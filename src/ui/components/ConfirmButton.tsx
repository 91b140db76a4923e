/*
 * Draws a round touchable with a picture of a check mark, announced as a checkbox. `check` picks
 * the white or the grey mark and sets `aria-checked`. The state belongs to the caller, since a
 * press only calls `onPress`.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { translate } from '../../i18n';
import { IMAGES } from '../assets/IMAGES';
import { rw } from '../Responsive';
import { TrivonaImage } from '../wrappers/TrivonaImage';

const styles = StyleSheet.create({
  face: {
    width: rw(64),
    height: rw(64),
    borderRadius: rw(32),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#f3f3f3',
  },
  mark: { width: rw(26), height: rw(26) },
});

interface ConfirmButtonProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /**
   * The circle keeps its light grey when this is set, so the caller should pass a darker
   * background along with it, or the white mark hardly shows.
   */
  check?: boolean;
  /** What is confirmed, for screen readers. */
  label?: string;
}

/** A round button with a check mark. The caller sets its background. */
export const ConfirmButton = memo(({ onPress, style, check = false, label }: ConfirmButtonProps) => (
  <TouchableOpacity
    accessibilityRole="checkbox"
    accessibilityLabel={label || translate('WorkoutSetting.popup.okBtn')}
    aria-checked={check}
    activeOpacity={0.7}
    onPress={onPress}
    style={[styles.face, style]}
  >
    <TrivonaImage
      source={check ? IMAGES.WHITE_CHECK_MARK : IMAGES.GREY_CHECK_MARK}
      resizeMode="contain"
      style={styles.mark}
    />
  </TouchableOpacity>
));
