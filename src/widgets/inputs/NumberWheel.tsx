import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { AppColors, letters, Responsive, TrivonaText, TrivonaView, Wheel } from '../../ui';

const { rh, rw } = Responsive;
const ROW = rh(60);

const styles = StyleSheet.create({
  root: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  band: {
    position: 'absolute',
    start: 0,
    end: 0,
    top: ROW,
    height: ROW,
    borderRadius: rw(12),
    backgroundColor: AppColors.gray_5,
  },
  // Wide, so that it is easy to swipe.
  wheel: { width: '46%' },
  // As wide on both sides, so that the numbers are in the middle.
  side: { width: '27%' },
  number: letters('Bold', 30, AppColors.semiBlack),
  unit: { ...letters('SemiBold', 18, AppColors.dimGray), textAlign: 'left' },
});

interface NumberWheelProps {
  min: number;
  max: number;
  value: number;
  unit: string;
  /** What the number is, for screen readers; without it they say the unit. */
  label?: string;
  onChange: (value: number) => void;
}

export function NumberWheel({ min, max, value, unit, label, onChange }: NumberWheelProps) {
  const labels = useMemo(
    () => Array.from({ length: max - min + 1 }, (_, row) => String(min + row)),
    [min, max],
  );
  return (
    <TrivonaView style={styles.root}>
      <TrivonaView style={styles.band} />
      <TrivonaView style={styles.side} />
      <TrivonaView style={styles.wheel}>
        <Wheel
          labels={labels}
          index={value - min}
          label={label || unit}
          unit={unit}
          color={AppColors.semiBlack}
          rowHeight={ROW}
          rowsBeside={1}
          textStyle={styles.number}
          onChoose={(row) => onChange(min + row)}
        />
      </TrivonaView>
      <TrivonaText style={[styles.side, styles.unit]}>{unit}</TrivonaText>
    </TrivonaView>
  );
}
