import { METRIC_IDS } from '../../api/metricIds';
import { getChallengeMetric } from '../../api/metricsClient';
import type { ChallengeDetails, MetricProgress } from '../../api/records';
import { dayNumbers } from '../../helpers/periods';
import { onArrival } from '../../services/metrics';
import { State } from '../../store/state';

type Id = string | number;

/**
 * How many weights have reached the service. An answer that was requested before the latest one is out of date, in
 * every challenge.
 */
let weights = 0;
onArrival((ids) => {
  if (ids.includes(METRIC_IDS.WEIGHT)) weights++;
});

interface Known {
  /** undefined until the first answer. */
  progress?: MetricProgress;
  /** The newest request, with the value of `weights` when it was sent. */
  asking?: { answer: Promise<MetricProgress>; weights: number };
}

let owner: Id | undefined;
let known = new Map<string, Known>();

/** Emptied when another user has signed in. */
function ofUser(): typeof known {
  const { id } = State.getUser();
  if (id !== owner) {
    owner = id;
    known = new Map();
  }
  return known;
}

/** The user's weight change in a challenge, as last loaded. */
export const heldProgress = (challengeId: Id) => ofUser().get(String(challengeId))?.progress;

function ask({ info }: ChallengeDetails): Promise<MetricProgress> {
  const { from, to } = info?.details?.period ?? {};
  const { fromDayNumber, fromYear, toDayNumber, toYear } = dayNumbers(from, to);
  return getChallengeMetric(METRIC_IDS.WEIGHT, fromDayNumber, Number(fromYear), toDayNumber, Number(toYear));
}

/** Loads the user's weight change. Simultaneous calls share one request. Rejects after a failure. */
export async function loadProgress(challenge: ChallengeDetails): Promise<MetricProgress> {
  const id = String(challenge.id);
  const own = ofUser().get(id) ?? {};
  ofUser().set(id, own);
  if (own.asking?.weights === weights) return own.asking.answer;
  const asking = { answer: ask(challenge), weights };
  own.asking = asking;
  try {
    const progress = await asking.answer;
    // Answers may arrive in another order: only the newest request counts.
    if (own.asking === asking) own.progress = progress;
    return progress;
  } finally {
    if (own.asking === asking) own.asking = undefined;
  }
}
