/*
 * Draws a round white button with a shadow, so that its icon stands out from whatever lies behind
 * it. The caller names the icon and the label by key, and both are looked up here.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../../i18n';
import { AppColors, COLORS, generateShadow, Responsive, ThemeContext, TrivonaView } from '../../../ui';
import { type IconKey, SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';

const { rw } = Responsive;

/**
 * Scales with the screen but never falls below 40, which keeps the button easy to hit on narrow
 * screens. Half of it is the radius, which makes the circle.
 */
const SIZE = Math.max(rw(40), 40);

const styles = StyleSheet.create({
  button: {
    ...generateShadow(1),
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: COLORS.primary.white,
  },
});

interface CoverButtonProps {
  icon: IconKey;
  /**
   * A translation key, not a finished text. The button shows no words, so this label is all that a
   * screen reader can announce.
   */
  label: TextKey;
  onPress: () => void;
  /** For icons that point in the writing direction. */
  isMirrored?: boolean;
}

/** A button that is visible on any picture. */
export function CoverButton({ icon, label, onPress, isMirrored }: CoverButtonProps) {
  const { common } = use(ThemeContext);
  const Icon = SVG[icon];
  return (
    <FadingButton accessibilityLabel={translate(label)} style={styles.button} onPress={onPress}>
      <TrivonaView style={isMirrored && common.reverse}>
        <Icon width={rw(20)} height={rw(20)} fill={AppColors.semiBlack} />
      </TrivonaView>
    </FadingButton>
  );
}
