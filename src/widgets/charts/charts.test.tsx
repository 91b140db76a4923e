/*
 * Renders the charts and reads back what they drew: labels through their text and flattened style,
 * shapes through the `d` and `fill` of each SVG path. The helpers recognise dots and bars by how
 * `dotPath` and `barPath` write their strings, so a change to those formats needs a change here.
 * The axis scales and the geometry are called directly and compared with exact results.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Path } from 'react-native-svg';
import { resetStore } from '../../store/testing';
import { BarChart, LineChart, StackChart } from '.';
import { barPath, withRoom } from './geometry';
import { barLevels, lineLevels } from './scale';

// English, with its digits.
beforeEach(() => void resetStore({ appState: { selectedLanguage: 3 } }));

const series = (count: number, value: (index: number) => number = (index) => index + 1) => ({
  labels: Array.from({ length: count }, (_, index) => `day ${index}`),
  datasets: [{ data: Array.from({ length: count }, (_, index) => value(index)) }],
});

const styleOf = (element: { props: { style?: object } }) => StyleSheet.flatten(element.props.style) as never;
const shapes = () => screen.UNSAFE_getAllByType(Path).map(({ props }) => props as { [name: string]: string });
/**
 * `dotPath` writes a radius of 4 as `a4,4`, while `linePath` and `gridPath` use only `M` and `L`,
 * so this text singles out the dots.
 */
const dots = () => shapes().filter(({ d }) => d.includes('a4,4'));

/**
 * Any transform on the label is reported as 90, so the angle itself isn't compared.
 */
const look = () => {
  const { height } = styleOf(screen.getByRole('image')) as { height: number };
  const { fontSize, transform } = styleOf(screen.getByText('day 0')) as {
    fontSize: number;
    transform?: object;
  };
  return [height, transform ? 90 : 0, fontSize];
};

test.each([
  [5, [250, 0, 11]],
  [6, [300, 0, 11]],
  [9, [300, 0, 11]],
  [10, [300, 90, 11]],
  [21, [300, 90, 11]],
])('a line chart of %i values has the height, label rotation and font %j', (count, expected) => {
  render(<LineChart data={series(count)} themeColor="#ff6904" />);
  expect(look()).toEqual(expected);
});

test.each([
  [5, 0, 11, 32],
  [9, 0, 11, 19.2],
  [10, 90, 11, 19.2],
  [11, 90, 11, 9.6],
  [21, 90, 11, 6.4],
])(
  'a bar chart of %i bars turns labels by %i, with font %i and bars %d wide',
  (count, rotation, font, width) => {
    render(<BarChart data={series(count)} themeColor="#ff6904" />);
    // The height is cut off, because for bars it depends on the screen through `Responsive.rh`.
    expect(look().slice(1)).toEqual([rotation, font]);
    const bars = shapes().find(({ fill }) => fill === '#ff6904');
    // The first `h` in a bar's path is its top edge, which is the width less both corners. With
    // corners of 2, a bar of 19.2 has an edge of 15.2, hence the 4 added below.
    const across = Number(bars?.d.match(/h([\d.]+)/)?.[1]);
    expect(across + 4).toBeCloseTo(width);
  },
);

test('the dot of the last label is the filled one', () => {
  // With three values but two labels, the filled dot is the second, not the last one drawn.
  const data = { ...series(3), labels: ['a', 'b'] };
  render(<LineChart data={data} themeColor="#ff6904" />);
  expect(dots().map(({ fill }) => fill)).toEqual(['#fff', '#ff6904', '#fff']);
});

test('values stand above their dots as they are, with the unit', () => {
  const values = [0, 22.5, 72.3];
  render(<LineChart data={series(3, (index) => values[index])} themeColor="#ff6904" unit="kg" />);
  for (const text of ['0 kg', '22.5 kg', '72.3 kg']) expect(screen.getByText(text)).toBeTruthy();
});

test('a series without values draws empty axes, and one with holes nothing but numbers', () => {
  render(<LineChart data={{ labels: [], datasets: [] }} themeColor="#ff6904" />);
  expect(dots()).toEqual([]);
  expect(screen.queryByText(/\d/)).toBeNull();
  render(
    <LineChart data={series(3, (index) => [1, Number.NaN, null as never][index])} themeColor="#ff6904" />,
  );
  expect(dots()).toHaveLength(3);
  // Coordinates are part of the path strings, so a calculation that went wrong would show up in
  // them as text.
  expect(JSON.stringify(shapes())).not.toMatch(/NaN|Infinity/);
});

test('parts of a stacked bar lie on each other', () => {
  const data = { labels: ['a'], legend: ['x', 'y'], data: [[30, 10]], barColors: ['red', 'blue'] };
  render(<StackChart data={data} themeColor="#ff6904" />);
  const [lower, upper] = ['red', 'blue'].map((colour) => shapes().find(({ fill }) => fill === colour)?.d);
  // `top` reads the y where the path starts. `height` reads the first `v`, the straight side,
  // which is the full height only if the corners are 0.
  const [top, height] = [
    (path = '') => Number(path.match(/,([\d.]+)h/)?.[1]),
    (path = '') => Number(path.match(/v([\d.]+)/)?.[1]),
  ];
  // y grows downwards, so the upper part ends where the lower one begins. Paths are rounded to
  // tenths, which is why the comparisons are loose.
  expect(top(upper) + height(upper)).toBeCloseTo(top(lower), 0);
  expect(height(lower) / height(upper)).toBeCloseTo(3, 1);
});

// For 70.1 to 70.3, steps of 0.5 need one part, from 70 to 70.5. The minimum is three, so one of
// the two spare parts goes below: 69.5 to 71.
test.each([
  [0, 0, [0, 0.5, 1, 1.5]],
  [82, 82, [81.5, 82, 82.5, 83]],
  [70.1, 70.3, [69.5, 70, 70.5, 71]],
  [82.4, 84, [82, 82.5, 83, 83.5, 84]],
  [45, 300, [0, 100, 200, 300]],
  [-3, -2.9, [-3.5, -3, -2.5, -2]],
])('the axis of a line from %d to %d has few levels, which add up at a glance', (min, max, levels) => {
  expect(lineLevels(min, max)).toEqual(levels);
});

// For 2.25, four steps of 0.5 reach only 2, so the next step, 0.6, is taken and the axis ends at
// 2.4.
test.each([
  [0, [0, 0.1, 0.2, 0.3, 0.4]],
  [2.25, [0, 0.6, 1.2, 1.8, 2.4]],
  [9500, [0, 2500, 5000, 7500, 10_000]],
])('bars up to %d leave little room above', (max, levels) => {
  expect(barLevels(max)).toEqual(levels);
});

test('the newest value of a line has its day, in bold', () => {
  render(<LineChart data={series(30)} chartWidth={340} themeColor="#ff6904" />);
  const { fontFamily } = styleOf(screen.getByText('day 29'));
  expect(fontFamily).toMatch(/Bold/);
  expect(screen.getAllByText(/^day/).length).toBeLessThan(12);
});

test('a bar without height is not drawn, and texts that would collide give way to later ones', () => {
  expect(barPath(10, 8, 50, 50, 2)).toBe('');
  // Going from the last point back, 30 is kept and 20 is dropped, being only 10 away where 15 is
  // needed. 10 is far enough from 30, and 0 is close to 10 sideways but 100 apart in height.
  const points = [0, 10, 20, 30].map((x) => ({ x, y: x === 10 ? 100 : 0 }));
  expect(withRoom(points, 15, 12)).toEqual([true, true, false, true]);
});
