/*
 * Draws the first data set as dots joined by a line, inside the grid and axes of Plot. The values
 * set the levels, the levels' texts set the area left for drawing, and the area turns each value
 * into a point. Dots, line and value texts all use these same points, so they stay aligned.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { roundIfNeeded } from '../../helpers/numbers';
import { withUnit } from '../../helpers/withUnit';
import { useWindowSize } from '../../platform/window';
import { dotPath, heightAt, linePath, middleOf, withRoom } from './geometry';
import { areaOf, Plot } from './Plot';
import type { Series } from './Series';
import { inWords } from './Series';
import { lineLevels, numbersOf, shareOf } from './scale';
import { lineChartLook } from './sizing';
import { VALUE_HEIGHT, Values, widthOfValues } from './Values';

const MARGIN = 12;
const RADIUS = 4;

export interface LineChartProps {
  data: Series;
  /** "#" and six hexadecimal digits. */
  themeColor: string;
  /** If given, each value is shown above its dot, with this unit. */
  unit?: string;
  /** What the values are, for screen readers. */
  label?: string;
  /**
   * By default the window's width less MARGIN, which follows the window when its size changes.
   */
  chartWidth?: number;
  chartStyle?: StyleProp<ViewStyle>;
}

/** One line of values; the latest one has the filled dot. */
export const LineChart = memo((props: LineChartProps) => {
  const { themeColor, unit, label, chartStyle } = props;
  const { labels, datasets } = props.data;
  const windowWidth = useWindowSize().width;
  const values = numbersOf(datasets[0]?.data);
  const count = values.length;
  const look = { ...lineChartLook(count), width: props.chartWidth ?? windowWidth - MARGIN };
  // Without values, `Math.min` and `Math.max` would give Infinity and -Infinity, so an empty chart
  // gets its levels from 0 and 0.
  const levels = lineLevels(count ? Math.min(...values) : 0, count ? Math.max(...values) : 0);
  // An empty chart keeps its grid lines, as Plot counts these texts, but has no numbers beside
  // them.
  const levelTexts = levels.map((level) => (count ? level.toFixed(1) : ''));
  // The texts above the dots need more room at the top. Without a unit, `undefined` selects the
  // default of `areaOf`.
  const area = areaOf(look, labels, levelTexts, unit ? 2 * VALUE_HEIGHT : undefined);

  const points = values.map((value, index) => ({
    x: middleOf(area, count, index),
    y: heightAt(area, shareOf(value, levels)),
  }));
  // Counted from the labels but compared with the index of a value, so there must be one label for
  // each value, or the wrong dot is filled, or none.
  const latest = labels.length - 1;
  const dots = points.map((point, index) => ({
    d: dotPath(point, RADIUS),
    fill: index === latest ? themeColor : '#fff',
    stroke: themeColor,
    strokeWidth: 2,
  }));
  // Left out of the shapes if there are fewer than two values, since a single point makes no line.
  const line = { d: linePath(points), fill: 'none', stroke: themeColor, strokeWidth: 2, opacity: 0.5 };

  const texts = unit ? values.map((value) => withUnit(roundIfNeeded(value), unit)) : [];
  // Decided from the dots' positions and the size of the texts. The description for screen readers
  // lists all values regardless, and without rounding.
  const shown = withRoom(points, widthOfValues(texts), VALUE_HEIGHT);
  return (
    <Plot
      {...look}
      area={area}
      count={count}
      labels={labels}
      latest={latest}
      levels={levelTexts}
      themeColor={themeColor}
      shapes={count > 1 ? [line, ...dots] : dots}
      label={label}
      description={inWords(labels, values, unit)}
      style={chartStyle}
    >
      <Values texts={texts} points={points} shown={shown} gap={10} />
    </Plot>
  );
});
