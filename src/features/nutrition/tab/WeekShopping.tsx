import { useRef } from 'react';
import { State } from '../../../store/state';
import { shoppingListOf } from '../shopping/lists';
import { ShoppingList } from '../shopping/ShoppingList';
import type { NutritionProps } from './useNutrition';

interface WeekShoppingProps {
  subId?: number;
  isNextWeek: boolean;
  navigation: NutritionProps['navigation'];
}

/** What to buy for the week on view. A list that was loaded meanwhile is another one. */
export function WeekShopping({ subId, isNextWeek, navigation }: WeekShoppingProps) {
  const plan = isNextWeek ? State.getNextWeekNutrition() : State.getSubById(subId)?.nutration;
  const list = shoppingListOf(plan);
  const shown = useRef({ list, count: 0 });
  if (shown.current.list !== list) shown.current = { list, count: shown.current.count + 1 };
  return (
    <ShoppingList
      key={shown.current.count}
      list={list}
      weeks={[0]}
      nextWeek={isNextWeek}
      navigation={navigation}
    />
  );
}
