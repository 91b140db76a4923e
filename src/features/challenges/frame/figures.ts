import type { ChallengeInfo } from '../../../api/records';
import { challengeDuration } from '../../../helpers/challenges';
import { counted } from '../../../i18n';

/** How long a challenge takes, in the reader's digits; nothing where its dates can't be read. */
export function durationText({ details }: ChallengeInfo): string {
  const days = challengeDuration(details?.period ?? { from: undefined, to: undefined });
  return days === undefined ? '' : counted(days, 'day');
}
