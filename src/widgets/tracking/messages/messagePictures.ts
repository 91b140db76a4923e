/** The metrics that have messages. */
export const HIGHLIGHT_METRICS = ['steps', 'workouts', 'nutrition', 'water', 'weight', 'fat'] as const;
/**
 * Each metric added to the list adds four kinds below, one for each result, and `PICTURES` doesn't
 * compile until it has all of them.
 */
export type HighlightMetric = (typeof HIGHLIGHT_METRICS)[number];

/** How the metric has changed since the period before. "default" is the general message of a metric. */
export type HighlightResult = 'positive' | 'negative' | 'neutral' | 'default';

/**
 * A kind is more than a key of the tables: `smartMessages.ts` puts it into the translation key
 * `smartmessages.<kind>.<variant>`, so a renamed kind needs its texts renamed too.
 */
export type MessageKind =
  | 'newnoactions'
  | 'todaynoactions'
  | 'todaywithactions'
  | 'fulldayactions'
  | 'restday'
  | `compare.${HighlightResult}.${HighlightMetric}`;

/** The picture number of each variant, from variant 0 on. */
const PICTURES: Record<MessageKind, readonly number[]> = {
  newnoactions: [84],
  todaynoactions: [20, 22, 11, 2, 23, 70, 25, 9, 17, 64, 10, 27, 20, 84],
  todaywithactions: [79, 66, 76, 62, 15, 83, 78, 58, 70, 80, 66, 81, 30, 44],
  fulldayactions: [81, 16, 12, 60, 7, 65, 84, 62, 81, 76, 27, 46, 47, 73],
  restday: [74, 31],
  'compare.default.steps': [50],
  'compare.default.workouts': [25],
  'compare.default.nutrition': [13],
  'compare.default.water': [5],
  'compare.default.weight': [40],
  'compare.default.fat': [65],
  'compare.positive.workouts': [79, 63, 76, 17, 84, 25],
  'compare.positive.nutrition': [65, 78, 52, 67, 1],
  'compare.positive.water': [14, 69, 65, 57, 72],
  'compare.positive.steps': [55, 79, 20, 30, 83],
  'compare.positive.weight': [67, 78, 77, 19, 84],
  'compare.positive.fat': [25, 3, 12, 76, 65],
  'compare.negative.workouts': [75, 4, 56, 6, 71, 25],
  'compare.negative.nutrition': [75, 4, 56, 6, 71],
  'compare.negative.water': [75, 4, 56, 3, 71],
  'compare.negative.steps': [68, 4, 20, 70, 65],
  'compare.negative.weight': [84, 82, 17],
  'compare.negative.fat': [84, 82, 17],
  'compare.neutral.workouts': [84, 23, 33, 25, 10],
  'compare.neutral.nutrition': [62, 70, 80, 81, 52],
  'compare.neutral.water': [39, 41, 42, 8, 37],
  'compare.neutral.steps': [12, 66, 63, 83, 18],
  'compare.neutral.weight': [40, 65, 35],
  'compare.neutral.fat': [40, 65, 35],
};

/** Other pictures for women, by variant, where the usual one shows a person. */
const OF_WOMEN: Partial<Record<MessageKind, Record<number, number>>> = {
  todaynoactions: { 0: 21, 4: 24, 12: 21 },
  todaywithactions: { 7: 59, 12: 43, 13: 45 },
  fulldayactions: { 3: 61, 11: 49, 12: 48 },
  restday: { 1: 32 },
  'compare.default.steps': { 0: 51 },
  'compare.positive.nutrition': { 2: 53 },
  'compare.positive.water': { 3: 54 },
  'compare.positive.steps': { 2: 21, 3: 43 },
  'compare.negative.steps': { 2: 21 },
  'compare.neutral.workouts': { 1: 24, 2: 34 },
  'compare.neutral.nutrition': { 4: 53 },
  'compare.neutral.water': { 4: 38 },
  'compare.neutral.weight': { 2: 36 },
  'compare.neutral.fat': { 2: 36 },
};

/**
 * The upper bound for a random draw, used for the rest day and the comparisons. The three kinds
 * for ordinary days don't ask for it: their variant is a remainder of 14, so their lists must keep
 * 14 pictures each.
 */
export const countVariants = (kind: MessageKind): number => PICTURES[kind].length;

/** The key of a variant's picture in `IMAGES.smartMessages`. */
export function pictureOf(kind: MessageKind, variant: number, gender: string): string | undefined {
  // Any gender but 'male', an unknown one included, looks in `OF_WOMEN` first and falls back to
  // the usual picture. Variant 4 of `todaynoactions` gives 23 for 'male' and otherwise 24; variant
  // 1 has no entry there and gives 22 for everyone. The entries go by position, so a picture
  // inserted into a list of `PICTURES` shifts what they stand for.
  const picture = (gender !== 'male' && OF_WOMEN[kind]?.[variant]) || PICTURES[kind][variant];
  // A variant past the end of its list, such as 2 for `restday`, has no picture. Without this
  // check it would become the text "undefined".
  return picture === undefined ? undefined : String(picture);
}
