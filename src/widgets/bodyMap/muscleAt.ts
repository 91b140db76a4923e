import type { BodyMapPath } from './types';

type Point = readonly [x: number, y: number];

export interface Box {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** Caches the value of each shape. */
function remembered<Value>(make: (shape: BodyMapPath) => Value) {
  const made = new WeakMap<BodyMapPath, Value>();
  return (shape: BodyMapPath): Value => {
    const value = made.get(shape) ?? make(shape);
    made.set(shape, value);
    return value;
  };
}

const numbersOf = remembered(({ path }) => (path.match(/-?[\d.]+/g) ?? []).map(Number));

/** The box around an outline. It may be slightly too large, because it includes the control points of the curves. */
export const boxOf = remembered((shape): Box => {
  const [xs, ys] = [0, 1].map((axis) => numbersOf(shape).filter((_, i) => i % 2 === axis));
  const [left, top] = [Math.min(...xs), Math.min(...ys)];
  return { left, top, width: Math.max(...xs) - left, height: Math.max(...ys) - top };
});

/** Points on each curve of an outline. They are close enough to be joined with straight lines. */
const STEPS = 4;

/** The outlines consist of cubic curves only: a start, then three points for each curve. */
export const outlineOf = remembered((shape): Point[] => {
  const numbers = numbersOf(shape);
  const points: Point[] = [];
  for (let i = 0; i + 7 < numbers.length; i += 6) {
    for (let step = 0; step < STEPS; step++) {
      const t = step / STEPS;
      const s = 1 - t;
      const at = (axis: number) =>
        s ** 3 * numbers[i + axis] +
        3 * s * s * t * numbers[i + 2 + axis] +
        3 * s * t * t * numbers[i + 4 + axis] +
        t ** 3 * numbers[i + 6 + axis];
      points.push([at(0), at(1)]);
    }
  }
  return points;
});

const isNear = ({ left, top, width, height }: Box, x: number, y: number, reach: number) =>
  x > left - reach && x < left + width + reach && y > top - reach && y < top + height + reach;

/** How far a point lies outside an outline; 0 inside. */
function distance(points: readonly Point[], [x, y]: Point): number {
  let isInside = false;
  let nearest = Number.POSITIVE_INFINITY;
  points.forEach(([ax, ay], i) => {
    const [bx, by] = points[(i + 1) % points.length];
    if (ay > y !== by > y && x < ax + ((y - ay) / (by - ay)) * (bx - ax)) isInside = !isInside;
    const length = (bx - ax) ** 2 + (by - ay) ** 2;
    const along = length && Math.min(Math.max(((x - ax) * (bx - ax) + (y - ay) * (by - ay)) / length, 0), 1);
    nearest = Math.min(nearest, Math.hypot(ax + along * (bx - ax) - x, ay + along * (by - ay) - y));
  });
  return isInside ? 0 : nearest;
}

/** The muscle under a touch, or else the nearest one within `reach`. */
export function muscleAt(shapes: readonly BodyMapPath[], x: number, y: number, reach: number) {
  let meant: { shape: BodyMapPath; away: number } | undefined;
  for (const shape of shapes) {
    if (shape.muscle_id === null || !isNear(boxOf(shape), x, y, reach)) continue;
    const away = distance(outlineOf(shape), [x, y]);
    if (away <= reach && away < (meant?.away ?? Number.POSITIVE_INFINITY)) meant = { shape, away };
  }
  return meant?.shape;
}
