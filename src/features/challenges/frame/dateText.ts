import type { ChallengeDetails } from '../../../api/records';
import { hasBegun, isOver } from '../../../helpers/challenges';
import { shownDate } from '../../../helpers/shownDate';
import { translate } from '../../../i18n';

const PATTERN = 'D MMMM';

/** The day that matters now: on which a challenge begins, until which it runs, or on which it ended. */
export function dateText(challenge: ChallengeDetails): string {
  const { from, to } = challenge.info?.details?.period ?? {};
  if (isOver(challenge)) return translate('challenges.end') + shownDate(to, PATTERN);
  return to && hasBegun(challenge)
    ? translate('challenges.until') + shownDate(to, PATTERN)
    : translate('challenges.start') + shownDate(from, PATTERN);
}
