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
    }
  }
}
