import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { type IconComponent, SVG } from '../../../ui/assets/SVG';
import { letters } from '../../../ui/components/letters';
import { Pressing } from '../../../ui/components/Pressing';

const { rh, rw, scwidth } = Responsive;

export type SocialNetwork = 'apple' | 'facebook' | 'twitter' | 'google';

/** White on all colours but Google's, whose button is white. */
const ICONS: Record<SocialNetwork, { Icon: IconComponent; fill?: string; name: string }> = {
  apple: { Icon: SVG.AppleIconSVG, fill: '#fff', name: 'Apple' },
  facebook: { Icon: SVG.FacebookIconSVG, fill: '#fff', name: 'Facebook' },
  twitter: { Icon: SVG.TwitterIconSVG, fill: '#fff', name: 'Twitter' },
  google: { Icon: SVG.GoogleIconSVG, name: 'Google' },
};

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignSelf: 'center',
    width: scwidth - 2 * rw(24),
    maxWidth: '100%',
    height: Math.max(rh(52), 44),
    paddingHorizontal: rw(16),
    borderRadius: rw(12),
    overflow: 'hidden',
  },
  iconOnly: { justifyContent: 'center' },
  side: { width: rw(24), height: rw(24) },
  title: { ...letters('SemiBold', 16, '#fff'), flexShrink: 1, textAlign: 'center' },
});

export interface AuthButtonProps {
  icon?: SocialNetwork;
  /** Without a title the button shows only the icon. */
  buttonTitle?: string;
  buttonColor?: string;
  titleColor?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function AuthButton({
  icon,
  buttonTitle,
  buttonColor,
  titleColor = '#fff',
  onPress,
  style,
}: AuthButtonProps) {
  const { Icon, fill, name } = (icon && ICONS[icon]) || {};
  const drawing = Icon && <Icon width={rw(24)} height={rw(24)} fill={fill} />;
  return (
    <Pressing
      accessibilityLabel={buttonTitle || name}
      style={[styles.button, !buttonTitle && styles.iconOnly, { backgroundColor: buttonColor }, style]}
      onPress={() => onPress?.()}
    >
      {buttonTitle ? (
        <>
          <TrivonaView style={styles.side} />
          <TrivonaText style={[styles.title, { color: titleColor }]}>{buttonTitle}</TrivonaText>
          <TrivonaView style={styles.side}>{drawing}</TrivonaView>
        </>
      ) : (
        drawing
      )}
    </Pressing>
  );
}
