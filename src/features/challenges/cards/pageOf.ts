import type { ChallengeDetails, MetricProgress } from '../../../api/records';
import type { CardStatus } from '../../../helpers/challenges';
import { userChallengeStatus } from '../../../store/challenges';

/** When a challenge has a home for its members. */
const OPEN: readonly (CardStatus | undefined)[] = ['during', 'expired'];

/** The page that a card leads to, and what it is given: whoever was accepted goes to the challenge's home. */
export function pageOf(
  challengeDetails: ChallengeDetails,
  status: CardStatus | undefined,
  progress: MetricProgress,
  open = OPEN,
) {
  const isHome = open.includes(status) && userChallengeStatus(challengeDetails.id) === 'accepted';
  return isHome
    ? (['ChallengeAccepted', { challengeDetails, progress }] as const)
    : (['ChallengeDetails', { challengeDetails }] as const);
}
