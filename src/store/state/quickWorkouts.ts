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

/** The category of a type, or one card of it. Card ids are unique only within their category. */
export function getFastWorkoutsByType(type: string): Partial<FastWorkoutCategory>;
export function getFastWorkoutsByType(type: string, id: Id): Partial<FastWorkoutCard>;
export function getFastWorkoutsByType(
  type: string,
  id?: Id,
): Partial<FastWorkoutCategory> | Partial<FastWorkoutCard> {
  return id === undefined ? (categoryOf(type) ?? {}) : cardOf(type, id);
}

/** A multi-day challenge of the feed; empty also for a link that names none. */
export const getChallenge = (id?: Id): Partial<FastWorkoutCard> => cardOf('challenges', id);

export function getFastWorkoutsIDsByType(type: string, cardTitle?: string): number[] {
  const card = categoryOf(type)?.items.find(({ title }) => title === cardTitle);
  return card?.items?.map(({ elementId }) => elementId) ?? [];
}

const anyOf = <Item>(list: Item[]): Item | undefined => list[Math.floor(Math.random() * list.length)];

/** The day's random workout for what the user trains with; 0 when there is none for it. */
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

/** Today's random quick workout was finished. */
export const isRandomFWFinished = (elementId: Id): boolean => sameId(getFwsState().lastRandomFWId, elementId);

/** The day to do next in every challenge that was begun, counted over all its weeks. */
export function getChallengesProgress(list?: QuickChallengeProgress[]) {
  return (list || getFwsState().currentChallenges || []).flatMap((entry) => {
    entry.progress = entry.progress || {};
    entry.progress.follow = entry.progress.follow || { day: 0, week: 1 };
    const { follow } = entry.progress;
    return follow.day ? [{ id: entry.challenge_id, active_day: dayNumberOf(follow) + 1 }] : [];
  });
}

export interface ChallengeProgress {
  /** The user has finished a day of it. */
  isStarted: boolean;
  /** The day to do next, from 1; beyond the last one when the challenge is done. */
  activeDay: number;
  daysDone: number;
  /** How many it has. */
  days: number;
}

/** What the days of a challenge are taken for until its details have come. */
export const USUAL_CHALLENGE_DAYS = 30;

/** How far the user is in a challenge. */
export function getChallengeProgress(challengeId?: Id): ChallengeProgress {
  const progress = getChallengesProgress().find(({ id }) => sameId(id, challengeId));
  const activeDay = progress?.active_day ?? 1;
  const loaded = getWorkoutsPreviewCards().find(({ id }) => sameId(id, challengeId))?.items.length;
  const days = loaded || getFwsState().challengeDays?.[String(challengeId)] || USUAL_CHALLENGE_DAYS;
  return { isStarted: progress !== undefined, activeDay, daysDone: Math.min(activeDay - 1, days), days };
}
