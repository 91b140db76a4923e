/*
 * Builds a person as SVG from a pose and a look. `lookOf` derives clothes, skin and hair from a
 * seed, so the same seed gives the same person. `drawFigure` places neck, shoulders and hips from
 * the position of the hips and the lean, then finds elbows and knees from where hands and feet
 * should be. The parts are strings, and their order decides what covers what. `head` draws in
 * coordinates of its own around the neck and is moved into place at the end.
 */
import { hairs, palette, skins } from './palette';
import { pick } from './seed';
import { joint, limb, mixPoints, type Point } from './shapes';

export type Gender = 'male' | 'female';

export interface Look {
  gender: Gender;
  skin: string;
  hair: string;
  /** Women wear a sports scarf or a ponytail, some men a beard. */
  hasScarf: boolean;
  hasBeard: boolean;
  top: string;
  bottom: string;
  shoes: string;
  /** Added around the waist. */
  belly?: number;
}

export function lookOf(gender: Gender, seed: number): Look {
  const tops =
    gender === 'male'
      ? [palette.orange, palette.teal, palette.slate]
      : [palette.amber, palette.teal, palette.orange];
  // Each `pick` gets the same seed but another third argument, which keeps top, skin and hair
  // separate choices.
  const top = pick(tops, seed, 3);
  // Even seeds give women a scarf. Men are without a beard if the seed is divisible by 3, so 0 and
  // 3 have none, 1 and 2 do. The shoes depend on the top so that they don't have its colour.
  return {
    gender,
    skin: pick(skins, seed, 1),
    hair: pick(hairs, seed, 2),
    hasScarf: gender === 'female' && seed % 2 === 0,
    hasBeard: gender === 'male' && seed % 3 !== 0,
    top,
    bottom: palette.navy,
    shoes: top === palette.orange ? palette.amber : palette.orange,
  };
}

/** The ground lies at y = 0 and the figure stands 190 above it, seen from the front or facing right. */
export interface Pose {
  view: 'front' | 'side';
  /**
   * As y grows downwards, points above the ground are negative.
   */
  hips: Point;
  /** Degrees from upright, to the right. */
  lean: number;
  /**
   * In the side view, the first of each pair is the far limb, drawn behind the body and darker.
   */
  hands: readonly [Point, Point];
  feet: readonly [Point, Point];
  /** Which way elbows and knees bend. */
  elbows?: readonly [1 | -1, 1 | -1];
  /**
   * Counts only in the side view. From the front, knees bend in fixed, opposite directions.
   */
  knees?: readonly [1 | -1, 1 | -1];
  dumbbells?: boolean;
}

/**
 * Arms reach at most 29 + 27 = 56 from the shoulder and legs 45 + 43 = 88 from the hip. Poses must
 * keep hands and feet within that, or the limbs end short of them.
 */
const BONES = { spine: 52, upperArm: 29, forearm: 27, thigh: 45, shin: 43 };
const SHADE = 'fill="#000" fill-opacity="0.16"';

const dumbbell = ([x, y]: Point) =>
  `<g transform="translate(${x} ${y})"><rect x="-12" y="-2" width="24" height="4" fill="${palette.clay}"/>` +
  `<rect x="-15" y="-7" width="7" height="14" rx="2" fill="${palette.ink}"/><rect x="8" y="-7" width="7" height="14" rx="2" fill="${palette.ink}"/></g>`;

/**
 * The origin is the neck and the face's centre lies 20 above it. Hair that hangs down is painted
 * before the face, the cover of scarf or hair after it.
 */
function head({ view, lean }: Pose, neck: Point, look: Look): string {
  const { skin, hair, top } = look;
  const cloth = look.hasScarf ? palette.ink : hair;
  // From the side, the head follows only part of the lean: at 60 degrees it turns by 51.
  const turned = view === 'side' ? lean * 0.85 : lean;
  const neckPart = limb([0, 3], 6, [0, -8], 5.5, look.hasScarf ? cloth : skin);
  const beard = look.hasBeard
    ? `<path fill="${hair}" d="${view === 'side' ? 'M-3 -17Q-2 -6 6 -6Q12 -7 12 -15Q5 -13 -3 -17Z' : 'M-12.5 -19Q-12 -5.5 0 -5.5Q12 -5.5 12.5 -19Q8 -13.5 0 -14Q-8 -13.5 -12.5 -19Z'}"/>`
    : '';
  const face =
    view === 'side'
      ? `<circle cx="1" cy="-20" r="13" fill="${skin}"/><circle cx="13.5" cy="-18" r="2" fill="${skin}"/>${beard}<circle cx="8" cy="-21.5" r="1.5" fill="${palette.navy}"/>`
      : `<circle cx="0" cy="-20" r="13" fill="${skin}"/>${beard}<circle cx="-4.5" cy="-20.5" r="1.5" fill="${palette.navy}"/><circle cx="4.5" cy="-20.5" r="1.5" fill="${palette.navy}"/><path d="M-3.5 -14.5Q0 -12 3.5 -14.5" stroke="${look.hasBeard ? skin : palette.tomato}" stroke-width="1.400" stroke-linecap="round" fill="none"/>`;
  const side =
    'M6 -33.5Q-5 -37 -12 -28Q-16 -19 -10 -10Q-5 -8 -5 -15Q-6 -24 3 -27Q9 -27 11 -28Q11 -32 6 -33.5Z';
  const front =
    'M-13.5 -18Q-16 -35.5 0 -35.5Q16 -35.5 13.5 -18Q12 -27 5 -28Q-4 -27 -9 -28Q-12 -26 -13.5 -18Z';
  let cover = `<path fill="${cloth}" d="${view === 'side' ? side : front}"/>`;
  let behind = '';
  if (look.hasScarf) {
    const wrap =
      view === 'side'
        ? 'M9 -32Q-5 -39 -13 -28Q-17 -16 -11 -3L7 -3Q11 -6 8 -9Q0 -12 0 -20Q2 -27 11 -28Z'
        : 'M0 -36Q-16 -36 -15 -18Q-15 -8 -9 -2L9 -2Q15 -8 15 -18Q16 -36 0 -36ZM0 -29.5Q10 -29 9.5 -19Q9 -9.5 0 -9.5Q-9 -9.5 -9.5 -19Q-10 -29 0 -29.5Z';
    // The front outline contains a second one for the face. `evenodd` leaves that inner area open,
    // otherwise the scarf would hide the face.
    cover = `<path fill="${cloth}" fill-rule="evenodd" d="${wrap}"/>`;
  } else if (look.gender === 'female') {
    behind =
      view === 'side'
        ? `<path fill="${hair}" d="M-9 -30Q-24 -31 -22 -10Q-21 -4 -17 -2Q-17 -14 -9 -21Z"/>`
        : `<path fill="${hair}" d="M-14 -24Q-17 -8 -11 -2L11 -2Q17 -8 14 -24Z"/>`;
  }
  // Only men without a beard wear a headband, in the colour of their top.
  const band =
    look.gender === 'male' && !look.hasBeard
      ? `<path d="${view === 'side' ? 'M-12.5 -24Q0 -29 12 -26' : 'M-13 -24Q0 -29 13 -24'}" stroke="${top}" stroke-width="3" fill="none"/>`
      : '';
  return `<g transform="translate(${neck[0]} ${neck[1]}) rotate(${turned})">${behind}${neckPart}${face}${cover}${band}</g>`;
}

/** The figure as SVG, standing on y = 0. */
export function drawFigure(pose: Pose, look: Look): string {
  const { view, hips, hands, feet, elbows = [1, -1], knees = [-1, -1] } = pose;
  const isFront = view === 'front';
  const slope = (pose.lean * Math.PI) / 180;
  // The body's own axes. Upright, `up` is (0, -1) and `across` is (1, 0); at a lean of 90, `up` is
  // (1, 0), so the body lies flat with the head to the right.
  const up: Point = [Math.sin(slope), -Math.cos(slope)];
  const across: Point = [Math.cos(slope), Math.sin(slope)];
  // Goes from a point along the spine and then sideways. From hips at (0, -88) without lean, 52
  // along and 20 aside lead to the shoulder at (20, -140).
  const from = ([x, y]: Point, along: number, aside: number): Point => [
    x + up[0] * along + across[0] * aside,
    y + up[1] * along + across[1] * aside,
  ];
  const isWoman = look.gender === 'female';
  // Seen from the side, both shoulders nearly coincide. The small rest keeps the far limbs from
  // being hidden exactly behind the near ones.
  const shoulderWidth = isFront ? (isWoman ? 16 : 20) : 2;
  const hipWidth = isFront ? 8.5 : 1.5;
  const neck = from(hips, BONES.spine + 3, 0);

  const arm = (side: 0 | 1) => {
    const shoulder = from(hips, BONES.spine, side ? shoulderWidth : -shoulderWidth);
    const elbow = joint(shoulder, BONES.upperArm, hands[side], BONES.forearm, elbows[side]);
    // The hand is drawn here instead of at the pose's own point. The second bone of almost no
    // length makes this the end of the forearm, so the arm keeps its length if the target is too
    // far away.
    const reach = joint(elbow, BONES.forearm, hands[side], 0.01, 1);
    const thick = isWoman ? 5.6 : 7;
    // The short sleeve is painted over the upper 40 percent of the arm. With a scarf, the whole
    // arm has the top's colour, which makes the sleeve long.
    return (
      limb(elbow, thick - 0.6, reach, thick - 2, look.hasScarf ? look.top : look.skin) +
      limb(shoulder, thick + 1, elbow, thick - 0.6, look.hasScarf ? look.top : look.skin) +
      limb(shoulder, thick + 2, mixPoints(shoulder, elbow, 0.4), thick + 1, look.top) +
      `<circle cx="${reach[0]}" cy="${reach[1]}" r="${thick - 0.8}" fill="${look.skin}"/>` +
      (pose.dumbbells ? dumbbell(reach) : '')
    );
  };
  const leg = (side: 0 | 1) => {
    const hip = from(hips, 0, side ? hipWidth : -hipWidth);
    const knee = joint(hip, BONES.thigh, feet[side], BONES.shin, isFront ? (side ? -1 : 1) : knees[side]);
    const ankle = joint(knee, BONES.shin, feet[side], 0.01, 1);
    // Feet point outwards from the front and forwards from the side. Beyond a lean of 60 degrees,
    // as in a plank, the toes point down instead.
    const toe: Point = isFront
      ? [ankle[0] + (side ? 4 : -4), ankle[1] + 3]
      : [ankle[0] + (pose.lean > 60 ? 2 : 13), ankle[1] + (pose.lean > 60 ? 7 : 1.5)];
    return (
      limb(ankle, 5.5, toe, 4.5, look.shoes) +
      limb(knee, 8.2, ankle, 5.2, look.bottom) +
      limb(hip, isWoman ? 12 : 11.5, knee, 8.4, look.bottom)
    );
  };
  // Darkens a far limb by painting it a second time on top, with each fill replaced by translucent
  // black. This needs fills written as attributes in double quotes.
  const shaded = (part: string) => (isFront ? part : part + part.replace(/fill="[^"]+"/g, SHADE));

  const { belly = 0 } = look;
  const chest = isWoman ? 12 : 13.5;
  // `belly` acts only in the front view. A belly of 10 moves the lower end of the middle part from
  // 4 to 14 above the hips and raises its size from 15 to 25, while the waistband gets 10 wider.
  const torso = isFront
    ? limb(
        from(hips, BONES.spine - 5, -shoulderWidth + 6),
        9.5,
        from(hips, 14, isWoman ? -3 : -5),
        9,
        look.top,
      ) +
      limb(
        from(hips, BONES.spine - 5, shoulderWidth - 6),
        9.5,
        from(hips, 14, isWoman ? 3 : 5),
        9,
        look.top,
      ) +
      limb(from(hips, BONES.spine - 8, 0), 12, from(hips, 4 + belly, 0), 15 + belly, look.top) +
      limb(from(hips, -2, -6 - belly / 2), 12, from(hips, -2, 6 + belly / 2), 12, look.bottom)
    : limb(from(hips, BONES.spine - 8, 1), chest, from(hips, 14, 0), chest - 2.5, look.top) +
      limb(from(hips, 16, 0), chest - 2.5, from(hips, 2, -1), chest, look.top) +
      limb(from(hips, 0, -1), 12.5, from(hips, 1, 0), 12, look.bottom);

  // From the front, the arms come last so that hands before the chest stay visible. From the side,
  // the far arm and leg come first and the near arm last, with head, near leg and torso between.
  return isFront
    ? leg(0) + leg(1) + head(pose, neck, look) + torso + arm(0) + arm(1)
    : shaded(arm(0)) + shaded(leg(0)) + head(pose, neck, look) + leg(1) + torso + arm(1);
}
