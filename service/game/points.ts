/*
 * Turns reported actions into points, a level, counts and badges, all written into the game record
 * that the caller passes. The list is filtered and added up first, then points and level are set,
 * then the counts, and last the badges, because they are judged by the new counts.
 */
import type { GameInfo } from '../../src/api/records';
import { ACTIONS, BADGES, LEVEL_ENDS } from './tables';

export interface UserAction {
  id?: number;
  element_id?: number;
  quantity?: number;
}

const ALL_DAY = 11;

/**
 * Level 5 gives 2^3 + 15 = 23 points, level 10 gives 2^6 + 30 = 94.
 */
const basePoints = (level: number) => Math.round(2 ** (0.6 * level) + 3 * level);

function unitPoints(id: number, level: number): number {
  const { earnsNothing, factors } = ACTIONS[id];
  return earnsNothing ? 0 : basePoints(level) * (factors?.[level - 1] ?? 1);
}

/**
 * Counts the actions that the app reports for a local day. Those with an `element_id` are single exercises, which don't
 * count.
 */
export function countActions(
  game: Required<GameInfo>,
  list: UserAction[],
  earnsPoints: boolean,
  day: string,
): void {
  const counts = new Map<number, number>();
  let total = 0;
  for (const { id = 0, element_id, quantity = 0 } of list) {
    if (element_id || !ACTIONS[id] || (ACTIONS[id].oneTime && id in game.actions)) continue;
    counts.set(id, (counts.get(id) ?? 0) + quantity);
    // The level from before the batch prices all of it, even if the batch lifts the user to a
    // higher one.
    if (earnsPoints) total += unitPoints(id, game.level_id) * quantity;
  }

  game.points += Math.round(total);
  // 50 points are level 1 and 51 are level 2. Past the last end findIndex gives -1, the sum is 0,
  // and the highest level applies.
  game.level_id = LEVEL_ENDS.findIndex((end) => game.points <= end) + 1 || LEVEL_ENDS.length;

  game.actions_per_day[day] ??= {};
  const today = game.actions_per_day[day];
  for (const [id, count] of counts) {
    game.actions[id] = (game.actions[id] ?? 0) + count;
    // The day counts batches, not quantities: entries of 2 and 1 for one id add 3 to its total but
    // 1 to its day.
    today[id] = id === ALL_DAY ? 1 : (today[id] ?? 0) + 1;
  }

  const countOf = (id: number) => game.actions[id] ?? 0;
  for (const badge of BADGES) {
    const done = badge.actions.reduce((sum, id) => sum + countOf(id), 0);
    // A jump can earn several badges at once, and the check of the ids keeps each from being given
    // twice.
    if (done >= badge.quantity && !game.badges.includes(badge.id)) game.badges.push(badge.id);
  }
}
