import type { Program } from '../../api/records';
import type { ChatResult } from '../chat';

interface PrepareParams {
  /** For those who hand it on; it isn't shown here. */
  message?: string;
  /** The outcome of the questionnaire. */
  result?: ChatResult;
  flow?: string | null;
}

interface ShownProgram {
  /** In place of the one that the user follows. */
  program?: Program;
  title?: string;
  active?: boolean;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Prepare: PrepareParams | undefined;
      /** `fromTooltip`: the first workout was about to be opened, and waits behind this page. */
      ProgramDetails: { program?: Program; flow?: string; fromTooltip?: boolean } | undefined;
      /** What a member follows. Title and flag are for those who hand them on; they aren't shown here. */
      NewProgramDetails: ShownProgram | undefined;
      /** `active` shows the user's progress; `onFinishOnBoarding` is called when the user leaves it. */
      NewFreeProgramDetails: (ShownProgram & { onFinishOnBoarding?: () => void }) | undefined;
    }
  }
}
