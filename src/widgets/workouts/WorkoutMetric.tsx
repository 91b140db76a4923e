/*
 * Draws a short text in a row, with a picture, an icon or both before it.
 */
import { StyleSheet } from 'react-native';
import {
  type AnyPicture,
  AppColors,
  COLORS,
  ImageWithCaching,
  letters,
  Responsive,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import type { IconComponent } from '../../ui/assets/icons/Icon';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  picture: { width: rw(20), height: rw(20) },
  text: letters('Bold', 13, COLORS.text.t900),
});

interface WorkoutMetricProps {
  text: string;
  /**
   * May be given together with `Img`: the picture then comes first, the icon second and the text
   * last.
   */
  SVGIcon?: IconComponent;
  /**
   * Left out when it is undefined. Another value, even an empty one, still mounts the image and
   * takes up its room.
   */
  Img?: AnyPicture;
}

export const WorkoutMetric = ({ text, SVGIcon, Img }: WorkoutMetricProps) => (
  <TrivonaView style={styles.row}>
    {Img !== undefined && (
      <ImageWithCaching withoutDefault source={Img} resizeMode="contain" style={styles.picture} />
    )}
    {SVGIcon && <SVGIcon width={rw(18)} height={rh(20)} fill={AppColors.pumpkinOrange} />}
    <TrivonaText style={styles.text}>{text}</TrivonaText>
  </TrivonaView>
);
