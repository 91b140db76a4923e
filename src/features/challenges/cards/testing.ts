import type { ChallengeDetails, ChallengeInfo } from '../../../api/records';
import { date, dayOf } from '../../../platform/dates';
import type { StoredSlices } from '../../../store/types';

const MEMBERS = [1, 2, 3, 4, 5, 6].map((id) => ({ id, image: `profiles/${id}.jpg` }));

/** For tests. The days of `challenge()` count from this moment. */
export const NOW = new Date('2026-03-10T12:00:00');

/** `from` and `to` are days, counted from `NOW`. */
export const challenge = (
  id: string,
  from: number,
  to: number,
  info: ChallengeInfo = {},
): ChallengeDetails => ({
  id,
  title: id,
  stat: { subscribers: 20 },
  subscribers: MEMBERS,
  info: {
    target: { text: '3 kg' },
    details: { period: { from: dayOf(date(NOW).add(from, 'day')), to: dayOf(date(NOW).add(to, 'day')) } },
    ...info,
  },
});

interface Lists {
  joined?: ChallengeDetails[];
  offered?: ChallengeDetails[];
  /** The status of all subscriptions: 1 pending, 2 accepted. */
  status?: number;
}

export const challengesState = ({ joined = [], offered = [], status = 2 }: Lists): StoredSlices => ({
  challengesState: {
    subscriptionsChallenges: joined,
    challenges: offered,
    user_subscriptions: joined.map(({ id }, at) => ({
      id: 900 + at,
      group_id: id,
      challenge_id: id,
      status,
    })),
  },
});
