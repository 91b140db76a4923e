import { METRIC_IDS } from '../../api/metricIds';
import { getChallengeMetric } from '../../api/metricsClient';
import type { ChallengeDetails, MetricProgress } from '../../api/records';
import { dayNumbers } from '../../helpers/periods';
import { State } from '../../store/state';
import { rememberUser } from '../../store/state/rememberUser';

type Id = string | number;

interface Held {
  progress: MetricProgress;
  /** Its place in the order in which they were asked for. */
  turn: number;
  /** The service has been told a newer weight since. */
  isOutdated?: boolean;
}

let owner: Id | undefined;
let held = new Map<string, Held>();
let turns = 0;

/** What the present user holds: whoever signs in next starts without. */
function ofUser(): typeof held {
  const { id } = State.getUser();
  if (id !== owner) {
    owner = id;
    held = new Map();
  }
  return held;
}

/** The user's weight change in a challenge, as it was last learnt. */
export const heldProgress = (challengeId: Id) => ofUser().get(String(challengeId))?.progress;

/** Until the next answer, the weight change of the challenge isn't known any more. */
export function outdateProgress(challengeId: Id): void {
  turns++;
  ofUser().set(String(challengeId), {
    progress: heldProgress(challengeId) ?? {},
    turn: turns,
    isOutdated: true,
  });
}

export const isProgressOutdated = (challengeId: Id) => ofUser().get(String(challengeId))?.isOutdated === true;

async function load({ id, info }: ChallengeDetails): Promise<MetricProgress> {
  const asker = ofUser();
  turns++;
  const turn = turns;
  const { from, to } = info?.details?.period ?? {};
  const { fromDayNumber, fromYear, toDayNumber, toYear } = dayNumbers(from, to);
  const progress = await getChallengeMetric(
    METRIC_IDS.WEIGHT,
    fromDayNumber,
    Number(fromYear),
    toDayNumber,
    Number(toYear),
  );
  const known = asker.get(String(id));
  if (!known || known.turn < turn) asker.set(String(id), { progress, turn });
  return progress;
}

const underWay = new Map<string, Promise<MetricProgress>>();

/** Asks the service for it and holds the answer, unless a newer one has come meanwhile. Rejects when it can't be had. */
export function loadProgress(challenge: ChallengeDetails): Promise<MetricProgress> {
  const id = String(challenge.id);
  const loading: Promise<MetricProgress> = load(challenge).finally(
    () => underWay.get(id) === loading && underWay.delete(id),
  );
  underWay.set(id, loading);
  return loading;
}

/** For who opens a challenge before its card has learnt the change: what it learns then. */
export async function lateProgress(id: Id): Promise<MetricProgress | undefined> {
  const loading = underWay.get(String(id));
  if (!loading) return undefined;
  const isSameUser = rememberUser();
  await loading.catch(() => undefined);
  return isSameUser() && !isProgressOutdated(id) ? heldProgress(id) : undefined;
}
