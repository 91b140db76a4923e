/*
 * Flattens a meal into a few words and a picture with `wordsOf`, and draws them, or the offer to
 * prepare the plan, as a `Task`.
 */
import type { MealSection } from '../../../api/records';
import { Dict, translate } from '../../../i18n';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';
import { recipeOf } from '../../nutrition';
import { Task, type TaskProps } from './Task';

export interface MealWords {
  title?: string;
  name?: string;
  picture?: string;
}

export const wordsOf = (meal: MealSection): MealWords => {
  // Without a recipe, `name` and `picture` stay undefined; the card then has the default picture
  // and no large text.
  const { name, image } = recipeOf(meal) ?? {};
  return { title: meal.element.name, name, picture: image };
};

interface MealTaskProps extends Pick<TaskProps, 'hideProgressBar' | 'isCompleted' | 'isLocked'> {
  /** Without this the card offers to prepare the plan. */
  meal?: MealWords;
  /**
   * Given to both the card and its link, so a press on either does the same.
   */
  onPress: () => void;
}

export const MealTask = ({ meal, onPress, ...others }: MealTaskProps) => (
  <Task
    {...others}
    type="Meal"
    title={meal ? Dict.changeMealName(meal.title ?? '') : translate('Nutrition.text')}
    TitleIconSVG={SVG.OverViewNutrationSVG}
    image={meal ? meal.picture || IMAGES.defaultNutrImage : IMAGES.lockedMealTask}
    mainText={meal ? meal.name : translate('Custom.nutrition.program.text')}
    actionText={translate(meal ? 'Showmeal.text' : 'Preparemeal.text', true)}
    onPress={onPress}
    action={onPress}
  />
);
