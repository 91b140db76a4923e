import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Responsive, TrivonaView } from '../../ui';
import { IMAGES } from '../../ui/assets';
import { FastImageBackground } from '../../ui/components';
import { loadPicture } from '../../ui/components/loadPicture';

const { rh, rw } = Responsive;

/** The built-in placeholder picture. */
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

/** The server writes "null" for the name of a file that it doesn't have. */
const addressOf = (src?: string | null) => (!src || src.includes('/null') ? '' : src);

/** Stands for a picture that isn't there yet: the placeholder fills its place, and nothing is fetched. */
const NOT_YET = 'default';

/** Where the picture of this address can be drawn from, once it can. */
function useLoadedPicture(address: string): string | undefined {
  const [loaded, setLoaded] = useState<{ address: string; uri?: string }>();
  useEffect(() => {
    let isCurrent = true;
    const show = (uri?: string) => isCurrent && setLoaded({ address, uri });
    if (address && address !== NOT_YET) loadPicture(address).then(show, () => show());
    return () => {
      isCurrent = false;
    };
  }, [address]);
  return loaded?.address === address ? loaded.uri : undefined;
}

interface TodayPanelImageProps {
  src?: string | null;
  /** Drawn over the picture. */
  children?: ReactNode;
}

/** Shows the built-in placeholder until the picture is on the phone. */
export function TodayPanelImage({ src, children }: TodayPanelImageProps) {
  const address = addressOf(src);
  const uri = useLoadedPicture(address);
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
  return (
    <TrivonaView style={[styles.area, Boolean(address) && styles.lowerCorners]}>
      <FastImageBackground source={IMAGES.placeHolderImage} style={STAND_IN}>
        {!address && children}
      </FastImageBackground>
      {Boolean(address) && <TrivonaView style={styles.above}>{children}</TrivonaView>}
    </TrivonaView>
  );
}
