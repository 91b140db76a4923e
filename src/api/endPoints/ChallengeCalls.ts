/*
 * Reads the active challenges and leaderboards, and joins or leaves a challenge. Reads return the
 * `whole` answer; the two changes ask for one `part` of it.
 */
import { path } from '../paths';
import type { ActiveChallenges, ChallengeSubscription, LeaderBoard } from '../records';
import { type Id, StatusCatalogue } from './StatusCatalogue';

export class ChallengeCalls extends StatusCatalogue {
  getActiveChallenges() {
    return this.whole<ActiveChallenges>('GET', '/challenge/active');
  }

  async subscribe(challenge: { id: Id }, body: object = {}) {
    const address = path`/challenge/subscribe/${challenge.id}`;
    return this.part<ChallengeSubscription>('item', 'POST', address, { json: body });
  }

  async unsubscribe(challenge: { id: Id }) {
    return this.part<boolean>('status', 'POST', path`/challenge/unsubscribe/${challenge.id}`);
  }

  /**
   * Without a metric, the query still contains `metric` as an empty text.
   */
  async getLeaderBoard(id: Id, metric = '') {
    return this.whole<LeaderBoard>('GET', path`/challenge/leaderBoard/${id}`, { query: { metric } });
  }
}
