import { type ReactNode, use } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '../../i18n';
import { AppColors, Responsive, ThemeContext, TrivonaView } from '../../ui';
import { GaugeArc } from './GaugeArc';

const WIDTH = Responsive.rw(170);

const styles = StyleSheet.create({
  root: { alignItems: 'center' },
  middle: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});

export interface CircularGaugeProps {
  /** From 0 to 100; more shows a full arc. */
  progress: number;
  /** What it measures, for screen readers. */
  label?: string;
  color?: string;
  width?: number;
  stroke?: number;
  style?: StyleProp<ViewStyle>;
  /** Not shown. When it changes, the gauge fills again from empty. */
  value?: unknown;
  children?: ReactNode;
}

/** An arc open at the bottom, with room in its middle. It fills in reading direction. */
export function CircularGauge(props: CircularGaugeProps) {
  const { color = AppColors.pumpkinOrange, width = WIDTH, stroke = 8, style, value } = props;
  const progress = Math.min(Math.max(props.progress || 0, 0), 100);
  const { reverse } = use(ThemeContext).common;
  return (
    <TrivonaView
      accessibilityRole="progressbar"
      accessibilityLabel={props.label || translate('screen.progress')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(progress)}
      style={[styles.root, { width }, style]}
    >
      <TrivonaView style={[{ width }, reverse]}>
        <GaugeArc progress={progress} value={value} width={width} stroke={stroke} color={color} />
      </TrivonaView>
      <TrivonaView style={styles.middle}>{props.children}</TrivonaView>
    </TrivonaView>
  );
}
