import type { MetricId } from '../../api/metricIds';
import { getMetricHistoryData, updateMetricsData } from '../../api/metricsClient';
import { services } from '../../runtime/services';
import { isRefusedForGood } from '../../store/actions/protocol';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { rememberUser } from '../../store/state/rememberUser';
import { getAC } from '../../store/state/signIn';
import { tellArrival } from './arrivals';
import { OF_A_LIFETIME } from './currentValues';
import { forgetReport, isCount, keepReport, putOff, type Report, readReports } from './waitingReports';

/** More than anybody logs of a metric while a report waits. */
const RECENT = 100;

const PAUSE = 30_000;
/** When a waiting report last failed again. */
let failedAt = 0;

/** Under way now, by their moments. */
const underWay = new Set<Report['at']>();
/** Loads of figures now: what arrives meanwhile may be in them or not. */
const loads = new Set<Promise<unknown>>();
/** So many reports have got through, or were given up: figures loaded before are out of date. */
let settled = 0;

let last = 0;
/** Two reports of one moment couldn't be told apart in the history. */
function momentOfItsOwn(): string {
  const now = Date.now();
  // Far behind the last one, the phone's clock was put back.
  last = now > last || now < last - 1000 ? now : last + 1;
  return new Date(last).toISOString();
}

/** Resolves whether the service surely has them. After an empty answer its history tells, but for counts, of which the next one comes soon. */
async function send({ ids, values, at }: Report, showBusy?: boolean): Promise<boolean> {
  underWay.add(at);
  const isTold = await updateMetricsData(ids, values, at, showBusy).finally(() => underWay.delete(at));
  if (isTold) tellArrival(ids);
  return isTold || isCount(ids[0]);
}

function settle(user: string | number, report: Report): Promise<unknown> {
  // First: whoever no longer finds it among the waiting ones loads again.
  settled++;
  return forgetReport(user, report);
}

/**
 * Reports values of now. Rejects when the service didn't take them; then they go again later, with their own time, but
 * for those of the body: there the user is told, or their entry sends them again. Those of an earlier moment, `at`, may
 * have been reported already: they wait until that is known.
 */
export async function report(ids: MetricId[], values: unknown[], at?: string): Promise<void> {
  const now = { ids, values, at: at ?? momentOfItsOwn() };
  const user = State.getUser().id;
  if (user === undefined || ids.some((id) => OF_A_LIFETIME.includes(id))) {
    await send(now);
    return;
  }
  if (at) {
    await keepReport(user, now);
    // A run that is under way doesn't know of it.
    await current?.end;
    return sendWaitingReports();
  }
  // The app may end before the answer comes.
  void keepReport(user, now);
  if (await send(now)) await settle(user, now);
  // Now that the line is good.
  void sendWaitingReports();
}

/** When the latest values of a metric were measured, as far as the service knows; asked once for each. */
type History = Map<MetricId, Promise<number[]>>;

async function askHistory(id: MetricId): Promise<number[]> {
  const values = await getMetricHistoryData(id, RECENT, false);
  return values.map((value) => Date.parse(value.date ?? ''));
}

/** Perhaps only the answer was lost: what adds up must not count twice. */
async function hasArrived({ ids: [id], at }: Report, history: History): Promise<boolean> {
  if (isCount(id)) return false;
  const times = history.get(id) ?? askHistory(id);
  history.set(id, times);
  const moment = Date.parse(at);
  // A service may keep whole seconds.
  const second = moment - (moment % 1000);
  return (await times).some((time) => time === moment || time === second);
}

/** One run through a user's waiting reports. */
interface Run {
  user: number;
  isSameUser: () => boolean;
  history: History;
  /** The service won't ever have something that the phone shows. */
  isRefused: boolean;
}

async function sendAgain(report: Report, run: Run): Promise<void> {
  try {
    if (!(await hasArrived(report, run.history))) {
      if (!run.isSameUser()) return;
      if (!(await send(report, false))) throw new Error('The answer was empty');
    }
  } catch (error) {
    if (!isRefusedForGood(error)) throw error;
    services.SentryManager.logInfo('A report was given up', report.ids.join(), 'metrics');
    run.isRefused = true;
  }
  await settle(run.user, report);
}

async function sendAll(user: number): Promise<void> {
  const run: Run = { user, isSameUser: rememberUser(), history: new Map(), isRefused: false };
  const kept = await readReports(user);
  // The others may arrive after the history was asked.
  for (const waiting of kept.filter(({ at }) => !underWay.has(at))) {
    await Promise.allSettled(loads);
    if (!run.isSameUser()) return;
    try {
      await sendAgain(waiting, run);
    } catch {
      failedAt = Date.now();
      await putOff(user, waiting);
      // On a dead line each one takes half a minute.
      break;
    }
  }
  if (run.isRefused) services.metrics.fetchMetricsData().catch(() => undefined);
}

/** Where it has just failed, each screen would try in vain. */
const mayTryAgain = () => Math.abs(Date.now() - failedAt) > PAUSE;

let current: { token: string; end: Promise<void> } | undefined;

/** Sends the present user's reports again that had no good answer. Never rejects. */
export function sendWaitingReports(): Promise<void> {
  const user = State.getUser().id;
  const token = getAC();
  if (user === undefined || !token) return Promise.resolve();
  if (current?.token !== token) {
    const end = sendAll(user).finally(() => {
      if (current?.end === end) current = undefined;
    });
    current = { token, end };
  }
  return current.end;
}

/** Those whose answers were lost, or haven't come yet. */
async function settleArrived(user: string | number): Promise<void> {
  const history: History = new Map();
  const look = async (report: Report) => {
    if (await hasArrived(report, history).catch(() => false)) await settle(user, report);
  };
  await Promise.all((await readReports(user)).map(look));
}

async function loadWhole<Answer>(
  load: () => Promise<Answer>,
): Promise<{ answer: Answer; waiting: Report[] }> {
  const before = settled;
  const isSameUser = rememberUser();
  const { id = '' } = State.getUser();
  const answer = await load();
  await settleArrived(id);
  const waiting = await readReports(id);
  return settled !== before && isSameUser() ? loadWhole(load) : { answer, waiting };
}

/**
 * Loads figures, and the reports that aren't in them: together they are all that was logged. No report keeps the user
 * waiting; those that can go again do so afterwards.
 */
export async function loadReported<Answer>(
  load: () => Promise<Answer>,
): Promise<{ answer: Answer; waiting: Report[] }> {
  const loading = loadWhole(load);
  loads.add(loading);
  try {
    const whole = await loading;
    if (whole.waiting.length && mayTryAgain()) void sendWaitingReports();
    return whole;
  } finally {
    loads.delete(loading);
  }
}

/** Calls whenever a user comes, or the line comes back: what waits can go again. Returns the end of it. */
export function followLine(send: () => unknown = sendWaitingReports): () => void {
  let known = '';
  const look = () => {
    const token = root.state.network.isConnected ? getAC() : '';
    if (token === known) return;
    known = token;
    void send();
  };
  look();
  return root.subscribe(look);
}
