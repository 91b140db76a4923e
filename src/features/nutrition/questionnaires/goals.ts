import { type TextKey, translate } from '../../../i18n';
import { State } from '../../../store';
import type { PictureSource } from '../../../ui';
import { IMAGES } from '../../../ui/assets';

type GoalKey = 'estamina' | 'gain' | 'loss' | 'slow_loss';

export interface NutritionGoal {
  /** Stored in the profile as `weight_target`. */
  key: GoalKey;
  value: number;
  /** The title in the user's language, despite the name. */
  ar: string;
  paragraph: string;
  image: PictureSource;
  /** Calories per day for this goal, as last calculated by the service. */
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

export const goalsData = (): NutritionGoal[] =>
  GOALS.map(({ key, title, paragraph, image }, value) => ({
    key,
    value,
    ar: translate(title),
    paragraph: translate(paragraph),
    image,
    calories: () => caloriesSchema()[key],
  }));

/** The index of a goal, by its key or its title; 0 for anything else. */
export function goalIndex(goal?: string | null): number {
  const name = (goal ?? '').toLowerCase();
  const place = GOALS.findIndex(({ key, title }) => name === key || name === translate(title).toLowerCase());
  return Math.max(place, 0);
}
