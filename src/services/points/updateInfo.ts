import { ACTION_IDS } from '../../api/actionIds';
import { METRIC_IDS } from '../../api/metricIds';
import type { BadgeRow, GameResult } from '../../api/records';
import { dayOf } from '../../platform/dates';
import { sameId } from '../../runtime/sameId';
import { services } from '../../runtime/services';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { type FullGameInfo, initGameInfo } from './gameInfo';
import { report } from './report';
import { getLevel } from './worth';

const { WORKOUT, WORKOUT_STREAK, MEAL_STREAK, ALL_DAY_MEALS, ALL_DAY_ACTIONS } = ACTION_IDS;

/** A number for each action id: how often it was done, or what it is worth once. */
export type Counts = Map<number, number>;

export const getBadges = (action: number): BadgeRow[] =>
  State.getBadges().filter(({ action_id }) => [action_id].flat().some((id) => sameId(id, action)));

function takeBadges(info: FullGameInfo, action: number, count: number): GameResult[] {
  const earned = getBadges(action)
    .filter(({ id, quantity }) => quantity <= count && !info.badges.some((own) => sameId(own, id)))
    .map(({ id }) => Number(id));
  info.badges.push(...earned);
  return earned.map((id) => ({ type: 'NEW_BADGE', id }));
}

/** Checks all actions counted so far, because the service's copy may lack a badge. */
function newBadges(info: FullGameInfo): GameResult[] {
  const single = Object.keys(info.actions)
    .map(Number)
    .sort((one, other) => one - other)
    .filter((id) => id !== WORKOUT_STREAK && id !== MEAL_STREAK);
  return [
    ...single.flatMap((id) => takeBadges(info, id, info.actions[id])),
    ...takeBadges(info, WORKOUT_STREAK, State.getUserStreaks()),
  ];
}

/** Counts today's actions. A day with a workout and all meals is itself an action, once a day. */
function countDay(info: FullGameInfo, ids: number[]): void {
  const day = dayOf();
  info.actions_per_day[day] ??= {};
  const today = info.actions_per_day[day];
  for (const id of ids) today[id] = (today[id] ?? 0) + 1;
  if (today[WORKOUT] > 0 && today[ALL_DAY_MEALS] > 0 && today[ALL_DAY_ACTIONS] !== 1) {
    today[ALL_DAY_ACTIONS] = 1;
    const action = { id: ALL_DAY_ACTIONS, quantity: 1 };
    report([action], [{ id: ALL_DAY_ACTIONS, action }], info);
  }
}

/** Books a list of actions: their points in total, how often each was done, and what each is worth once. */
export function updateInfo(total: number, counts: Counts, unitPoints: Counts): GameResult[] {
  const info = initGameInfo();
  const results: GameResult[] = [];
  if (total > 0) void services.metrics.updateMetric(METRIC_IDS.GAME_POINTS, total);

  info.points = Math.round(info.points + total);
  const level = getLevel(info.points);
  if (level && !sameId(level.id, info.level_id)) {
    info.level_id = Number(level.id);
    results.push({ type: 'NEW_LEVEL', id: info.level_id });
  }

  const ids = [...counts.keys()].sort((one, other) => one - other);
  for (const id of ids) {
    info.actions[id] = (info.actions[id] ?? 0) + (counts.get(id) ?? 0);
    const points = unitPoints.get(id) ?? 0;
    if (id === WORKOUT_STREAK) results.push({ type: 'NEW_WORKOUT_STREAK', points });
    if (id === MEAL_STREAK) results.push({ type: 'NEW_MEAL_STREAK', points });
  }
  results.push(...newBadges(info));
  countDay(info, ids);

  root.dispatch({ type: 'SET_GAME_INFO', gameInfo: info });
  return results;
}
