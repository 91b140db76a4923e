/*
 * Chooses between a loaded picture and the built-in one, and places the same `children` over
 * either. `addressOf` first turns an unusable `src` into no address, then `useLoadedPicture` gives
 * a `uri` once the file is there.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Responsive, TrivonaView } from '../../ui';
import { IMAGES } from '../../ui/assets';
import { FastImageBackground } from '../../ui/components';
import { addressOf, useLoadedPicture } from './useLoadedPicture';

const { rh, rw } = Responsive;

/** The size of the built-in placeholder picture. */
export const STAND_IN = { width: rw(80), height: rh(45) };

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { flex: 1, width: '100%' },
  lowerCorners: {
    borderBottomStartRadius: rw(7),
    borderBottomEndRadius: rw(7),
    overflow: 'hidden',
  },
  above: { position: 'absolute', inset: 0 },
});

interface TodayPanelImageProps {
  src?: string | null;
  /** Drawn over the picture. */
  children?: ReactNode;
}

/** Shows the built-in placeholder until the picture is on the phone. */
export function TodayPanelImage({ src, children }: TodayPanelImageProps) {
  const address = addressOf(src);
  // There is no `uri` while loading, after a failure, or for the address "default", so these cases
  // share the placeholder below.
  const uri = useLoadedPicture(address)?.uri;
  if (uri) {
    return (
      <FastImageBackground
        source={{ uri }}
        resizeMode="cover"
        style={[styles.picture, styles.lowerCorners]}
        imageStyle={styles.lowerCorners}
      >
        {children}
      </FastImageBackground>
    );
  }
  // With an address the content covers the whole area, as it will over the picture; without one it
  // is confined to the small placeholder.
  return (
    <TrivonaView style={[styles.area, Boolean(address) && styles.lowerCorners]}>
      <FastImageBackground source={IMAGES.placeHolderImage} style={STAND_IN}>
        {!address && children}
      </FastImageBackground>
      {Boolean(address) && <TrivonaView style={styles.above}>{children}</TrivonaView>}
    </TrivonaView>
  );
}
