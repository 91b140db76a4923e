import type { EventName } from '../../runtime/events';
import type { Question } from './faq/commonQuestions';

interface FAQParams {
  title?: string;
  /** "common" shows the built-in list. */
  type?: string;
  questions?: Question[];
  /** Recorded when the screen opens. */
  event?: EventName;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      FAQ: FAQParams | undefined;
      ContactSupport: undefined;
    }
  }
}
