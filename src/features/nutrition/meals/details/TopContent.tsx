/*
 * Lays a picture over the top quarter of its parent, with a shade that fades out downwards. An
 * empty address is passed on as null, like a missing one.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { ImageWithCaching, TrivonaView } from '../../../../ui';

/**
 * Absolute, so it takes no room and the page's content can lie over it.
 */
const styles = StyleSheet.create({
  area: { position: 'absolute', top: 0, start: 0, end: 0, height: '25%' },
  picture: { width: '100%', height: '100%' },
  shade: { height: '75%' },
});

/** The picture of the dish, darkened so that the title on it can be read. */
export const TopContent = memo(({ image }: { image?: string }) => (
  <TrivonaView style={styles.area}>
    <ImageWithCaching background source={image || null} resizeMode="cover" imgStyle={styles.picture}>
      <LinearGradient
        colors={['rgba(0, 0, 0, .65)', 'rgba(0, 0, 0, .4)', 'rgba(0, 0, 0, 0)']}
        style={styles.shade}
      />
    </ImageWithCaching>
  </TrivonaView>
));
