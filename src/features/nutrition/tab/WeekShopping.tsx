/*
 * Picks the chosen week's plan from the store and shows its shopping list, or placeholders while a
 * plan is still being loaded.
 */
import { StyleSheet } from 'react-native';
import { State } from '../../../store/state';
import { TrivonaView } from '../../../ui';
import { useIsBusy } from '../../../widgets/useIsBusy';
import { shoppingListOf } from '../shopping/lists';
import { ShoppingList } from '../shopping/ShoppingList';
import type { NutritionProps } from './useNutrition';
import { WaitingMeals } from './WaitingMeals';

const styles = StyleSheet.create({ waiting: { padding: 16 } });

interface WeekShoppingProps {
  subId?: number;
  isNextWeek: boolean;
  navigation: NutritionProps['navigation'];
}

export function WeekShopping({ subId, isNextWeek, navigation }: WeekShoppingProps) {
  const isLoading = useIsBusy();
  // subId counts for this week only; next week's plan is looked up without it.
  const plan = isNextWeek ? State.getNextWeekNutrition() : State.getWeekNutrition(State.getSubById(subId));
  // A plan with a schedule stays on view during a reload. Once nothing is loading, the list is
  // shown even without a plan.
  if (isLoading && !plan?.schedule)
    return (
      <TrivonaView style={styles.waiting}>
        <WaitingMeals />
      </TrivonaView>
    );
  return <ShoppingList list={shoppingListOf(plan)} nextWeek={isNextWeek} navigation={navigation} />;
}
