/*
 * Fills ConfirmationPopup with fixed translation keys and an icon, and leaves both answers to the
 * caller.
 */
import { AppColors, Responsive } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { ConfirmationPopup } from '../../../widgets/popups';

/**
 * Used for width and height alike, so the icon's box is square.
 */
const SIZE = Responsive.rw(48);

/**
 * There is no visibility flag: the caller shows the popup by rendering it.
 */
interface NextWeekPopupProps {
  onConfirm: () => void;
  onCancel: () => void;
}

/** Asks before the program goes on to its next week. */
export const NextWeekPopup = ({ onConfirm, onCancel }: NextWeekPopupProps) => (
  <ConfirmationPopup
    isGenderTranslate
    emoji={<SVG.Muscle width={SIZE} height={SIZE} fill={AppColors.pumpkinOrange} />}
    headerImageColor="rgba(255, 248, 230, 1)"
    title="workout.celebration.title"
    subtitle="workout.celebration.subTitle"
    positiveText="workout.celebration.goToNextWeek"
    negativeText="workout.celebration.cancel"
    onPositive={onConfirm}
    onNegative={onCancel}
  />
);
