import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import {
  generateShadow,
  NewResponsive,
  type PictureSource,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { type IconComponent, SVG } from '../../../ui/assets/SVG';
import { letters } from '../../../ui/components/letters';
import { Pressing } from '../../../ui/components/Pressing';

const { rh, rw, scwidth } = Responsive;

/** The keys are names of an icon font, which callers still use. */
const ICONS: Record<string, IconComponent> = {
  facebook: SVG.FacebookIconSVG,
  google: SVG.GoogleIconSVG,
  twitter: SVG.TwitterIconSVG,
  apple: SVG.AppleIconSVG,
  envelope: SVG.EmailIconSVG,
};

const styles = StyleSheet.create({
  button: {
    ...generateShadow(2),
    alignSelf: 'stretch',
    height: rh(64),
    marginTop: rh(16),
    borderRadius: scwidth / 2,
  },
  newer: { height: NewResponsive.rh(64) },
  face: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: rw(8),
    borderRadius: scwidth / 2,
    overflow: 'hidden',
  },
  newerFace: { flexDirection: 'row-reverse', justifyContent: 'center', gap: rw(10) },
  circle: {
    width: rw(48),
    height: rw(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rw(24),
    backgroundColor: 'rgba(255, 255, 255, .2)',
  },
  picture: { width: rw(24), height: rw(24) },
  texts: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  newerTexts: { alignItems: 'center' },
  main: { ...letters('Bold', 16, '#fff'), textAlign: 'center' },
  sub: { ...letters('Regular', 12, 'rgba(255, 255, 255, .5)'), textAlign: 'center' },
});

interface MemberUserSigningButtonProps {
  /** The newer look. */
  new?: boolean;
  onPress?: () => void;
  /** Style of the coloured area, meant for its background colour. */
  style?: StyleProp<ViewStyle>;
  mainText?: string;
  mainTextColor?: string;
  subText?: string;
  /** "facebook", "google" ... */
  iconName?: string;
  iconBundled?: PictureSource;
  iconContainerColor?: string;
  /** Only shown in the newer look. */
  iconSvg?: IconComponent;
}

/** A large button for one way to sign up. */
export const MemberUserSigningButton = memo((props: MemberUserSigningButtonProps) => {
  const { new: isNewer = false, iconSvg: Drawing, iconBundled, mainTextColor, iconContainerColor } = props;
  const [mainText, subText, iconName] = [props.mainText, props.subText, props.iconName].map(
    (text) => text?.trim() ?? '',
  );
  const Named = Object.hasOwn(ICONS, iconName) ? ICONS[iconName] : undefined;
  const icons = (
    <>
      {isNewer && Drawing && <Drawing width={rw(24)} height={rw(24)} />}
      {Named && <Named width={rw(24)} height={rw(24)} fill="#fff" />}
      {iconBundled !== undefined && (
        <TrivonaImage source={iconBundled} resizeMode="contain" style={styles.picture} />
      )}
    </>
  );
  const circleColour = iconContainerColor?.trim();
  return (
    <Pressing style={[styles.button, isNewer && styles.newer]} onPress={() => props.onPress?.()}>
      <TrivonaView style={[props.style, styles.face, isNewer && styles.newerFace]}>
        {isNewer ? (
          icons
        ) : (
          <TrivonaView style={[styles.circle, circleColour ? { backgroundColor: circleColour } : undefined]}>
            {icons}
          </TrivonaView>
        )}
        <TrivonaView style={isNewer ? styles.newerTexts : styles.texts}>
          <TrivonaText
            style={[styles.main, mainTextColor?.trim() ? { color: mainTextColor.trim() } : undefined]}
          >
            {mainText}
          </TrivonaText>
          {Boolean(subText) && <TrivonaText style={styles.sub}>{subText}</TrivonaText>}
        </TrivonaView>
      </TrivonaView>
    </Pressing>
  );
});
