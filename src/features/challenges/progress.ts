import { METRIC_IDS } from '../../api/metricIds';
import { getChallengeMetric } from '../../api/metricsClient';
import type { ChallengeDetails, MetricProgress } from '../../api/records';
import { dayNumbers } from '../../helpers/periods';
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

/** How the user's weight has changed over the challenge, by the metrics service. Rejects when it doesn't answer. */
export function loadProgress({ info }: ChallengeDetails): Promise<MetricProgress> {
  const { from, to } = info?.details?.period ?? {};
  const days = dayNumbers(from, to);
  return getChallengeMetric(
    METRIC_IDS.WEIGHT,
    days.fromDayNumber,
    Number(days.fromYear),
    days.toDayNumber,
    Number(days.toYear),
  );
}
