/*
 * Draws a BMI value as a needle over a wheel, with the pose taken from `poseOf`.
 */
import { StyleSheet } from 'react-native';
import { LeftToRight, TrivonaImage } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { poseOf } from './advice';

/**
 * Needle and logo are positioned absolutely, so they add nothing to the height of the frame.
 */
const styles = StyleSheet.create({
  // `POSES` in `advice.ts` fits these sizes.
  frame: { alignItems: 'center', marginBottom: 10 },
  wheel: { width: 160, height: 82 },
  needle: { position: 'absolute', bottom: -37, width: 66, height: 66 },
  logo: { position: 'absolute', bottom: -10, width: 28, height: 28 },
});

/** The needle points at the class of `value`. */
export function BMIWheel({ value }: { value: number }) {
  // Both shifts stand before the rotation, so they follow the frame's axes, not those of the
  // turned needle. The logo is drawn last and covers the needle where they overlap.
  const { x, y, turn } = poseOf(value);
  const transform = [{ translateX: x }, { translateY: y }, { rotate: turn }];
  return (
    <LeftToRight style={styles.frame}>
      <TrivonaImage source={IMAGES.bmiWheel} style={styles.wheel} />
      <TrivonaImage source={IMAGES.bmiIndicator} style={[styles.needle, { transform }]} />
      <TrivonaImage source={IMAGES.bmiLogo} style={styles.logo} />
    </LeftToRight>
  );
}
