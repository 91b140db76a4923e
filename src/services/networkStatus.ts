import { Cache } from '../api/Cache';
import { HttpClient, HttpFailure, watchNoAnswers } from '../platform/http';
import { watchConnection } from '../platform/network';
import { root } from '../store/root';
import { connectionChanged } from '../store/slices/network';

const PING_EVERY = 10_000;
/** Longer than the interval: on a bad connection a late answer still counts. */
const PING_TIMEOUT = 61_000;

const client = new HttpClient();

/** Whether the service can be reached. Any answer from it counts, even a refusal. */
async function ping(): Promise<boolean> {
  try {
    await client.get(Cache.AnalyticsHealthURL(), { timeout: PING_TIMEOUT });
    return true;
  } catch (failure) {
    return failure instanceof HttpFailure && failure.response !== undefined;
  }
}

export function watchNetwork(): () => void {
  let latest = 0;
  let settled = 0;

  const settle = (turn: number, isConnected: boolean) => {
    // Pings overlap: an old one that took long says nothing about now.
    if (turn < settled) return;
    settled = turn;
    if (root.state.network.isConnected !== isConnected) root.dispatch(connectionChanged(isConnected));
  };
  const check = async () => {
    const turn = ++latest;
    settle(turn, await ping());
  };

  const timer = setInterval(check, PING_EVERY);
  // Otherwise a short gap between two pings would fail a load, and nobody would know that the connection is back.
  watchNoAnswers(() => {
    const isChecking = settled < latest;
    if (!isChecking && root.state.network.isConnected) void check();
  });
  const endWatch = watchConnection((hasNetwork) => {
    if (hasNetwork) void check();
    else settle(++latest, false);
  });
  return () => {
    settled = Number.POSITIVE_INFINITY;
    clearInterval(timer);
    watchNoAnswers();
    endWatch();
  };
}
