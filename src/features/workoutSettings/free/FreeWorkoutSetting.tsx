/*
 * Renders the settings page on which just the place and the reminder can be edited, with the other
 * rows locked. `useFreeWorkoutSetting` supplies the draft, the save steps and the state of a
 * rebuild, and `SettingsFrame` receives them as popup, busy state and success banner. A chosen
 * place goes through `collectInfo` into the draft and comes back with the next render, where it
 * also decides which locked sections appear.
 */
import { useState } from 'react';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { InformartionCard } from '../../../widgets/basics';
import { NO_EQUIPMENT, placeName, QuizTrainingPlace } from '../../../widgets/inputs';
import { ConfirmationPopup } from '../../../widgets/popups';
import { SettingsRow, SettingsSection } from '../../../widgets/settings';
import { FailurePopup } from '../frame/FailurePopup';
import { hasRestart } from '../frame/hasRestart';
import { SettingsFrame } from '../frame/SettingsFrame';
import { explainsSettings } from '../newSettings';
import { WorkoutReminderAccordion } from '../reminder/WorkoutReminderAccordion';
import { useFreeWorkoutSetting } from './useFreeWorkoutSetting';

/** A section for members only: its rows just show their titles. */
const LockedSection = ({ title, rows }: { title: string; rows: string[] }) => (
  <SettingsSection isLocked title={title}>
    {rows.map((row) => (
      <SettingsRow key={row} isLocked title={row} />
    ))}
  </SettingsSection>
);

/** Workout settings without a membership: only the place and the reminder can be changed. */
export function FreeWorkoutSetting(props: ScreenProps<'FreeWorkoutSetting'>) {
  // `state` gathers the remaining handlers and flags of the hook, including `failure` and
  // `endFailure` from the rebuild.
  const { draft, popup, setPopup, ...state } = useFreeWorkoutSetting(props);
  // Passed as an initializer, the function runs at mount and not on later renders, so the hints
  // can't appear or vanish while the user is editing.
  const [explains] = useState(explainsSettings);
  // Both come from the draft, not from the stored settings, so the locked rows react before
  // anything is saved. With place 'home' and `NO_EQUIPMENT` among the tools, the favor section has
  // four rows, the last for the mode; otherwise it has three.
  const { place, tools } = draft.info;
  // The value 'gym' removes the tools section and the tip. For any other place the tools section
  // is shown, and the tip too if `explains` is true.
  const isAtGym = place === 'gym';
  // Only closes the question. The draft isn't touched, so the user can decline and go on editing.
  const close = () => setPopup(undefined);
  // A failure takes precedence over the question, in the content and in what closing does.
  // `onSave` clears `popup` before it starts the rebuild, so ending a failure doesn't bring the
  // old question back.
  return (
    <SettingsFrame
      navigation={props.navigation}
      popup={{
        showPopup: popup !== undefined || state.failure !== undefined,
        togglePopup: state.failure ? state.endFailure : close,
        content: state.failure ? (
          <FailurePopup failure={state.failure} onPress={state.endFailure} />
        ) : (
          <ConfirmationPopup emoji="💪" onPositive={state.onSave} onNegative={close} />
        ),
      }}
      isBusy={state.isRebuilding}
      canSave={draft.canSave}
      onSave={state.save}
      success={state.isSaved}
      onSuccessFinish={state.endBanner}
    >
      <SettingsSection title={translate('WorkoutSetting.freeworkoutSystem.title')}>
        <SettingsRow
          title={translate('WorkoutSetting.workoutSystem.workoutPlace.title')}
          subTitle={explains ? translate('WorkoutSetting.workoutSystem.workoutPlace.subTitle') : undefined}
          endTitle={placeName(place)}
        >
          <QuizTrainingPlace
            userPlace={place}
            setUserPlace={(chosen) => state.collectInfo(chosen, 'place')}
          />
        </SettingsRow>
        <WorkoutReminderAccordion
          onChange={state.onWorkoutReminderChange}
          onDisable={state.onWorkoutReminderDisable}
        />
      </SettingsSection>
      <LockedSection
        title={translate('WorkoutSetting.workoutSystem.title')}
        rows={[translate('WorkoutSetting.workoutSystem.workoutGoal.title')]}
      />
      <LockedSection
        title={translate('WorkoutSetting.workoutFavor.title')}
        rows={[
          translate('WorkoutSetting.workoutFavor.workoutLevel.title'),
          translate('WorkoutSetting.workoutFavor.workoutDays.title'),
          translate('WorkoutSetting.workoutFavor.workoutAverageDuration.title'),
          ...(place === 'home' && tools.includes(NO_EQUIPMENT)
            ? [translate('WorkoutSetting.workoutFavor.mode.title')]
            : []),
        ]}
      />
      {!isAtGym && (
        <LockedSection
          title={translate('WorkoutSetting.workoutSettings.title')}
          rows={[translate('WorkoutSetting.workoutSettings.avilableTools.title')]}
        />
      )}
      {hasRestart() && (
        <LockedSection
          title={translate('Workouts.intro.restart.settings.btnTitle', true)}
          rows={[translate('Workouts.intro.restart.settings.btnText', true)]}
        />
      )}
      {!isAtGym && explains && (
        <SettingsSection>
          <InformartionCard
            title={translate('Workout.Settings.tips.title')}
            informationItems={[translate('Workout.Settings.tips.tip2')]}
          />
        </SettingsSection>
      )}
    </SettingsFrame>
  );
}
