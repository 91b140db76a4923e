import { useState } from 'react';
import { translate } from '../../../i18n';
import { ChoicesList, QuizWeekDays, UserActivityLevel } from '../../../widgets/inputs';
import { SettingsRow, SettingsSection } from '../../../widgets/settings';
import { DURATION_CHOICES, INTENSITIES } from '../choices';
import { explainsSettings } from '../newSettings';
import { showsIntensity } from '../rules';
import type { WorkoutSettingState } from './useWorkoutSetting';

interface FavorRowsProps extends Pick<WorkoutSettingState, 'draft' | 'collectInfo'> {
  /** The page holds still meanwhile. */
  onSlide: (isSliding: boolean) => void;
}

type RowName = 'workoutLevel' | 'workoutDays' | 'workoutAverageDuration' | 'mode';

/** How hard, how often and how long the member wants to train. */
export function FavorRows({ draft: { info }, collectInfo, onSlide }: FavorRowsProps) {
  const [explains] = useState(explainsSettings);
  const head = (row: RowName) => ({
    title: translate(`WorkoutSetting.workoutFavor.${row}.title`),
    subTitle: explains ? translate(`WorkoutSetting.workoutFavor.${row}.subTitle`) : undefined,
  });
  return (
    <SettingsSection title={translate('WorkoutSetting.workoutFavor.title')}>
      <SettingsRow {...head('workoutLevel')}>
        <UserActivityLevel
          withCard={false}
          value={info.level}
          label={head('workoutLevel').title}
          onValueChange={(level) => collectInfo(level, 'level')}
          onStartChange={() => onSlide(true)}
          onEndChange={() => onSlide(false)}
        />
      </SettingsRow>
      <SettingsRow {...head('workoutDays')}>
        <QuizWeekDays
          displayWorkoutDays={false}
          userTrainingDaysPerWeek={info.days}
          weekDaysNumbers={info.weekDaysNumbers}
          setUserTrainingDaysPerWeek={(days) => collectInfo(days, 'days')}
          setUserTrainingDays={(week) => collectInfo(week, 'weekDays')}
        />
      </SettingsRow>
      <SettingsRow {...head('workoutAverageDuration')}>
        <ChoicesList
          target_prop="duration"
          choices={DURATION_CHOICES.map(({ value, summary }) => ({ value, summary: translate(summary) }))}
          selectedChoices={[{ target_prop: 'duration', value: info.duration }]}
          onChoice={({ choice, value }) => collectInfo(choice, 'duration', value)}
        />
      </SettingsRow>
      {showsIntensity(info) && (
        <SettingsRow {...head('mode')}>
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
