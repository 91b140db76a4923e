/*
 * Renders the shared popup with the texts and the picture of one question and passes both answers
 * on; in `useRepeat`, yes ends the repeat and no only closes the question.
 */
import { IMAGES } from '../../../../ui/assets';
import { ConfirmationPopup } from '../../../../widgets/popups';

interface RepeatMealCancelProps {
  onPressYes: () => void;
  onPressNo: () => void;
}

/** Asks before a day gets its own meals back. */
export const RepeatMealCancel = ({ onPressYes, onPressNo }: RepeatMealCancelProps) => (
  <ConfirmationPopup
    emoji={IMAGES.salads}
    title="Nutrition.RepeatMeals.areYouSureYouWantToCancel.title"
    subtitle="Nutrition.RepeatMeals.areYouSureYouWantToCancel.subTitle"
    positiveText="Nutrition.RepeatMeals.noIWantCancelRepeat"
    negativeText="Nutrition.RepeatMeals.noIDontWantCancelRepeat"
    onPositive={onPressYes}
    onNegative={onPressNo}
  />
);
