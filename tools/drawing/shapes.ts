export type Point = readonly [x: number, y: number];

export const round = (value: number, places = 2) => Number(value.toFixed(places));
const at = (x: number, y: number) => `${round(x)} ${round(y)}`;

/** A closed outline with softened corners. */
export function rounded(points: readonly Point[], radius: number): string {
  const steps = points.map((corner, i) => {
    const before = points[(i + points.length - 1) % points.length];
    const after = points[(i + 1) % points.length];
    const towards = ([x, y]: Point): Point => {
      const length = Math.hypot(x - corner[0], y - corner[1]);
      const share = Math.min(radius, length / 2) / length;
      return [corner[0] + (x - corner[0]) * share, corner[1] + (y - corner[1]) * share];
    };
    const [start, end] = [towards(before), towards(after)];
    return `${i ? 'L' : 'M'}${at(...start)}Q${at(...corner)} ${at(...end)}`;
  });
  return `${steps.join('')}Z`;
}

export const disc = (x: number, y: number, radius: number) =>
  `M${at(x - radius, y)}a${round(radius)} ${round(radius)} 0 1 0 ${round(radius * 2)} 0a${round(radius)} ${round(radius)} 0 1 0 ${round(-radius * 2)} 0Z`;

export const box = (x: number, y: number, width: number, height: number, radius = 0) =>
  radius
    ? rounded(
        [
          [x, y],
          [x + width, y],
          [x + width, y + height],
          [x, y + height],
        ],
        radius,
      )
    : `M${at(x, y)}h${round(width)}v${round(height)}h${round(-width)}Z`;

/** A star, or with little difference between the radii a rosette. */
export function star(x: number, y: number, points: number, outer: number, inner: number, turn = 0): string {
  const corners = Array.from({ length: points * 2 }, (_, i) => {
    const angle = (Math.PI * i) / points - Math.PI / 2 + turn;
    const radius = i % 2 ? inner : outer;
    return at(x + radius * Math.cos(angle), y + radius * Math.sin(angle));
  });
  return `M${corners.join('L')}Z`;
}

/** An edge of even waves, as on medals and seals. */
export function rosette(x: number, y: number, waves: number, outer: number, inner: number): string {
  const point = (i: number, radius: number) => {
    const angle = (Math.PI * i) / waves;
    return at(x + radius * Math.cos(angle), y + radius * Math.sin(angle));
  };
  const arcs = Array.from(
    { length: waves },
    (_, i) => `Q${point(i * 2 + 1, outer)} ${point(i * 2 + 2, inner)}`,
  );
  return `M${point(0, inner)}${arcs.join('')}Z`;
}

/** Open to the upper right. */
export function crescent(x: number, y: number, radius: number): string {
  const horn = (angle: number) => at(x + radius * Math.cos(angle), y + radius * Math.sin(angle));
  const [top, side] = [horn(-1.65), horn(0.1)];
  const inner = round(radius * 0.8);
  return `M${top}A${round(radius)} ${round(radius)} 0 1 0 ${side}A${inner} ${inner} 0 1 1 ${top}Z`;
}
