import { type MovementName, movements } from '../../../service/content/drawing/movements';
import { drawScene, room } from '../../../service/content/drawing/scene';
import { brand } from '../../drawing/brand';
import { body } from '../body';
import { bust } from '../bust';
import {
  type Arts,
  art,
  box,
  confetti,
  disc,
  type Gender,
  ground,
  type Look,
  lookFor,
  mark,
  medallion,
  person,
  shadow,
  sign,
  square,
  sticker,
  stroke,
  within,
} from '../kit';
import { poses } from '../poses';
import { thing } from '../things';

const scaled = (x: number, y: number, size: number, content: string) =>
  `<g transform="translate(${x} ${y}) scale(${size / 100}) translate(-50 0)">${content}</g>`;

/** The coach is one and the same person everywhere. */
export const coach: Look = lookFor('male', 4, {
  top: brand.orange,
  hasBeard: true,
  skin: '#dca677',
  hair: '#2a1d17',
});
export const coachWoman: Look = lookFor('female', 2, { top: brand.orange, hasScarf: true, skin: '#f0c39c' });
const WARM = ['#fff3e4', '#ffcf9c'];
const COOL = ['#eef1f6', '#c6d1e4'];

const portrait = (look: Look, size: number, colours: readonly string[], isCoach = false) =>
  medallion(size, colours, scaled(size / 2, size * 0.06, size * 0.94, bust(look, { isCoach })));

const friend = (gender: Gender, seed: number) => lookFor(gender, seed);

const scene = (
  width: number,
  height: number,
  name: MovementName,
  gender: Gender,
  seed: number,
  moment = 0.3,
) =>
  art(
    width,
    height,
    drawScene({ width, height, movement: movements[name], look: friend(gender, seed), moment, seed }),
  );

/** Somebody in front of a round ground, feet at its lower edge. */
const hero = (
  size: number,
  colours: readonly string[],
  pose: keyof typeof poses,
  look: Look,
  ...more: string[]
) =>
  square(
    size,
    ground(size, size, colours, { radius: size / 2 }),
    shadow(size / 2, size * 0.92, size * 0.25),
    person(size / 2, size * 0.92, size * 0.8, poses[pose], look),
    ...more,
  );

const progressPhoto = (gender: Gender) =>
  art(
    330,
    300,
    ground(330, 300, WARM, { radius: 16 }),
    ([0, 1] as const)
      .map((i) => {
        const x = 24 + i * 149;
        return (
          box(x, 44, 133, 206, brand.white, 12) +
          within(
            `<rect x="${x + 7}" y="51" width="119" height="168" rx="8"/>`,
            box(x + 7, 51, 119, 168, i ? '#ffe3c4' : '#e6eaf1'),
            `<g transform="translate(${x + 66.5} 53) scale(1.080) translate(-50 0)">${body(gender, i ? 0.12 : 0.75)}</g>`,
          ) +
          box(x + 36, 228, 61, 9, i ? brand.orange : '#c9d1de', 4.5)
        );
      })
      .join(''),
    disc(165, 232, 27, brand.white),
    disc(165, 232, 23, brand.orange),
    sign('camera', brand.white, 165, 232, 28),
  );

const shot = (width: number, height: number, ...content: string[]) =>
  box(0, 0, width, height, brand.navy, 26) +
  within(`<rect x="7" y="7" width="${width - 14}" height="${height - 14}" rx="20"/>`, ...content) +
  box(width / 2 - 26, 14, 52, 11, brand.navy, 6);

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

/** The three phones above the choice of language; small screens cut off its top and foot. */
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
      `<g transform="translate(7 34)">${drawScene({
        width: 146,
        height: 172,
        movement: movements.press,
        look: coach,
        moment: 0.5,
        seed: 3,
      })}</g>`,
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
  shadow(215, 534, 130),
  person(140, 534, 330, poses.dumbbells, { ...coach, top: brand.white }),
  person(292, 534, 310, poses.cheer, { ...coachWoman, top: brand.amber }),
  `<defs><linearGradient id="foot" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#16213a" stop-opacity="0"/><stop offset="1" stop-color="#16213a"/></linearGradient></defs>`,
  box(0, 488, 430, 140, 'url(#foot)'),
  box(0, 628, 430, 304, brand.navy),
);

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
      const inner = portrait(friend(gender, seed), size * 0.5, i === 1 ? COOL : WARM).content;
      const corner = `translate(${size * (x - 0.25)} ${size * (y - 0.25)})`;
      return `${disc(size * x, size * y, size * 0.275, brand.white)}<g transform="${corner}">${inner}</g>`;
    }),
  );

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
  // Beside every trainer's own picture.
  logoTrainer: medallion(80, [brand.amber, brand.orange], mark(40, 40, 46)),
  coachMale: portrait(coach, 120, WARM, true),
  coachFemale: portrait(coachWoman, 120, WARM, true),
  avatarGroup: group(72),
  trainer: hero(160, WARM, 'present', coach),
  TraninerImage: hero(125, WARM, 'wave', coach),
  trainerWithGradient: art(
    242,
    223,
    ground(242, 223, ['#ff6904/0', '#ff6904/0.3'], { radius: 20 }),
    disc(121, 118, 92, brand.peach),
    within('<rect width="242" height="223" rx="20"/>', scaled(121, 28, 196, bust(coach, { isCoach: true }))),
  ),
  maleVector: portrait(friend('male', 1), 140, COOL),
  femaleVector: portrait(lookFor('female', 2, { top: brand.orange }), 140, ['#fdeef3', '#f7ccd9']),
  manEatingSalad1: hero(
    170,
    ['#eef6ea', '#c9e3bd'],
    'hold',
    friend('male', 5),
    sticker('green-salad', 85, 94, 34),
  ),
  fitGirl: hero(170, ['#eef6ea', '#c9e3bd'], 'hold', friend('female', 5), sticker('green-salad', 85, 94, 34)),
  fastWorkoutsPopup_male: scene(330, 190, 'squat', 'male', 4, 0.4),
  fastWorkoutsPopup_female: scene(330, 190, 'lunge', 'female', 4, 0.4),
  liveClassesInfo: art(
    330,
    190,
    room(330, 190, 2),
    shadow(165, 176, 120),
    person(80, 172, 118, poses.cheer, friend('female', 3)),
    person(250, 172, 118, poses.cheer, friend('male', 3)),
    person(165, 178, 138, poses.cheer, coach),
    box(14, 14, 62, 24, brand.red, 12),
    sign('broadcast', brand.white, 45, 26, 18),
  ),
  WorkoutDaySample: scene(360, 200, 'curl', 'male', 6, 0.5),
  stepsTask: art(
    160,
    160,
    room(160, 160, 3),
    shadow(80, 142, 44),
    person(78, 142, 112, poses.walk, friend('male', 1)),
  ),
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
  WorkoutImage: hero(125, COOL, 'dumbbells', friend('male', 6)),
  FemaleWorkoutImage: hero(125, COOL, 'dumbbells', friend('female', 6)),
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
    scaled(118, 22, 128, bust(coachWoman, { isCoach: true })),
    box(8, 26, 62, 36, brand.white, 14),
    `<path fill="${brand.white}" d="M48 58L66 74L62 52Z"/>`,
    [24, 39, 54].map((x) => disc(x, 44, 4.5, brand.orange)).join(''),
  ),
  progressUploadImageMale: progressPhoto('male'),
  progressUploadImageFemale: progressPhoto('female'),
  FemaleMuscle: hero(120, ['#fdeef3', '#f7ccd9'], 'flex', lookFor('female', 2, { top: brand.orange })),
  MaleMuscle: hero(120, WARM, 'flex', friend('male', 4)),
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

const figure = (gender: Gender, share: number) =>
  art(
    120,
    150,
    ground(120, 150, gender === 'male' ? ['#eef1f6', '#d3dcea'] : ['#fdf0f3', '#f6d5de'], { radius: 12 }),
    within(
      '<rect width="120" height="150" rx="12"/>',
      `<g transform="translate(60 14) scale(1.020) translate(-50 0)">${body(gender, share)}</g>`,
    ),
  );

const MALE = [5, 10, 15, 20, 25, 30, 35, 40];
const FEMALE = [10, 16, 22, 27, 33, 39];

/** Body shapes by percentage of fat. */
export const shapes: Arts = Object.fromEntries([
  ...MALE.map((fat, i) => [`maleFat${fat}`, figure('male', i / (MALE.length - 1))] as const),
  ...FEMALE.map((fat, i) => [`femaleFat${fat}`, figure('female', i / (FEMALE.length - 1))] as const),
]);

export const samePeople: Record<string, string> = {
  trivonaAvatarWithBackground: 'introPopupImage',
  ...Object.fromEntries(
    [7, 12, 17, 22, 27, 32, 37, 42].map((fat, i) => [`maleFat${fat}`, `maleFat${MALE[i]}`]),
  ),
  ...Object.fromEntries(
    [12, 18, 24, 30, 35, 42].map((fat, i) => [`femaleFat${fat}`, `femaleFat${FEMALE[i]}`]),
  ),
};
