import { services } from '../../../runtime/services';
import { ConfirmationPopup, WorkoutSettingsChangeModal } from '../../../widgets/popups';
import { NoProgramPopup } from '../frame/NoProgramPopup';
import type { WorkoutSettingState } from './useWorkoutSetting';

type ScreenPopupContentProps = Pick<WorkoutSettingState, 'popup' | 'setPopup' | 'onSave' | 'leave'>;

/** The question before a save, or that there is no program for it. */
export function ScreenPopupContent({ popup, setPopup, onSave, leave }: ScreenPopupContentProps) {
  const close = () => setPopup(undefined);
  if (popup === 'error') return <NoProgramPopup onPress={leave} />;
  if (popup !== 'CONFIRM_NUT_CHANGE')
    return <ConfirmationPopup emoji="💪" onPositive={() => onSave()} onNegative={close} />;
  const saveAnd = (event: string, nutritionNow: boolean) => () => {
    onSave(nutritionNow);
    services.FacebookManager.event(event);
  };
  return (
    <WorkoutSettingsChangeModal
      onCloseBtnPress={close}
      onPositive={saveAnd('Changenutrinow', true)}
      onNegative={saveAnd('Changenutrilater', false)}
    />
  );
}
