/*
 * Draws a lock in a white circle and reads it out as one labelled image. Whether something is
 * locked is decided by the caller, whose `style` comes last and so can place the badge or override
 * its look.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '../../i18n';
import { Responsive, TrivonaView } from '../../ui';
import { SVG } from '../../ui/assets/SVG';

const { rw } = Responsive;

/**
 * The radius is half the width, which makes the box round.
 */
const styles = StyleSheet.create({
  circle: {
    width: rw(32),
    height: rw(32),
    borderRadius: rw(16),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
  },
});

/** Marks the picture of something that is for members only. */
export const LockBadge = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <TrivonaView
    accessible
    accessibilityRole="image"
    accessibilityLabel={translate('quickWorkout.locked')}
    style={[styles.circle, style]}
  >
    <SVG.LockSVG width={rw(16)} height={rw(16)} fill="#666" />
  </TrivonaView>
);
