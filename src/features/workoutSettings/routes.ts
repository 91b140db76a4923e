import type { WorkoutSettingsRecord } from './record';
import type { TrainingStylePreset } from './styles/presets';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** The members' settings; `from` names the opener in the reminder's event. */
      WorkoutSetting: { from?: string } | undefined;
      /** Those of everybody else. */
      FreeWorkoutSetting: { from?: string } | undefined;
      WorkoutAdvancedSettingsScreen: undefined;
      /** Asks for what a training style still needs, or only for the intensity. */
      ChangeWorkoutInformationScreen: {
        /** The opener's own record: the answers are written into it. */
        userInfo: WorkoutSettingsRecord;
        program?: TrainingStylePreset;
        onSubmitProgram: () => void;
      };
    }
  }
}
