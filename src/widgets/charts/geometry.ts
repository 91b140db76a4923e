/** The part of a chart that holds its values; the labels lie around it. */
export interface Area {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export interface Point {
  x: number;
  y: number;
}

const round = (length: number) => Math.round(length * 10) / 10;
const at = ({ x, y }: Point) => `${round(x)},${round(y)}`;

export const pitchOf = ({ left, right }: Area, count: number): number => (right - left) / Math.max(count, 1);

/** The horizontal middle of the value with this index. */
export const middleOf = (area: Area, count: number, index: number): number =>
  area.left + pitchOf(area, count) * (index + 0.5);

export const heightAt = ({ top, bottom }: Area, share: number): number => bottom - (bottom - top) * share;

export const linePath = (points: Point[]): string => `M${points.map(at).join('L')}`;

export const gridPath = (area: Area, lines: number): string =>
  Array.from({ length: lines }, (_, index) => {
    const y = heightAt(area, index / (lines - 1));
    return linePath([
      { x: area.left, y },
      { x: area.right, y },
    ]);
  }).join('');

export const dotPath = ({ x, y }: Point, radius: number): string =>
  `M${at({ x: x - radius, y })}a${radius},${radius} 0 1,0 ${2 * radius},0a${radius},${radius} 0 1,0 ${-2 * radius},0Z`;

/** A bar with rounded corners around the middle `x`. */
export function barPath(x: number, width: number, top: number, bottom: number, corner: number): string {
  const height = bottom - top;
  if (height <= 0) return '';
  const r = Math.min(corner, width / 2, height / 2);
  const [across, up] = [round(width - 2 * r), round(height - 2 * r)];
  const turn = (dx: number, dy: number) => `a${r},${r} 0 0,1 ${dx},${dy}`;
  const start = at({ x: x - width / 2 + r, y: top });
  return `M${start}h${across}${turn(r, r)}v${up}${turn(-r, r)}h${-across}${turn(-r, -r)}v${-up}${turn(r, -r)}Z`;
}

/** Which points have room for a text of this size. If texts would overlap, the latest one is shown. */
export function withRoom(points: Point[], width: number, height: number): boolean[] {
  const kept: Point[] = [];
  const isFree = (point: Point) =>
    kept.every(({ x, y }) => Math.abs(x - point.x) >= width || Math.abs(y - point.y) >= height);
  const latestFirst = [...points].reverse().map((point) => isFree(point) && kept.push(point) > 0);
  return latestFirst.reverse();
}
