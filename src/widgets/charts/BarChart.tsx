import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { windowSize } from '../../platform/window';
import { TrivonaView } from '../../ui';
import { barPath, heightAt, middleOf } from './geometry';
import { areaOf, Plot } from './Plot';
import { inWords, type Series } from './Series';
import { levelsOf, numbersOf, shareOf } from './scale';
import { barChartLook } from './sizing';

const WIDTH = windowSize().width - 50;
const CORNER = 2;

const styles = StyleSheet.create({ box: { alignSelf: 'center', backgroundColor: '#f3f3f3' } });

export interface BarChartProps {
  data: Series;
  /** "#" and six hexadecimal digits. */
  themeColor: string;
  chartWidth?: number;
  /** What the values are, for screen readers. */
  label?: string;
}

/** One bar for each period, from zero; the value axis has no numbers. */
export const BarChart = memo(({ data, themeColor, chartWidth = WIDTH, label }: BarChartProps) => {
  const { labels, datasets } = data;
  const values = numbersOf(datasets[0]?.data);
  const { bar, ...look } = { ...barChartLook(values.length), width: chartWidth };
  const levels = levelsOf(0, Math.max(0, ...values));
  const area = areaOf(look, labels, []);
  const bars = values.map((value, index) => {
    const x = middleOf(area, values.length, index);
    return barPath(x, bar, heightAt(area, shareOf(value, levels)), area.bottom, CORNER);
  });
  return (
    <TrivonaView style={styles.box}>
      <Plot
        {...look}
        area={area}
        count={values.length}
        labels={labels}
        levels={levels.map(() => '')}
        themeColor={themeColor}
        shapes={[{ d: bars.join(''), fill: themeColor }]}
        label={label}
        description={inWords(labels, values)}
      />
    </TrivonaView>
  );
});
