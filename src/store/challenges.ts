import type { ActiveChallenges, ChallengeDetails } from '../api/records';
import { date } from '../platform/dates';
import { sameId } from '../runtime/sameId';
import { getChallengesState } from './state/access';
import { isB2BUser } from './state/userType';

export { CHALLENGE_KEYS } from './challengeKeys';

export const USER_CHALLENGE_STATUS = {
  accepted: 'accepted',
  rejected: 'rejected',
  pending: 'pending',
  leaved: 'leaved',
} as const;

export type UserChallengeStatus = keyof typeof USER_CHALLENGE_STATUS;

const STATUSES: Record<number, UserChallengeStatus> = {
  1: 'pending',
  2: 'accepted',
  3: 'rejected',
  4: 'rejected',
  5: 'leaved',
};

/** The user's status in a challenge, by default the first one they applied for; "" if they applied for none. */
export function userChallengeStatus(id?: number | string): UserChallengeStatus | '' {
  const rows = getChallengesState().user_subscriptions ?? [];
  const row =
    id === undefined ? rows[0] : rows.find((one) => sameId(one.id, id) || sameId(one.challenge_id, id));
  return (row && STATUSES[row.status]) ?? '';
}

/** Days between two body-composition photos. */
export const INBODY_FREQUENCY_TYPES: Record<string, number> = { two_weeks: 14, month: 30, two_months: 60 };

/** Users of a partner company can still join this many days after a challenge has begun. */
const PARTNER_GRACE_DAYS = 7;

export function filterChallenges({ data, user_subscriptions }: ActiveChallenges) {
  if (!user_subscriptions) throw new Error('The answer lacks the subscriptions');
  const isJoined = ({ id }: ChallengeDetails) =>
    user_subscriptions.some(({ challenge_id }) => sameId(challenge_id, id));
  const all = data ?? [];
  const subscriptionsChallenges = all.filter(isJoined);
  const offered = all.filter((challenge) => !isJoined(challenge));
  return { subscriptionsChallenges, challenges: withoutStarted(offered) };
}

function withoutStarted(challenges: ChallengeDetails[]): ChallengeDetails[] {
  const now = date();
  const grace = isB2BUser() ? PARTNER_GRACE_DAYS : 0;
  const periods = challenges.map(({ info }) => info?.details?.period);
  // If any start date is missing, offer them all: better one too many than hiding one that can be joined.
  if (!periods.every(Boolean)) return challenges;
  return challenges.filter(
    (_, index) =>
      !date(periods[index]?.from ?? now)
        .add(grace, 'day')
        .isBefore(now),
  );
}
