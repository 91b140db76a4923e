import type { FastWorkoutCard } from '../../../../api/records';
import { State } from '../../../../store/state';

/** The group of stretching workouts, if the feed has one. */
export const getStretchesCard = (): FastWorkoutCard | undefined =>
  State.getWorkoutsFeedCategories()
    .find(({ type, alias }) => type === 'noequipment' && alias === 'HIIT&Stretches')
    ?.items.find(({ title }) => title === 'Stretches');
