/*
 * Gives the rest of the program its way to the slices of the store. The getters read `root.state`
 * at each call, so a result kept for later can be out of date. Writes by path change the state in
 * place and then report the touched field through `markWritten`.
 */
import type { UserInfo } from '../../api/records';
import { copyOf } from '../../runtime/copyOf';
import { markWritten, root } from '../root';
import type { MetricsState } from '../slices/metricsState';
import type { WorkoutsRecordsState } from '../slices/workoutsRecordsState';
import type { AppState, RootState, SliceName } from '../types';

export const getAppState = () => root.state.appState;
export const getSubsState = () => root.state.subsState;
export const getFwsState = () => root.state.fwsState;
export const getLiveClassesState = () => root.state.liveClassesState;
export const getChallengesState = () => root.state.challengesState;
export const getGlobalState = () => root.state.globalState;
export const getNetworkState = () => root.state.network;

/** The only getter that returns a copy, since callers change the charts. */
export const getMetricsState = (): MetricsState => copyOf(root.state.metricsState);

/**
 * The fallback is a fresh empty record, so `logs` may be missing and changes to that record do not
 * reach the store.
 */
export const getWorkoutsRecordsState = (): Partial<WorkoutsRecordsState> =>
  root.state.workoutsRecordsState || {};

/**
 * An unknown key gives undefined; the empty record appears only when the read itself throws, as it
 * does while `appState` is undefined.
 */
export function getPropertyFromState(key: string): unknown {
  try {
    return root.state.appState[key as keyof AppState];
  } catch {
    return {};
  }
}

const WRITABLE = {
  '': 'appState',
  subs: 'subsState',
  live_classes: 'liveClassesState',
} as const satisfies Record<string, SliceName>;

export type Writable = keyof typeof WRITABLE;

type Field<Slice extends Writable> = keyof RootState[(typeof WRITABLE)[Slice]] & string;

/** A path such as "user.info.name" or "subs[0].days". The compiler checks how it begins. */
export type StatePath<Slice extends Writable = ''> =
  | Field<Slice>
  | `${Exclude<Field<Slice>, 'user'>}.${string}`
  | `${Field<Slice>}[${string}`
  | `user.info.${keyof UserInfo}`;

type Keyed = Record<string, unknown>;

const isRecord = (value: unknown): value is Keyed => typeof value === 'object' && value !== null;

/** Writes to a path in place, and creates the records that are missing on the way. */
export function resetStateValue<Slice extends Writable = ''>(
  path: StatePath<Slice>,
  value: unknown,
  slice = '' as Slice,
): void {
  const name = WRITABLE[slice];
  // Dots and brackets both separate keys: "subs[0].days" becomes "subs", "0", "days".
  const keys = path.match(/[^.[\]]+/g);
  if (!keys) return;
  let record = root.state[name] as Keyed;
  keys.slice(0, -1).forEach((key, index) => {
    // The next key decides what is created: before "0" an array, before "days" an object.
    if (!isRecord(record[key])) record[key] = /^\d+$/.test(keys[index + 1]) ? [] : {};
    record = record[key] as Keyed;
  });
  record[keys[keys.length - 1]] = value;
  markWritten(name, keys[0]);
}
