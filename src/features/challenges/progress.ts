import type { MetricProgress } from '../../api/records';
import { State } from '../../store/state';

type Id = string | number;

let owner: Id | undefined;
let held = new Map<string, MetricProgress>();

/** What the present user holds: whoever signs in next starts without. */
function ofUser(): typeof held {
  const { id } = State.getUser();
  if (id !== owner) {
    owner = id;
    held = new Map();
  }
  return held;
}

/** The user's weight change in a challenge, as the home of the challenge last learnt it. */
export const heldProgress = (challengeId: Id) => ofUser().get(String(challengeId));

/** Lets the cards that show the challenge follow without a request of their own. */
export const holdProgress = (challengeId: Id, progress: MetricProgress) =>
  void ofUser().set(String(challengeId), progress);
