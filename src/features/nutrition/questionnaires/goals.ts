import { type TextKey, translate } from '../../../i18n';
import { State } from '../../../store';
import type { PictureSource } from '../../../ui';
import { IMAGES } from '../../../ui/assets';

type GoalKey = 'estamina' | 'gain' | 'loss' | 'slow_loss';

export interface NutritionGoal {
  /** What the profile keeps as `weight_target`. */
  key: GoalKey;
  value: number;
  /** The title, in the reader's language whatever the name says. */
  ar: string;
  paragraph: string;
  image: PictureSource;
  /** A day's calories for this goal, as the service has worked them out last. */
  calories: () => number;
}

const GOALS: readonly { key: GoalKey; title: TextKey; paragraph: TextKey; image: PictureSource }[] = [
  {
    key: 'estamina',
    title: 'Profile.programGoals.estamina.title',
    paragraph: 'Profile.programGoals.estamina.paragraph',
    image: IMAGES.weightMachine,
  },
  {
    key: 'gain',
    title: 'Profile.programGoals.gain.title',
    paragraph: 'Profile.programGoals.gain.paragraph',
    image: IMAGES.increaseWeight,
  },
  {
    key: 'loss',
    title: 'Profile.programGoals.loss.title',
    paragraph: 'Profile.programGoals.loss.paragraph',
    image: IMAGES.fastLoseIcon,
  },
  {
    key: 'slow_loss',
    title: 'Profile.programGoals.slowLoss.title',
    paragraph: 'Profile.programGoals.slowLoss.paragraph',
    image: IMAGES.fairLoss,
  },
];

export const caloriesSchema = (): Record<GoalKey, number> => ({
  estamina: 0,
  gain: 0,
  loss: 0,
  slow_loss: 0,
  ...State.getUserInfo().calories?.calories_schema,
});

/** The goals that a meal plan can have. */
export const goalsData = (): NutritionGoal[] =>
  GOALS.map(({ key, title, paragraph, image }, value) => ({
    key,
    value,
    ar: translate(title),
    paragraph: translate(paragraph),
    image,
    calories: () => caloriesSchema()[key],
  }));

/** The place of a goal, by its key or its title; the first one for whatever is neither. */
export function goalIndex(goal?: string | null): number {
  const name = (goal ?? '').toLowerCase();
  const place = GOALS.findIndex(({ key, title }) => name === key || name === translate(title).toLowerCase());
  return Math.max(place, 0);
}
