import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { LeftToRight, type LeftToRightProps, loading } from '../../ui';
import { ContentPlaceHolder } from '../../ui/components';

const SWEEP_MS = 1000;

const styles = StyleSheet.create({ area: { overflow: 'hidden' } });

interface SweepProps {
  /** The size of the band of light. */
  width: number;
  height: number;
  /** Where the band starts and ends its run. */
  start: number;
  end: number;
  style?: LeftToRightProps['style'];
}

/** A band of light that runs over what is still loading. */
export function Sweep({ width, height, start, end, style }: SweepProps) {
  const [translateX] = useState(() => new Animated.Value(start));
  useEffect(() => loading(translateX, start, end, SWEEP_MS), [translateX, start, end]);
  return (
    <LeftToRight style={[styles.area, style]}>
      <ContentPlaceHolder width={width} height={height} translateX={translateX} />
    </LeftToRight>
  );
}
