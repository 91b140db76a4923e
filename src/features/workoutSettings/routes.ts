import type { WorkoutSettingsRecord } from './record';
import type { TrainingStylePreset } from './styles/presets';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** Settings of members. `from` names the screen that opened them, for the analytics. */
      WorkoutSetting: { from?: string } | undefined;
      /** Settings of users without a membership. */
      FreeWorkoutSetting: { from?: string } | undefined;
      WorkoutAdvancedSettingsScreen: undefined;
      /** Asks for what a training style still needs, or only for the intensity. */
      ChangeWorkoutInformationScreen: {
        /** The opener's own object, not a copy: the answers are written into it. */
        userInfo: WorkoutSettingsRecord;
        program?: TrainingStylePreset;
        onSubmitProgram: () => void;
      };
    }
  }
}
