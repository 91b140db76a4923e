/*
 * Draws two equal buttons side by side, one to the profile with the user's picture and one to the
 * settings. Both are made by Way, which fixes the look and the arrow and leaves the text, the
 * leading sign and the press to its caller. A press reports its event and then navigates.
 */
import { type ReactNode, use } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { ownPictureAddress } from '../../../helpers/ownPicture';
import { translate } from '../../../i18n';
import type { EventName } from '../../../runtime/events';
import { services } from '../../../runtime/services';
import { COLORS, letters, Responsive, ThemeContext, TrivonaView, typography } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { BtnWithAccessory } from '../../../widgets/basics';
import { RoundedImage } from '../../../widgets/basics/RoundedImage';
import type { ScreenNavigation } from '../../../widgets/screen';

const { rh, rw } = Responsive;
/**
 * Shared by width, height and radius so that the picture stays a circle: a size of 28 gets a
 * radius of 14.
 */
const PICTURE = rw(28);

/**
 * The button's minHeight never falls below 48: if rh(56) gives 44 the result is 48, and if it
 * gives 60 it stays 60. It is a minimum, so longer text can still make the button grow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: rw(12), paddingHorizontal: rw(16) },
  button: {
    flex: 1,
    width: 'auto',
    height: 'auto',
    minHeight: Math.max(rh(56), 48),
    paddingHorizontal: rw(12),
    paddingVertical: rh(8),
    borderRadius: rw(12),
    backgroundColor: COLORS.primary.white,
    boxShadow: '0 1px 4px rgba(16, 24, 40, 0.08)',
  },
  content: { gap: rw(8) },
  text: { flex: 1, marginEnd: 0, ...letters('SemiBold', 14, COLORS.text.t900), ...typography().alignStart },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2, backgroundColor: COLORS.gray.g100 },
});

/**
 * The text arrives already translated. The sign is a function because it is handed on as a
 * renderer, just like the arrow on the other side.
 */
interface WayProps {
  text: string;
  sign: () => ReactNode;
  onPress: () => void;
}

function Way({ text, sign, onPress }: WayProps) {
  const { common } = use(ThemeContext);
  return (
    <BtnWithAccessory
      text={text}
      leftVector={sign}
      rightVector={() => (
        <SVG.BtnArrowSVG width={rw(16)} height={rw(16)} stroke={COLORS.text.t500} style={common.reverse} />
      )}
      containerStyle={styles.button}
      rowStyle={styles.content}
      titleStyle={styles.text}
      onPress={onPress}
    />
  );
}

/** Buttons that open the profile and the settings. */
export function OwnPages({ navigation }: { navigation: ScreenNavigation }) {
  // Subscribed, so a new picture address shows without reopening the screen.
  const picture = useSelector(ownPictureAddress);
  // Called while rendering, it only builds the press handler: openAs('clickonsettings',
  // 'Settings') sends nothing until the button is pressed. Dropping the inner arrow would navigate
  // during render.
  const openAs = (event: EventName, route: 'Profile' | 'Settings') => () => {
    services.FacebookManager.event(event);
    navigation.navigate(route);
  };
  return (
    <TrivonaView style={styles.row}>
      <Way
        text={translate('More.MyProfile.Button.title')}
        sign={() => (
          <RoundedImage
            resizeMode="cover"
            source={picture ? { uri: picture, cache: 'web' } : undefined}
            imageStyle={styles.picture}
          />
        )}
        onPress={openAs('clickonmyaccount', 'Profile')}
      />
      <Way
        text={translate('More.Settings.Button.title')}
        sign={() => <SVG.SettingsNewSVG width={rw(24)} height={rw(24)} />}
        onPress={openAs('clickonsettings', 'Settings')}
      />
    </TrivonaView>
  );
}
