import { useDeferredValue } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { NutritionDay } from '../../../api/records';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { Responsive, TrivonaView } from '../../../ui';
import { isToday } from '../plan/days';
import { TourStep } from '../tab/tour/TourStep';
import type { MealHost } from './mealHost';
import { NutritionItem } from './NutritionItem';
import { orderMeals } from './orderMeals';

const styles = StyleSheet.create({ list: { gap: Responsive.rh(16) } });

interface NutritionListProps extends MealHost {
  entry: NutritionDay;
}

export function NutritionList({ entry, ...host }: NutritionListProps) {
  // Redraws after a meal was finished, since that one moves to the end.
  useSelector(({ appState }: RootState) => appState.markedMeals);
  const meals = orderMeals(entry, isToday(State.getActiveDay('Nutration'), host.isNextWeek));
  // The first meal fills the screen. The others are drawn a moment later, so that the tab opens at once.
  const count = useDeferredValue(meals.length, 1);
  return (
    <TrivonaView style={styles.list}>
      {meals.slice(0, count).map((section, place) => (
        <TourStep
          // The position in the plan, because ids aren't unique: a third snack has the id of the first.
          key={entry.sections?.indexOf(section)}
          step={place === 0 ? 1 : undefined}
          placement="top"
          title="Nutrition.Tooltip.Meal.title"
          text="Nutrition.Tooltip.Meal.desc"
        >
          <NutritionItem {...host} section={section} />
        </TourStep>
      ))}
    </TrivonaView>
  );
}
