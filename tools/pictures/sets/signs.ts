/*
 * Draws the icons, badges, logos and gauges of the app as small SVG pictures. Most entries are a
 * single named sign that `glyph`, `button` or `tab` centres in a square, and the rest are put
 * together from discs, boxes, words and paths. The BMI gauge and the activity bar need some
 * geometry of their own, done by `field` and `activity` before the map is built. All of it is
 * evaluated on loading, and the keys of the maps are the names of the pictures.
 */
import { brand } from '../../drawing/brand';
import { type Art, type Arts, art, blend, box, disc, mark, sign, square, words } from '../kit';

const GREY = '#8c8c8c';
const BLACK = '#1c1c1c';
/**
 * A sign is placed by its centre, so half of `size` for both coordinates makes it fill the square.
 */
const glyph = (name: string, colour: string, size = 24): Art =>
  square(size, sign(name, colour, size / 2, size / 2, size));
/**
 * The first colour is that of the sign, the second that of the disc: `closeIco` is white on black,
 * `closeButton` black on light grey. At the usual 32 the disc has a radius of 16 and the sign
 * measures 19.2, which keeps its corners inside the disc.
 */
const button = (name: string, colour: string, face: string, size = 32): Art =>
  square(size, disc(size / 2, size / 2, size / 2, face), sign(name, colour, size / 2, size / 2, size * 0.6));

/**
 * Fixes size and colour for the whole tab bar in one place; `supportIcon` uses it as well and
 * changes along with it.
 */
const tab = (name: string) => glyph(name, brand.orange, 32);

/**
 * One of the four fields of the BMI gauge, a half circle. Its needle turns around the lower left corner of a square of
 * 66.
 */
const field = (i: number, colour: string) => {
  // Gives a point around the centre (80, 80), with the angle in radians counted from the far left
  // over the top. Angle 0 at radius 78 gives "2.0 80.0", and a quarter turn gives "80.0 2.0". The
  // sine is subtracted because y grows downwards in SVG.
  const at = (angle: number, radius: number) =>
    `${(80 - radius * Math.cos(angle)).toFixed(1)} ${(80 - radius * Math.sin(angle)).toFixed(1)}`;
  // Each field spans an eighth of a full turn, less 0.02 at both ends. Neighbours are therefore
  // 0.04 apart, a gap of about 3 units on the outer edge. With `i` from 0 to 3 the four fill the
  // half circle from left to right.
  const [from, to] = [(i * Math.PI) / 4 + 0.02, ((i + 1) * Math.PI) / 4 - 0.02];
  // Runs along the outer arc, steps inwards and returns along the inner arc, so the second arc
  // needs the opposite sweep flag. The band is 24 thick, from radius 54 to 78. For field 0 the
  // outer arc goes from "2.0 78.4" to "23.8 26.0".
  return `<path fill="${colour}" d="M${at(from, 78)}A78 78 0 0 1 ${at(to, 78)}L${at(to, 54)}A54 54 0 0 0 ${at(from, 54)}Z"/>`;
};

const activity = (() => {
  // `fill` refers to the gradient in `defs`, so both must come from the same call and end up in
  // the same picture.
  const { defs, fill } = blend(['#ffe1cd', brand.amber, brand.orange], 90);
  // The bar widens from 6 units on the left to 24 on the right, evenly around y 14, the middle of
  // its height.
  return art(
    340,
    28,
    defs,
    `<path fill="${fill}" d="M6 11L326 2Q338 2 338 14Q338 26 326 26L6 17Q2 14 6 11Z"/>`,
  );
})();

/**
 * The needle in `bmiIndicator` ends about 77 from its turning point at (0, 66), just within the
 * outer radius of 78 in `bmiWheel`. Change the two together, and show them at the same scale. In
 * `plusGolden` the golden box is inset by 1.5 on all sides, with its corner radius reduced by as
 * much, which leaves an even white border.
 */
export const signs: Arts = {
  superWhite: glyph('stack-2', brand.white),
  minutesCircle: glyph('circle-minus', brand.orange, 40),
  plusCircle: glyph('circle-plus', brand.orange, 40),
  plusIcon: glyph('circle-plus-filled', brand.orange, 32),
  shapeCircle: square(
    72,
    disc(36, 36, 35, brand.white, 0.16),
    sign('arrow-narrow-left', brand.white, 15, 24, 22),
    sign('arrow-narrow-right', brand.white, 57, 24, 22),
    sign('hand-finger', brand.white, 36, 42, 36),
  ),
  programArrow: glyph('arrow-left', brand.orange),
  closeIcon: glyph('x', BLACK),
  closeIco: button('x', brand.white, BLACK),
  closeBlack: glyph('x', '#000000', 28),
  closeButton: button('x', BLACK, '#ededed'),
  cancel: glyph('x', '#333132', 28),
  close: glyph('x', '#333132', 28),
  deleteIcon: glyph('x', brand.white),
  normalScreen: glyph('arrows-minimize', brand.white),
  fullScreen: glyph('arrows-maximize', brand.white),
  changeIcon: glyph('exchange', brand.orange),
  replacementIcon: glyph('replace', brand.orange),
  // Drawn for right to left, where back points right and onward left.
  chevronRight: glyph('chevron-right', brand.white, 28),
  chevronRightGray: glyph('chevron-right', GREY, 28),
  leftArrow: glyph('chevron-left', GREY),
  arrowForward: glyph('arrow-left', brand.orange),
  programLeft: glyph('chevron-left', brand.orange),
  programRight: glyph('chevron-right', brand.orange),
  showMore: glyph('chevron-down', brand.orange, 16),
  hideMore: glyph('chevron-up', brand.orange, 16),
  star: glyph('star-filled', brand.amber),
  videoIcon: glyph('player-play-filled', brand.white),
  article: glyph('article', brand.white),
  check: glyph('check', brand.white),
  checkButton: glyph('check', brand.white),
  followButtonCheck: glyph('check', brand.white),
  WHITE_CHECK_MARK: glyph('check', brand.white, 26),
  GREY_CHECK_MARK: glyph('check', '#b3b3b3', 26),
  checkVector: glyph('check', brand.green),
  checkCircle: glyph('circle-check-filled', brand.orange, 28),
  checked: glyph('square-rounded-check-filled', brand.orange),
  unChecked: glyph('square-rounded', '#b3b3b3'),
  info: glyph('info-circle', brand.orange),
  send: glyph('send-2', brand.white),
  supportIcon: tab('headset'),
  timeIcon: glyph('clock', brand.orange),
  flag: glyph('flag-filled', brand.orange),
  startFlag: glyph('flag', BLACK),
  watch: glyph('clock', BLACK),
  inclineDumbell: glyph('barbell', BLACK),
  users: glyph('users', BLACK),
  editIcon: glyph('pencil', brand.orange),
  editButton: button('pencil', brand.white, brand.orange),
  newEditVector: glyph('edit', brand.orange),
  weightDevice: glyph('scale-outline', brand.coral, 28),
  rulerIcon: glyph('ruler-2', '#00cfff', 28),
  maleBodyFatIcon: glyph('percentage', '#f9c81a', 28),
  bodyFatIcon: glyph('percentage', '#f9c81a', 28),
  ageIcon: glyph('cake', '#1dd7d2', 28),
  DumbbellIcon: glyph('barbell', brand.orange),
  DurationIcon: glyph('clock', brand.orange),
  WorkoutsIcon: glyph('barbell', brand.orange, 40),
  NutritionIcon: glyph('salad', brand.orange, 40),
  InviteFriendIcon: glyph('user-plus', brand.orange),
  feedAddIcon: glyph('plus', brand.white),
  feedLikeHand: glyph('thumb-up', GREY),
  feedActiveLikeHand: glyph('thumb-up-filled', brand.coral),
  feedComment: glyph('message-circle', GREY),
  dumbellFeed: glyph('barbell', brand.orange),
  cal: glyph('flame', brand.orange),
  camera: glyph('camera', brand.orange),
  memberIcon: glyph('user-star', brand.orange),
  verifedIcon: glyph('rosette-discount-check-filled', '#1d9bf0'),
  dashes: art(
    4,
    400,
    `<path d="M2 2V400" stroke="#c9c9c9" stroke-width="2" stroke-dasharray="6 6" stroke-linecap="round"/>`,
  ),
  slideron: square(35, disc(17.5, 17.5, 17.5, brand.white), disc(17.5, 17.5, 12.5, brand.green)),
  slideroff: square(30, disc(15, 15, 15, '#e5e5e5', 0.8)),
  activityLevelBar: activity,
  bmiWheel: art(
    160,
    82,
    field(0, '#5cc27a'),
    field(1, '#ffc233'),
    field(2, brand.orange),
    field(3, brand.red),
  ),
  bmiIndicator: square(
    66,
    `<path fill="${brand.navy}" d="M16 43L54 11L24 51Q19 53 16 50Q13.500 47 16 43Z"/>`,
  ),
  bmiLogo: square(28, disc(14, 14, 14, brand.navy), mark(14, 14, 16)),
  plusGolden: art(
    58,
    20,
    box(0, 0, 58, 20, brand.white, 10),
    box(1.5, 1.5, 55, 17, '#c9961a', 8.5),
    mark(12, 10, 12),
    words('PLUS', { size: 12, weight: 800, x: 20, y: 14.3, fill: brand.white }),
  ),
  trivonaOrangeLogo: art(
    132,
    32,
    mark(14, 16, 29, brand.orange),
    words('Trivona', { size: 29, weight: 800, x: 33, y: 26, fill: brand.orange }),
  ),
  logoDark: art(
    132,
    32,
    mark(14, 16, 29, brand.navy),
    words('Trivona', { size: 29, weight: 800, x: 33, y: 26, fill: brand.navy }),
  ),
  placeHolderImage: art(
    120,
    36,
    mark(16, 18, 28, '#cfcfcf'),
    words('Trivona', { size: 26, weight: 800, x: 35, y: 27, fill: '#cfcfcf' }),
  ),
  nowifi: square(100, disc(50, 50, 48, brand.cream), sign('wifi-off', brand.orange, 50, 50, 60)),
};

export const tabSigns: Arts = {
  Landing: tab('home-filled'),
  WorkoutsNavigator: tab('barbell-filled'),
  GoalTrackingPerUserSub: tab('chart-area-line-filled'),
  Nutrations: tab('salad-filled'),
};

/** Keys that show the same picture as another one. */
export const sameSigns = {
  plusCircleOrange: 'plusIcon',
  femaleBodyFatIcon: 'maleBodyFatIcon',
} as const;
