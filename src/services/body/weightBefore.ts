import { noteChange } from '../../store/keptForUser';
import {
  getDataFromLocalStorage,
  removeDataFromLocalStorage,
  setDataToLocalStorage,
  userKey,
} from '../../store/localStorage';
import { State } from '../../store/state';

type Weight = number | string | undefined;

function knownWeight(): Weight {
  const { weight, org_weight } = State.getUserInfo();
  return weight || org_weight;
}

/**
 * The weight from which a running challenge counts the points of the next one. It is stored from before the next one is
 * saved until its report, which includes the points, has arrived or waits to be sent again. So a failure or a restart
 * in between costs no points.
 */
export function createWeightBefore() {
  const before = knownWeight();
  const challenge = State.getRunningChallenge();
  const key = challenge && userKey(`weightBefore.${challenge.id}`, State.getUser().id);

  /** One that is stored already wins: nothing has been reported since. */
  async function keep(): Promise<Weight> {
    if (!key) return before;
    try {
      const kept = await getDataFromLocalStorage<Weight>(key);
      if (kept) return kept;
      await setDataToLocalStorage(key, before);
    } catch {
      // A phone that can't store it still reports. A stored weight that can't be read now isn't overwritten.
    }
    return before;
  }

  /**
   * The report of `reported` has arrived or waits to be sent again. If the profile has a newer weight by now, its
   * points count from `reported`.
   */
  async function settle(reported: number): Promise<void> {
    if (!key) return;
    if (Number(knownWeight()) === reported) await removeDataFromLocalStorage(key);
    else await setDataToLocalStorage(key, reported).catch(() => undefined);
  }
  return { keep: () => noteChange(keep()), settle };
}
