import { useSelector } from 'react-redux';
import type { RootState } from '../../../store/types';
import { NutritionList } from '../meals/NutritionList';
import { useAlternatives } from '../meals/useAlternatives';
import type { useMealRating } from '../meals/useMealRating';
import { shownDay } from '../plan/days';
import { DayNote } from './DayNote';
import { NoMealsAvailable } from './NoMealsAvailable';
import { TodayMealsHeading } from './repeat/TodayMealsHeading';
import { useRepeat } from './repeat/useRepeat';
import { NutritionGoal } from './summary/NutritionGoal';
import type { NutritionProps } from './useNutrition';
import { WaitingMeals } from './WaitingMeals';

interface DayContentProps {
  day: number;
  isNextWeek: boolean;
  /** The screen lies over the tabs, which go on with a meal that is finished. */
  isOverTabs: boolean;
  navigation: NutritionProps['navigation'];
  rating: ReturnType<typeof useMealRating>;
  onSettings: () => void;
}

/** What a day has to eat, and what goes with it. */
export function DayContent({ day, isNextWeek, isOverTabs, navigation, rating, onSettings }: DayContentProps) {
  const isLoading = useSelector(({ appState }: RootState) => Boolean(appState.busy || appState.busy2));
  const alternatives = useAlternatives();
  const { popups, ...repeat } = useRepeat(day, isNextWeek);
  const entry = shownDay(day, isNextWeek);
  if (!entry) return isLoading ? <WaitingMeals /> : <NoMealsAvailable onPressChangeSettings={onSettings} />;
  return (
    <>
      {Boolean(entry.notes) && <DayNote key={day} note={entry.notes ?? ''} />}
      {Boolean(entry.sections?.length) && (
        <>
          <NutritionGoal day={day} entry={entry} isNextWeek={isNextWeek} />
          <TodayMealsHeading day={day} {...repeat} />
          <NutritionList
            entry={entry}
            isNextWeek={isNextWeek}
            handsOver={isOverTabs}
            navigation={navigation}
            changeMealBtn={alternatives.changeMealBtn}
            getMeal={rating.getMeal}
            showMealFeedbackPopup={rating.showMealFeedbackPopup}
          />
        </>
      )}
      {popups}
      {alternatives.popup}
    </>
  );
}
