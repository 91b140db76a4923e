/*
 * Draws bars made of coloured parts standing on each other, inside the grid and axes of Plot. The
 * highest total sets the levels, and each part runs from the sum of the parts below it to the sum
 * that includes it. The legend isn't drawn: its names only go into the description for screen
 * readers.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { windowSize } from '../../platform/window';
import { barPath, heightAt, middleOf } from './geometry';
import { areaOf, Plot } from './Plot';
import { barLevels, numbersOf, shareOf } from './scale';
import { chartFont } from './sizing';

/**
 * Read once when the module loads, so unlike LineChart the default width doesn't follow later
 * changes of the window.
 */
const WIDTH = windowSize().width;
const HEIGHT = 200;
const BAR = 32;

export interface StackedData {
  labels: string[];
  legend: string[];
  /** For each bar the values of its parts, from the bottom up. */
  data: number[][];
  /** One for each part of a bar. */
  barColors: string[];
}

export interface StackChartProps {
  data: StackedData;
  themeColor: string;
  chartWidth?: number;
  /** What the values are, for screen readers. */
  label?: string;
  chartStyle?: StyleProp<ViewStyle>;
}

/**
 * Zero for an empty list, which puts the bottom of the lowest part on the zero line.
 */
const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

export const StackChart = memo((props: StackChartProps) => {
  const { data, themeColor, chartWidth = WIDTH, label, chartStyle } = props;
  const { labels, legend, barColors } = data;
  const bars = data.data.map(numbersOf);
  // The leading 0 keeps the maximum finite if there are no bars.
  const levels = barLevels(Math.max(0, ...bars.map(sum)));
  const levelTexts = levels.map(String);
  const look = { width: chartWidth, height: HEIGHT, rotation: 0, font: chartFont(13) } as const;
  const area = areaOf(look, labels, levelTexts);
  const heightOf = (values: number[]) => heightAt(area, shareOf(sum(values), levels));
  // One shape for each colour, holding that part of all bars. A part without a colour still counts
  // towards the levels, but isn't drawn.
  const shapes = barColors.map((fill, level) => ({
    fill,
    d: bars
      .map((values, index) => {
        // For the values 3, 2 and 4, the part at level 1 reaches from 3 up to 3 + 2 = 5.
        const [top, bottom] = [heightOf(values.slice(0, level + 1)), heightOf(values.slice(0, level))];
        return barPath(middleOf(area, bars.length, index), BAR, top, bottom, 0);
      })
      .join(''),
  }));
  // The list is put into a template string below, which joins it with commas: "Legs 3,Arms 2".
  const partsOf = (values: number[]) => values.map((value, level) => `${legend[level] ?? ''} ${value}`);
  return (
    <Plot
      {...look}
      area={area}
      count={bars.length}
      labels={labels}
      levels={levelTexts}
      themeColor={themeColor}
      shapes={shapes}
      label={label}
      description={bars.map((values, index) => `${labels[index]}: ${partsOf(values)}`).join('; ')}
      style={chartStyle}
    />
  );
});
