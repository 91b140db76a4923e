import { State } from '../../../store/state';
import { shoppingListOf } from '../shopping/lists';
import { ShoppingList } from '../shopping/ShoppingList';
import type { NutritionProps } from './useNutrition';

interface WeekShoppingProps {
  subId?: number;
  isNextWeek: boolean;
  navigation: NutritionProps['navigation'];
}

/** What to buy for the week on view. */
export function WeekShopping({ subId, isNextWeek, navigation }: WeekShoppingProps) {
  const plan = isNextWeek ? State.getNextWeekNutrition() : State.getSubById(subId)?.nutration;
  return <ShoppingList list={shoppingListOf(plan)} nextWeek={isNextWeek} navigation={navigation} />;
}
