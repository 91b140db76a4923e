/*
 * Shows popups of the members' settings, all driven by the one `popup` value, so at most one of
 * them is open at a time. The warnings about a training style share one popup and differ in their
 * texts, while weight loss and restart have their own. Other values, such as 'save', match nothing
 * here and are handled by the frame in `WorkoutSetting`.
 */
import { AlertPopupMessage, ConfirmationSheet } from '../../../widgets/popups';
import { WARNINGS } from '../rules';
import type { WorkoutSettingState } from './useWorkoutSetting';

/**
 * Also narrows the type, so that `WARNINGS[popup]` can be read: 'DAYS' passes, 'restart' doesn't.
 */
const isWarning = (popup?: string): popup is keyof typeof WARNINGS =>
  popup !== undefined && popup in WARNINGS;

/** Warns of what a save or a restart would also change. */
export function Warnings(state: WorkoutSettingState) {
  const { popup, setPopup } = state;
  // Hides the popup but keeps the draft, so a later save can ask again.
  const close = () => setPopup(undefined);
  return (
    <>
      {isWarning(popup) && (
        <AlertPopupMessage
          displayPop
          showNegative
          {...WARNINGS[popup]}
          setDisplayPop={close}
          onPositive={state.saveWithoutStyle}
        />
      )}
      <AlertPopupMessage
        displayPop={popup === 'confirmWeightLoss'}
        showNegative
        title="advancedWorkout.AlertSettings.title"
        subTitle="advancedWorkout.AlertSettings.subTitle"
        positiveText="advanced.workout.alert.setting.positive.btn.text"
        setDisplayPop={close}
        onPositive={state.goOnToWeightLoss}
        onNegative={state.resetPopupKind}
        togglePopup={state.resetPopupKind}
      />
      <ConfirmationSheet
        show={popup === 'restart'}
        onClose={close}
        isGenderTranslate
        emoji={'\u26A0\uFE0F'}
        title="Workouts.intro.restart.settings.confirmation.title"
        subtitle="Workouts.intro.restart.settings.confirmation.subtitle"
        positiveText="Workouts.intro.restart.settings.confirmation.positive"
        negativeText="Workouts.intro.restart.settings.confirmation.negative"
        onPositive={state.restart}
      />
    </>
  );
}
