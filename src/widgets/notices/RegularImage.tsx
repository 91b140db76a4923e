import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import {
  type AnyPicture,
  AppColors,
  ImageWithCaching,
  letters,
  Responsive,
  TrivonaText,
  TrivonaView,
} from '../../ui';

const { rf, rw } = Responsive;

const styles = StyleSheet.create({
  root: { alignItems: 'center' },
  picture: { width: rw(48), height: rw(48) },
  sign: { fontSize: rf(27), lineHeight: rw(48), textAlign: 'center' },
  caption: { ...letters('Regular', 13, AppColors.dimGray), textAlign: 'center' },
  active: { color: AppColors.semiBlack },
});

export interface RegularImageProps {
  /** A text without "/" isn't an address: the service also sends single emojis, such as "🎉". */
  source?: AnyPicture;
  text?: string;
  active?: boolean;
  /** Replaces the default style of the picture. */
  imgContainer?: StyleProp<ImageStyle>;
  /** Shown instead of the picture. */
  children?: ReactNode;
}

/** A picture with a caption below. */
export const RegularImage = ({ source, text, active, imgContainer, children }: RegularImageProps) => (
  <TrivonaView style={styles.root}>
    {children ??
      (typeof source === 'string' && !source.includes('/') ? (
        <TrivonaText style={[styles.picture, styles.sign]}>{source}</TrivonaText>
      ) : (
        <ImageWithCaching
          withoutCaching
          withoutDefault
          source={source}
          resizeMode="contain"
          style={imgContainer ?? styles.picture}
        />
      ))}
    {Boolean(text) && <TrivonaText style={[styles.caption, active && styles.active]}>{text}</TrivonaText>}
  </TrivonaView>
);
