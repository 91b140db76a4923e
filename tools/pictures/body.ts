/*
 * Draws a man's or a woman's body as SVG for any weight between lean and heavy. `body` mixes each
 * half width from a lean and a heavy value, and `silhouette` turns the widths into a smooth,
 * symmetrical torso. Limbs, muscle lines, folds and clothes use the same widths, so they follow
 * the torso when a number changes. The parts are joined from back to front, and their order
 * decides what covers what.
 */
import { brand } from '../drawing/brand';
import { type Gender, stroke } from './kit';

type Side = [halfWidth: number, y: number];
/**
 * Gives `lean` at share 0 and `heavy` at 1: from 20 to 30, a share of 0.25 gives 22.5. Shares
 * aren't clamped.
 */
const mix = (lean: number, heavy: number, share: number) => lean + (heavy - lean) * share;

/** A smooth outline through the points of one side and their mirror image; `middle` is the axis. */
function silhouette(side: Side[], middle: number): string {
  // Goes down the right side and up the left, so that the outline is one closed path. Nine points
  // on a side make 18.
  const points = [
    ...side.map(([w, y]) => [middle + w, y]),
    ...side.map(([w, y]) => [middle - w, y]).reverse(),
  ];
  // Past either end the outermost point is repeated, so the first and last curves have a neighbour
  // to look at.
  const at = (i: number) => points[Math.max(0, Math.min(points.length - 1, i))];
  // Because of the `slice`, `i` is the index of the point where the curve starts, and `[x, y]` is
  // the point after it.
  const curves = points.slice(1).map(([x, y], i) => {
    const [before, from, after] = [at(i - 1), at(i), at(i + 2)];
    const isAcross = i + 1 === side.length;
    if (isAcross) return `L${x} ${y}`;
    // The two sides are joined by a straight line: no curve may look across it.
    const [start, end] = [i === side.length ? from : before, i + 2 === side.length ? [x, y] : after];
    // Turns a Catmull-Rom spline into Bézier curves: each control point lies a sixth of the way
    // between the neighbours of its point. The curve passes through all points without a corner,
    // except where the sides are joined.
    return `C${from[0] + (x - start[0]) / 6} ${from[1] + (y - start[1]) / 6} ${x - (end[0] - from[0]) / 6} ${y - (end[1] - from[1]) / 6} ${x} ${y}`;
  });
  return `M${points[0].join(' ')}${curves.join('')}Z`;
}

const SKIN = '#dca677';
const ARM = '#cf9765';
const DEEP = '#a8693a';

/** A body from neck to thigh, 100 wide and 130 high; `share` 0 is the leanest, 1 the heaviest. */
export function body(gender: Gender, share: number): string {
  const isMan = gender === 'male';
  const m = (lean: number, heavy: number) => mix(lean, heavy, share);
  const shoulder = isMan ? m(29, 33) : m(22.5, 28);
  const chest = isMan ? m(24, 30) : m(18.5, 26);
  // The waist grows most. A lean man's is 17.5 against shoulders of 29; at share 1 both are 33,
  // and the waist is wider than the hip.
  const waist = isMan ? m(17.5, 33) : m(14, 29);
  const hip = isMan ? m(18, 30) : m(21, 33);
  const thigh = isMan ? m(10, 14) : m(11, 15.5);
  const arm = isMan ? m(6.2, 8.2) : m(4.4, 7.6);
  const neck = isMan ? m(7, 9.5) : m(5.2, 7.5);

  const torso = silhouette(
    [
      [neck, -2],
      [neck, 9],
      [shoulder - 5, 17],
      [shoulder, 25],
      [chest, 44],
      [waist, 68],
      [(waist + hip) / 2 + m(0, 2), 80],
      [hip, 93],
      [hip, 104],
    ],
    50,
  );
  const limbs = ([-1, 1] as const)
    .map((side) => {
      const x = (offset: number) => 50 + side * offset;
      // The hands hang beside the widest part, so a heavy belly pushes them outwards. A lean man's
      // are at 29 + 6.2 + 3 = 38.2 from the axis, a heavy man's at 33 + 8.2 + 2 = 43.2.
      const reach = Math.max(shoulder, waist, hip);
      const hand = reach + arm + m(3, 2);
      // `arm` and `thigh` are half widths, so the strokes are twice as wide. The legs run to 170,
      // beyond the height of 130, so that their round ends aren't seen.
      return (
        stroke(
          `M${x(shoulder - arm * 0.7)} 26Q${x(shoulder + 5)} 46 ${x(hand - 1)} 62T${x(hand)} 92`,
          ARM,
          arm * 2,
        ) + stroke(`M${x(hip - thigh)} 104L${x(hip - thigh - 1.5)} 170`, SKIN, thigh * 2)
      );
    })
    .join('');
  const cloth = isMan
    ? `<path fill="${brand.navy}" d="M${50 - hip - 1.5} 92Q50 ${m(97, 101)} ${50 + hip + 1.5} 92L${50 + hip + 2.5} 124H${50 + 2}L50 113L${50 - 2} 124H${50 - hip - 2.5}Z"/>`
    : `<path fill="${brand.navy}" d="M${50 - hip + 0.5} 90Q50 ${m(95, 99)} ${50 + hip - 0.5} 90L${50 + hip + 1.5} 170H52L50 113L48 170H${50 - hip - 1.5}Z"/>` +
      `<path fill="${brand.orange}" d="M${50 - chest - 1} 30Q50 35 ${50 + chest + 1} 30L${50 + chest} 50Q50 ${m(53, 57)} ${50 - chest} 50Z"/>` +
      stroke(
        `M${50 - chest + 5} 32L${50 - neck - 4} 14M${50 + chest - 5} 32L${50 + neck + 4} 14`,
        brand.orange,
        3.4,
      );

  // Muscles show through little fat, folds through much.
  const definition = Math.max(0, 1 - share * (isMan ? 1.9 : 2.1));
  // Starts at a share of 0.4 and reaches 1 at the heaviest, so for a short range faint muscles and
  // faint folds show together.
  const fold = Math.max(0, (share - 0.4) / 0.6);
  // Leaves out lines that could hardly be seen, and so keeps empty strokes out of the picture.
  const line = (d: string, opacity: number, width = 1.3) =>
    opacity > 0.02 ? stroke(d, DEEP, width, `stroke-opacity="${(opacity * 0.75).toFixed(2)}"`) : '';
  const abs = [61, 70, 79]
    .map((y) => `M43.500 ${y}Q47 ${y + 1.5} 49.300 ${y}M50.700 ${y}Q53 ${y + 1.5} 56.500 ${y}`)
    .join('');
  const details =
    (isMan
      ? line(
          `M${50 - chest + 4} ${m(41, 43)}Q40 ${m(49, 52)} 49 45M${50 + chest - 4} ${m(41, 43)}Q60 ${m(49, 52)} 51 45`,
          Math.max(0.35, definition),
          1.4,
        )
      : '') +
    line(`M50 ${isMan ? 47 : 56}V86`, definition) +
    line(abs, definition * (isMan ? 1 : 0.6)) +
    line(`M${50 - waist + 4} 80Q44 89 45 93M${50 + waist - 4} 80Q56 89 55 93`, definition * 0.9) +
    line(`M${50 - waist + 5} 85Q50 ${88 + fold * 8} ${50 + waist - 5} 85`, fold, 1.6) +
    line(
      `M${50 - waist + 2} 63Q${50 - waist + 7} 67 ${50 - waist + 12} 65M${50 + waist - 2} 63Q${50 + waist - 7} 67 ${50 + waist - 12} 65`,
      fold * 0.8,
    ) +
    line('M50 81.500V83', 1, 1.8);
  // The torso covers the tops of the arms and legs, and the clothes cover the lower ends of the
  // muscle lines.
  return `${limbs}<path fill="${SKIN}" d="${torso}"/>${details}${cloth}`;
}
