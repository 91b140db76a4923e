import { STREAKS } from '../../api/actionIds';
import type { ActionRow, BadgeRow, GameInfo, LevelRow } from '../../api/records';
import { sameId } from '../../runtime/sameId';
import { writeInPlace } from '../root';
import { getSubsState } from './access';
import { getStartUpProperty } from './config';
import { builtInActions, builtInBadges, builtInLevels } from './gameTables';

/** Tables from the server replace the built-in ones completely, even when empty. */
export const getLevels = (): LevelRow[] => getStartUpProperty('levels') || builtInLevels();
export const getActions = (): ActionRow[] => getStartUpProperty('actions') || builtInActions();
export const getBadges = (): BadgeRow[] => getStartUpProperty('badges') || builtInBadges();

export const getGameInfo = (): GameInfo => getSubsState().gameInfo || {};
export const setGameInfo = (record: GameInfo): void => writeInPlace('subsState', 'gameInfo', record);

export const getUserPoints = (): number => getGameInfo().points || 0;
export const getUserBadges = (): number[] => getGameInfo().badges || [];
export const getUserActionCount = (id: number | string): number => getGameInfo().actions?.[id] || 0;

/** How many streaks of workouts and meals somebody has completed. */
export const streaksIn = (actions: GameInfo['actions']): number =>
  STREAKS.reduce((sum, id) => sum + Number(actions?.[id] ?? 0), 0);

export const getUserStreaks = (): number => streaksIn(getGameInfo().actions);

/** Undefined if the server's table has no row for the user's level. */
export function getUserLevel(): LevelRow | undefined {
  const level = getGameInfo().level_id || 1;
  return getLevels().find(({ id }) => sameId(id, level));
}

export const getUserLevelTitle = (): string => getUserLevel()?.title ?? '';

/** The progress within the current level, from 0 to 1. */
export function getUserLevelProgress(): number {
  const level = getUserLevel();
  return level ? (getUserPoints() - level.min) / (level.max - level.min) : 0;
}
