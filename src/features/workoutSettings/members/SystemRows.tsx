/*
 * Renders the goal and place rows and the reminder in one section. Goal and place are read from
 * the draft and written through `collectInfo`, which gets the field name along with the value. The
 * reminder takes another path: it gets no value from here and reports through two handlers of its
 * own.
 */
import { useState } from 'react';
import { translate } from '../../../i18n';
import { goalNames, placeName, QuizTrainingPlace, QuizUserTarget } from '../../../widgets/inputs';
import { SettingsRow, SettingsSection } from '../../../widgets/settings';
import { explainsSettings } from '../newSettings';
import { WorkoutReminderAccordion } from '../reminder/WorkoutReminderAccordion';
import type { WorkoutSettingState } from './useWorkoutSetting';

/** The rows for goal, place and reminder. */
export function SystemRows({ draft: { info }, collectInfo, ...reminder }: WorkoutSettingState) {
  // Evaluated at mount and then kept, so both subtitles stay or stay away together.
  const [explains] = useState(explainsSettings);
  // The end titles are computed from the draft and not by the editors inside the rows, so they
  // follow each collected change.
  return (
    <SettingsSection title={translate('WorkoutSetting.workoutSystem.title')}>
      <SettingsRow
        title={translate('WorkoutSetting.workoutSystem.workoutGoal.title')}
        subTitle={explains ? translate('WorkoutSetting.workoutSystem.workoutGoal.subTitle') : undefined}
        endTitle={goalNames(info.goal)}
      >
        <QuizUserTarget userTargets={info.goal} setUserTargets={(goal) => collectInfo(goal, 'goal')} />
      </SettingsRow>
      <SettingsRow
        title={translate('WorkoutSetting.workoutSystem.workoutPlace.title')}
        subTitle={explains ? translate('WorkoutSetting.workoutSystem.workoutPlace.subTitle') : undefined}
        endTitle={placeName(info.place)}
      >
        <QuizTrainingPlace userPlace={info.place} setUserPlace={(place) => collectInfo(place, 'place')} />
      </SettingsRow>
      <WorkoutReminderAccordion
        onChange={reminder.onWorkoutReminderChange}
        onDisable={reminder.onWorkoutReminderDisable}
      />
    </SettingsSection>
  );
}
