/*
 * Adds the calls for quick workouts, live classes, flashes, home posts, scores, partner codes and
 * public profiles to the program calls it extends. Requests go through the inherited `call`, often
 * with `listOf` or `recordOf` to shape the answer. Callers therefore depend on those helpers for
 * the form of what they get.
 */
import { path } from '../paths';
import type {
  LiveClass,
  Post,
  QuickChallenge,
  QuickChallengeDetails,
  QuickWorkouts,
  ScoreSchema,
  UserFlashes,
} from '../records';
import { listOf, recordOf } from './answers';
import type { StatusAnswer } from './MainCatalogue';
import { ProgramCalls } from './ProgramCalls';

type Id = string | number;

export interface PartnerEvent {
  title?: string;
  entity?: string;
}

export interface PublicUser {
  name?: string;
  profile_pic?: string;
  createdAt?: string;
  description?: string;
  extra?: { level_id?: number; badges?: number[]; actions?: Record<string, number> };
}

/** Quick workouts, live classes, server events, the home feed and other users. */
export class FeedCalls extends ProgramCalls {
  GetChallenges() {
    // The service sends a bare list. It is wrapped in an object here, so callers read `challenges`
    // from the result.
    return this.call('GET', '/program/challenges', {}, (challenges: QuickChallenge[]) => ({
      challenges: listOf(challenges),
    }));
  }

  GetFastWorkouts() {
    // Wrapped like the quick challenges, but `fws` holds a record, not a list.
    return this.call('GET', '/program/fws', {}, (fws: QuickWorkouts) => ({ fws: recordOf(fws) }));
  }

  async GetChallengeDetails(id: Id) {
    const query = { data: 'full' };
    return this.call<QuickChallengeDetails>('GET', path`/program/challenge/${id}`, { query }, recordOf);
  }

  /**
   * Sends a DELETE to the same path from which `GetChallengeDetails` reads.
   */
  async ClearChallenge(id: Id) {
    return this.call<StatusAnswer>('DELETE', path`/program/challenge/${id}`);
  }

  ProgramSession() {
    return this.call<{ sessions?: LiveClass[] }>('GET', '/sessions/', {}, recordOf);
  }

  SubscribeToSession(session_id: Id) {
    return this.call<StatusAnswer>('POST', '/sessions/subscribe', { json: { session_id } });
  }

  Flashes() {
    return this.call<UserFlashes>('GET', '/flash/userFlashes', {}, recordOf);
  }

  async FlashDeactive(id: Id) {
    return this.call<StatusAnswer>('POST', path`/flash/deactivate/${id}`);
  }

  PostsHome() {
    return this.call<Post[]>('GET', '/posts/home', {}, listOf);
  }

  scoreSchema() {
    return this.call<ScoreSchema>('GET', '/scoreSchema', {}, recordOf);
  }

  /** Rejects when the code belongs to no partner event. */
  ValidateQRCode(code: string) {
    // Has no converting function, unlike the reads around it, so no helper from this file reshapes
    // the event.
    return this.call<PartnerEvent>('GET', '/validateQRCode', { query: { code } });
  }

  /**
   * The id goes into the query here, not into the path as for challenges and flashes.
   */
  userPublicInfo(id: Id) {
    return this.call<PublicUser>('GET', '/userPublicInfo', { query: { id } }, recordOf);
  }
}
