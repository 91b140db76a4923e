/*
 * Sends typed requests to the metrics service and creates the one client that the app uses for it.
 * The public methods turn their arguments into a query or a JSON body and hand it to `get` or
 * `post`, which add the base address and the access token. Nothing is kept between calls. Where a
 * `token` parameter exists, its default is read from the store at each call, so a caller can pass
 * another token for a single request.
 */
import { type DateInput, dayOf } from '../platform/dates';
import { HttpClient, type HttpOptions } from '../platform/http';
import { getAC } from '../store/state/signIn';
import { Cache } from './Cache';
import type { MetricId, ScreenId } from './metricIds';
import type {
  ChartData,
  MetricProgress,
  MetricValue,
  PerformanceRecord,
  RecordedExercise,
  SetLogs,
} from './records';

/** `data` only counts if `status` is true. */
export interface ListAnswer<Item = Record<string, unknown>> {
  status?: boolean;
  data?: Item[];
}

export interface HeatMap {
  min?: string;
  low?: string;
  high?: string;
  max?: string;
  map?: { muscle_id: number; color: string }[];
}

export type MetricList = MetricId | MetricId[];
export type Form = Record<string, unknown>;

/**
 * Calls of the metrics service. It expects the access token in the query, even an empty one: never log these addresses.
 */
export class MetricsEndPoints {
  constructor(
    private readonly instance: HttpClient,
    private readonly baseURL: string,
  ) {}

  /**
   * The query is spread after the token, so an `access_token` in it would replace the one passed
   * in. Callers must not use that name for a value of their own.
   */
  private get<Answer>(path: string, token: string, query?: HttpOptions['query']) {
    return this.instance.get<Answer>(this.baseURL + path, { query: { access_token: token, ...query } });
  }

  /**
   * Only the token goes into the query; the values themselves travel in the JSON body.
   */
  private post<Answer = unknown>(path: string, token: string, json: object) {
    return this.instance.post<Answer>(this.baseURL + path, { query: { access_token: token }, json });
  }

  /**
   * The screen's id is the path itself. Unlike the other calls, this one has no token parameter
   * and uses the stored token.
   */
  getMetricScreenData(screenId: ScreenId, from: DateInput, to: DateInput, periodType: string) {
    const query = { from: dayOf(from), to: dayOf(to), periodType };
    return this.get<Record<string, unknown>>(`/${screenId}`, getAC(), query);
  }

  getMetricsData(metrics: MetricList, type = 'daily', token = getAC()) {
    return this.post<Record<string, MetricValue>>('/getCurrentMetricsValues', token, { metrics, type });
  }

  /**
   * `timestamp` comes after `token`. To set it and keep the stored token, pass undefined as the
   * third argument, which makes the default apply.
   */
  updateMetricsData(metric: MetricList, value: unknown, token = getAC(), timestamp?: string) {
    return this.post('/metric', token, { metric, value, timestamp });
  }

  getMetricChartData(metric: MetricId, from: DateInput, to: DateInput, token = getAC()) {
    return this.get<ChartData>('/getMetricChartData', token, { metric, from: dayOf(from), to: dayOf(to) });
  }

  getMetricHistoryData(metric: MetricId, limit?: number, token = getAC()) {
    return this.get<MetricValue[]>('/getMetricHistory', token, { metric, limit });
  }

  /**
   * Takes each day together with its year: day 360 of 2023 to day 5 of 2024 is `(id, 360, 2023, 5,
   * 2024)`. The range calls below take both days first and then both years, as text: `(ids, 360,
   * 5, "2023", "2024")`. Swapped numbers would still compile here.
   */
  getMetricProgressData(
    metricId: MetricId,
    fromDayNumber: number,
    fromYear: number,
    toDayNumber: number,
    toYear: number,
    token = getAC(),
  ) {
    const query = { metricId, fromDayNumber, fromYear, toDayNumber, toYear };
    return this.get<MetricProgress>('/progress/metric', token, query);
  }

  saveUserSets(user_sets: SetLogs, token = getAC()) {
    return this.post('/save/user/set/metric', token, { user_sets });
  }

  getUserSets(user_id: number | string | undefined, element_id: number[], token = getAC()) {
    return this.post<{ user_sets?: SetLogs }>('/get/user/set', token, { user_id, element_id });
  }

  getUserSetsRange(
    element_ids: number[],
    fromDayNumber: number,
    toDayNumber: number,
    fromYear: string,
    toYear: string,
    token = getAC(),
  ) {
    const body = { element_ids, fromDayNumber, toDayNumber, fromYear, toYear };
    return this.post<ListAnswer<PerformanceRecord>>('/user-sets/getByDayRange', token, body);
  }

  getUserFirstAndLastRecordOfElement(element_id: number, token = getAC()) {
    type Answer = { data?: { first_record?: PerformanceRecord; last_record?: PerformanceRecord } };
    return this.get<Answer>('/element/records', token, { element_id });
  }

  getMusclesDetails(form: Form, token = getAC()) {
    return this.post<ListAnswer<RecordedExercise>>('/muscles/analysis', token, form);
  }

  /**
   * Posts to the same address as `getUserSetsRange`, but sends the caller's form unchanged, so the
   * caller has to supply the range and the filters under the service's own field names.
   */
  getWorkoutDetails(form: Form, token = getAC()) {
    return this.post<ListAnswer<PerformanceRecord>>('/user-sets/getByDayRange', token, form);
  }

  getHeatedMapMuscles(
    fromDayNumber: number,
    toDayNumber: number,
    fromYear: string,
    toYear: string,
    token = getAC(),
  ) {
    const body = { fromDayNumber, toDayNumber, fromYear, toYear };
    return this.post<{ data?: HeatMap }>('/muscles/heat_map', token, body);
  }

  /**
   * Sends the range as a query, whereas the other two calls with this order of days and years post
   * it as a body.
   */
  getMetricValuePerDayRange(
    metricId: MetricId,
    fromDayNumber: number,
    toDayNumber: number,
    fromYear: string,
    toYear: string,
    token = getAC(),
  ) {
    const query = { metricId, fromDayNumber, toDayNumber, fromYear, toYear };
    return this.get<{ value: number }[]>('/getMetricValuePerDayRange', token, query);
  }
}

/**
 * These headers are fixed when the module loads. That is enough because they hold nothing about
 * the user: the token, which changes, is read for each call and goes into the query.
 */
export const metricsEndPoints = new MetricsEndPoints(
  new HttpClient({ apiKey: Cache.AnalyticsKey(), 'Content-Type': 'application/json; charset=utf-8' }),
  `${Cache.BaseURL()}/metric`,
);
