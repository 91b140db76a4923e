import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { type PictureSource, Responsive, TrivonaImage, type TrivonaImageProps } from '../../ui';
import { IMAGES } from '../../ui/assets';

const { rw } = Responsive;

const styles = StyleSheet.create({
  picture: { width: rw(100), height: rw(100), borderRadius: rw(50), alignSelf: 'center' },
});

export interface RoundedImageProps {
  source?: PictureSource;
  imageStyle?: StyleProp<ImageStyle>;
  resizeMode?: TrivonaImageProps['resizeMode'];
}

export const RoundedImage = ({ source, imageStyle, resizeMode = 'contain' }: RoundedImageProps) => (
  <TrivonaImage
    source={source}
    defaultSource={IMAGES.defaultProfile as number}
    resizeMode={resizeMode}
    style={[styles.picture, imageStyle] as TrivonaImageProps['style']}
  />
);
