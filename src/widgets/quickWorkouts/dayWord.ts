import { isSingularAfter, translate } from '../../i18n';

/** The word behind a challenge's number of days. */
export const dayWord = (days: number): string =>
  translate(isSingularAfter(days) ? 'ProgramDetailsMiniCards.day' : 'ProgramDetailsMiniCards.days');
