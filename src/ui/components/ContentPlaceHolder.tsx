import { useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, zIndex: 10, opacity: 0.2, backgroundColor: 'white' },
});

interface ContentPlaceHolderProps {
  width: number;
  height: number;
  /** The position of the band, animated by the caller. */
  translateX: Animated.Value;
}

/** The light band that sweeps across what is still loading. */
export function ContentPlaceHolder({ width, height, translateX }: ContentPlaceHolderProps) {
  useEffect(() => () => translateX.stopAnimation(), [translateX]);
  return <Animated.View style={[styles.band, { width, height, transform: [{ translateX }] }]} />;
}
