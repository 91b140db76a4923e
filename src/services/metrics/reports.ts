import { isProfileMeasure, type MetricId } from '../../api/metricIds';
import { getMetricHistoryData, getMetricValuePerDayRange, updateMetricsData } from '../../api/metricsClient';
import { dayNumbers } from '../../helpers/periods';
import { besideOtherPages, listUnderWay } from '../../platform/otherPages';
import { services } from '../../runtime/services';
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

/** Whoever logs an arm or a waist is told when the service didn't take it. */
const isSize = (id: MetricId) => METRICS[id].kind === 'measure' && !isProfileMeasure(id);

/** More than anybody logs of a metric while a report waits. */
const RECENT = 100;

/** Under way now, by their moments. */
const underWay = new Set<Report['at']>();
/** By this the other pages of a browser know, too. */
const nameOf = ({ at }: Report) => `report of ${at}`;
/** Loads of figures now: what arrives meanwhile may be in them or not. */
const loads = new Set<Promise<unknown>>();
/** So many reports have got through, or were given up: figures loaded before are out of date. */
let settled = 0;

let last = 0;
/** Two reports of one moment couldn't be told apart in the history. */
export function momentOfItsOwn(): string {
  const now = Date.now();
  // Far behind the last one, the phone's clock was put back.
  last = now > last || now < last - 1000 ? now : last + 1;
  return new Date(last).toISOString();
}

/** Resolves whether the service surely has them. After an empty answer its history tells, but for counts, of which the next one comes soon. */
async function send(report: Report, showBusy?: boolean): Promise<boolean> {
  const { ids, values, at } = report;
  underWay.add(at);
  const sending = besideOtherPages(nameOf(report), () => updateMetricsData(ids, values, at, showBusy));
  const isTold = await sending.finally(() => underWay.delete(at));
  return isTold || isCount(ids[0]);
}

/** Another phone may have counted more on that day: the smaller count would take its place. */
async function isCountedThere({ ids: [id], values, at }: Report): Promise<boolean> {
  const counts = await getMetricValuePerDayRange({ metricId: id, ...dayNumbers(at, at) });
  return counts.some(({ value }) => Number(value) >= Number(values[0]));
}

async function settle(user: string | number, report: Report, isRefused = false): Promise<void> {
  // First: whoever no longer finds it among the waiting ones loads again.
  settled++;
  await forgetReport(user, report);
  if (!isRefused) tellArrival(report.ids);
}

async function isStillWaiting(user: string | number, { at }: Report): Promise<boolean> {
  return (await readReports(user)).some((other) => other.at === at);
}

/**
 * Reports values of now. Rejects when the service didn't take them; then they go again later, with their own time, but
 * for the body's sizes: there the user is told. Those of an earlier moment, `at`, may have been reported already: they go
 * once that is known, after what waits longer.
 */
export async function report(ids: MetricId[], values: unknown[], at?: string): Promise<void> {
  const now = { ids, values, at: at ?? momentOfItsOwn() };
  const user = State.getUser().id;
  if (user === undefined || ids.some(isSize)) {
    await send(now);
    tellArrival(ids);
    return;
  }
  const kept = keepReport(user, now);
  if (at) {
    await kept;
    if (await isStillWaiting(user, now)) {
      await sendWaiting('waitingReports');
      if (await isStillWaiting(user, now)) throw new Error('The service has not taken it yet');
      return;
    }
    // A phone that can't keep it sends it at once, and may have done so before.
    if (await hasArrived(now, new Map())) return;
  }
  const isNeedless = isCount(ids[0]) && (await isCountedThere(now));
  // The app may end before the answer comes.
  if (isNeedless || (await send(now))) await settle(user, now);
  lineIsGood();
}

/** When the latest values of a metric were measured, as far as the service knows; asked once for each. */
type History = Map<MetricId, Promise<number[]>>;

async function askHistory(id: MetricId): Promise<number[]> {
  const values = await getMetricHistoryData(id, RECENT, false);
  return values.map((value) => Date.parse(value.date ?? ''));
}

/** Perhaps only the answer was lost: what adds up must not count twice. */
async function hasArrived(report: Report, history: History): Promise<boolean> {
  const { ids, at } = report;
  const [id] = ids;
  if (isCount(id)) return isCountedThere(report);
  const times = history.get(id) ?? askHistory(id);
  history.set(id, times);
  const moment = Date.parse(at);
  // A service may keep whole seconds.
  const second = moment - (moment % 1000);
  return (await times).some((time) => time === moment || time === second);
}

/** Of the run through the list that is under way. */
let history: History = new Map();

export const waitingReports: Waiting<Report> = {
  async read(user) {
    history = new Map();
    // The others may arrive after the history was asked.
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
    // The service won't ever have something that the phone shows.
    services.metrics.fetchMetricsData().catch(() => undefined);
  },
  putOff: (report, user) => putOff(user, report),
  bringAlong: bringReportsAlong,
};

/** Those whose answers were lost, or haven't come yet. */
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
    if (whole.waiting.length) lineIsGood();
    return whole;
  } finally {
    loads.delete(loading);
  }
}
