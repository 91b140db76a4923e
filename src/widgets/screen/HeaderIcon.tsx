import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '../../i18n';
import { AppColors, Responsive, TrivonaPressable, TrivonaView } from '../../ui';
import { type IconKey, SVG } from '../../ui/assets/SVG';

const { rw } = Responsive;

/** Makes the touch area larger than the icon. Two icons side by side are 16 apart. */
const MARGIN = 8;

const styles = StyleSheet.create({
  button: { margin: -MARGIN, padding: MARGIN },
  pressed: { opacity: 0.5 },
  dot: {
    position: 'absolute',
    zIndex: 1,
    top: -4,
    end: -4,
    width: rw(12),
    height: rw(12),
    borderRadius: rw(6),
    backgroundColor: AppColors.redOrange,
  },
});

interface HeaderIconProps {
  icon: IconKey;
  label: string;
  onPress: () => void;
  hasDot?: boolean;
  style?: StyleProp<ViewStyle>;
  dotStyle?: StyleProp<ViewStyle>;
}

/** A button at the end of a header, with a dot while there is something new behind it. */
export function HeaderIcon({ icon, label, onPress, hasDot = false, style, dotStyle }: HeaderIconProps) {
  const Icon = SVG[icon];
  return (
    <TrivonaView style={style}>
      <TrivonaPressable
        accessibilityRole="button"
        accessibilityLabel={hasDot ? `${label}, ${translate('new.text')}` : label}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        onPress={onPress}
      >
        <TrivonaView>
          <Icon width={rw(24)} height={rw(24)} />
          {hasDot && <TrivonaView style={[styles.dot, dotStyle]} />}
        </TrivonaView>
      </TrivonaPressable>
    </TrivonaView>
  );
}
