import type { ChallengeDetails } from '../../../api/records';
import { hasBegun, isOver } from '../../../helpers/challenges';
import { shownDate } from '../../../helpers/shownDate';
import { translate } from '../../../i18n';

const PATTERN = 'D MMMM';

/** The first day of a coming challenge, or the last day of a running or finished one. */
export function dateText(challenge: ChallengeDetails): string {
  const { from, to } = challenge.info?.details?.period ?? {};
  if (isOver(challenge)) return translate('challenges.end') + shownDate(to, PATTERN);
  return to && hasBegun(challenge)
    ? translate('challenges.until') + shownDate(to, PATTERN)
    : translate('challenges.start') + shownDate(from, PATTERN);
}
