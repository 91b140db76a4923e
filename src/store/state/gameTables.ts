/*
 * Builds the levels, actions and badges that apply when the server sends no tables. Short constant
 * tables hold what differs from row to row, and the functions turn them into full records, new at
 * each call, so that a change to a result does not reach the next one. Ids of levels and badges
 * follow from the position in the tables, so rows must not be reordered or inserted without care.
 * The level keys become part of translation keys and have to keep their exact spelling.
 */
import { ACTION_IDS, STREAKS } from '../../api/actionIds';
import type { ActionRow, BadgeRow, LevelRow } from '../../api/records';
import { services } from '../../runtime/services';

/** The key of each level's title, and its highest number of points. */
const LEVELS = [
  ['first', 50],
  ['second', 104],
  ['third', 204],
  ['fouth', 408],
  ['fifth', 782],
  ['sixth', 1410],
  ['seventh', 2496],
  ['eight', 4472],
  ['ninth', 7866],
  ['tenth', 13912],
  ['eleven', 24700],
  ['tweleve', 44103],
  ['thirteen', 79124],
  ['fourteen', 142500],
  ['fifteen', 10000000],
] as const;

/** Built at every call, because the titles depend on the language. */
export const builtInLevels = (): LevelRow[] =>
  LEVELS.map(([key, max], index) => ({
    id: index + 1,
    title: services.translate(`${key}.level.text`),
    min: index ? LEVELS[index - 1][1] + 1 : 0,
    max,
  }));

/**
 * A function, so that the rows do not share one array. It has 15 numbers, as many as there are
 * built-in levels.
 */
const steep = () => [1, 1, 1, 1, 1, 2, 2.8, 3, 4, 5, 6, 8, 10, 12, 14];

/**
 * `key` both finds the id and is stored in the row, so it must be a name in `ACTION_IDS`.
 */
const rowOf = (key: keyof typeof ACTION_IDS, row: Partial<ActionRow>): ActionRow => ({
  id: ACTION_IDS[key],
  key,
  ...row,
});

/**
 * The first six rows leave out `count_points` and `one_time`, which are then undefined rather than
 * false.
 */
export const builtInActions = (): ActionRow[] => [
  rowOf('WORKOUT', { elements: [] }),
  rowOf('MEAL', { elements: [] }),
  rowOf('ALL_DAY_WATER', { elements: [] }),
  rowOf('BODY_MEASURE', { elements: [], levels_factor: steep() }),
  rowOf('WORKOUT_STREAK', { elements: [], levels_factor: steep() }),
  rowOf('MEAL_STREAK', { elements: [], levels_factor: steep() }),
  rowOf('FIRST_WATER_CUP', { count_points: false, one_time: true }),
  rowOf('WORKOUT_RECORDS', { count_points: false, one_time: false }),
  rowOf('WATER_CUP', { count_points: false, one_time: false }),
  rowOf('ALL_DAY_MEALS', { count_points: false, one_time: false }),
  rowOf('ALL_DAY_ACTIONS', { count_points: false, one_time: false }),
];

/** How many actions earn the badge, its title, and the title for women if it differs. */
type Badge = [number, string, string?];

/**
 * These get the ids 1 to 10. A row added here would move the ids and picture names of the badges
 * after it.
 */
const STREAK_BADGES: Badge[] = [
  [1, 'Starting strong'],
  [2, 'On fire'],
  [3, 'Fast & furious'],
  [4, 'The Ninja'],
  [5, 'The Samurai'],
  [6, 'King of streaks', 'Queen of streaks'],
  [7, 'Unstoppable'],
  [8, 'King kong', 'Wonder Woman'],
  [9, 'Unbeatable'],
  [10, 'World champion'],
];

/**
 * Ids 11 to 20, counted in meals.
 */
const DIET: Badge[] = [
  [1, 'Diet on'],
  [12, 'Starting strong'],
  [28, 'The Healthy Eater'],
  [56, 'On fire'],
  [120, 'Unstoppable'],
  [180, 'Health of steel'],
  [240, 'Junk fighter'],
  [360, 'Diet Ninja'],
  [720, 'Diet Master'],
  [1460, 'Iron Man', 'Super Girl'],
];

/**
 * Ids 21 to 35. Titles such as 'Unstoppable' occur in several tables, so a title does not identify
 * a badge.
 */
const WORKOUTS: Badge[] = [
  [1, 'New Soldier', 'New Fighter'],
  [3, 'Strong start'],
  [5, 'Getting serious'],
  [7, 'Building strength'],
  [10, 'Action ready'],
  [15, 'Road to greatness'],
  [20, 'Unstoppable'],
  [25, 'The challenger'],
  [30, 'Body of steel', 'Fit & Toned'],
  [40, 'Beast mode'],
  [50, 'Muscle Mania'],
  [75, 'Special forces'],
  [100, 'Elite league'],
  [150, 'The Master'],
  [200, 'World’s #1 champion'],
];

/**
 * Separate from the other water badges because it depends on a different action. Its id is 36.
 */
const FIRST_CUP: Badge[] = [[1, 'Happy First Cup']];

/**
 * Ids 37 to 45, counted by the `ALL_DAY_WATER` action and not by single cups.
 */
const WATER: Badge[] = [
  [3, 'Energy Boost'],
  [7, '100+ Fresh cups'],
  [14, 'Always Hydrated'],
  [30, 'New healthy habit'],
  [45, 'A Swimming Pool'],
  [60, 'Olympic Pool'],
  [90, 'Full lake'],
  [190, 'Deep Sea'],
  [365, 'Deep Ocean'],
];

/**
 * The order of the groups decides the badge ids. A group may count more than one action, as the
 * streaks do.
 */
const GROUPS: { category: string; actions: number[]; badges: Badge[] }[] = [
  { category: 'Streaks', actions: STREAKS, badges: STREAK_BADGES },
  { category: 'Diet', actions: [ACTION_IDS.MEAL], badges: DIET },
  { category: 'Workouts', actions: [ACTION_IDS.WORKOUT], badges: WORKOUTS },
  { category: 'Water', actions: [ACTION_IDS.FIRST_WATER_CUP], badges: FIRST_CUP },
  { category: 'Water', actions: [ACTION_IDS.ALL_DAY_WATER], badges: WATER },
];

/**
 * The groups are flattened before numbering, so that `index` runs on from one group to the next. A
 * badge without a title for women takes the other title: 'Diet on' has index 10 and becomes id 11
 * with that title twice, and the pictures badges/11.png and badges/11_f.png.
 */
export const builtInBadges = (): BadgeRow[] =>
  GROUPS.flatMap(({ category, actions, badges }) =>
    badges.map(([quantity, male, female = male]) => ({ category, actions, quantity, male, female })),
  ).map(({ category, actions, quantity, male, female }, index) => {
    const id = index + 1;
    const icon = `badges/${id}.png`;
    // `action_id` is a copy, since badges of a group would otherwise share one array, for streaks
    // even the imported `STREAKS`.
    return {
      id,
      title_male: male,
      title_female: female,
      icon_male: icon,
      // The water badges have the same picture for men and women.
      icon_female: category === 'Water' ? icon : `badges/${id}_f.png`,
      category,
      action_id: [...actions],
      quantity,
    };
  });
