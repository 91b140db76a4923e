import { useSelector } from 'react-redux';
import type { RootState } from '../../../store/types';
import { shownDay } from '../plan/days';
import { DayNote } from './DayNote';
import { NoMealsAvailable } from './NoMealsAvailable';
import type { NutritionProps } from './useNutrition';
import { WaitingMeals } from './WaitingMeals';

interface DayContentProps {
  day: number;
  isNextWeek: boolean;
  navigation: NutritionProps['navigation'];
  onSettings: () => void;
}

/** What a day has to eat, and what goes with it. */
export function DayContent({ day, isNextWeek, onSettings }: DayContentProps) {
  const isLoading = useSelector(({ appState }: RootState) => Boolean(appState.busy || appState.busy2));
  const entry = shownDay(day, isNextWeek);
  if (!entry) return isLoading ? <WaitingMeals /> : <NoMealsAvailable onPressChangeSettings={onSettings} />;
  return <>{Boolean(entry.notes) && <DayNote key={day} note={entry.notes ?? ''} />}</>;
}
