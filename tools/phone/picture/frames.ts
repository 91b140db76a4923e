// What every view can have: round corners, borders, transforms.
import { amount } from '../touches';
import type { Area, Box, Edges, Props, Transform } from '../types';
import { BLACK, colour, element } from './svg';

/**
 * Computes the geometry that views share, in coordinates whose origin is the view's own top left
 * corner. Corner radii are worked out first, as four numbers clockwise from the top left, and both
 * the outline and the borders take them in that order. Sides and corners named by start and end
 * are matched to left and right by the reading direction. Transforms become a string that is
 * appended to the view's position.
 */
type Size = Pick<Area, 'width' | 'height'>;

/** A rectangle with its corners' radii, from the top left one clockwise. */
export function outline(x: number, y: number, { width, height }: Size, [a, b, c, d]: number[]) {
  const corner = (radius: number, toX: number, toY: number) => `A${radius} ${radius} 0 0 1 ${toX} ${toY}`;
  const [right, bottom] = [x + width, y + height];
  // The path runs clockwise and starts after the top left corner. A box of 100 by 40 with radii of
  // 8 begins with "M8 0H92A8 8 0 0 1 100 8V32".
  return [
    `M${x + a} ${y}H${right - b}${corner(b, right, y + b)}`,
    `V${bottom - c}${corner(c, right - c, bottom)}`,
    `H${x + d}${corner(d, x, bottom - d)}`,
    `V${y + a}${corner(a, x + a, y)}Z`,
  ].join('');
}

export function cornersOf(props: Props, { width, height }: Size, isRTL: boolean): number[] {
  const [start, end] = isRTL ? ['End', 'Start'] : ['Start', 'End'];
  const corners = [
    ['TopLeft', `Top${start}`],
    ['TopRight', `Top${end}`],
    ['BottomRight', `Bottom${end}`],
    ['BottomLeft', `Bottom${start}`],
  ];
  // Android's gradients get their corners as `borderRadii`, two numbers for each, instead of a style.
  const radii = props.borderRadii as number[] | undefined;
  return corners.map((names, place) => {
    // A corner's own radius wins over borderRadius, and "Left" or "Right" over "Start" or "End". A
    // radius of 0 counts as set. In borderRadii the corner at place 2 reads number 4, the first of
    // its pair.
    const own =
      radii?.[2 * place] ?? names.map((name) => props[`border${name}Radius`]).find((value) => value != null);
    const radius = amount((own ?? props.borderRadius ?? 0) as number | string, width);
    // Limited to half of the shorter side, so that neighbouring arcs can't overlap: a radius of 50
    // in a box 30 high becomes 15.
    return Math.max(0, Math.min(radius, width / 2, height / 2));
  });
}

export function borders({ border, width, height }: Box, props: Props, corners: number[], isRTL: boolean) {
  const [left, top, right, bottom]: Edges = border;
  if (!(left || top || right || bottom)) return '';
  const ink = (side: string) => colour(props[`border${side}Color`] ?? props.borderColor ?? BLACK);
  // A stroke lies half on each side of its path, so the path is moved inwards by half the width.
  // With a border of 2, a box of 100 by 40 gets a path of 98 by 38 from 1, 1, and a radius of 8
  // becomes 7.
  if (left === top && left === right && left === bottom) {
    const inner = corners.map((radius) => Math.max(0, radius - left / 2));
    return element('path', {
      d: outline(left / 2, left / 2, { width: width - left, height: height - left }, inner),
      fill: 'none',
      stroke: ink(''),
      'stroke-width': left,
      'stroke-dasharray': props.borderStyle === 'dashed' ? '4 3' : undefined,
    });
  }
  const bar = (x: number, y: number, wide: number, high: number, side: string) =>
    wide && high ? element('rect', { x, y, width: wide, height: high, fill: ink(side) }) : '';
  // Unequal sides are drawn as straight bars, which ignore the corners. The left bar takes the
  // colour of "End" when reading from right to left.
  return [
    bar(0, 0, width, top, 'Top'),
    bar(0, height - bottom, width, bottom, 'Bottom'),
    bar(0, 0, left, height, isRTL ? 'End' : 'Start'),
    bar(width - right, 0, right, height, isRTL ? 'Start' : 'End'),
  ].join('');
}

const degrees = (value: string | number) =>
  Number.parseFloat(String(value)) * (/rad/.test(String(value)) ? 180 / Math.PI : 1);

export function movement(transforms: Transform[] | null | undefined, { width, height }: Size) {
  const moves: Record<string, (value: string | number) => string> = {
    translateX: (value) => `translate(${amount(value, width)} 0)`,
    translateY: (value) => `translate(0 ${amount(value, height)})`,
    scale: (value) => `scale(${value})`,
    scaleX: (value) => `scale(${value} 1)`,
    scaleY: (value) => `scale(1 ${value})`,
    rotate: (value) => `rotate(${degrees(value)})`,
  };
  // A style that was removed is null.
  const steps = (transforms ?? []).flatMap((one) =>
    Object.entries(one).map(([name, value]) => moves[name]?.(value) ?? ''),
  );
  if (!steps.length) return '';
  // SVG scales and turns around the origin, so the centre is moved there first and back
  // afterwards. With a scale of 2, the top left corner of a box of 100 by 40 lands at -50, -20.
  return `translate(${width / 2} ${height / 2})${steps.join('')}translate(${-width / 2} ${-height / 2})`;
}
