import type { ScreenId } from '../../../api/metricIds';
import { notifyBusy } from '../../../api/metricsClient';
import { State } from '../../../store/state';

const INTERVAL = 30_000;
/** Milliseconds for which the wheel turns if it is too early to load again. */
const SPIN = 1500;

/**
 * Lets a tab of the progress screen load only every 30 seconds. In between, only the wheel turns. Create one for each
 * tab outside the component, since it must outlive the screen.
 */
export function createRefreshLimit(id: ScreenId) {
  let last: { user?: number; at: number } | undefined;

  function isTooEarly(): boolean {
    // What another user has loaded doesn't count.
    if (!last || last.user !== State.getUser().id) return false;
    const passed = Date.now() - last.at;
    // The time is in the future if the phone's clock was wrong.
    return passed >= 0 && passed < INTERVAL;
  }

  return async (read: () => Promise<unknown>): Promise<void> => {
    if (isTooEarly()) {
      notifyBusy(true, id);
      setTimeout(() => notifyBusy(false, id), SPIN);
      return;
    }
    // Another load is running, and the tab will show its result.
    if (State.isGoalTrackingBusy()?.isBusy) return;
    // Read now, since another user may have signed in by the end of the load.
    const user = State.getUser().id;
    try {
      await read();
    } finally {
      // A failed load counts too.
      last = { user, at: Date.now() };
    }
  };
}
