import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { roundIfNeeded } from '../../helpers/numbers';
import { shownNumber } from '../../i18n';
import { windowSize } from '../../platform/window';
import { TrivonaView } from '../../ui';
import { barPath, heightAt, middleOf, pitchOf } from './geometry';
import { areaOf, Plot } from './Plot';
import { inWords, type Series } from './Series';
import { barLevels, numbersOf, shareOf } from './scale';
import { barChartLook } from './sizing';
import { VALUE_HEIGHT, Values, widthOfValues } from './Values';

const WIDTH = windowSize().width - 50;
const CORNER = 2;
/** Between a bar and its value. */
const GAP = 2;

const styles = StyleSheet.create({ box: { alignSelf: 'center', backgroundColor: '#f3f3f3' } });

export interface BarChartProps {
  data: Series;
  /** "#" and six hexadecimal digits. */
  themeColor: string;
  chartWidth?: number;
  /** What the values are, for screen readers. */
  label?: string;
}

/** One bar for each period, from zero. The values stand above the bars, and the axis has no numbers. */
export const BarChart = memo(({ data, themeColor, chartWidth = WIDTH, label }: BarChartProps) => {
  const { labels, datasets } = data;
  const values = numbersOf(datasets[0]?.data);
  const { bar, ...look } = { ...barChartLook(values.length), width: chartWidth };
  const levels = barLevels(Math.max(0, ...values));
  const area = areaOf(look, labels, [], VALUE_HEIGHT + GAP);
  const points = values.map((value, index) => ({
    x: middleOf(area, values.length, index),
    y: heightAt(area, shareOf(value, levels)),
  }));
  const bars = points.map(({ x, y }) => barPath(x, bar, y, area.bottom, CORNER));
  const texts = values.map((value) => (value > 0 ? shownNumber(roundIfNeeded(value)) : ''));
  // If wide numbers would overlap the bars beside them, only the highest bar gets one.
  const hasRoom = widthOfValues(texts) <= pitchOf(area, values.length);
  const highest = values.indexOf(Math.max(...values));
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
      >
        <Values
          texts={texts}
          points={points}
          shown={values.map((_, index) => hasRoom || index === highest)}
          gap={GAP}
        />
      </Plot>
    </TrivonaView>
  );
});
