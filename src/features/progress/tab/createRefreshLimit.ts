import type { ScreenId } from '../../../api/metricIds';
import { notifyBusy } from '../../../api/metricsClient';
import { State } from '../../../store/state';

const INTERVAL = 30_000;
/** So long the wheel turns when it is too early to ask again. */
const SPIN = 1500;

/**
 * Lets a tab of the progress page ask the service only every half minute; in between just the wheel turns. Make one
 * for each tab, outside the component: it outlives the page.
 */
export function createRefreshLimit(id: ScreenId) {
  let last: { user?: number; at: number } | undefined;

  function isTooEarly(): boolean {
    // What another user has loaded is nothing to this one.
    if (!last || last.user !== State.getUser().id) return false;
    const passed = Date.now() - last.at;
    // A time to come was noted while the phone's clock was wrong.
    return passed >= 0 && passed < INTERVAL;
  }

  return async (read: () => Promise<unknown>): Promise<void> => {
    if (isTooEarly()) {
      notifyBusy(true, id);
      setTimeout(() => notifyBusy(false, id), SPIN);
      return;
    }
    // Something is on its way already, and the tab shows it when it comes.
    if (State.isGoalTrackingBusy()?.isBusy) return;
    // Another one may have signed in by its end.
    const user = State.getUser().id;
    try {
      await read();
    } finally {
      // A failed one counts too.
      last = { user, at: Date.now() };
    }
  };
}
