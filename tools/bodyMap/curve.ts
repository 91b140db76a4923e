import { type Point, round } from '../drawing/shapes';

const add = (a: Point, b: Point, share = 1): Point => [a[0] + b[0] * share, a[1] + b[1] * share];
const less = (a: Point, b: Point) => add(a, b, -1);
const dot = (a: Point, b: Point) => a[0] * b[0] + a[1] * b[1];
const unit = (a: Point): Point => {
  const length = Math.hypot(...a) || 1;
  return [a[0] / length, a[1] / length];
};

/**
 * Rounds the corners of a closed line by averaging neighbouring points. `reach` is the standard deviation of their
 * weights, in points.
 */
export function smooth(line: readonly Point[], reach: number): Point[] {
  const wide = Math.ceil(reach * 2.5);
  const weights = Array.from({ length: wide * 2 + 1 }, (_, i) => Math.exp(-(((i - wide) / reach) ** 2) / 2));
  const whole = weights.reduce((a, b) => a + b);
  return line.map((_, i) =>
    weights.reduce<Point>(
      (sum, weight, k) => add(sum, line[(i + k - wide + line.length * wide) % line.length], weight / whole),
      [0, 0],
    ),
  );
}

type Curve = [Point, Point, Point, Point];

function on([a, b, c, d]: Curve, t: number): Point {
  const s = 1 - t;
  const sum = add(add([0, 0], a, s ** 3), b, 3 * s * s * t);
  return add(add(sum, c, 3 * s * t * t), d, t ** 3);
}

/**
 * The curve with the given directions at its ends that comes closest to the points, by least squares. `places` tells
 * where on the curve each point belongs, from 0 to 1.
 */
function closest(points: readonly Point[], places: readonly number[], start: Point, end: Point): Curve {
  const [first, last] = [points[0], points[points.length - 1]];
  let [aa, ab, bb, ax, bx] = [0, 0, 0, 0, 0];
  points.forEach((point, i) => {
    const t = places[i];
    const a = add([0, 0], start, 3 * (1 - t) ** 2 * t);
    const b = add([0, 0], end, 3 * (1 - t) * t * t);
    const rest = less(point, on([first, first, last, last], t));
    aa += dot(a, a);
    ab += dot(a, b);
    bb += dot(b, b);
    ax += dot(a, rest);
    bx += dot(b, rest);
  });
  const size = aa * bb - ab * ab;
  const third = Math.hypot(...less(last, first)) / 3;
  const reach = (value: number) => (value > third / 10 && value < third * 6 ? value : third);
  const [a, b] = size ? [(ax * bb - bx * ab) / size, (aa * bx - ab * ax) / size] : [third, third];
  return [first, add(first, start, reach(a)), add(last, end, reach(b)), last];
}

/** Moves `t`, a place on the curve, closer to where the curve is nearest to the point. */
function nearer(curve: Curve, point: Point, t: number): number {
  const step = 1e-4;
  const way = add([0, 0], less(on(curve, t + step), on(curve, t - step)), 1 / (2 * step));
  const moved = t + dot(less(point, on(curve, t)), way) / (dot(way, way) || 1);
  return Math.min(Math.max(moved, 0), 1);
}

/** Curves along the points, no farther from them than `off`: more than one only where it is needed. */
function along(points: readonly Point[], start: Point, end: Point, off: number): Curve[] {
  const lengths = [0];
  for (let i = 1; i < points.length; i++)
    lengths.push(lengths[i - 1] + Math.hypot(...less(points[i], points[i - 1])));
  let places = lengths.map((length) => length / lengths[lengths.length - 1]);
  let curve = closest(points, places, start, end);
  for (let round = 0; round < 6; round++) {
    places = places.map((place, i) => nearer(curve, points[i], place));
    curve = closest(points, places, start, end);
  }
  const misses = points.map((point, i) => Math.hypot(...less(point, on(curve, places[i]))));
  const worst = misses.indexOf(Math.max(...misses));
  if (misses[worst] <= off || points.length < 5) return [curve];
  const middle = Math.min(Math.max(worst, 2), points.length - 3);
  const way = unit(less(points[middle + 1], points[middle - 1]));
  return [
    ...along(points.slice(0, middle + 1), start, add([0, 0], way, -1), off),
    ...along(points.slice(middle), way, end, off),
  ];
}

/** A closed outline of curves through a closed line, no farther from it than `off`. */
export function outline(line: readonly Point[], off: number): Curve[] {
  const way = unit(less(line[1], line[line.length - 1]));
  return along([...line, line[0]], way, add([0, 0], way, -1), off);
}

const text = (points: readonly Point[]) => points.map(([x, y]) => `${round(x, 1)} ${round(y, 1)}`).join(' ');

export const pathOf = (curves: readonly Curve[]) =>
  `M${text([curves[0][0]])}${curves.map((curve) => `C${text(curve.slice(1))}`).join('')}Z`;

export const mirrored = (curves: readonly Curve[], middle: number) =>
  curves.map((curve) => curve.map(([x, y]): Point => [2 * middle - x, y]) as Curve);
