/*
 * Builds the pictures that show people, as SVG markup worked out once when the module loads. Faces
 * go from a look through `bust`, `scaled` and `portrait` onto a round ground, while whole figures
 * are asked for by name and placed by `hero`, `scene` or `standing`. Larger pictures stack such
 * pieces in painting order, so a later argument covers an earlier one. The results leave in two
 * maps of finished pictures, `people` and `shapes`, and `samePeople` adds further names that point
 * to entries of those maps. Constants and helpers must stand above the pictures that use them,
 * because these are evaluated at once.
 */
import { brand } from '../../drawing/brand';
import { bust, type Look, lookFor } from '../bust';
import {
  type Arts,
  art,
  box,
  confetti,
  disc,
  fitted,
  framed,
  type Gender,
  ground,
  mark,
  medallion,
  type PersonName,
  sign,
  square,
  standing,
  sticker,
  stroke,
  within,
} from '../kit';
import { thing } from '../things';

/**
 * Places content drawn 100 units wide: `x` is where its middle lands, `y` where its top lands, and
 * `size` its new width. With x 50, y 6 and size 94, the point (50, 100) of the content lands at
 * (50, 100), and its top at 6. The shift by -50 stands last because SVG applies it first, before
 * the scaling.
 */
const scaled = (x: number, y: number, size: number, content: string) =>
  `<g transform="translate(${x} ${y}) scale(${size / 100}) translate(-50 0)">${content}</g>`;

/** The coach is one and the same person everywhere. */
export const coach: Look = lookFor('male', 4, {
  shirt: brand.orange,
  hasBeard: true,
  skin: '#dca677',
  hair: '#2a1d17',
});
/**
 * Shares gender and seed with `femaleVector`; the scarf and the skin colour given here are what
 * sets the coach apart from that picture.
 */
const coachWoman: Look = lookFor('female', 2, { shirt: brand.orange, hasScarf: true, skin: '#f0c39c' });
/**
 * These pairs are handed on as the colours of a ground or medallion. Changing one recolours each
 * picture that names it, in several groups at once.
 */
const WARM = ['#fff3e4', '#ffcf9c'];
const COOL = ['#eef1f6', '#c6d1e4'];
/**
 * The locked meal and nutrition pictures spell out the same two greens, so a change here doesn't
 * reach them.
 */
const LEAF = ['#eef6ea', '#c9e3bd'];

const portrait = (look: Look, size: number, colours: readonly string[], isCoach = false) =>
  medallion(size, colours, scaled(size / 2, size * 0.06, size * 0.94, bust(look, isCoach)));

/** Somebody exercising, as in the clips. */
const scene = (width: number, height: number, person: PersonName) =>
  art(
    width,
    height,
    ground(width, height, ['#fff3e4', '#ffdcb8']),
    fitted(person, width * 0.06, height * 0.06, width * 0.88, height * 0.88),
  );

/** Somebody down to the thighs on a round ground. */
const hero = (size: number, colours: readonly string[], person: PersonName, ...more: string[]) =>
  medallion(size, colours, standing(person, size / 2, size * 1.36, size * 1.28), ...more);

/**
 * The order matters: `progressPhoto` takes index 0 for the left card and index 1 for the right
 * one. `as const` keeps each list a pair, so those two indexes are known to exist, and `satisfies`
 * still checks every name against `PersonName`.
 */
const BODIES = {
  male: ['man-37', 'man-17'],
  female: ['woman-35', 'woman-24'],
} as const satisfies Record<Gender, readonly PersonName[]>;

/**
 * Draws two cards side by side with a camera badge over the gap between them. The index doubles as
 * a switch: 0 gives the grey backdrop and bar, 1 the orange ones. The badge comes last so that it
 * lies on both cards, and its white disc of radius 27 under the orange one of 23 leaves a ring of
 * 4.
 */
const progressPhoto = (gender: Gender) =>
  art(
    330,
    300,
    ground(330, 300, WARM, { radius: 16 }),
    ([0, 1] as const)
      .map((i) => {
        // The step of 149 is a card of 133 plus a gap of 16. The cards start at 24 and 173, the
        // right one ends at 306, and so both margins are 24 and the gap is centred on 165, where
        // the camera sits. The figure is 168 wide in a window of 119, hence its start at `x -
        // 17.5`, which keeps it centred on the card.
        const x = 24 + i * 149;
        return (
          box(x, 44, 133, 206, brand.white, 12) +
          within(
            `<rect x="${x + 7}" y="51" width="119" height="168" rx="8"/>`,
            box(x + 7, 51, 119, 168, i ? '#ffe3c4' : '#e6eaf1'),
            framed(BODIES[gender][i], x - 17.5, 51, 168),
          ) +
          box(x + 36, 228, 61, 9, i ? brand.orange : '#c9d1de', 4.5)
        );
      })
      .join(''),
    disc(165, 232, 27, brand.white),
    disc(165, 232, 23, brand.orange),
    sign('camera', brand.white, 165, 232, 28),
  );

/**
 * Content uses the coordinates of the whole phone, not of the screen, and the outer 7 units on
 * each side are clipped away: a background of 160 by 316 shows as 146 by 302. The dark bar at the
 * top is drawn after the content so that no screen can cover it.
 */
const shot = (width: number, height: number, ...content: string[]) =>
  box(0, 0, width, height, brand.navy, 26) +
  within(`<rect x="7" y="7" width="${width - 14}" height="${height - 14}" rx="20"/>`, ...content) +
  box(width / 2 - 26, 14, 52, 11, brand.navy, 6);

/**
 * Draws one list row per colour, laid out from right to left: the dot is on the right and both
 * text bars end at x 108. Rows are 38 high and 46 apart, so three of them from y 146 end at 276.
 * The fixed x values suit a phone 160 wide, with 18 free on either side.
 */
const rows = (y: number, ...colours: string[]) =>
  colours
    .map(
      (colour, i) =>
        box(18, y + i * 46, 124, 38, brand.white, 9) +
        disc(124, y + 19 + i * 46, 11, colour) +
        box(54, y + 11 + i * 46, 54, 6, '#d6dce8', 3) +
        box(72, y + 22 + i * 46, 36, 5, '#e9edf4', 2.5),
    )
    .join('');

/** The three phones above the language choice. Small screens cut off the top and bottom of the picture. */
const appScreens = art(
  430,
  500,
  ground(430, 500, ['#ff8a3c', brand.orange]),
  disc(360, 110, 160, brand.white, 0.1),
  disc(30, 420, 140, brand.white, 0.08),
  '<g transform="translate(0 62)">',
  `<g transform="translate(34 96) rotate(-8 80 150)">${shot(
    160,
    316,
    box(0, 0, 160, 316, '#f4f6fa'),
    box(18, 42, 124, 92, '#e2f1ee', 10),
    sticker('green-salad', 80, 88, 66),
    rows(146, '#5cc27a', brand.amber, brand.orange),
  )}</g>`,
  `<g transform="translate(236 96) rotate(8 80 150)">${shot(
    160,
    316,
    box(0, 0, 160, 316, '#f4f6fa'),
    box(18, 42, 124, 92, brand.white, 10),
    stroke('M32 112L56 96L80 102L104 76L128 64', brand.orange, 5),
    rows(146, '#5b8def', '#5cc27a', brand.amber),
  )}</g>`,
  `<g transform="translate(135 44)">${shot(
    160,
    336,
    box(0, 0, 160, 336, brand.white),
    within(
      '<rect x="7" y="7" width="146" height="200"/>',
      box(7, 34, 146, 172, '#ffe3c4'),
      standing('omar-press', 80, 200, 152),
    ),
    box(18, 222, 124, 8, '#e9edf4', 4),
    box(64, 222, 78, 8, brand.orange, 4),
    box(38, 246, 104, 9, '#d6dce8', 4.5),
    box(18, 270, 124, 34, brand.orange, 17),
    sign('player-play-filled', brand.white, 80, 287, 18),
  )}</g>`,
  '</g>',
);

/** The first slide of the intro: a strong ground, darker below where the texts lie. */
const introSlide = art(
  430,
  932,
  ground(430, 932, ['#ff8a3c', brand.orange, '#8a3a10', brand.navy]),
  disc(370, 150, 190, brand.white, 0.08),
  disc(20, 470, 150, brand.white, 0.06),
  disc(215, 358, 185, brand.white, 0.14),
  standing('tarek-curl', 138, 560, 372),
  standing('salma-cheer', 292, 566, 420),
  `<defs><linearGradient id="foot" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#16213a" stop-opacity="0"/><stop offset="1" stop-color="#16213a"/></linearGradient></defs>`,
  box(0, 488, 430, 140, 'url(#foot)'),
  box(0, 628, 430, 304, brand.navy),
);

/**
 * Positions are shares of `size` and mark the centre of each face. The faces overlap, and the
 * order of the list decides which is in front: the lower middle one comes last and covers the
 * other two.
 */
const group = (size: number) =>
  square(
    size,
    ...(
      [
        ['female', 6, 0.3, 0.34],
        ['male', 3, 0.7, 0.34],
        ['male', 1, 0.5, 0.66],
      ] as const
    ).map(([gender, seed, x, y], i) => {
      const inner = portrait(lookFor(gender, seed), size * 0.5, i === 1 ? COOL : WARM).content;
      // A portrait is drawn from its top left corner and is half of `size` wide, so a quarter is
      // taken off the centre. In the group of 72, the first face moves to about (3.6, 6.5).
      const corner = `translate(${size * (x - 0.25)} ${size * (y - 0.25)})`;
      // The white disc is slightly larger than the portrait, 19.8 against 18 in radius at size 72,
      // which leaves a thin rim that separates the overlapping faces.
      return `${disc(size * x, size * y, size * 0.275, brand.white)}<g transform="${corner}">${inner}</g>`;
    }),
  );

/**
 * In `iPhone14` the phone is 460 high in a picture of 380, so it runs off the lower edge. Its mask
 * is white down to 70%, which is y 266, and turns black at 380, so the phone fades out over that
 * stretch. The masked group opens in one string and closes in a later one; pieces must stay
 * between the two to fade with it.
 */
export const people: Arts = {
  defaultProfile: medallion(
    100,
    ['#eceff4', '#d5dbe6'],
    disc(50, 40, 17, '#a9b4c6'),
    '<path fill="#a9b4c6" d="M16 96C18 72 34 63 50 63C66 63 82 72 84 96Z"/>',
  ),
  shape: medallion(
    80,
    ['#f4f5f8', '#e4e8ef'],
    disc(40, 32, 13, '#c3ccda'),
    '<path fill="#c3ccda" d="M14 76C15 57 28 50 40 50C52 50 65 57 66 76Z"/>',
    disc(58, 58, 11, brand.orange),
    sign('plus', brand.white, 58, 58, 16),
  ),
  CoachAvatar: portrait(coach, 100, WARM, true),
  introPopupImage: portrait(coach, 93, [brand.amber, brand.orange], true),
  welcomePopupCoachImage: portrait(coach, 64, WARM, true),
  // Shown beside the picture of every trainer.
  logoTrainer: medallion(80, [brand.amber, brand.orange], mark(40, 40, 46)),
  coachMale: portrait(coach, 120, WARM, true),
  coachFemale: portrait(coachWoman, 120, WARM, true),
  avatarGroup: group(72),
  trainer: hero(160, WARM, 'omar-present'),
  TraninerImage: hero(125, WARM, 'omar-wave'),
  trainerWithGradient: art(
    242,
    223,
    ground(242, 223, ['#ff6904/0', '#ff6904/0.3'], { radius: 20 }),
    disc(121, 118, 92, brand.peach),
    within('<rect width="242" height="223" rx="20"/>', scaled(121, 28, 196, bust(coach, true))),
  ),
  maleVector: portrait(lookFor('male', 1), 140, COOL),
  femaleVector: portrait(lookFor('female', 2, { shirt: brand.orange }), 140, ['#fdeef3', '#f7ccd9']),
  manEatingSalad1: hero(170, LEAF, 'tarek-serve', sticker('green-salad', 90, 112, 54)),
  fitGirl: hero(170, LEAF, 'salma-serve', sticker('green-salad', 90, 112, 54)),
  fastWorkoutsPopup_male: scene(330, 190, 'omar-climber'),
  fastWorkoutsPopup_female: scene(330, 190, 'nour-climber'),
  liveClassesInfo: art(
    330,
    190,
    ground(330, 190, WARM),
    standing('salma-cheer', 74, 200, 178),
    standing('tarek-cheer', 256, 200, 182),
    standing('omar-cheer', 165, 222, 214),
    box(14, 14, 62, 24, brand.red, 12),
    sign('broadcast', brand.white, 45, 26, 18),
  ),
  WorkoutDaySample: scene(360, 200, 'omar-row'),
  stepsTask: art(160, 160, ground(160, 160, WARM), standing('tarek-walk', 80, 152, 140)),
  challengeTask: square(
    160,
    ground(160, 160, WARM),
    confetti(160, 160, 22, 6),
    sticker('trophy', 80, 84, 104),
  ),
  lockedMealTask: square(
    160,
    ground(160, 160, ['#eef6ea', '#c9e3bd']),
    sticker('fork-and-knife-with-plate', 80, 82, 116),
    disc(80, 82, 25, brand.navy, 0.85),
    sign('lock-filled', brand.white, 80, 81, 28),
  ),
  WorkoutImage: hero(125, COOL, 'tarek-curl'),
  FemaleWorkoutImage: hero(125, COOL, 'salma-curl'),
  DumbbellImage: square(125, ground(125, 125, WARM, { radius: 62 }), thing('dumbbell', 62, 62, 100)),
  NutritionImage: square(
    125,
    ground(125, 125, ['#eef6ea', '#c9e3bd'], { radius: 62 }),
    sticker('green-salad', 62, 62, 86),
  ),
  supportCover: art(
    222,
    145,
    disc(120, 110, 96, brand.peach, 0.7),
    scaled(118, 22, 128, bust(coachWoman, true)),
    box(8, 26, 62, 36, brand.white, 14),
    `<path fill="${brand.white}" d="M48 58L66 74L62 52Z"/>`,
    [24, 39, 54].map((x) => disc(x, 44, 4.5, brand.orange)).join(''),
  ),
  progressUploadImageMale: progressPhoto('male'),
  progressUploadImageFemale: progressPhoto('female'),
  FemaleMuscle: hero(120, ['#fdeef3', '#f7ccd9'], 'nour-flex'),
  MaleMuscle: hero(120, WARM, 'omar-flex'),
  iPhone14: art(
    300,
    380,
    '<defs><linearGradient id="fade" x1="0" y1="0" x2="0" y2="1"><stop offset="0.7" stop-color="#fff"/><stop offset="1" stop-color="#000"/></linearGradient>' +
      '<mask id="lower"><rect width="300" height="380" fill="url(#fade)"/></mask></defs>',
    `<g mask="url(#lower)">${box(20, 0, 260, 460, brand.navy, 42)}`,
    within(
      '<rect x="29" y="9" width="242" height="442" rx="34"/>',
      box(29, 9, 242, 442, '#ffe3c4'),
      disc(220, 90, 120, brand.white, 0.3),
    ),
    `${box(108, 20, 84, 22, brand.navy, 11)}</g>`,
  ),
  appScreens,
  IntroV2ImageSlide1: introSlide,
  RamadanSplash: art(
    430,
    932,
    ground(430, 932, ['#1d2a48', brand.navy]),
    thing('lantern', 110, 180, 170),
    thing('lantern', 320, 120, 120),
    mark(215, 470, 150, brand.amber),
  ),
};

/**
 * These numbers become the names of the pictures, while `SHOWN` gives the body drawn under each
 * name at the same index: `maleFat5` shows `man-7` and `femaleFat10` shows `woman-12`. The lists
 * must keep equal lengths and order, since an index without a partner would ask for a person
 * called `man-undefined`.
 */
const MALE = [5, 10, 15, 20, 25, 30, 35, 40];
const FEMALE = [10, 16, 22, 27, 33, 39];
/** The percentage that the app shows for each body, and with which it was drawn. */
const SHOWN = { male: [7, 12, 17, 22, 27, 32, 37, 47], female: [12, 18, 24, 30, 35, 47] } as const;

/** The app shows them side by side without gaps, so they have the same plain background. */
const figure = (person: PersonName) => square(150, box(0, 0, 150, 150, '#ffe3cf'), framed(person, 0, 0, 150));

/** Body shapes by percentage of fat. */
export const shapes: Arts = Object.fromEntries([
  ...MALE.map((fat, i) => [`maleFat${fat}`, figure(`man-${SHOWN.male[i]}`)] as const),
  ...FEMALE.map((fat, i) => [`femaleFat${fat}`, figure(`woman-${SHOWN.female[i]}`)] as const),
]);

/**
 * Each key is a second name and each value the picture it stands for, so `maleFat7` leads to
 * `maleFat5`. The numbers pair with `MALE` and `FEMALE` by index. No second name here equals a key
 * of `shapes`, and no value is itself a second name, so one lookup is enough. The values are plain
 * strings, and the compiler won't notice a misspelled one.
 */
export const samePeople: Record<string, string> = {
  trivonaAvatarWithBackground: 'introPopupImage',
  ...Object.fromEntries(
    [7, 12, 17, 22, 27, 32, 37, 42].map((fat, i) => [`maleFat${fat}`, `maleFat${MALE[i]}`]),
  ),
  ...Object.fromEntries(
    [12, 18, 24, 30, 35, 42].map((fat, i) => [`femaleFat${fat}`, `femaleFat${FEMALE[i]}`]),
  ),
};
