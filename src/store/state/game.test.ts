/*
 * Checks the points, levels, streaks and badges that the getters work out from the store. `given`
 * resets the store with a user's game record and, if wanted, tables from the server; without those
 * the built-in tables apply. The last two cases check the built-in tables themselves.
 */
import type { GameInfo, StartupData } from '../../api/records';
import { resetStore } from '../testing';
import {
  getActions,
  getBadges,
  getLevels,
  getUserActionCount,
  getUserBadges,
  getUserLevel,
  getUserLevelProgress,
  getUserLevelTitle,
  getUserPoints,
  getUserStreaks,
} from './game';

/**
 * Left out, both are undefined: a user without a game record, and no start-up data.
 */
const given = (gameInfo?: GameInfo, startupdata?: StartupData) =>
  resetStore({ subsState: { gameInfo }, appState: { startupdata } });

it('starts everybody at the first level', () => {
  given();
  expect([getUserPoints(), getUserStreaks(), getUserLevelProgress()]).toEqual([0, 0, 0]);
  expect(getUserBadges()).toEqual([]);
  // The title is the bare translation key here, not a translated text.
  expect(getUserLevel()).toEqual({ id: 1, title: 'first.level.text', min: 0, max: 50 });
});

it('counts points, streaks and actions', () => {
  given({ points: 120, level_id: 3, actions: { 5: 3, 6: 4 } });
  // Level 3 runs from 105 to 204, so 120 points give (120 - 105) / (204 - 105) = 15 / 99.
  expect(getUserLevelProgress()).toBeCloseTo(0.1515, 4);
  // Actions 5 and 6 are the streaks, 3 + 4 = 7. Action 1 has no entry and counts as 0.
  expect([getUserStreaks(), getUserActionCount(6), getUserActionCount(1)]).toEqual([7, 4, 0]);
});

it('takes the tables of the server whole, also when they lack the level', () => {
  const rows = [{ id: 1, title: 'Only', min: 0, max: 10 }];
  // Without a `level_id` the level is 1, and 5 of its 10 points make 0.5.
  given({ points: 5 }, { levels: rows });
  expect([getUserLevelTitle(), getUserLevelProgress()]).toEqual(['Only', 0.5]);
  // An empty list is truthy, so it replaces the built-in levels, and level 5 then has no row.
  given({ points: 500, level_id: 5 }, { levels: [] });
  expect(getLevels()).toEqual([]);
  expect([getUserLevelTitle(), getUserLevelProgress()]).toEqual(['', 0]);
});

it('has levels without a gap', () => {
  given();
  const levels = getLevels();
  expect(levels).toHaveLength(15);
  expect(levels[14]).toEqual({ id: 15, title: 'fifteen.level.text', min: 142501, max: 10000000 });
  // Because of the slice, `index` points to the level just before the one that `min` belongs to.
  levels.slice(1).forEach(({ min }, index) => {
    expect(min).toBe(levels[index].max + 1);
  });
});

it('gives each badge its pictures, titles and actions', () => {
  given();
  const badges = getBadges();
  // 10 for streaks, 10 for diet, 15 for workouts, 1 for the first cup and 9 for water.
  expect(badges).toHaveLength(45);
  expect(badges.map(({ id }) => id)).toEqual(badges.map((_, index) => index + 1));
  // One badge with separate titles and pictures for women, one that shares both, and the last of
  // the list.
  expect([badges[5], badges[35], badges[44]]).toEqual([
    {
      id: 6,
      title_male: 'King of streaks',
      title_female: 'Queen of streaks',
      icon_male: 'badges/6.png',
      icon_female: 'badges/6_f.png',
      category: 'Streaks',
      action_id: [5, 6],
      quantity: 6,
    },
    {
      id: 36,
      title_male: 'Happy First Cup',
      title_female: 'Happy First Cup',
      icon_male: 'badges/36.png',
      icon_female: 'badges/36.png',
      category: 'Water',
      action_id: [7],
      quantity: 1,
    },
    expect.objectContaining({ id: 45, title_male: 'Deep Ocean', action_id: [3], quantity: 365 }),
  ]);
  expect(getActions().find(({ id }) => id === 7)).toEqual({
    id: 7,
    key: 'FIRST_WATER_CUP',
    count_points: false,
    one_time: true,
  });
});
