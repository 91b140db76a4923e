/*
 * Words the question from the source day and the chosen days, and leaves both answers to
 * `useRepeat`. Title and subtitle are passed as `{ text }`, because they are put together here,
 * while the buttons get translation keys.
 */
import { getFullDayName } from '../../../../helpers/weekDays';
import { translate } from '../../../../i18n';
import { IMAGES } from '../../../../ui/assets';
import { ConfirmationPopup } from '../../../../widgets/popups';

interface RepeatMealDaysConfirmationProps {
  dayToRepeat: number;
  /**
   * Named in the order given, so [6, 5] shows day 6 first.
   */
  daysToBeRepeated: number[];
  onPressYes: () => void;
  onPressNo: () => void;
}

/** Asks before other days get this one's meals. */
export const RepeatMealDaysConfirmation = (props: RepeatMealDaysConfirmationProps) => (
  <ConfirmationPopup
    emoji={IMAGES.salads}
    title={{
      text: [
        translate('Nutrition.RepeatMeals.areYouSureYouWantRepeat'),
        getFullDayName(props.dayToRepeat),
        translate('Nutrition.RepeatMeals.inTheFollowingDays'),
      ].join(' '),
    }}
    subtitle={{ text: props.daysToBeRepeated.map(getFullDayName).join(' - ') }}
    positiveText="Nutrition.RepeatMeals.yesIwantRepeat"
    negativeText="Nutrition.RepeatMeals.noIdontwantRepeat"
    onPositive={props.onPressYes}
    onNegative={props.onPressNo}
  />
);
