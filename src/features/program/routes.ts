import type { Program } from '../../api/records';
import type { ChatResult } from '../chat';

interface PrepareParams {
  /** For those who hand it on; it isn't shown here. */
  message?: string;
  /** The outcome of the questionnaire. */
  result?: ChatResult;
  flow?: string | null;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Prepare: PrepareParams | undefined;
      /** `fromTooltip`: the first workout was about to be opened, and waits behind this page. */
      ProgramDetails: { program?: Program; flow?: string; fromTooltip?: boolean } | undefined;
    }
  }
}
