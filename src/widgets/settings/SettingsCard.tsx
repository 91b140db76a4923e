/*
 * Draws a pressable card with a headline, an arrow, a description, a picture and an ornament. The
 * texts take part in the layout, while the picture and the ornament are laid over the card's end
 * side, so the text styles have to keep clear of them.
 */
import { type ReactNode, use } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import {
  COLORS,
  letters,
  type PictureSource,
  Responsive,
  ThemeContext,
  TrivonaImage,
  type TrivonaImageProps,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { FadingButton } from '../../ui/wrappers/FadingButton';

const { rh, rw } = Responsive;
const { alignStart } = typography();

/** How far the picture reaches past the card, which cuts it off. */
const BEYOND = -rw(12);

/**
 * `paddingEnd` keeps the headline off the ornament: that covers 12 to 60 from the end edge (12 +
 * 48), and the headline stops at 72 (16 + 56), all in `rw` units. A wider ornament needs more
 * padding. The description's 58% likewise leaves room for the picture.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: rh(130),
    gap: rh(6),
    padding: rw(16),
    borderWidth: 1,
    borderColor: COLORS.gray.g200,
    borderRadius: rw(12),
    overflow: 'hidden',
    backgroundColor: COLORS.primary.white,
  },
  ornament: { position: 'absolute', top: 0, end: rw(12) },
  headline: { flexDirection: 'row', alignItems: 'center', gap: rw(8), paddingEnd: rw(56) },
  title: { flexShrink: 1, ...letters('Bold', 17, COLORS.text.t900), ...alignStart },
  description: { width: '58%', ...letters('Regular', 13, COLORS.text.t500), ...alignStart },
  picture: { position: 'absolute', bottom: BEYOND, end: BEYOND, width: rw(120), height: rw(125) },
});

export interface SettingsCardProps {
  headline: string;
  description: string;
  image?: PictureSource;
  onPress: () => void;
  /**
   * Applied after the card's own picture style, so it can override the size and the position.
   */
  imageStyle?: StyleProp<ImageStyle>;
  /**
   * Follows the description in the layout, but is drawn last, over the picture and the ornament.
   */
  children?: ReactNode;
}

/** A card for the Ramadan season. */
export function SettingsCard(props: SettingsCardProps) {
  const { common } = use(ThemeContext);
  return (
    <FadingButton style={styles.card} onPress={props.onPress}>
      <TrivonaView style={styles.headline}>
        <TrivonaText style={styles.title}>{props.headline}</TrivonaText>
        <SVG.OptionsArrowSVG width={rw(18)} height={rw(18)} style={common.reverse} />
      </TrivonaView>
      <TrivonaText style={styles.description}>{props.description}</TrivonaText>
      <TrivonaImage
        source={props.image}
        resizeMode="contain"
        style={[styles.picture, props.imageStyle] as TrivonaImageProps['style']}
      />
      <TrivonaView style={styles.ornament}>
        <SVG.RamdanDecorationSmallSVG width={rw(48)} height={rw(38)} />
      </TrivonaView>
      {props.children}
    </FadingButton>
  );
}
