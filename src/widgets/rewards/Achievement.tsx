/*
 * Shows a badge as a picture with its title, both laid out by `RegularImage`. A badge without an
 * icon gets a drawn celebration picture of the same size instead.
 */
import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { cutTitle } from '../../helpers/badges';
import { Responsive, TrivonaView } from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { RegularImage } from '../notices/RegularImage';

const { rw } = Responsive;

const styles = StyleSheet.create({
  root: { alignItems: 'center' },
  small: { width: rw(48), height: rw(48) },
  large: { width: rw(100), height: rw(100) },
  grey: { opacity: 0.3 },
});

export interface AchievementProps {
  achievement?: {
    /** The badge's title. */
    text?: string;
    /** A path on the content host. */
    icon?: string;
    /** Whether the user has earned the badge. */
    active?: boolean;
  };
  /** If false, a long title is cut and the picture is small. */
  fullname?: boolean;
  /**
   * Replaces the preset size instead of adding to it, so it has to bring its own width and height.
   */
  imgStyle?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export function Achievement({
  achievement = {},
  fullname = true,
  imgStyle,
  containerStyle,
}: AchievementProps) {
  // Only an explicit false greys the drawn picture; a badge with `active` left out keeps full
  // opacity.
  const { text = '', icon, active } = achievement;
  // One box for both kinds of picture: `imgStyle` if given, else 100 scaled units, or 48 when
  // `fullname` is false.
  const box = imgStyle ?? (fullname ? styles.large : styles.small);
  return (
    <TrivonaView style={[styles.root, containerStyle]}>
      <RegularImage source={icon} text={fullname ? text : cutTitle(text)} active={active} imgContainer={box}>
        {icon ? undefined : (
          <TrivonaView style={[box as ViewStyle, active === false && styles.grey]}>
            <SVG.AchievementCelebrationSVG width="100%" height="100%" />
          </TrivonaView>
        )}
      </RegularImage>
    </TrivonaView>
  );
}
