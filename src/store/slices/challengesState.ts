import type { ChallengeDetails, ChallengeSubscription, ScoreSchema } from '../../api/records';
import { sameId } from '../../runtime/sameId';
import { type Changes, reducerOf, take, typesOf } from './reducer';

export interface ChallengesState {
  challenges: ChallengeDetails[];
  user_subscriptions: ChallengeSubscription[];
  subscriptionsChallenges: ChallengeDetails[];
  scoreSchema: ScoreSchema;
  status: boolean;
}

const initial = (): ChallengesState => ({
  challenges: [],
  user_subscriptions: [],
  subscriptionsChallenges: [],
  scoreSchema: {},
  status: true,
});

const without = <Entry extends { id?: unknown }>(list: Entry[] | undefined, id: unknown): Entry[] =>
  (list ?? []).filter((entry) => !sameId(entry.id, id));

const changes = {
  GET_CHALLENGES: (_state: ChallengesState, { data }: { data: Partial<ChallengesState> }) => ({
    challenges: [...(data.challenges ?? [])],
    user_subscriptions: [...(data.user_subscriptions ?? [])],
    subscriptionsChallenges: [...(data.subscriptionsChallenges ?? [])],
  }),
  UPDATE_CHALLENGES: (
    state: ChallengesState,
    { data }: { data: { data: ChallengeSubscription[]; challenge: ChallengeDetails } },
  ) => ({
    challenges: without(state.challenges, data.challenge.id),
    user_subscriptions: [...(state.user_subscriptions ?? []), ...data.data],
    subscriptionsChallenges: [...(state.subscriptionsChallenges ?? []), data.challenge],
  }),
  UNSUBSCRIBE_CHALLENGES: (state: ChallengesState, { data }: { data: ChallengeDetails }) => ({
    challenges: [...(state.challenges ?? []), data],
    user_subscriptions: (state.user_subscriptions ?? []).filter((one) => !sameId(one.challenge_id, data.id)),
    subscriptionsChallenges: without(state.subscriptionsChallenges, data.id),
  }),
  SCORE_SCHEMA: take<ChallengesState>()('scoreSchema', 'data'),
  CHANGE__USER_STATUS: ({ status }: ChallengesState) => ({ status: !status }),
} satisfies Changes<ChallengesState>;

export type ChallengesChanges = typeof changes;

export const ACTION_TYPES = typesOf(changes);

export const challengesReducer = reducerOf(initial, changes, { Logout: initial });
