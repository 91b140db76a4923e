export type Point = readonly [x: number, y: number];

const round = (value: number) => Math.round(value * 100) / 100;
export const at = ([x, y]: Point) => `${round(x)} ${round(y)}`;

export const mix = (a: number, b: number, share: number) => a + (b - a) * share;
export const mixPoints = (a: Point, b: Point, share: number): Point => [
  mix(a[0], b[0], share),
  mix(a[1], b[1], share),
];

/** A limb that grows thinner: the hull of two circles. */
export function limb(from: Point, fromRadius: number, to: Point, toRadius: number, fill: string): string {
  const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
  if (length <= Math.abs(fromRadius - toRadius)) {
    const [[x, y], radius] = fromRadius > toRadius ? [from, fromRadius] : [to, toRadius];
    return `<circle cx="${round(x)}" cy="${round(y)}" r="${radius}" fill="${fill}"/>`;
  }
  const direction = Math.atan2(to[1] - from[1], to[0] - from[0]);
  const tangent = Math.acos((fromRadius - toRadius) / length);
  const edge = ([x, y]: Point, radius: number, side: 1 | -1): Point => [
    x + radius * Math.cos(direction + side * tangent),
    y + radius * Math.sin(direction + side * tangent),
  ];
  const arc = (radius: number, isLarge: boolean, end: Point) =>
    `A${radius} ${radius} 0 ${Number(isLarge)} 0 ${at(end)}`;
  return (
    `<path fill="${fill}" d="M${at(edge(from, fromRadius, 1))}L${at(edge(to, toRadius, 1))}` +
    `${arc(toRadius, tangent > Math.PI / 2, edge(to, toRadius, -1))}L${at(edge(from, fromRadius, -1))}` +
    `${arc(fromRadius, tangent < Math.PI / 2, edge(from, fromRadius, 1))}Z"/>`
  );
}

/** The middle joint of two bones between `from` and `to`; `bend` chooses the side. */
export function joint(from: Point, first: number, to: Point, second: number, bend: 1 | -1): Point {
  const distance = Math.min(Math.hypot(to[0] - from[0], to[1] - from[1]), first + second - 0.01);
  const direction = Math.atan2(to[1] - from[1], to[0] - from[0]);
  const cosine = (first ** 2 + distance ** 2 - second ** 2) / (2 * first * distance);
  const angle = direction + bend * Math.acos(Math.max(-1, Math.min(1, cosine)));
  return [from[0] + first * Math.cos(angle), from[1] + first * Math.sin(angle)];
}

export const gradient = (id: string, colours: readonly string[], direction = 'x1="0" y1="0" x2="0" y2="1"') =>
  `<linearGradient id="${id}" ${direction}>${colours
    .map(
      (colour, i) => `<stop offset="${round(i / Math.max(1, colours.length - 1))}" stop-color="${colour}"/>`,
    )
    .join('')}</linearGradient>`;

export const picture = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/** A picture of the project, by its path from the root; the raster puts it in. */
export const photo = (path: string, x: number, y: number, width: number, height: number) =>
  `<image href="file:${path}" x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}"/>`;
