import type { NavigationProp } from '@react-navigation/native';
import type { MealElement } from '../../../api/records';
import type { Routes } from '../../../runtime/routes';

/** What the screen that shows a day's meals does for their cards. */
export interface MealHost {
  navigation: Pick<NavigationProp<Routes>, 'navigate'>;
  /** Next week's meals can't be finished. */
  isNextWeek?: boolean;
  /** Offers other dishes for a meal. */
  changeMealBtn: (alternatives: MealElement[], recipe: MealElement, mealName?: string) => void;
}
