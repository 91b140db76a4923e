import { API } from '../../api/API';
import type {
  ActiveChallenges,
  ChallengeDetails,
  ChallengeSubscription,
  ScoreSchema,
  UserInfo,
} from '../../api/records';
import { sameId } from '../../runtime/sameId';
import { filterChallenges, userChallengeStatus } from '../challenges';
import { noteFailure } from '../noteFailure';
import { root } from '../root';
import { State } from '../state';
import type { Action, Deferred, Dispatch } from '../types';
import { GENERAL_ERROR, isUnanswered, type Plan, request } from './protocol';

type Done = () => void;

interface ChallengeLists {
  challenges: ChallengeDetails[];
  subscriptionsChallenges: ChallengeDetails[];
  user_subscriptions: ChallengeSubscription[];
}

export const storeAllChallenges = (data: ChallengeLists): Action => ({ type: 'GET_CHALLENGES', data });

export const updateChallenges = (data: {
  data: ChallengeSubscription[];
  challenge: ChallengeDetails;
}): Action => ({ type: 'UPDATE_CHALLENGES', data });

export const unsubscribeChallenges = (data: ChallengeDetails): Action => ({
  type: 'UNSUBSCRIBE_CHALLENGES',
  data,
});

export const scoreSchema = (data: ScoreSchema): Action => ({ type: 'SCORE_SCHEMA', data });

/** Has all screens that show challenges redraw. */
export const changeStatus = (): Action => ({ type: 'CHANGE__USER_STATUS' });

const LEFT = 5;

/** A challenge that the user has left isn't offered again. */
function listsOf({ data, user_subscriptions }: ActiveChallenges): ChallengeLists {
  const rows = (user_subscriptions ?? []).map((row) => ({ ...row, challenge_id: row.group_id }));
  const current = rows.filter(({ status }) => status !== LEFT);
  const has = (list: typeof rows, { id }: ChallengeDetails) =>
    list.some((row) => sameId(row.challenge_id, id));
  const notLeft = (data ?? []).filter((challenge) => has(current, challenge) || !has(rows, challenge));
  return {
    ...filterChallenges({ data: notLeft, user_subscriptions: current }),
    user_subscriptions: current,
  };
}

/** `done` is called in any case. After a failure the stored lists stay. */
export const getAllChallenges =
  (done?: Done): Deferred<Promise<boolean>> =>
  async (dispatch) => {
    const isStored = await request(dispatch, {
      call: () => API.getChallenges(),
      onSuccess: (answer) => {
        if (!answer.user_subscriptions) throw new Error('The answer lacks the subscriptions');
        dispatch(storeAllChallenges(listsOf(answer)));
      },
    });
    done?.();
    return isStored;
  };

/** Joins or leaves a challenge. If the answer is lost, the service's lists tell whether it worked. */
async function change<Answer>(
  dispatch: Dispatch,
  plan: Plan<Answer>,
  isDone: () => boolean,
  done?: Done,
): Promise<boolean> {
  let isUnsure = false;
  const onFailure = (reason: unknown) => {
    isUnsure = isUnanswered(reason);
    noteFailure(reason);
  };
  const isAnswered = await request(dispatch, { ...plan, onFailure });
  if (!isAnswered && !(isUnsure && (await dispatch(getAllChallenges())) && isDone())) return false;
  done?.();
  return true;
}

/** `extra` is sent along, for example the answers to a partner's questions. */
export const subscribeChallenge =
  (challenge: ChallengeDetails, done?: Done, extra: object = {}): Deferred<Promise<boolean>> =>
  (dispatch) => {
    const call = () => API.subscribeChallenge(challenge, extra);
    const onSuccess = (subscription: ChallengeSubscription) => {
      const row = { ...subscription, challenge_id: subscription.group_id };
      dispatch(updateChallenges({ data: [row], challenge }));
    };
    return change(dispatch, { call, onSuccess }, () => userChallengeStatus(challenge.id) !== '', done);
  };

export const unsubscribeChallenge =
  (challenge: ChallengeDetails, done?: Done): Deferred<Promise<boolean>> =>
  (dispatch) => {
    const call = () => API.unsubscribeChallenge(challenge);
    const onSuccess = () => void dispatch(unsubscribeChallenges(challenge));
    return change(dispatch, { call, onSuccess }, () => userChallengeStatus(challenge.id) === '', done);
  };

export const getScoreSchema = (): Deferred<Promise<boolean>> => (dispatch) =>
  request(dispatch, {
    call: () => API.getScoreSchema(),
    onSuccess: (schema) => dispatch(scoreSchema(schema)),
  });

/** Rejects after a failure, which the caller has to show. */
export function getLeaderBoard(challengeId: string, metric?: string) {
  return API.getLeaderBoard(challengeId, metric);
}

type Upload = { result?: UserInfo; error?: unknown };

/** Has the service read a body-composition sheet. `photo` is Base64. */
export const uploadInbody = (photo: string, done?: (upload: Upload) => void): Promise<boolean> =>
  request(root.dispatch, {
    call: () => API.uploadInbody(photo),
    onSuccess: (result) => done?.({ result }),
    // Some refusals come without a text, but the caller needs an error.
    onFailure: (error = GENERAL_ERROR) => done?.({ error }),
  });

/** Sends the answers to a partner's questions. Rejects after a failure, which the caller has to show. */
export function addUserAnswers(
  n_id: string | number = '',
  answers: { question: string; answer: unknown }[] = [],
  answers_result?: boolean | 'accept' | 'reject',
  user_name?: string,
  mobile?: string,
) {
  const user_info = State.getUserInfo();
  return API.addAnswers({
    n_id,
    answers_result,
    answers,
    user_name,
    user_info,
    entity: user_info.entity_id,
    mobile,
  });
}
