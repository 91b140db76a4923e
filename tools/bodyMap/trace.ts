import type { Point } from '../drawing/shapes';

/** A picture with a number for each pixel; 0 is empty. */
export interface Marks {
  width: number;
  height: number;
  at: Uint16Array;
}

/** All connected areas with this number, each as a list of its pixels' indexes. */
export function pieces({ width, height, at }: Marks, mark: number): number[][] {
  const seen = new Uint8Array(at.length);
  const found: number[][] = [];
  for (let start = 0; start < at.length; start++) {
    if (at[start] !== mark || seen[start]) continue;
    const piece = [start];
    seen[start] = 1;
    for (let i = 0; i < piece.length; i++) {
      const dot = piece[i];
      const x = dot % width;
      const beside = [
        x > 0 ? dot - 1 : -1,
        x < width - 1 ? dot + 1 : -1,
        dot - width,
        dot + width < width * height ? dot + width : -1,
      ];
      for (const next of beside) {
        if (next < 0 || seen[next] || at[next] !== mark) continue;
        seen[next] = 1;
        piece.push(next);
      }
    }
    found.push(piece);
  }
  return found;
}

const WAYS = [
  [1, 0],
  [0, 1],
  [-1, 0],
  [0, -1],
] as const;

/** The outline of an area along the edges of its pixels, with the area always on the right. */
export function around(piece: readonly number[], width: number): Point[] {
  const dots = new Set(piece);
  const has = (x: number, y: number) => x >= 0 && x < width && dots.has(y * width + x);
  const first = piece.reduce((a, b) => Math.min(a, b));
  const start: Point = [first % width, Math.floor(first / width)];
  const edge: Point[] = [];
  let [x, y] = start;
  let way = 0;
  do {
    edge.push([x, y]);
    x += WAYS[way][0];
    y += WAYS[way][1];
    // Whether the two pixels ahead, left and right of this corner, belong to the area.
    const [left, right] = [
      [has(x, y - 1), has(x, y)],
      [has(x, y), has(x - 1, y)],
      [has(x - 1, y), has(x - 1, y - 1)],
      [has(x - 1, y - 1), has(x, y - 1)],
    ][way];
    if (!right) way = (way + 1) % 4;
    else if (left) way = (way + 3) % 4;
  } while (x !== start[0] || y !== start[1]);
  return edge;
}
