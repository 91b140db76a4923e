import type { ChallengeDetails, MetricProgress } from '../../../api/records';
import type { CardStatus } from '../../../helpers/challenges';
import { userChallengeStatus } from '../../../store/challenges';

/** States in which a challenge has a home page for its members. */
const OPEN: readonly (CardStatus | undefined)[] = ['during', 'expired'];

/**
 * The page that a card opens, with its parameters. Accepted members get the home of the challenge if its status is in
 * `open`.
 */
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
