import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { NutritionDay } from '../../../api/records';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { Responsive, TrivonaView } from '../../../ui';
import { isToday } from '../plan/days';
import type { MealHost } from './mealHost';
import { NutritionItem } from './NutritionItem';
import { orderMeals } from './orderMeals';

const styles = StyleSheet.create({ list: { gap: Responsive.rh(16) } });

interface NutritionListProps extends MealHost {
  /** The day on view. */
  entry: NutritionDay;
  /** The tour points at the first meal. */
  showTooltip?: boolean;
  currentStep?: number;
  tooltipSteps?: number;
  moveToNextTooltip?: () => void;
}

/** The meals of a day. */
export function NutritionList({ entry, ...host }: NutritionListProps) {
  // A finished meal goes to the end.
  useSelector(({ appState }: RootState) => appState.markedMeals);
  const meals = orderMeals(entry, isToday(State.getActiveDay('Nutration'), host.isNextWeek));
  return (
    <TrivonaView style={styles.list}>
      {meals.map((section) => (
        <NutritionItem key={section.element.id} {...host} section={section} />
      ))}
    </TrivonaView>
  );
}
