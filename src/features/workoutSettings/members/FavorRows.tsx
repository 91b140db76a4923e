/*
 * Draws the rows for level, training days, duration and, where the rules allow it, intensity, each
 * with its current value at the end and an editor inside. The values are not kept here: they come
 * from the draft, and each editor reports a change to `collectInfo` under the name of the field,
 * so the new value arrives with the next render.
 */
import { useState } from 'react';
import { counted, translate } from '../../../i18n';
import { ChoicesList, QuizWeekDays, trainingLevelText, UserActivityLevel } from '../../../widgets/inputs';
import { SettingsRow, SettingsSection } from '../../../widgets/settings';
import { DURATION_CHOICES, INTENSITIES } from '../choices';
import { explainsSettings } from '../newSettings';
import { showsIntensity } from '../rules';
import type { WorkoutSettingState } from './useWorkoutSetting';

/**
 * Picked from the state of the hook, so a change to `collectInfo` there is checked here by the
 * compiler.
 */
interface FavorRowsProps extends Pick<WorkoutSettingState, 'draft' | 'collectInfo'> {
  /** Called when the slider is touched and released. Meanwhile the page must not scroll. */
  onSlide: (isSliding: boolean) => void;
}

/**
 * These names are parts of translation keys, not fields of the draft: the row is 'mode', while the
 * field is `modes`.
 */
type RowName = 'workoutLevel' | 'workoutDays' | 'workoutAverageDuration' | 'mode';

/** The rows for level, days, duration and intensity. */
export function FavorRows({ draft: { info }, collectInfo, onSlide }: FavorRowsProps) {
  const [explains] = useState(explainsSettings);
  // A stored duration that isn't among the choices gives undefined, and the row then has no end
  // text.
  const duration = DURATION_CHOICES.find(({ value }) => value === info.duration);
  // Just the first entry of `modes` counts here, and a choice replaces the whole array: picking
  // 'high_intensity' stores ['high_intensity']. An empty array matches nothing and leaves the end
  // text out.
  const intensity = INTENSITIES.find(({ value }) => value === info.modes[0]);
  // 'workoutDays' becomes 'WorkoutSetting.workoutFavor.workoutDays.title', and the same with
  // `subTitle` if hints are on.
  const head = (row: RowName) => ({
    title: translate(`WorkoutSetting.workoutFavor.${row}.title`),
    subTitle: explains ? translate(`WorkoutSetting.workoutFavor.${row}.subTitle`) : undefined,
  });
  // Level and days are tested for truthiness, so 0 shows no end text, just like a missing value.
  // Duration is the one row that hands `collectInfo` the chosen option as well as its value.
  return (
    <SettingsSection title={translate('WorkoutSetting.workoutFavor.title')}>
      <SettingsRow
        {...head('workoutLevel')}
        endTitle={info.level ? trainingLevelText(info.level) : undefined}
      >
        <UserActivityLevel
          withCard={false}
          value={info.level}
          label={head('workoutLevel').title}
          onValueChange={(level) => collectInfo(level, 'level')}
          onStartChange={() => onSlide(true)}
          onEndChange={() => onSlide(false)}
        />
      </SettingsRow>
      <SettingsRow {...head('workoutDays')} endTitle={info.days ? counted(info.days, 'day') : undefined}>
        <QuizWeekDays
          displayWorkoutDays={false}
          userTrainingDaysPerWeek={info.days}
          weekDaysNumbers={info.weekDaysNumbers}
          setUserTrainingDaysPerWeek={(days) => collectInfo(days, 'days')}
          setUserTrainingDays={(week) => collectInfo(week, 'weekDays')}
        />
      </SettingsRow>
      <SettingsRow {...head('workoutAverageDuration')} endTitle={duration && translate(duration.summary)}>
        <ChoicesList
          target_prop="duration"
          choices={DURATION_CHOICES.map(({ value, summary }) => ({ value, summary: translate(summary) }))}
          selectedChoices={[{ target_prop: 'duration', value: info.duration }]}
          onChoice={({ choice, value }) => collectInfo(choice, 'duration', value)}
        />
      </SettingsRow>
      {showsIntensity(info) && (
        <SettingsRow {...head('mode')} endTitle={intensity && translate(intensity.title)}>
          <ChoicesList
            target_prop="modes"
            choices={INTENSITIES.map(({ value, title, desc }) => ({
              value,
              summary: translate(title),
              desc: translate(desc),
            }))}
            selectedChoices={[{ target_prop: 'modes', value: info.modes[0] }]}
            onChoice={({ value }) => collectInfo([value], 'modes')}
          />
        </SettingsRow>
      )}
    </SettingsSection>
  );
}
