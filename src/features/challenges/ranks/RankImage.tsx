/*
 * Draws a round picture with a numbered badge over its top start corner. The badge is positioned
 * absolutely inside a box of the picture's size, so it takes no room in the layout. Without a URL,
 * `RoundedImage` has only the default challenge image to go by.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { Responsive, TrivonaView } from '../../../ui';
import { IMAGES } from '../../../ui/assets';
import { RoundedImage } from '../../../widgets/basics';
import { Badge, GOLD } from './Badge';

const { rh, rw } = Responsive;

const SIZE = rw(64);

const styles = StyleSheet.create({
  box: { width: SIZE, height: SIZE },
  picture: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
  badge: { position: 'absolute', start: -rw(1), top: -rh(2) },
});

interface RankImageProps {
  /** The URL of the picture. */
  source?: string;
  rank?: number;
  color?: string;
  /**
   * Merged after the default place, so `top` or `start` given here replaces the default, while a
   * side that isn't named keeps it.
   */
  badgePosition?: Pick<ViewStyle, 'top' | 'bottom' | 'start' | 'end'>;
}

/** A picture with the number of a place in a ranking, such as a prize. */
export const RankImage = ({ source, rank = 1, color = GOLD, badgePosition }: RankImageProps) => (
  <TrivonaView style={styles.box}>
    <RoundedImage
      source={source ? { uri: source } : undefined}
      defaultSource={IMAGES.defaultChallenge as number}
      imageStyle={styles.picture}
    />
    <TrivonaView style={[styles.badge, badgePosition]}>
      <Badge num={rank} color={color} />
    </TrivonaView>
  </TrivonaView>
);
