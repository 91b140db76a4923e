import type { NavigationProp } from '@react-navigation/native';
import type { MealElement, MealSection } from '../../../api/records';
import type { Routes } from '../../../runtime/routes';

/** What the screen that shows a day's meals does for their cards. */
export interface MealHost {
  navigation: Pick<NavigationProp<Routes>, 'navigate'>;
  /** Next week's meals can't be finished. */
  isNextWeek?: boolean;
  /** The screen closes when a meal is finished: the nutrition tab then records the meal and asks how it was. */
  handsOver?: boolean;
  /** Offers other dishes for a meal. */
  changeMealBtn: (alternatives: MealElement[], recipe: MealElement, mealName?: string) => void;
  /** Tells what the question about the finished meal is about. */
  getMeal: (element: MealSection['element'], recipe: MealElement) => void;
  /** Asks it. */
  showMealFeedbackPopup: () => void;
}
