/*
 * Small layout containers for the challenge blocks: a column, a centred box and a row that shares
 * its width between an aside and the content. They set the alignment and leave colours and sizes
 * to the caller.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { TrivonaView } from '../../../ui';

/**
 * `vertical` aligns its children to the end of the row direction; a caller that wants the start,
 * as `ChallengePrepationLayout` does, has to say so.
 */
const styles = StyleSheet.create({
  vertical: { alignItems: 'flex-end', padding: 2 },
  row: { flexDirection: 'row', alignItems: 'center' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  start: { alignItems: 'flex-start' },
});

interface ContainerProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A column. With a `style` it has no padding of its own. */
export const Vertical = ({ style, children }: ContainerProps) => (
  <TrivonaView style={[styles.vertical, style && { padding: 0 }, style]}>{children}</TrivonaView>
);

/**
 * The caller's style comes last, so it can also override the centring.
 */
export const ImageContainer = ({ style, children }: ContainerProps) => (
  <TrivonaView style={[styles.centred, style]}>{children}</TrivonaView>
);

interface AsideProps {
  /** How they share the width, as flex values. */
  ratio?: { aside: number; content: number };
  asideComponent?: ReactNode;
  children?: ReactNode;
}

/**
 * The aside gets 1 of 4 parts, a quarter of the width, and the content three quarters.
 */
const RATIO = { aside: 1, content: 3 };

export const Aside = ({ ratio = RATIO, asideComponent, children }: AsideProps) => (
  <TrivonaView style={styles.row}>
    <TrivonaView style={[styles.centred, { flex: ratio.aside }]}>{asideComponent}</TrivonaView>
    <TrivonaView style={[styles.start, { flex: ratio.content }]}>{children}</TrivonaView>
  </TrivonaView>
);
