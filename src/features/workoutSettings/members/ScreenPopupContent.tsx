/*
 * Picks what the popup shows: a failure first, then the nutrition question, and a plain
 * confirmation in the other cases.
 */
import type { EventName } from '../../../runtime/events';
import { services } from '../../../runtime/services';
import { ConfirmationPopup, WorkoutSettingsChangeModal } from '../../../widgets/popups';
import { FailurePopup } from '../frame/FailurePopup';
import type { WorkoutSettingState } from './useWorkoutSetting';

type ScreenPopupContentProps = Pick<
  WorkoutSettingState,
  'popup' | 'setPopup' | 'onSave' | 'failure' | 'endFailure'
>;

/** The question before a save, or why it failed. */
export function ScreenPopupContent({ popup, setPopup, onSave, ...state }: ScreenPopupContentProps) {
  const close = () => setPopup(undefined);
  if (state.failure) return <FailurePopup failure={state.failure} onPress={state.endFailure} />;
  // 'restart' ends up here too. The arrow calls `onSave` without arguments, so nothing the button
  // passes can be taken for the nutrition flag.
  if (popup !== 'CONFIRM_NUT_CHANGE')
    return <ConfirmationPopup emoji="💪" onPositive={() => onSave()} onNegative={close} />;
  // Builds a press handler: saveAnd('Changenutrinow', true) does nothing until pressed, then saves
  // with true and records the event.
  const saveAnd = (event: EventName, nutritionNow: boolean) => () => {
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
