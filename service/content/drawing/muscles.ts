import type { Gender } from './figure';
import { palette } from './palette';
import { limb, type Point, picture } from './shapes';

type Spot = readonly [x: number, y: number, rx: number, ry: number, turn?: number];

/** On the right half of the body; the other half mirrors it. Words of the muscle's name lead to its place. */
const SPOTS: readonly (readonly [name: RegExp, isBack: boolean, spots: readonly Spot[]])[] = [
  [/trapezius/, true, [[8, -146, 9, 12, -20]]],
  [/neck/, false, [[3, -156, 4, 6]]],
  [/posterior deltoid|rotator/, true, [[20, -142, 8, 6]]],
  [/shoulder/, false, [[23, -141, 8, 8]]],
  [/chest/, false, [[9, -132, 10, 8]]],
  [/triceps/, true, [[29, -124, 4.5, 12, -14]]],
  [/biceps/, false, [[29, -124, 4.5, 12, -14]]],
  [/forearm|arms?$/, false, [[36, -98, 4, 12, -12]]],
  [/abs|core/, false, [[5, -112, 5, 14]]],
  [/oblique/, false, [[13, -112, 4, 13]]],
  [/lower back/, true, [[6, -106, 7, 10]]],
  [/back/, true, [[10, -126, 9, 16, 12]]],
  [/glute/, true, [[9, -88, 9, 9]]],
  [/adductor/, false, [[5, -70, 4, 14]]],
  [/hamstring/, true, [[11, -60, 7, 19]]],
  [/quadriceps|legs?$/, false, [[12, -62, 7, 20]]],
  [/calves|calf/, true, [[12, -28, 6, 14]]],
  [
    /full body|cardio/,
    false,
    [
      [12, -62, 7, 20],
      [9, -132, 10, 8],
      [29, -124, 4.5, 12, -14],
      [5, -112, 5, 14],
    ],
  ],
];

const body = (gender: Gender) => {
  const wide = gender === 'male' ? 21 : 17;
  const half = (sign: 1 | -1) => {
    const p = (x: number, y: number): Point => [sign * x, y];
    const fill = '#d5dae3';
    return (
      limb(p(wide + 2, -142), 8.5, p(wide + 9, -114), 6.5, fill) +
      limb(p(wide + 9, -114), 6.5, p(wide + 17, -84), 4, fill) +
      limb(p(9, -86), 13, p(11, -48), 9, fill) +
      limb(p(11, -48), 8.5, p(12, -8), 5, fill) +
      limb(p(12, -6), 5, p(17, -3), 4, fill) +
      limb(p(wide - 9, -138), 12, p(8, -92), gender === 'male' ? 10 : 12, fill) +
      limb(p(4, -134), 12, p(5, -92), 12, fill)
    );
  };
  return `${half(1)}${half(-1)}${limb([0, -146], 7, [0, -164], 6, '#d5dae3')}<ellipse cx="0" cy="-176" rx="12" ry="14" fill="#d5dae3"/>`;
};

/** The body with one muscle group in colour; nothing for a name that isn't one. */
export function drawMuscle(name: string, gender: Gender): string | undefined {
  const found = SPOTS.find(([words]) => words.test(name.toLowerCase()));
  if (!found) return undefined;
  const [, isBack, spots] = found;
  const marks = spots
    .flatMap(([x, y, rx, ry, turn = 0]) =>
      [1, -1].map(
        (sign) =>
          `<ellipse transform="translate(${sign * x} ${y}) rotate(${sign * turn})" rx="${rx}" ry="${ry}" fill="${palette.orange}"/>`,
      ),
    )
    .join('');
  const spine = isBack ? '<path d="M0 -150V-96" stroke="#b9c0cc" stroke-width="1.5"/>' : '';
  return picture(
    400,
    400,
    `<g transform="translate(200 392) scale(1.98)">${body(gender)}${marks}${spine}</g>`,
  );
}
