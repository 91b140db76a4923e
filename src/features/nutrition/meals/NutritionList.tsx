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
  /** The day on view. */
  entry: NutritionDay;
}

/** The meals of a day. */
export function NutritionList({ entry, ...host }: NutritionListProps) {
  // A finished meal goes to the end.
  useSelector(({ appState }: RootState) => appState.markedMeals);
  const meals = orderMeals(entry, isToday(State.getActiveDay('Nutration'), host.isNextWeek));
  // The first fills the screen: the others come a moment later, so that the page answers its tab at once.
  const count = useDeferredValue(meals.length, 1);
  return (
    <TrivonaView style={styles.list}>
      {meals.slice(0, count).map((section, place) => (
        <TourStep
          // Their places in the plan: a third snack has the id of the first.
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
