import { memberById } from '../feeds/members';
import { BADGES } from '../game/tables';
import type { IngredientName } from '../meals/ingredients';
import { RECIPES } from '../meals/recipes';
import { type Clip, clipOf } from './clips';
import { type BadgeKind, drawBadge } from './drawing/badges';
import { drawBanner } from './drawing/banners';
import { type Gender, lookOf } from './drawing/figure';
import { drawMeal, drawNotes } from './drawing/meals';
import { type MovementName, movementNames, movements } from './drawing/movements';
import { drawMuscle } from './drawing/muscles';
import { drawPortrait } from './drawing/portrait';
import { drawScene } from './drawing/scene';
import { pick, seedOf } from './drawing/seed';
import { picture } from './drawing/shapes';
import { drawBars, drawClock } from './drawing/signals';
import { drawResult, drawSlide, type SlideLanguage } from './drawing/slides';

/** Pictures by their path without extension; the groups of the pattern go to the drawing. */
type Drawing = readonly [path: RegExp, draw: (...groups: string[]) => string | undefined];

const genderOf = (mark?: string): Gender => (mark?.startsWith('f') ? 'female' : 'male');

function drawStill({ movement, gender, isPortrait }: Clip): string {
  const [width, height] = isPortrait ? [360, 640] : [640, 360];
  const seed = seedOf(`${movement}${gender}`);
  return picture(
    width,
    height,
    drawScene({
      width,
      height,
      movement: movements[movement],
      look: lookOf(gender, seed),
      moment: 1 / movements[movement].poses.length,
      seed,
    }),
  );
}

function banner(name: string, gender: Gender, movement?: MovementName, size = [800, 500]): string {
  const seed = seedOf(name);
  return drawBanner({
    width: size[0],
    height: size[1],
    movement: movements[movement ?? pick(movementNames, seed)],
    look: lookOf(gender, seed),
    seed,
  });
}

function portrait(name: string, gender: Gender, size?: [number, number]): string {
  const seed = seedOf(name);
  return drawPortrait(lookOf(gender, seed), seed, ...(size ?? []));
}

function meal(id: string): string | undefined {
  const recipe = RECIPES.find((one) => one.id === Number(id));
  return recipe && drawMeal(Object.keys(recipe.ingredients) as IngredientName[], recipe.id);
}

const BADGE_KINDS: Record<number, BadgeKind> = {
  1: 'workout',
  2: 'meal',
  3: 'water',
  5: 'streak',
  7: 'water',
};

function badge(id: string, female?: string, disabled?: string): string | undefined {
  const found = BADGES.find((one) => one.id === Number(id));
  if (!found) return undefined;
  const kind = BADGE_KINDS[found.actions[0]];
  // The water badges have one picture for everybody.
  if (kind === 'water' && female) return undefined;
  const row = BADGES.filter(({ actions }) => BADGE_KINDS[actions[0]] === kind);
  return drawBadge({
    kind,
    rank: row.indexOf(found) / (row.length - 1),
    isFemale: Boolean(female),
    isDisabled: Boolean(disabled),
  });
}

/** Workouts of the sample program in their order; the others follow their name. */
const WORKOUTS: Record<string, MovementName> = { 1: 'jumpingJacks', 2: 'squat', 3: 'press', 4: 'row' };
const WOMEN_TRAINERS = ['10'];
const CARDS: Record<string, MovementName> = {
  fit: 'run',
  home_loss: 'jumpingJacks',
  gym_loss: 'lunge',
  home_gain: 'squat',
  gym_gain: 'press',
};
const INTRO: Record<string, MovementName> = { 2: 'press', 3: 'run', 4: 'stretch' };

const DRAWINGS: readonly Drawing[] = [
  [/^profiles\/profile_default(_f)?$/, (female) => drawPortrait(lookOf(female ? 'female' : 'male', 4), 2)],
  [
    /^profiles\/(\d+)$/,
    (id) => {
      const member = memberById(Number(id));
      return member && portrait(`member${id}`, member.gender);
    },
  ],
  [
    /^trainers\/(\d+)([lh]?)$/,
    (id, size) =>
      portrait(
        `trainer${id}`,
        WOMEN_TRAINERS.includes(id) ? 'female' : 'male',
        size ? [800, 500] : undefined,
      ),
  ],
  [/^w\/(\d+)(f?)$/, (id, female) => banner(`w${id}`, genderOf(female), WORKOUTS[id])],
  [
    /^([cfg])\/([a-z]+?)(_f)?$/i,
    (folder, name, female) =>
      name in movements ? banner(folder + name, genderOf(female?.slice(1)), name as MovementName) : undefined,
  ],
  [/^m\/(\d+)$/, meal],
  [/^m\/n$/, () => drawNotes()],
  [/^badges\/(\d+)(_f)?(_disabled)?$/, badge],
  [/^elements\/default_schd$/, () => banner('day', 'male', 'run')],
  [/^elements\/default_schd_nut([1-7])$/, (number) => meal(String(RECIPES[Number(number) * 2].id))],
  [/^assets\/muscles\/(male|female)\/([a-z ]+)$/i, (gender, name) => drawMuscle(name, gender as Gender)],
  [/^assets\/freebanners\/(male|female)$/, (gender) => banner('free', gender as Gender, 'jumpingJacks')],
  [
    /^assets\/programs_cards\/(fit|(?:home|gym)_(?:loss|gain))_(male|female)$/,
    (goal, gender) => banner(goal, gender as Gender, CARDS[goal]),
  ],
  [
    /^assets\/beforeandafter\/(ar|en)\/([\w-]+)$/,
    (language, name) =>
      drawResult('both', /female/.test(name) ? 'female' : 'male', seedOf(name), language as SlideLanguage),
  ],
  [
    /^usersfeedback\/([\w-]+?)-([ab])(?:-1)?$/,
    (name, state) =>
      drawResult(state === 'a' ? 'after' : 'before', /female/.test(name) ? 'female' : 'male', seedOf(name)),
  ],
  [/^assets\/intro\/([234])$/, (number) => banner(`intro${number}`, 'male', INTRO[number], [720, 1280])],
  [
    /^assets\/intro\/v4\/(ar|en)\/slide-([235])$/,
    (language, number) => drawSlide(Number(number) as 2 | 3 | 5, language as SlideLanguage),
  ],
  [
    /^assets\/nut_script\/(low|mid|high)-signal$/,
    (level) => drawBars({ low: 1, mid: 2, high: 3 }[level] as 1 | 2 | 3),
  ],
  [
    /^assets\/nut_script\/(short|med|long)$/,
    (time) => drawClock({ short: 1, med: 2, long: 3 }[time] as 1 | 2 | 3),
  ],
];

/** The drawing of a path without its extension, if the content host has such a picture. */
export function drawPicture(name: string): string | undefined {
  for (const [path, draw] of DRAWINGS) {
    const found = path.exec(name);
    if (found) return draw(...found.slice(1));
  }
  // The pictures of exercises, classes and videos are stills of their clips.
  const clip = clipOf(name);
  return clip && drawStill(clip);
}
