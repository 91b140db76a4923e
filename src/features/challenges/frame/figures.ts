import type { ChallengeInfo } from '../../../api/records';
import { challengeDuration } from '../../../helpers/challenges';
import { counted } from '../../../i18n';

/** The duration in days as a text; "" if the dates are missing or can't be read. */
export function durationText({ details }: ChallengeInfo): string {
  const days = challengeDuration(details?.period ?? { from: undefined, to: undefined });
  return days === undefined ? '' : counted(days, 'day');
}
