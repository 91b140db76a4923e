/*
 * Defines the meal plan questions that are answered by picking one of a few fixed choices. Each
 * component passes its props on to `RadioQuestion` and adds its own list. The titles are text
 * keys, while `value` is what is stored and sent, so texts can change freely but values can't.
 */
import { SVG } from '../../../ui/assets';
import { type RadioChoice, RadioQuestion } from './RadioQuestion';
import type { InputProps } from './types';

/**
 * Other questions depend on these values: the lists in excludedFoods.ts name "vegetarian" and
 * "vegan", and the number of choices for `MealsCount` differs between "vegetarian" and "all".
 */
const FOOD_TYPES: readonly RadioChoice[] = [
  {
    value: 'all',
    title: 'Chat.models.25.normal.title',
    subTitle: 'Chat.models.25.normal.subTitle',
    Icon: SVG.NormalFoucs,
  },
  {
    value: 'vegetarian',
    title: 'Chat.models.25.vegetrian.title',
    subTitle: 'Chat.models.25.vegetrian.subTitle',
    Icon: SVG.VegetrianFoucs,
  },
  {
    value: 'vegan',
    title: 'Chat.models.25.vegan.title',
    subTitle: 'Chat.models.25.vegan.subTitle',
    Icon: SVG.VeganFoucs,
  },
];

const RECIPES: readonly RadioChoice[] = [
  {
    value: 'economic',
    title: 'Chat.models.27.economic.title',
    subTitle: 'Chat.models.27.economic.subTitle',
  },
  { value: 'exotic', title: 'Chat.models.27.exotic.title', subTitle: 'Chat.models.27.exotic.subTitle' },
];

/** `value` is the number of days for which meals repeat, as text. "0" means new meals every day. */
const CHANGES: readonly RadioChoice[] = [
  {
    value: '0',
    title: 'Chat.models.29.high.title',
    subTitle: 'Chat.models.29.high.subTitle',
    Icon: SVG.SignalHigh,
  },
  {
    value: '3',
    title: 'Chat.models.29.slow.title',
    subTitle: 'Chat.models.29.slow.subTitle',
    Icon: SVG.SignalLow,
  },
];

/**
 * The empty text is a real answer, "no", so code that handles this question must not take it for a
 * missing one.
 */
const ORDERING: readonly RadioChoice[] = [
  {
    value: 'options_order_friendly',
    title: 'Chat.models.31.yes.title',
    subTitle: 'Chat.models.31.yes.subTitle',
  },
  { value: '', title: 'Chat.models.31.no.title', subTitle: 'Chat.models.31.no.subTitle' },
];

/**
 * `choices` comes after the spread, so no prop from outside can replace the list.
 */
export const NutrationFoodType = (props: InputProps) => <RadioQuestion {...props} choices={FOOD_TYPES} />;
export const NutritionMealsType = (props: InputProps) => <RadioQuestion {...props} choices={RECIPES} />;
export const NutritionMealsRate = (props: InputProps) => (
  <RadioQuestion {...props} isIconFirst choices={CHANGES} />
);
/** Whether meals should be easy to order. */
export const NutritionMealsOptions = (props: InputProps) => <RadioQuestion {...props} choices={ORDERING} />;
