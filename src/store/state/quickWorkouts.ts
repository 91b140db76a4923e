import type {
  ChallengePreviewCard,
  FastWorkout,
  FastWorkoutCard,
  FastWorkoutCategory,
  QuickChallengeProgress,
} from '../../api/records';
import { sameId } from '../../runtime/sameId';
import { getFwsState } from './access';
import { dayNumberOf } from './entries';

type Id = string | number;

export const getWorkoutsFeedCategories = (): FastWorkoutCategory[] => getFwsState().workoutfeed || [];
export const getWorkoutsPreviewCards = (): ChallengePreviewCard[] => getFwsState().previewCards || [];

const categoryOf = (type: string): FastWorkoutCategory | undefined =>
  getWorkoutsFeedCategories().find((category) => category.type === type);

const cardOf = (type: string, id?: Id): Partial<FastWorkoutCard> =>
  categoryOf(type)?.items.find((card) => sameId(card.id, id)) ?? {};

/** The category of a type or, with `id`, one of its cards. Card ids are unique only within a category. */
export function getFastWorkoutsByType(type: string): Partial<FastWorkoutCategory>;
export function getFastWorkoutsByType(type: string, id: Id): Partial<FastWorkoutCard>;
export function getFastWorkoutsByType(
  type: string,
  id?: Id,
): Partial<FastWorkoutCategory> | Partial<FastWorkoutCard> {
  return id === undefined ? (categoryOf(type) ?? {}) : cardOf(type, id);
}

/** A challenge of several days; empty if there is none with this id. */
export const getChallenge = (id?: Id): Partial<FastWorkoutCard> => cardOf('challenges', id);

export function getFastWorkoutsIDsByType(type: string, cardTitle?: string): number[] {
  const card = categoryOf(type)?.items.find(({ title }) => title === cardTitle);
  return card?.items?.map(({ elementId }) => elementId) ?? [];
}

const anyOf = <Item>(list: Item[]): Item | undefined => list[Math.floor(Math.random() * list.length)];

/** A random workout for the user's equipment; 0 if there are none for it. */
export function getRandomFastWorkout(equipment: string, cardTitle?: string): number | undefined {
  if (equipment === 'none') return anyOf(getFastWorkoutsIDsByType('noequipment', 'HIIT'));
  if (equipment === 'dumbell') return anyOf(getFastWorkoutsIDsByType('single', cardTitle));
  return 0;
}

export const getFastWorkoutById = (elementId: Id): FastWorkout | undefined =>
  getWorkoutsFeedCategories()
    .filter(({ type }) => type !== 'challenges')
    .flatMap(({ items }) => items.flatMap((card) => card.items ?? []))
    .find((workout) => sameId(workout.elementId, elementId));

export const isRandomFWFinished = (elementId: Id): boolean => sameId(getFwsState().lastRandomFWId, elementId);

/** The next day to do in each challenge that was begun, counted over all weeks. */
export function getChallengesProgress(list?: QuickChallengeProgress[]) {
  return (list || getFwsState().currentChallenges || []).flatMap((entry) => {
    entry.progress = entry.progress || {};
    entry.progress.follow = entry.progress.follow || { day: 0, week: 1 };
    const { follow } = entry.progress;
    return follow.day ? [{ id: entry.challenge_id, active_day: dayNumberOf(follow) + 1 }] : [];
  });
}

export interface ChallengeProgress {
  isStarted: boolean;
  /** The next day to do, from 1. Beyond the last one when the challenge is done. */
  activeDay: number;
  daysDone: number;
  days: number;
}

/** Assumed until the details of a challenge are loaded. */
export const USUAL_CHALLENGE_DAYS = 30;

export function getChallengeProgress(challengeId?: Id): ChallengeProgress {
  const progress = getChallengesProgress().find(({ id }) => sameId(id, challengeId));
  const activeDay = progress?.active_day ?? 1;
  const loaded = getWorkoutsPreviewCards().find(({ id }) => sameId(id, challengeId))?.items.length;
  const days = loaded || getFwsState().challengeDays?.[String(challengeId)] || USUAL_CHALLENGE_DAYS;
  return { isStarted: progress !== undefined, activeDay, daysDone: Math.min(activeDay - 1, days), days };
}
