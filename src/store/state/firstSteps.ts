/*
 * Tells whether a user has a list of first steps and how far it is done. There are two such lists
 * in the user's record, one of them for free users, and both go through the same helpers. A list
 * holds the ids of finished steps and needs a total beside it, or is the text 'skipped', which
 * counts as offered and finished.
 */
import { getUserInfo } from './user';

type Steps = number[] | 'skipped' | undefined;

/**
 * Undefined without a list or a total, but 0 for an empty list with a total: that one is offered,
 * just not begun.
 */
const doneOf = (list: Steps, steps?: number): number | undefined =>
  Array.isArray(list) && steps ? list.length : undefined;

const isOffered = (list: Steps, steps?: number): boolean =>
  list === 'skipped' || doneOf(list, steps) !== undefined;

/**
 * Compares the number of entries with the total: [4, 7, 9] is finished for 3 steps, not for 4.
 */
const isFinished = (list: Steps, steps?: number): boolean =>
  list === 'skipped' || (Boolean(doneOf(list, steps)) && doneOf(list, steps) === steps);

export function userHasBoardingList(): boolean {
  const { boarding_list, boarding_steps } = getUserInfo();
  return isOffered(boarding_list, boarding_steps);
}

export function userFinishedBoardingSteps(): boolean {
  const { boarding_list, boarding_steps } = getUserInfo();
  return isFinished(boarding_list, boarding_steps);
}

export function freeUserHasBoardingList(): boolean {
  const { free_boarding_list, free_boarding_steps } = getUserInfo();
  return isOffered(free_boarding_list, free_boarding_steps);
}

export function freeUserFinishedBoardingSteps(): boolean {
  const { free_boarding_list, free_boarding_steps } = getUserInfo();
  return isFinished(free_boarding_list, free_boarding_steps);
}

export function getFinishedBoardingSteps(): number | string {
  const { boarding_list, boarding_steps } = getUserInfo();
  // Gives 'skipped', the number done (also 0), or an empty text if there is no list.
  return boarding_list === 'skipped' ? boarding_list : (doneOf(boarding_list, boarding_steps) ?? '');
}

export function isBoardingItemDone(id: number): boolean {
  const { boarding_list } = getUserInfo();
  // After skipping, no single item counts as done, although the list as a whole is finished.
  return Array.isArray(boarding_list) && boarding_list.includes(id);
}

/** The list of first steps is switched off. */
export const showBoardingList = (): boolean => false;
