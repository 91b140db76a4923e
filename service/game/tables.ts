/** The highest number of points of each level. */
export const LEVEL_ENDS = [
  50, 104, 204, 408, 782, 1410, 2496, 4472, 7866, 13912, 24700, 44103, 79124, 142500, 10000000,
];

/**
 * One factor for each level, so it needs as many entries as LEVEL_ENDS. At level 10 a base of 94
 * points becomes 94 * 5 = 470.
 */
const STREAK_FACTORS = [1, 1, 1, 1, 1, 2, 2.8, 3, 4, 5, 6, 8, 10, 12, 14];

export interface Action {
  factors?: number[];
  earnsNothing?: boolean;
  oneTime?: boolean;
}

/** 1 workout, 2 meal, 3 water, 4 measures, 5 and 6 streaks, 7 first cup, 8 sets, 9 cup, 10 and 11 whole days. */
export const ACTIONS: Record<number, Action> = {
  1: {},
  2: {},
  3: {},
  4: { factors: STREAK_FACTORS },
  5: { factors: STREAK_FACTORS },
  6: { factors: STREAK_FACTORS },
  7: { earnsNothing: true, oneTime: true },
  8: { earnsNothing: true },
  9: { earnsNothing: true },
  10: { earnsNothing: true },
  11: { earnsNothing: true },
};

/**
 * Earned once the counts of all its `actions` together reach `quantity`.
 */
export interface Badge {
  id: number;
  actions: number[];
  quantity: number;
}

/**
 * Ids follow the position in the list: with a firstId of 11, the third quantity, 28, belongs to
 * badge 13.
 */
const badges = (firstId: number, actions: number[], quantities: number[]): Badge[] =>
  quantities.map((quantity, i) => ({ id: firstId + i, actions, quantity }));

/**
 * Users' games store these ids, and the groups adjoin without gaps (1-10, 11-20, 21-35, 36,
 * 37-45). A quantity put into a group would shift the ids after it and collide with the next
 * group.
 */
export const BADGES: readonly Badge[] = [
  ...badges(1, [5, 6], [1, 2, 3, 4, 5, 6, 7, 8, 9, 10]),
  ...badges(11, [2], [1, 12, 28, 56, 120, 180, 240, 360, 720, 1460]),
  ...badges(21, [1], [1, 3, 5, 7, 10, 15, 20, 25, 30, 40, 50, 75, 100, 150, 200]),
  ...badges(36, [7], [1]),
  ...badges(37, [3], [3, 7, 14, 30, 45, 60, 90, 190, 365]),
];
