import type { MealElement, MealSection, NutritionDay, Sub, SupplementPlan } from '../../../api/records';
import type { PageOf } from '../../../runtime/routes';

export interface NutritionParams {
  /** The program whose shopping list and supplements are shown, if it isn't the first one. */
  id?: number;
  isNextWeek?: boolean;
  challengeBackButton?: boolean;
  goBack?: boolean;
  /** Called when the screen goes away. */
  onFinishOnBoardingPremium?: () => void;
}

export interface MealParams {
  /** The id of the meal in the day, such as breakfast. */
  id?: MealSection['element']['id'];
  /** The name of the meal, such as "Breakfast". */
  title?: string;
  /** The whole meal, or only its groups. */
  meals: Pick<MealSection, 'items'> & Partial<MealSection>;
  isNextWeek?: boolean;
  /** Finishes the meal. The card passes this, because it may have more dishes than the page. */
  onClickCheck?: () => void;
  /** The meal is an alternative that may replace the current one. */
  replacementMode?: boolean;
  currentMeal?: MealElement;
  alternativeMeal?: MealElement;
}

export interface SupplementParams {
  entry?: NonNullable<SupplementPlan['schedule']>[number] | null;
  payload?: NutritionDay;
  is_demo?: boolean;
  sub?: Partial<Sub>;
  programType?: string;
  showPreview?: boolean;
}

/** The meal plan, as the first page of its tab and as a page over the tabs. */
export interface NutritionRoutes {
  Nutrations:
    | NutritionParams
    | PageOf<'Supplement'>
    // Goes to the first page of the tab, whatever is open above it.
    | { screen: 'Nutrations' }
    | undefined;
  NutrationsScreen: NutritionParams | undefined;
  /** A page of the stack in the nutrition tab. */
  Supplement: SupplementParams | undefined;
  MealDetails: MealParams;
  /** Opened only by links and notifications. */
  ShoppingList: undefined;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList extends NutritionRoutes {}
  }
}
