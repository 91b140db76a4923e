/*
 * Renders the equipment row, the training style rows and a tip, leaving out equipment and tip for
 * the gym. Chosen tools go through `collectInfo` into the draft. The draft in turn can ask for the
 * equipment row to be open, and the position of its section is handed back through the `toolsTop`
 * ref.
 */
import { useState } from 'react';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { InformartionCard } from '../../../widgets/basics';
import { AdvancedWorkoutTools, HIDDEN_TOOLS, toolNames } from '../../../widgets/inputs';
import { SettingsRow, SettingsSection } from '../../../widgets/settings';
import { explainsSettings } from '../newSettings';
import { buildsMuscle } from '../rules';
import { TrainingStyleRows } from './TrainingStyleRows';
import type { WorkoutSettingState } from './useWorkoutSetting';

interface SettingsBlockProps
  extends Pick<WorkoutSettingState, 'draft' | 'collectInfo' | 'setPopup' | 'toolsTop'> {
  navigation: ScreenProps<'WorkoutSetting'>['navigation'];
}

/** The rows for equipment and training style, and a tip. */
export function SettingsBlock({ draft, collectInfo, setPopup, toolsTop, navigation }: SettingsBlockProps) {
  // When `opensTools` turns from false to true, the key of the row changes with it. React then
  // mounts a new row, which starts open and has lost any state of the old one.
  const { info, opensTools } = draft;
  const [explains] = useState(explainsSettings);
  const isAtGym = info.place === 'gym';
  // The restart button just sets the popup to 'restart'; the save follows from the popup's
  // confirmation.
  return (
    <>
      {!isAtGym && (
        <SettingsSection
          title={translate('WorkoutSetting.workoutSettings.title')}
          onLayout={({ nativeEvent }) => {
            // The position is relative to the parent view. Writing to a ref causes no render, and
            // the last value stays when the section disappears for the gym.
            toolsTop.current = nativeEvent.layout.y;
          }}
        >
          <SettingsRow
            // `opened` only counts when the row is mounted.
            key={String(opensTools)}
            title={translate('WorkoutSetting.workoutSettings.avilableTools.title')}
            subTitle={
              explains ? translate('WorkoutSetting.workoutSettings.avilableTools.subTitle') : undefined
            }
            endTitle={toolNames(info.tools)}
            opened={opensTools}
          >
            <AdvancedWorkoutTools
              tools={info.tools}
              ignoreTools={HIDDEN_TOOLS}
              NoBodyWeightOption={buildsMuscle(info)}
              selectedTools={(tools) => collectInfo(tools, 'tools')}
            />
          </SettingsRow>
        </SettingsSection>
      )}
      <TrainingStyleRows navigation={navigation} onRestart={() => setPopup('restart')} />
      {!isAtGym && explains && (
        <SettingsSection>
          <InformartionCard
            title={translate('Workout.Settings.tips.title')}
            informationItems={[translate('Workout.Settings.tips.tip2')]}
          />
        </SettingsSection>
      )}
    </>
  );
}
