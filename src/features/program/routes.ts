import type { Program } from '../../api/records';
import type { ChatResult } from '../chat';

interface PrepareParams {
  /** Not used here, only passed on. */
  message?: string;
  /** The outcome of the questionnaire. */
  result?: ChatResult;
  flow?: string | null;
}

interface ShownProgram {
  /** Shown instead of the program that the user follows. */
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
      /** The program that a member follows. `title` and `active` aren't used here. */
      NewProgramDetails: ShownProgram | undefined;
      /** `active` shows the user's progress; `onFinishOnBoarding` is called when the user leaves it. */
      NewFreeProgramDetails: (ShownProgram & { onFinishOnBoarding?: () => void }) | undefined;
    }
  }
}
