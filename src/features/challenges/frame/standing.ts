import { USER_CHALLENGE_STATUS, userChallengeStatus } from '../../../store/challenges';
import { State } from '../../../store/state';

const { accepted, pending } = USER_CHALLENGE_STATUS;

/**
 * What to tell who has joined a challenge. A partner decides about its people, and their first application stands for
 * all.
 */
export function standingOf(challengeId?: string | number): 'joined' | 'inReview' | undefined {
  const isSponsored = Boolean(State.isB2BUser());
  const standing = userChallengeStatus(isSponsored ? undefined : challengeId);
  if (standing === pending) return 'inReview';
  return !isSponsored || standing === accepted ? 'joined' : undefined;
}
