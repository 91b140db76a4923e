/*
 * Turns a picture's path into SVG text. `drawPicture` tries the path against the table `DRAWINGS`
 * from top to bottom, and the first pattern that matches hands its groups to a drawing function.
 * Small lookup tables translate the ids and words of a path into people, movements and badge
 * kinds, and most drawings also get a seed taken from a name or an id. A path that fits no pattern
 * is looked up as a clip, which is drawn as a still.
 */
import { memberById } from '../feeds/members';
import { BADGES } from '../game/tables';
import { RECIPES } from '../meals/recipes';
import { type Clip, clipOf, type MovementName, movementNames, TEACHERS } from './clips';
import { type BadgeKind, drawBadge } from './drawing/badges';
import { drawBanner, drawCard, drawPair } from './drawing/banners';
import { DIETS, type Diet, type DietColour, drawDiet } from './drawing/diets';
import { drawMeal, drawNotes } from './drawing/meals';
import { drawMuscle } from './drawing/muscles';
import type { Gender, PersonName } from './drawing/people';
import { drawHalf, drawPortrait } from './drawing/portrait';
import { drawPost } from './drawing/posts';
import { drawScene } from './drawing/scene';
import { pick, seedOf } from './drawing/seed';
import { drawBars, drawClock } from './drawing/signals';
import { type Changed, drawResult, drawResults, drawSlide, type SlideLanguage } from './drawing/slides';
import { drawSupplement } from './drawing/supplements';

/** `path` matches a picture's path without extension. Its groups are the arguments of `draw`. */
type Drawing = readonly [path: RegExp, draw: (...groups: string[]) => string | undefined];

/**
 * Reads the mark after its underscore is cut off: "_f" arrives as "f". A missing mark means male.
 */
const genderOf = (mark?: string): Gender => (mark?.startsWith('f') ? 'female' : 'male');

/**
 * Joins the teacher of this gender and the movement with a hyphen, the form in which `PersonName`
 * names somebody who is exercising.
 */
const exercising = (movement: MovementName, gender: Gender): PersonName => `${TEACHERS[gender]}-${movement}`;

/**
 * Upright clips give a still of 432 by 864, the others one of 768 by 432.
 */
const drawStill = ({ movement, gender, isPortrait }: Clip): string =>
  drawScene(exercising(movement, gender), isPortrait ? 432 : 768, isPortrait ? 864 : 432);

/**
 * `name` serves only as the source of the seed and isn't looked up anywhere, so callers can pass a
 * plain word such as "day" or "free". The route for the folders c, f, g and w passes folder and
 * movement together, so that "crun" and "frun" are different seed texts for the same movement.
 */
function banner(
  name: string,
  gender: Gender,
  movement = pick(movementNames, seedOf(name)),
  [width, height] = [800, 500],
): string {
  return drawBanner({ width, height, person: exercising(movement, gender), seed: seedOf(name) });
}

const CHANGED: Record<Gender, readonly Changed[]> = { male: ['omar', 'tarek'], female: ['nour', 'salma'] };
/**
 * Tests for "female" because "male" is also a part of that word; a name with neither counts as
 * male. The usersfeedback route cuts the state off first: "female-3-a" and "female-3-b" both
 * arrive as "female-3", so the pictures before and after show the same person.
 */
const changed = (name: string) => pick(CHANGED[/female/.test(name) ? 'female' : 'male'], seedOf(name));

/**
 * The id comes as text from the path, and an unknown one gives undefined. The default_schd_nut
 * pictures also end here: their numbers 1 to 7 select the recipes at index 2, 4 and so on up to
 * 14, so `RECIPES` needs at least 15 entries.
 */
function meal(id: string): string | undefined {
  const recipe = RECIPES.find((one) => one.id === Number(id));
  return recipe && drawMeal(recipe.id);
}

/**
 * Keyed by the first action of a badge. Actions 3 and 7 share a kind, so their badges form one row
 * in `badge`. A first action without an entry gives undefined, which the type doesn't reveal.
 */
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
  // The row keeps the order of `BADGES`, and the place in it becomes a rank from 0 to 1: the third
  // of five badges gets 2 / 4 = 0.5. Moving a badge within `BADGES` therefore changes how it is
  // drawn. The division needs rows of at least two.
  const row = BADGES.filter(({ actions }) => BADGE_KINDS[actions[0]] === kind);
  return drawBadge({
    kind,
    rank: row.indexOf(found) / (row.length - 1),
    isFemale: Boolean(female),
    isDisabled: Boolean(disabled),
  });
}

const TRAINERS: Record<string, Changed> = { 9: 'omar', 10: 'salma', 11: 'tarek' };
/** Portraits of the community's members, by id. Everybody else has the default picture for men or for women. */
const FACES: Record<number, PersonName> = {
  201: 'ali-portrait',
  202: 'mona-portrait',
  203: 'youssef-portrait',
  204: 'heba-portrait',
  205: 'karim-portrait',
  206: 'nourhan-portrait',
  207: 'mahmoud-portrait',
  208: 'hana-portrait',
  209: 'omar-portrait',
  210: 'tarek-portrait',
  211: 'nour-portrait',
};
/**
 * The keys are the goals that the programs_cards pattern lets through, so a new goal has to be
 * added in both places.
 */
const CARDS: Record<string, MovementName> = {
  fit: 'run',
  home_loss: 'jumpingJacks',
  gym_loss: 'lunge',
  home_gain: 'squat',
  gym_gain: 'press',
};
const INTRO: Record<string, MovementName> = { 2: 'press', 3: 'run', 4: 'stretch' };

/**
 * Order counts, since the first match wins. The casts rely on the patterns, which admit only the
 * listed values, or on the `includes` check before them. Patterns for movements ignore case to let
 * a name like "jumpingJacks" through, but `includes` then demands its exact spelling. An optional
 * group that is absent arrives as undefined, although `Drawing` types the groups as strings.
 */
const DRAWINGS: readonly Drawing[] = [
  [
    /^profiles\/profile_default(_f)?$/,
    (female) => drawPortrait(female ? 'nour-portrait' : 'ali-portrait', 2),
  ],
  [
    /^profiles\/(\d+)$/,
    (id) => (memberById(Number(id)) ? drawPortrait(FACES[Number(id)], Number(id)) : undefined),
  ],
  [
    /^trainers\/(\d+)([lh]?)$/,
    (id, size) => {
      const name = TRAINERS[id] ?? 'omar';
      // The group `([lh]?)` takes part in each match, so a path without a letter gives an empty
      // string, which selects the portrait. Both letters give the same half figure.
      return size
        ? drawHalf(`${name}-proud`, Number(id), 800, 500)
        : drawPortrait(`${name}-portrait`, Number(id));
    },
  ],
  [
    /^([cfgw])\/([a-z]+?)(_f)?$/i,
    (folder, name, female) =>
      movementNames.includes(name as MovementName)
        ? banner(folder + name, genderOf(female?.slice(1)), name as MovementName)
        : undefined,
  ],
  [
    /^logos\/([a-z]+)$/i,
    (name) =>
      movementNames.includes(name as MovementName)
        ? banner(`logo${name}`, 'male', name as MovementName, [400, 400])
        : undefined,
  ],
  [
    /^cards\/([a-z]+?)(_f)?$/i,
    (name, female) =>
      movementNames.includes(name as MovementName)
        ? drawCard({
            width: 800,
            height: 480,
            person: exercising(name as MovementName, genderOf(female?.slice(1))),
            seed: seedOf(name),
          })
        : undefined,
  ],
  [
    /^covers\/([a-z]+)$/i,
    (name) =>
      movementNames.includes(name as MovementName)
        ? drawPair(
            [exercising(name as MovementName, 'male'), exercising(name as MovementName, 'female')],
            seedOf(name),
          )
        : undefined,
  ],
  [/^posts\/([a-z]+)$/, (name) => drawPost(name)],
  [/^m\/(\d+)$/, meal],
  [/^m\/n$/, () => drawNotes()],
  [/^supplements\/([1-4])$/, (number) => drawSupplement(Number(number))],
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
    (language, name) => drawResults(changed(name), language as SlideLanguage),
  ],
  [
    /^usersfeedback\/([\w-]+?)-([ab])(?:-1)?$/,
    (name, state) => drawResult(changed(name), state === 'a' ? 'after' : 'before'),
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
  [
    new RegExp(`^assets/nut_script/(${DIETS.join('|')})_(orange|white|gray)$`),
    (diet, colour) => drawDiet(diet as Diet, colour as DietColour),
  ],
];

/** The picture at a path without extension, as SVG; undefined if the content host has none there. */
export function drawPicture(name: string): string | undefined {
  for (const [path, draw] of DRAWINGS) {
    const found = path.exec(name);
    // A match is final, even if `draw` returns undefined: "profiles/999999" without such a member
    // isn't tried as a clip afterwards. The slice drops the whole match and leaves the groups.
    if (found) return draw(...found.slice(1));
  }
  // The pictures of exercises, classes and videos are stills of their clips.
  const clip = clipOf(name);
  return clip && drawStill(clip);
}
