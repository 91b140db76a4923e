import { noteChange } from '../../store/keptForUser';
import {
  getDataFromLocalStorage,
  removeDataFromLocalStorage,
  setDataToLocalStorage,
  userKey,
} from '../../store/localStorage';
import { State } from '../../store/state';

type Weight = number | string | undefined;

/** What the user weighs by the profile, or weighed at the sign-up. */
function knownWeight(): Weight {
  const { weight, org_weight } = State.getUserInfo();
  return weight || org_weight;
}

/**
 * The weight that a running challenge counts its points from. It is kept from before a new one is saved until that one
 * was reported: a failure in between, or a restart, would cost the points.
 */
export function createWeightBefore() {
  const before = knownWeight();
  const challenge = State.getRunningChallenge();
  const key = challenge && userKey(`weightBefore.${challenge.id}`, State.getUser().id);

  /** An older one goes before: nothing has been reported since. */
  async function keep(): Promise<Weight> {
    if (!key) return before;
    try {
      const kept = await getDataFromLocalStorage<Weight>(key);
      if (kept) return kept;
      await setDataToLocalStorage(key, before);
    } catch {
      // A phone that stores nothing still reports, and what it can't read now stays.
    }
    return before;
  }

  /** The service has `reported` now. The profile may show a newer one, which is still being saved. */
  async function settle(reported: number): Promise<void> {
    if (!key) return;
    if (Number(knownWeight()) === reported) await removeDataFromLocalStorage(key);
    else await setDataToLocalStorage(key, reported).catch(() => undefined);
  }
  return { keep: () => noteChange(keep()), settle };
}
