/*
 * Sweeps a narrow band across a grey block again and again, from just outside one edge to just
 * outside the other, where `overflow: 'hidden'` cuts it off.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { LeftToRight, type LeftToRightProps } from '../LeftToRight';
import { loading } from '../windows/animations';
import { ContentPlaceHolder } from './ContentPlaceHolder';

const SWEEP_MS = 1000;

const styles = StyleSheet.create({ block: { overflow: 'hidden', backgroundColor: '#eee' } });

interface TextPlaceHolderProps {
  width: number;
  height: number;
  style?: LeftToRightProps['style'];
}

/** A grey block that stands in for a text while it loads. */
export function TextPlaceHolder({ width, height, style }: TextPlaceHolderProps) {
  const band = width / 4;
  // Fixed at the first render: a width of 200 gives a band of 50 that moves from -50 to 200. A
  // later `width` resizes block and band but not the path.
  const [{ translateX, start, end }] = useState(() => ({
    translateX: new Animated.Value(-band),
    start: -band,
    end: width,
  }));
  useEffect(() => loading(translateX, start, end, SWEEP_MS), [translateX, start, end]);
  return (
    <LeftToRight style={[styles.block, { width, height }, style]}>
      <ContentPlaceHolder width={band} height={height} translateX={translateX} />
    </LeftToRight>
  );
}
