import type { Point } from '../../service/content/drawing/shapes';
import type { Pose } from './kit';

const both = (x: number, y: number): [Point, Point] => [
  [-x, y],
  [x, y],
];
const front = (hands: Pose['hands'], feet: Pose['feet'] = both(11, -5), more: Partial<Pose> = {}): Pose => ({
  view: 'front',
  lean: 0,
  hips: [0, -91.5],
  hands,
  feet,
  elbows: [1, -1],
  ...more,
});
const side = (pose: Omit<Pose, 'view'>): Pose => ({ view: 'side', elbows: [1, 1], knees: [-1, -1], ...pose });

export const poses = {
  stand: front(both(27, -86)),
  handsOnHips: front(both(19, -100), both(14, -5)),
  cheer: front(both(34, -192), both(15, -5)),
  wave: front(
    [
      [-26, -88],
      [42, -176],
    ],
    undefined,
    { elbows: [1, 1] },
  ),
  present: front(
    [
      [-19, -100],
      [56, -138],
    ],
    undefined,
    { elbows: [1, 1] },
  ),
  flex: front(both(31, -166), both(15, -5), { elbows: [-1, 1] }),
  hold: front(both(9, -118), both(12, -5)),
  thumb: front(
    [
      [-19, -100],
      [34, -148],
    ],
    undefined,
    { elbows: [1, 1] },
  ),
  dumbbells: front(both(30, -134), both(14, -5), { dumbbells: true, elbows: [-1, 1] }),
  lift: front(both(26, -196), both(17, -5), { dumbbells: true }),
  walk: side({
    hips: [0, -90],
    lean: 3,
    hands: [
      [26, -98],
      [-20, -96],
    ],
    feet: [
      [-24, -9],
      [26, -6],
    ],
  }),
  run: side({
    hips: [0, -90],
    lean: 14,
    hands: [
      [40, -126],
      [-14, -108],
    ],
    feet: [
      [-46, -34],
      [30, -16],
    ],
    elbows: [-1, -1],
  }),
} satisfies Record<string, Pose>;
