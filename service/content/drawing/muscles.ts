/*
 * Marks a muscle group on a picture of a standing model. The name picks the first matching row of
 * `SPOTS`, which decides between front and back view and gives the ellipses. Model and ellipses
 * share one scaled group, with the feet at (0, 0) and the top of the figure at y -190, so a spot
 * stays on its muscle whatever the scale.
 */
import { palette } from './palette';
import { type Gender, standing } from './people';
import { picture } from './shapes';

type Spot = readonly [x: number, y: number, rx: number, ry: number, turn?: number];

/**
 * Ellipses on the right half of the picture, mirrored to the left. The first pattern that matches the muscle's name
 * counts.
 */
const SPOTS: readonly (readonly [name: RegExp, isBack: boolean, spots: readonly Spot[]])[] = [
  [/trapezius/, true, [[8, -157, 9, 12, 24]]],
  [/neck/, false, [[4, -165, 4, 7]]],
  [/posterior deltoid|rotator/, true, [[21, -151, 8, 8]]],
  [/shoulder/, false, [[22, -151, 8, 9]]],
  [/chest/, false, [[10, -146, 10, 8]]],
  [/triceps/, true, [[28, -136, 5, 13, -15]]],
  [/biceps/, false, [[28, -136, 5, 13, -15]]],
  [/forearm|arms?$/, false, [[37, -107, 4.5, 13, -19]]],
  [/abs|core/, false, [[5, -124, 5, 16]]],
  [/oblique/, false, [[13.5, -122, 4, 14]]],
  [/lower back/, true, [[6, -114, 6, 11]]],
  [/back/, true, [[11, -136, 8, 16, 10]]],
  [/glute/, true, [[9, -95, 9, 9]]],
  [/adductor/, false, [[7, -80, 4, 15, -9]]],
  [/hamstring/, true, [[13, -72, 7, 19, -5]]],
  [/quadriceps|legs?$/, false, [[13, -76, 7.5, 21, -5]]],
  [/calves|calf/, true, [[18, -38, 6, 14, -4]]],
  [
    /full body|cardio/,
    false,
    [
      [13, -76, 7.5, 21, -5],
      [10, -146, 10, 8],
      [28, -136, 5, 13, -15],
      [5, -124, 5, 16],
    ],
  ],
];

const MODELS = { male: 'modelMan', female: 'modelWoman' } as const;

/** The body with one muscle group in colour; undefined if no muscle has this name. */
export function drawMuscle(name: string, gender: Gender): string | undefined {
  // Order decides: "Lower Back" also matches /back/, so the narrower pattern has to stand before
  // it.
  const found = SPOTS.find(([words]) => words.test(name.toLowerCase()));
  if (!found) return undefined;
  const [, isBack, spots] = found;
  // Mirroring flips the turn as well as x: the trapezius spot becomes (8, -157) turned by 24 and
  // (-8, -157) turned by -24.
  const marks = spots
    .flatMap(([x, y, rx, ry, turn = 0]) =>
      [1, -1].map(
        (sign) =>
          `<ellipse transform="translate(${sign * x} ${y}) rotate(${sign * turn})" rx="${rx}" ry="${ry}" fill="url(#mark)"/>`,
      ),
    )
    .join('');
  // 190 units times 1.98 make about 376, so with the feet at 388 the head ends near 12.
  return picture(
    400,
    400,
    `<defs><radialGradient id="mark"><stop offset="0.55" stop-color="${palette.orange}"/><stop offset="1" stop-color="${palette.orange}" stop-opacity="0"/></radialGradient></defs>` +
      `<g transform="translate(200 388) scale(1.98)">${standing(`${MODELS[gender]}-${isBack ? 'back' : 'front'}`, 0, 0, 190)}` +
      `<g opacity="0.88">${marks}</g></g>`,
  );
}
