import { use } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS, Responsive, ThemeContext, TrivonaView } from '../../../ui';
import type { IconComponent } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';

export const ROUND_BUTTON = Responsive.rw(48);

const styles = StyleSheet.create({
  root: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  dark: { backgroundColor: 'rgba(0, 0, 0, .45)' },
});

interface RoundButtonProps {
  icon: IconComponent;
  /** For screen readers. */
  label: string;
  onPress?: () => void;
  size?: number;
  isDark?: boolean;
  /** The icon is drawn for a right-to-left layout and mirrored in the other one. */
  isMirrored?: boolean;
}

const ICON_SHARE = 0.5;

/** The player's buttons: large enough for a hand in motion. */
export function RoundButton({ icon: Icon, label, onPress, isDark, isMirrored, ...look }: RoundButtonProps) {
  const { common } = use(ThemeContext);
  const { size = ROUND_BUTTON } = look;
  const iconSize = size * ICON_SHARE;
  return (
    <FadingButton
      accessibilityLabel={label}
      style={[styles.root, isDark && styles.dark, { width: size, height: size, borderRadius: size / 2 }]}
      onPress={onPress}
    >
      <TrivonaView style={isMirrored && common.reverse}>
        <Icon width={iconSize} height={iconSize} fill={isDark ? '#fff' : COLORS.text.t900} />
      </TrivonaView>
    </FadingButton>
  );
}
