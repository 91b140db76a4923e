import { Responsive } from '../../ui';

export interface ChartLook {
  height: number;
  /** Degrees by which the labels under the chart are turned. */
  rotation: 0 | 90;
  font: number;
}

/** `rf` makes fonts smaller by 2 on Android and in browsers, which is too much for letters this small. */
export const chartFont = (size: number): number => Math.max(Responsive.rf(size), size);

export function lineChartLook(count: number): ChartLook {
  if (count <= 5) return { height: 250, rotation: 0, font: chartFont(9) };
  return { height: 300, rotation: count < 10 ? 0 : 90, font: chartFont(count <= 20 ? 7 : 5) };
}

const FULL_BAR = 32;

function barShare(count: number): number {
  if (count <= 5) return 1;
  if (count <= 10) return 0.6;
  return count <= 20 ? 0.3 : 0.2;
}

function barFont(count: number): number {
  if (count <= 5) return 11;
  return count <= 20 ? 9 : 7;
}

export const barChartLook = (count: number): ChartLook & { bar: number } => ({
  height: Responsive.rh(250),
  rotation: count < 10 ? 0 : 90,
  font: chartFont(barFont(count)),
  bar: FULL_BAR * barShare(count),
});
