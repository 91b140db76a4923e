import { API } from '../../api/API';
import type {
  ActiveChallenges,
  ChallengeDetails,
  ChallengeSubscription,
  ScoreSchema,
  UserInfo,
} from '../../api/records';
import { sameId } from '../../runtime/sameId';
import { filterChallenges } from '../challenges';
import { noteFailure } from '../noteFailure';
import { root } from '../root';
import { State } from '../state';
import type { Action, Deferred } from '../types';
import { sendOrAsk } from './lostAnswers';
import { GENERAL_ERROR, request } from './protocol';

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

/** The user's row of a challenge, as the service has it by now; undefined if they aren't in it. */
async function findRow({ id }: ChallengeDetails): Promise<ChallengeSubscription | undefined> {
  const { user_subscriptions: rows } = await API.getChallenges();
  if (!rows) throw new Error('The answer lacks the subscriptions');
  return rows.find(({ group_id, status }) => sameId(group_id, id) && status !== LEFT);
}

/** `extra` is sent along, for example the answers to a partner's questions. */
export const subscribeChallenge =
  (challenge: ChallengeDetails, done?: Done, extra: object = {}): Deferred<Promise<boolean>> =>
  (dispatch) =>
    request(dispatch, {
      call: () =>
        sendOrAsk(
          () => API.subscribeChallenge(challenge, extra),
          () => findRow(challenge),
        ),
      onSuccess: (subscription) => {
        const row = { ...subscription, challenge_id: subscription.group_id };
        dispatch(updateChallenges({ data: [row], challenge }));
        done?.();
      },
      onFailure: noteFailure,
    });

export const unsubscribeChallenge =
  (challenge: ChallengeDetails, done?: Done): Deferred<Promise<boolean>> =>
  (dispatch) =>
    request(dispatch, {
      call: () =>
        sendOrAsk<unknown>(
          () => API.unsubscribeChallenge(challenge),
          async () => !(await findRow(challenge)) || undefined,
        ),
      onSuccess: () => {
        dispatch(unsubscribeChallenges(challenge));
        done?.();
      },
      onFailure: noteFailure,
    });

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
