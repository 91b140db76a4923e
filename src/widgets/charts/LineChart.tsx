import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FontFamilies } from '../../i18n';
import { useWindowSize } from '../../platform/window';
import { COLORS, NewResponsive, TrivonaText } from '../../ui';
import { dotPath, heightAt, linePath, middleOf, withRoom } from './geometry';
import { areaOf, Plot } from './Plot';
import type { Series } from './Series';
import { inWords } from './Series';
import { levelsOf, numbersOf, shareOf } from './scale';
import { lineChartLook } from './sizing';

const MARGIN = 12;
const RADIUS = 4;
const VALUE_FONT = NewResponsive.rf(10);
const VALUE_HEIGHT = Math.ceil(VALUE_FONT * 1.6);

const styles = StyleSheet.create({
  value: {
    position: 'absolute',
    textAlign: 'center',
    color: COLORS.text.t400,
    fontFamily: FontFamilies.CairoRegular,
    fontSize: VALUE_FONT,
    lineHeight: VALUE_HEIGHT,
    // The line may run behind it.
    textShadowColor: '#fff',
    textShadowRadius: 3,
  },
});

export interface LineChartProps {
  data: Series;
  /** "#" and six hexadecimal digits. */
  themeColor: string;
  /** With it, each value stands above its dot. */
  unit?: string;
  /** What the values are, for screen readers. */
  label?: string;
  chartStyle?: StyleProp<ViewStyle>;
}

/** One line of values; the latest one has the filled dot. */
export const LineChart = memo(({ data, themeColor, unit, label, chartStyle }: LineChartProps) => {
  const { labels, datasets } = data;
  const values = numbersOf(datasets[0]?.data);
  const count = values.length;
  const look = { ...lineChartLook(count), width: useWindowSize().width - MARGIN };
  const levels = levelsOf(Math.min(...(count ? values : [0])), Math.max(...(count ? values : [0])));
  const levelTexts = levels.map((level) => (count ? level.toFixed(1) : ''));
  const area = areaOf(look, labels, levelTexts, unit ? 2 * VALUE_HEIGHT : undefined);

  const points = values.map((value, index) => ({
    x: middleOf(area, count, index),
    y: heightAt(area, shareOf(value, levels)),
  }));
  const dots = points.map((point, index) => ({
    d: dotPath(point, RADIUS),
    fill: index === labels.length - 1 ? themeColor : '#fff',
    stroke: themeColor,
    strokeWidth: 2,
  }));
  const line = { d: linePath(points), fill: 'none', stroke: themeColor, strokeWidth: 2, opacity: 0.5 };

  const texts = unit ? values.map((value) => `${Math.ceil(value)} ${unit}`) : [];
  const width = Math.max(0, ...texts.map(({ length }) => length * VALUE_FONT * 0.6)) + 4;
  const shown = withRoom(points, width, VALUE_HEIGHT);
  return (
    <Plot
      {...look}
      area={area}
      count={count}
      labels={labels}
      levels={levelTexts}
      themeColor={themeColor}
      shapes={count > 1 ? [line, ...dots] : dots}
      label={label}
      description={inWords(labels, values, unit)}
      style={chartStyle}
    >
      {texts.map(
        (text, index) =>
          shown[index] && (
            <TrivonaText
              // biome-ignore lint/suspicious/noArrayIndexKey: two days may have the same value
              key={index}
              numberOfLines={1}
              style={[
                styles.value,
                { width, left: points[index].x - width / 2, top: points[index].y - 10 - VALUE_HEIGHT },
              ]}
            >
              {text}
            </TrivonaText>
          ),
      )}
    </Plot>
  );
});
