/*
 * Draws a centred row with an optional picture and an optional bold text, each left out when its
 * info is missing. A style given with either one comes after the default, so it wins where both
 * set the same property.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { rh, rw } from '../Responsive';
import { TrivonaView } from '../wrappers/plain';
import { type PictureSource, TrivonaImage, type TrivonaImageProps } from '../wrappers/TrivonaImage';
import { TrivonaText } from '../wrappers/TrivonaText';
import { letters } from './letters';

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rw(4),
    paddingVertical: rh(8),
  },
  text: { ...letters('Bold', 14, '#383838'), textAlign: 'center' },
  picture: { width: rw(24), height: rw(24) },
});

/**
 * CardContainer draws the title only if at least one of these is set. With neither, Title would
 * still take up the vertical padding of an empty row.
 */
export interface TitleProps {
  titleInfo?: { text: string; style?: StyleProp<TextStyle> };
  iconBesideTitleInfo?: { src: PictureSource; style?: TrivonaImageProps['style'] };
}

/** The title row of a card: a picture, then the text. */
export const Title = memo(({ titleInfo, iconBesideTitleInfo }: TitleProps) => (
  <TrivonaView style={styles.row}>
    {iconBesideTitleInfo && (
      <TrivonaImage
        source={iconBesideTitleInfo.src}
        resizeMode="contain"
        style={[styles.picture, iconBesideTitleInfo.style]}
      />
    )}
    {titleInfo && <TrivonaText style={[styles.text, titleInfo.style]}>{`${titleInfo.text} `}</TrivonaText>}
  </TrivonaView>
));
