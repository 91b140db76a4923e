import type { MealElement, MealSection, NutritionDay, Sub, SupplementPlan } from '../../../api/records';
import type { PageOf } from '../../../runtime/routes';

export interface NutritionParams {
  /** The membership whose shopping list and supplements are shown, where it isn't the first one. */
  id?: number;
  isNextWeek?: boolean;
  challengeBackButton?: boolean;
  goBack?: boolean;
  /** Called when the screen goes away. */
  onFinishOnBoardingPremium?: () => void;
}

export interface MealParams {
  /** The meal's place in the day. */
  id?: MealSection['element']['id'];
  /** What that place is called. */
  title?: string;
  /** The whole meal, or only its groups. */
  meals: Pick<MealSection, 'items'> & Partial<MealSection>;
  isNextWeek?: boolean;
  /** Finishes the meal as its card shows it, which may have more dishes than the page. */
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
    // The stack's own first page, whatever lies above it.
    | { screen: 'Nutrations' }
    | undefined;
  NutrationsScreen: NutritionParams | undefined;
  /** A page of the stack in the nutrition tab. */
  Supplement: SupplementParams | undefined;
  MealDetails: MealParams;
  /** Only links and pushes can name it. */
  ShoppingList: undefined;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList extends NutritionRoutes {}
  }
}
