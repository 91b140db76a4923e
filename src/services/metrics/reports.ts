import { isProfileMeasure, type MetricId } from '../../api/metricIds';
import { getMetricHistoryData, getMetricValuePerDayRange, updateMetricsData } from '../../api/metricsClient';
import { dayNumbers } from '../../helpers/periods';
import { HttpFailure } from '../../platform/http';
import { besideOtherPages, listUnderWay } from '../../platform/otherPages';
import { services } from '../../runtime/services';
import { sendOrAsk } from '../../store/actions/lostAnswers';
import { State } from '../../store/state';
import { rememberUser } from '../../store/state/rememberUser';
import { lineIsGood, sendWaiting } from '../waiting';
import type { Waiting } from '../waiting/kinds';
import { tellArrival } from './arrivals';
import { isCount, METRICS } from './table';
import {
  bringReportsAlong,
  forgetReport,
  keepReport,
  putOff,
  type Report,
  readReports,
} from './waitingReports';

/** Sizes (arm, waist, thigh) aren't sent again later: the user is told when the service didn't take one. */
const isSize = (id: MetricId) => METRICS[id].kind === 'measure' && !isProfileMeasure(id);

/** More values than anybody logs of a metric while a report waits. */
const RECENT = 100;

/** The reports that are being sent, by their `at`. */
const underWay = new Set<Report['at']>();
/** The name of a lock, by which other browser tabs know that this report is being sent. */
const nameOf = ({ at }: Report) => `report of ${at}`;
/** Running loads of figures. A report that arrives meanwhile may or may not be included in them. */
const loads = new Set<Promise<unknown>>();
/**
 * Counts the reports that have arrived or were given up. If it changes during a load, the loaded figures may be out of
 * date.
 */
let settled = 0;

let last = 0;
/** The present time, but never the same twice: reports are told apart by it. */
export function momentOfItsOwn(): string {
  const now = Date.now();
  // If the last time is far ahead, the phone's clock was put back.
  last = now > last || now < last - 1000 ? now : last + 1;
  return new Date(last).toISOString();
}

/**
 * Resolves whether the service certainly has the values. After an empty answer that isn't known; for counts it doesn't
 * matter, because the next one replaces them.
 */
async function send(report: Report, showBusy?: boolean): Promise<boolean> {
  const { ids, values, at } = report;
  underWay.add(at);
  const sending = besideOtherPages(nameOf(report), () => updateMetricsData(ids, values, at, showBusy));
  const isTold = await sending.finally(() => underWay.delete(at));
  return isTold || isCount(ids[0]);
}

/**
 * Whether the service has at least this count for that day. It may come from another phone, and a smaller one would
 * replace it.
 */
async function isCountedThere({ ids: [id], values, at }: Report): Promise<boolean> {
  const counts = await getMetricValuePerDayRange({ metricId: id, ...dayNumbers(at, at) });
  return counts.some(({ value }) => Number(value) >= Number(values[0]));
}

async function settle(user: string | number, report: Report, isRefused = false): Promise<void> {
  // Counted first: a load that no longer finds the report among the waiting ones has to start again.
  settled++;
  await forgetReport(user, report);
  if (!isRefused) tellArrival(report.ids);
}

async function isStillWaiting(user: string | number, { at }: Report): Promise<boolean> {
  return (await readReports(user)).some((other) => other.at === at);
}

/**
 * Sends a report that waits, and resolves whether the service has it. With `isRepeated` it may have been sent before: it
 * takes its turn in the waiting list, which checks that.
 */
async function sendKept(user: string | number, now: Report, isRepeated: boolean): Promise<boolean> {
  const kept = keepReport(user, now);
  if (isRepeated) {
    await kept;
    if (await isStillWaiting(user, now)) {
      await sendWaiting('waitingReports');
      return !(await isStillWaiting(user, now));
    }
    // The phone couldn't store it: send it directly, unless it has arrived before.
    if (await hasArrived(now, new Map())) return true;
  }
  const isNeedless = isCount(now.ids[0]) && (await isCountedThere(now));
  // The report stays stored until the answer has come, since the app may end before.
  const isThere = isNeedless || (await send(now));
  if (isThere) await settle(user, now);
  lineIsGood();
  return isThere;
}

/**
 * Reports values. Resolves whether the service has them; if not, they wait and are sent again with their original time.
 * Sizes don't wait: their report rejects, so that the user can be told. Values with a given `at` may have been reported
 * before.
 */
export async function report(ids: MetricId[], values: unknown[], at?: string): Promise<boolean> {
  const now = { ids, values, at: at ?? momentOfItsOwn() };
  const user = State.getUser().id;
  const areSizes = ids.some(isSize);
  try {
    if (user !== undefined && !areSizes) return await sendKept(user, now, at !== undefined);
    await sendOrAsk(
      async () => {
        if (!(await send(now))) throw new Error('An empty answer tells nothing');
        return true;
      },
      async () => (await hasArrived(now, new Map())) || undefined,
    );
    tellArrival(ids);
    return true;
  } catch (reason) {
    if (areSizes) throw reason;
    // A bad connection isn't an error of the app.
    if (!(reason instanceof HttpFailure)) services.SentryManager.logError(reason);
    return false;
  }
}

/** For each metric, when the latest values that the service has were measured, in milliseconds since 1970. */
type History = Map<MetricId, Promise<number[]>>;

async function askHistory(id: MetricId): Promise<number[]> {
  const values = await getMetricHistoryData(id, RECENT, false);
  return values.map((value) => Date.parse(value.date ?? ''));
}

/** Whether the service has the report and only its answer was lost. Sums must not count twice. */
async function hasArrived(report: Report, history: History): Promise<boolean> {
  const { ids, at } = report;
  const [id] = ids;
  if (isCount(id)) return isCountedThere(report);
  const times = history.get(id) ?? askHistory(id);
  history.set(id, times);
  const moment = Date.parse(at);
  // The service may round down to whole seconds.
  const second = moment - (moment % 1000);
  return (await times).some((time) => time === moment || time === second);
}

/** For one run through the waiting list. */
let history: History = new Map();

export const waitingReports: Waiting<Report> = {
  async read(user) {
    history = new Map();
    // Read before the history: those that other tabs are sending may arrive after it was loaded.
    const elsewhere = await listUnderWay();
    return (await readReports(user)).filter(
      (report) => !underWay.has(report.at) && !elsewhere.includes(nameOf(report)),
    );
  },
  async hasArrived(report) {
    await Promise.allSettled(loads);
    return hasArrived(report, history);
  },
  send: (report) => send(report, false),
  async forget(report, user, isRefused) {
    await settle(user, report, isRefused);
    if (!isRefused) return;
    services.SentryManager.logInfo('A report was given up', report.ids.join(), 'metrics');
    // Load the figures again: the phone shows a value that the service won't ever have.
    services.metrics.fetchMetricsData().catch(() => undefined);
  },
  putOff: (report, user) => putOff(user, report),
  bringAlong: bringReportsAlong,
};

/** Removes the reports that have arrived although their answer was lost or is still to come. */
async function settleArrived(user: string | number): Promise<void> {
  const known: History = new Map();
  const look = async (report: Report) => {
    if (await hasArrived(report, known).catch(() => false)) await settle(user, report);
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
 * Loads figures together with the reports that aren't included in them yet. It doesn't wait for reports to be sent;
 * those are sent afterwards.
 */
export async function loadReported<Answer>(
  load: () => Promise<Answer>,
): Promise<{ answer: Answer; waiting: Report[] }> {
  const loading = loadWhole(load);
  loads.add(loading);
  try {
    const whole = await loading;
    if (whole.waiting.length) lineIsGood();
    return whole;
  } finally {
    loads.delete(loading);
  }
}
