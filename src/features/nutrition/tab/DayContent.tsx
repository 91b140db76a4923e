/*
 * Puts together everything below the day tabs for the day held in `view`. `shownDay` supplies the
 * entry: with sections it becomes goal, heading, meals and supplement card, otherwise a
 * placeholder. The popups of repeating and of changing a meal belong to hooks called here and are
 * drawn last.
 */
import { State } from '../../../store/state';
import { useIsBusy } from '../../../widgets/useIsBusy';
import { NutritionList } from '../meals/NutritionList';
import { useAlternatives } from '../meals/useAlternatives';
import { shownDay } from '../plan/days';
import { ChangeNutritionPlanBanner } from '../questionnaires/settings/ChangeNutritionPlanBanner';
import { SupplementCard } from '../supplements/SupplementCard';
import { DayNote } from './DayNote';
import { NoMealsAvailable } from './NoMealsAvailable';
import { openSupplements } from './openSupplements';
import { TodayMealsHeading } from './repeat/TodayMealsHeading';
import { useRepeat } from './repeat/useRepeat';
import { NutritionGoal } from './summary/NutritionGoal';
import { TourStep } from './tour/TourStep';
import type { NutritionProps, NutritionView } from './useNutrition';
import { WaitingMeals } from './WaitingMeals';

type DayContentProps = NutritionProps & {
  view: NutritionView;
  onSettings: () => void;
};

export function DayContent({ view, onSettings, ...props }: DayContentProps) {
  const { day, isNextWeek, subId } = view;
  const isLoading = useIsBusy();
  const alternatives = useAlternatives();
  // `popups` is taken out so that the rest can be spread onto the heading.
  const { popups, ...repeat } = useRepeat(day, isNextWeek);
  const entry = shownDay(day, isNextWeek);
  // The key gives every day its own `DayNote`, so a note unfolded on one day does not leave the
  // next one unfolded.
  const note = entry?.notes && <DayNote key={day} note={entry.notes} />;
  // A day without sections can still have a note, so it is kept. While something is loading,
  // placeholders are shown instead of the claim that there are no meals. The hooks stand above
  // this return because they must run on every render.
  if (!entry?.sections?.length)
    return (
      <>
        {note}
        {isLoading ? <WaitingMeals /> : <NoMealsAvailable onPressChangeSettings={onSettings} />}
      </>
    );
  return (
    <>
      {note}
      <TourStep step={2} title="Nutrition.Tooltip.Goal.title" text="Nutrition.Tooltip.Goal.desc">
        <NutritionGoal day={day} entry={entry} isNextWeek={isNextWeek} />
      </TourStep>
      <TodayMealsHeading day={day} isNextWeek={isNextWeek} {...repeat} />
      <ChangeNutritionPlanBanner screenName="Nutrition" />
      <NutritionList
        entry={entry}
        isNextWeek={isNextWeek}
        navigation={props.navigation}
        changeMealBtn={alternatives.changeMealBtn}
      />
      <TourStep
        step={6}
        placement="top"
        title="Nutrition.Tooltip.Supplement.title"
        text="Nutrition.Tooltip.Supplement.desc"
      >
        <SupplementCard onPress={() => openSupplements(props, State.getSubById(subId) ?? {}, entry)} />
      </TourStep>
      {popups}
      {alternatives.popup}
    </>
  );
}
