import { dish } from '../../../service/content/drawing/meals';
import { brand } from '../../drawing/brand';
import {
  type Art,
  type Arts,
  art,
  box,
  confetti,
  disc,
  ground,
  mark,
  medallion,
  shadow,
  sign,
  square,
  sticker,
  stroke,
  words,
} from '../kit';
import { type Thing, thing } from '../things';

const lone = (name: string, size = 64): Art => square(size, sticker(name, size / 2, size / 2, size));
const own = (name: Thing, size = 80): Art => square(size, thing(name, size / 2, size / 2, size));

/** A dish of the sample meal plan. */
const meal = (recipe: number, width: number, height: number): Art =>
  art(width, height, dish(recipe, width, height));

/** A bathroom scale with a sign for the weight goal. */
const goal = (arrows: [name: string, colour: string]) =>
  square(
    80,
    thing('scale', 38, 40, 76),
    disc(62, 20, 16, arrows[1]),
    sign(arrows[0], brand.white, 62, 20, 22),
  );

const bottle = (x: number, y: number, height: number, colour: string, label: string) =>
  `<g transform="translate(${x} ${y}) scale(${height / 100})">${shadow(0, 0, 30)}${box(-17, -100, 34, 18, brand.navy, 5)}` +
  `<path fill="${colour}" d="M-15 -82H15Q30 -78 30 -64V-6Q30 0 24 0H-24Q-30 0 -30 -6V-64Q-30 -78 -15 -82Z"/>` +
  `${box(-30, -56, 60, 36, brand.white, 0, 0.92)}${sign(label, colour, 0, -38, 24)}</g>`;

export const objects: Arts = {
  defaultNutr: meal(9021, 240, 180),
  fixedMeal: meal(9024, 150, 150),
  diverseMeal: meal(9022, 150, 150),
  newNutr: meal(9033, 150, 150),
  Dumblell: own('dumbbell'),
  Kettlebell: own('kettlebell'),
  Bar: own('barbell'),
  Resistance: own('band'),
  waterBottle: own('bottle'),
  littleCarpet: own('mat'),
  Pullups: own('pullUpBar'),
  Treadmill: own('treadmill'),
  StationaryBike: own('bike'),
  EllipticalMachine: own('elliptical'),
  dumbbell: own('dumbbell'),
  dumbbells: square(100, thing('dumbbell', 42, 38, 70), thing('dumbbell', 58, 66, 70)),
  easy: lone('smiling-face-with-sunglasses'),
  medium: lone('grinning-face-with-sweat'),
  hard: lone('hot-face'),
  happy: lone('grinning-face-with-smiling-eyes'),
  good: lone('slightly-smiling-face'),
  bad: lone('disappointed-face'),
  pensive: lone('pensive-face'),
  thinking: lone('thinking-face'),
  wowEmoji: lone('star-struck'),
  worriedEmoji: lone('worried-face'),
  DowncastCartoon: lone('downcast-face-with-sweat'),
  FireCartoon: lone('fire'),
  BicepsCartoon: lone('flexed-biceps-medium'),
  SmirkingCartoon: lone('smirking-face'),
  clap: lone('clapping-hands-medium', 120),
  please: lone('folded-hands-medium', 32),
  arm: lone('flexed-biceps-medium'),
  proteinIcon: lone('cut-of-meat', 32),
  breadIcon: lone('bread', 32),
  fatIcon: lone('avocado', 32),
  calorieIcon: lone('fire', 32),
  caloriesIcon: lone('fire', 80),
  popper: lone('party-popper', 80),
  notifyBig: lone('bell', 80),
  cupVector: lone('trophy', 40),
  defaultChallenge: medallion(115, ['#eceff4', '#d5dbe6'], sticker('trophy', 57.5, 57.5, 62)),
  levelVector: lone('sports-medal', 40),
  landingVector: lone('fire', 40),
  salads: lone('green-salad', 80),
  invitationTicket: lone('admission-tickets', 80),
  whistleIcon: lone('stopwatch', 32),
  dobIcon: lone('birthday-cake', 40),
  scale: own('scale', 40),
  height: lone('straight-ruler', 40),
  water: own('glass', 80),
  bicepsWhiteOrange: medallion(64, [brand.orange, brand.amber], sticker('flexed-biceps-medium', 32, 32, 42)),
  muscleCircleIcon: medallion(48, ['#fff3e4', '#ffd9b0'], sticker('flexed-biceps-medium', 24, 24, 32)),
  weightMachine: goal(['equal', '#5b8def']),
  increaseWeight: square(
    80,
    sticker('flexed-biceps-medium', 36, 42, 66),
    disc(62, 20, 16, brand.green),
    sign('arrow-up', brand.white, 62, 20, 22),
  ),
  fastLoseIcon: goal(['chevrons-down', brand.orange]),
  fairLoss: goal(['arrow-down', '#2b8a8a']),
  supplement: square(80, bottle(30, 74, 62, brand.orange, 'pill'), bottle(56, 74, 46, '#2b8a8a', 'leaf')),
  supplementHeader: art(
    430,
    229,
    ground(430, 229, ['#fff3e4', '#ffd9b0']),
    disc(215, 130, 112, brand.white, 0.45),
    box(0, 186, 430, 43, '#f3dcc2'),
    bottle(130, 196, 112, '#2b8a8a', 'leaf'),
    bottle(215, 200, 142, brand.orange, 'pill'),
    bottle(302, 196, 104, brand.navy, 'bolt'),
    sticker('pill', 58, 186, 40, -20),
    sticker('orange-circle', 366, 190, 26),
    sticker('leafy-green', 388, 176, 44),
  ),
  mobileHand: square(
    130,
    disc(65, 65, 62, brand.cream),
    box(39, 14, 52, 98, brand.navy, 10),
    box(43, 22, 44, 82, brand.white, 5),
    disc(65, 56, 16, brand.orange),
    sign('download', brand.white, 65, 56, 22),
    box(49, 82, 32, 6, '#e6e9ef', 3),
    box(49, 82, 21, 6, brand.green, 3),
    sticker('thumbs-up-medium', 98, 100, 42),
  ),
  freeUserDownload: square(80, disc(40, 40, 38, brand.cream), sign('download', brand.orange, 40, 40, 44)),
  autoRest: square(100, disc(50, 50, 48, '#eaf1fb'), sticker('sleeping-face', 50, 52, 66)),
  workoutMoved: square(
    100,
    thing('calendar', 46, 50, 92),
    disc(78, 74, 17, brand.green),
    sign('arrow-left', brand.white, 78, 74, 24),
  ),
  Lantern: own('lantern', 120),
  national_ID: square(
    120,
    disc(60, 60, 58, brand.cream),
    box(16, 34, 88, 56, brand.white, 8),
    box(16, 34, 88, 12, brand.orange, 6),
    disc(36, 64, 11, brand.peach),
    disc(36, 61, 4.5, '#c68a5b'),
    `<path fill="#c68a5b" d="M27.500 71Q36 61 44.500 71Q41 75 36 75Q31 75 27.500 71Z"/>`,
    [56, 65, 74].map((y, i) => box(55, y, [40, 32, 36][i], 4.5, '#d6dce8', 2)).join(''),
  ),
  profileDeletion: square(135, disc(67, 67, 65, '#eaf1fb'), sticker('waving-hand-medium', 67, 68, 88)),
  ApplicationReview: square(
    140,
    disc(70, 70, 68, brand.cream),
    thing('report', 64, 70, 100),
    stroke('M102 104L116 118', brand.navy, 9),
    disc(92, 92, 18, brand.white, 0.9),
    `<circle cx="92" cy="92" r="17" fill="none" stroke="${brand.navy}" stroke-width="6"/>`,
  ),
  Inbody: square(
    140,
    disc(70, 70, 68, brand.cream),
    thing('report', 58, 68, 100),
    thing('scale', 100, 100, 56),
  ),
  InbodyExample: art(
    330,
    420,
    box(0, 0, 330, 420, '#f4f6fa', 16),
    box(16, 16, 298, 388, brand.white, 10),
    box(16, 16, 298, 46, brand.orange, 10),
    mark(40, 39, 26),
    words('Body composition', { size: 18, weight: 700, x: 60, y: 45, fill: brand.white }),
    (
      [
        ['Weight', 0.62, '78.4 kg'],
        ['Muscle mass', 0.74, '36.1 kg'],
        ['Body fat', 0.44, '17.2 %'],
        ['Body water', 0.66, '45.8 l'],
      ] as const
    )
      .map(
        ([name, share, value], i) =>
          words(name, { size: 14, weight: 600, x: 32, y: 96 + i * 46, fill: brand.navy }) +
          words(value, { size: 14, weight: 700, x: 298, y: 96 + i * 46, anchor: 'end', fill: brand.orange }) +
          box(32, 104 + i * 46, 266, 9, '#e9edf4', 4.5) +
          box(32, 104 + i * 46, 266 * share, 9, i % 2 ? '#2b8a8a' : brand.amber, 4.5),
      )
      .join(''),
    stroke('M32 366L85 346L138 352L191 326L244 318L298 296', brand.orange, 4),
    [366, 346, 352, 326, 318, 296].map((y, i) => disc(32 + i * 53.2, y, 5, brand.orange)).join(''),
    words('Score 82', { size: 17, weight: 800, x: 32, y: 300, fill: brand.navy }),
  ),
  shareCelebrationBg: art(
    375,
    500,
    ground(375, 500, ['#ff8a3c', brand.orange, '#c2410c'], { turn: 20 }),
    disc(300, 70, 150, brand.white, 0.1),
    disc(40, 430, 120, brand.white, 0.08),
    confetti(375, 300, 44, 9),
    mark(188, 250, 230, brand.white, 0.12),
  ),
  transitionBg: art(
    430,
    932,
    ground(430, 932, ['#1d2a48', brand.navy, '#0b1222']),
    disc(380, 140, 220, brand.orange, 0.16),
    disc(30, 800, 240, brand.orange, 0.1),
    mark(215, 466, 420, brand.white, 0.035),
  ),
  overlay: art(160, 160, ground(160, 160, ['#000000/0', '#000000/0.7'])),
  freeUserOverlay: art(160, 160, ground(160, 160, ['#0b1222/0.45', '#0b1222/0.75'])),
};

export const sameObjects = {
  bundlebg: 'dumbbells',
  defaultNutrImage: 'defaultNutr',
  largeClap: 'clap',
  clapping: 'clap',
  biceps: 'arm',
  musclee: 'arm',
} as const;
