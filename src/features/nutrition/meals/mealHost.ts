import type { NavigationProp } from '@react-navigation/native';
import type { MealElement } from '../../../api/records';
import type { Routes } from '../../../runtime/routes';

/** What the cards of a day's meals need from their screen. */
export interface MealHost {
  navigation: Pick<NavigationProp<Routes>, 'navigate'>;
  /** Next week's meals can't be finished. */
  isNextWeek?: boolean;
  /** Offers other dishes for a meal. */
  changeMealBtn: (alternatives: MealElement[], recipe: MealElement, mealName?: string) => void;
}
