/*
 * Keeps each exercise as a few key poses and works out the figure's pose at any moment between
 * them. Small helpers fill in what poses of one view share, and `poseAt` finds the two
 * neighbouring poses, eases the share between them and blends their points. Upwards is negative y
 * and the floor is near 0, so standing hips lie at about -91. `poseAt` expects a share of the
 * round, not seconds, and does not read `time`.
 */
import type { Pose } from './figure';
import { mix, mixPoints, type Point } from './shapes';

export interface Movement {
  /** The poses that follow each other; the last leads back to the first. */
  poses: readonly Pose[];
  /** Seconds of one round. */
  time: number;
  /** Lying and kneeling exercises are done on a mat. */
  onMat?: boolean;
}

/**
 * Mirrors one point for both hands or feet: both(10, -5) gives [-10, -5] and [10, -5]. The order
 * matters, because `poseAt` blends index 0 with index 0.
 */
const both = (x: number, y: number): [Point, Point] => [
  [-x, y],
  [x, y],
];
/**
 * For a pair seen from the side: same(0, -5, 6) gives [6, -5] and [0, -5]. The offset keeps one
 * limb from exactly covering the other; with `apart` 0 they coincide.
 */
const same = (x: number, y: number, apart = 3): [Point, Point] => [
  [x + apart, y],
  [x, y],
];

/**
 * The spread comes last, so that a pose can replace a default, as stretch does with its lean.
 */
const front = (pose: Omit<Pose, 'view' | 'lean' | 'elbows'> & Partial<Pose>): Pose => ({
  view: 'front',
  lean: 0,
  elbows: [1, -1],
  ...pose,
});
const side = (pose: Omit<Pose, 'view'>): Pose => ({ view: 'side', elbows: [1, 1], knees: [-1, -1], ...pose });

/**
 * Hands or feet that rest on something need the same numbers in every pose, or they slide: pushUp
 * changes just hips and lean. The last two poses of run are the first two with the limbs
 * exchanged. `satisfies` checks the entries but keeps their names for `MovementName`.
 */
export const movements = {
  jumpingJacks: {
    time: 1.2,
    poses: [
      front({ hips: [0, -92.6], hands: both(28, -88), feet: both(10, -5) }),
      front({ hips: [0, -90.6], hands: both(36, -190), feet: both(38, -8) }),
    ],
  },
  squat: {
    time: 2.4,
    poses: [
      side({ hips: [0, -91], lean: 2, hands: same(34, -118), feet: same(0, -5, 6) }),
      side({ hips: [-30, -50], lean: 34, hands: same(52, -92), feet: same(0, -5, 6) }),
    ],
  },
  lunge: {
    time: 2.4,
    poses: [
      side({
        hips: [0, -82],
        lean: 2,
        hands: same(8, -84),
        feet: [
          [-38, -9],
          [34, -5],
        ],
      }),
      side({
        hips: [-2, -50],
        lean: 4,
        hands: same(8, -54),
        feet: [
          [-38, -9],
          [34, -5],
        ],
      }),
    ],
  },
  pushUp: {
    time: 2.2,
    onMat: true,
    poses: [
      side({ hips: [-12, -42], lean: 73, hands: same(42, -5, 4), feet: same(-95, -12, 0) }),
      side({ hips: [-7.5, -21], lean: 85, hands: same(42, -5, 4), feet: same(-95, -12, 0) }),
    ],
  },
  plank: {
    time: 4,
    onMat: true,
    poses: [
      side({ hips: [-10, -33], lean: 79, hands: same(66, -5, 4), feet: same(-95, -12, 0) }),
      side({ hips: [-10, -37], lean: 80, hands: same(66, -5, 4), feet: same(-95, -12, 0) }),
    ],
  },
  climber: {
    time: 1.2,
    onMat: true,
    poses: [
      side({
        hips: [-12, -44],
        lean: 73,
        hands: same(42, -5, 4),
        feet: [
          [-95, -12],
          [-2, -16],
        ],
      }),
      side({
        hips: [-12, -44],
        lean: 73,
        hands: same(42, -5, 4),
        feet: [
          [-2, -16],
          [-95, -12],
        ],
      }),
    ],
  },
  bridge: {
    time: 2.4,
    onMat: true,
    poses: [
      side({ hips: [0, -14], lean: -90, hands: same(0, -6), elbows: [-1, -1], feet: same(44, -5, 5) }),
      side({ hips: [6, -42], lean: -117, hands: same(0, -6), elbows: [-1, -1], feet: same(44, -5, 5) }),
    ],
  },
  crunch: {
    time: 2,
    onMat: true,
    poses: [
      side({ hips: [0, -14], lean: -90, hands: same(-74, -26), feet: same(44, -5, 5) }),
      side({ hips: [0, -14], lean: -56, hands: same(-58, -70), feet: same(44, -5, 5) }),
    ],
  },
  curl: {
    time: 2.2,
    poses: [
      front({ hips: [0, -92.6], hands: both(30, -88), feet: both(14, -5), dumbbells: true }),
      front({ hips: [0, -92.6], hands: both(30, -136), feet: both(14, -5), dumbbells: true }),
    ],
  },
  press: {
    time: 2.4,
    poses: [
      front({ hips: [0, -92.6], hands: both(38, -150), feet: both(14, -5), dumbbells: true }),
      front({ hips: [0, -92.6], hands: both(24, -196), feet: both(14, -5), dumbbells: true }),
    ],
  },
  row: {
    time: 2.2,
    poses: [
      side({ hips: [-12, -82], lean: 58, hands: same(34, -56), feet: same(0, -5, 6), dumbbells: true }),
      side({ hips: [-12, -82], lean: 58, hands: same(14, -90), feet: same(0, -5, 6), dumbbells: true }),
    ],
  },
  deadlift: {
    time: 2.8,
    poses: [
      side({ hips: [0, -90], lean: 2, hands: same(12, -88), feet: same(0, -5, 6), dumbbells: true }),
      side({ hips: [-28, -82], lean: 70, hands: same(24, -44), feet: same(0, -5, 6), dumbbells: true }),
    ],
  },
  run: {
    time: 1,
    poses: [
      side({
        hips: [0, -91],
        lean: 6,
        hands: [
          [26, -118],
          [-16, -96],
        ],
        feet: [
          [-6, -5],
          [16, -46],
        ],
      }),
      side({
        hips: [0, -94],
        lean: 6,
        hands: [
          [4, -100],
          [4, -100],
        ],
        feet: [
          [-4, -12],
          [4, -12],
        ],
      }),
      side({
        hips: [0, -91],
        lean: 6,
        hands: [
          [-16, -96],
          [26, -118],
        ],
        feet: [
          [16, -46],
          [-6, -5],
        ],
      }),
      side({
        hips: [0, -94],
        lean: 6,
        hands: [
          [4, -100],
          [4, -100],
        ],
        feet: [
          [4, -12],
          [-4, -12],
        ],
      }),
    ],
  },
  stretch: {
    time: 4,
    poses: [
      front({
        hips: [0, -91],
        lean: -15,
        hands: [
          [-26, -96],
          [-28, -196],
        ],
        feet: both(16, -5),
      }),
      front({
        hips: [0, -91],
        lean: 15,
        hands: [
          [28, -196],
          [26, -96],
        ],
        feet: both(16, -5),
      }),
    ],
  },
} satisfies Record<string, Movement>;

export type MovementName = keyof typeof movements;
export const movementNames = Object.keys(movements) as MovementName[];

/** Moves a hand around the body instead of through it. */
function swing(from: Point, to: Point, centre: Point, share: number): Point {
  const polar = ([x, y]: Point) => [
    Math.hypot(x - centre[0], y - centre[1]),
    Math.atan2(y - centre[1], x - centre[0]),
  ];
  const [fromLength, fromAngle] = polar(from);
  const [toLength, toAngle] = polar(to);
  // Brings the difference into half a turn either way, so that the hand takes the shorter arc.
  // Halfway through jumpingJacks the left hand has to get from about 117° to -128°: the plain
  // difference of -245° would lead it across the body, the wrapped one is +115°. Adding 3π keeps
  // the left side of % positive.
  const turn = ((toAngle - fromAngle + 3 * Math.PI) % (2 * Math.PI)) - Math.PI;
  const length = mix(fromLength, toLength, share);
  const angle = fromAngle + turn * share;
  return [centre[0] + length * Math.cos(angle), centre[1] + length * Math.sin(angle)];
}

/** The pose at a share of the round; figures slow down where they turn. */
export function poseAt(movement: Movement, share: number): Pose {
  const { poses } = movement;
  // Wraps any share into 0 to 1, negative ones too. With two poses, -0.25 becomes 0.75 and then
  // 1.5: halfway from the second pose back to the first. The list must not be empty.
  const place = (((share % 1) + 1) % 1) * poses.length;
  const from = poses[Math.floor(place)];
  const to = poses[(Math.floor(place) + 1) % poses.length];
  // Half a cosine wave: 0, 0.5 and 1 stay as they are, but the speed is zero at both ends, at
  // every pose of the list.
  const eased = (1 - Math.cos((place % 1) * Math.PI)) / 2;
  const hips = mixPoints(from.hips, to.hips, eased);
  const chest: Point = [hips[0], hips[1] - 52];
  // Seen from the front, a straight line would pull the hands in towards the chest: in
  // jumpingJacks the right one would pass (32, -139) halfway, while the arc takes it to about (60,
  // -138).
  const hand = (i: 0 | 1) =>
    from.view === 'front'
      ? swing(from.hands[i], to.hands[i], chest, eased)
      : mixPoints(from.hands[i], to.hands[i], eased);
  // What is not blended, such as the view, elbows and dumbbells, comes from the earlier pose and
  // changes abruptly if the next one differs.
  return {
    ...from,
    hips,
    lean: mix(from.lean, to.lean, eased),
    hands: [hand(0), hand(1)],
    feet: [mixPoints(from.feet[0], to.feet[0], eased), mixPoints(from.feet[1], to.feet[1], eased)],
  };
}
