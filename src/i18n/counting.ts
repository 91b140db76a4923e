import { getSelectedLanguage } from '../store/state/language';

const ENGLISH = 3;

/** Whether the word behind this number stands in the singular: in Arabic that's so again from eleven on. */
export const isSingularAfter = (count: number): boolean =>
  count === 1 || (count > 10 && getSelectedLanguage() !== ENGLISH);
