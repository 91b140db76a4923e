/*
 * Centres its children in a round frame, whose radius of 16 is half its side of 32; the caller's
 * style comes last, so it can add a colour or override these values.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Responsive, TrivonaView } from '../../../ui';

const { rw } = Responsive;

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rw(32),
    height: rw(32),
    borderRadius: rw(16),
  },
});

export const Circle = ({ style, children }: { style: StyleProp<ViewStyle>; children: ReactNode }) => (
  <TrivonaView style={[styles.circle, style]}>{children}</TrivonaView>
);
