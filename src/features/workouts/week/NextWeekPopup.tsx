import { ConfirmationPopup } from '../../../widgets/popups';

interface NextWeekPopupProps {
  onConfirm: () => void;
  onCancel: () => void;
}

/** Asks before the program goes on to its next week. */
export const NextWeekPopup = ({ onConfirm, onCancel }: NextWeekPopupProps) => (
  <ConfirmationPopup
    isGenderTranslate
    emoji="💪"
    headerImageColor="rgba(255, 248, 230, 1)"
    title="workout.celebration.title"
    subtitle="workout.celebration.subTitle"
    positiveText="workout.celebration.goToNextWeek"
    negativeText="workout.celebration.cancel"
    onPositive={onConfirm}
    onNegative={onCancel}
  />
);
