import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { COLORS, TrivonaImage, type TrivonaImageProps, TrivonaView } from '../../ui';
import { SVG } from '../../ui/assets/SVG';

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: COLORS.orange.o50,
  },
});

interface CoverPictureProps extends Pick<TrivonaImageProps, 'source' | 'resizeMode'> {
  style?: StyleProp<ViewStyle>;
}

/** The picture of a day, with an icon until it is loaded. */
export const CoverPicture = ({ style, ...picture }: CoverPictureProps) => (
  <TrivonaView style={[styles.frame, style]}>
    <SVG.WorkoutSVG width={28} height={28} fill={COLORS.orange.o200} />
    <TrivonaImage {...picture} style={StyleSheet.absoluteFill} />
  </TrivonaView>
);
