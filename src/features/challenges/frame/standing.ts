import { USER_CHALLENGE_STATUS, userChallengeStatus } from '../../../store/challenges';
import { State } from '../../../store/state';

const { accepted, pending } = USER_CHALLENGE_STATUS;

/**
 * Whether a user who has joined counts as a member, or a partner is still reviewing them. Partners decide once, so for
 * their users the first application counts for all challenges.
 */
export function standingOf(challengeId?: string | number): 'joined' | 'inReview' | undefined {
  const isSponsored = Boolean(State.isB2BUser());
  const standing = userChallengeStatus(isSponsored ? undefined : challengeId);
  if (standing === pending) return 'inReview';
  return !isSponsored || standing === accepted ? 'joined' : undefined;
}
