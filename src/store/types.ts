import type { Action } from './slices/actions';
import type { AppState } from './slices/appState/state';
import type { ChallengesState } from './slices/challengesState';
import type { FwsState } from './slices/fwsState';
import type { GlobalState } from './slices/globalState';
import type { LiveClassesState } from './slices/liveClassesState';
import type { MetricsState } from './slices/metricsState';
import type { NetworkState } from './slices/network';
import type { SubsState } from './slices/subsState';
import type { WorkoutsRecordsState } from './slices/workoutsRecordsState';

export type * from './slices/appState/state';
export type { Action };

/** Each slice tells beside its actions what it holds. */
export interface RootState {
  appState: AppState;
  subsState: SubsState;
  fwsState: FwsState;
  liveClassesState: LiveClassesState;
  metricsState: MetricsState;
  challengesState: ChallengesState;
  workoutsRecordsState: WorkoutsRecordsState;
  network: NetworkState;
  globalState: GlobalState;
}

export type SliceName = keyof RootState;

/** What the phone has kept of the slices. */
export type StoredSlices = { [Name in SliceName]?: Partial<RootState[Name]> };

export type GetState = () => RootState;

/** A function instead of a plain action: the store calls it at once and hands back what it returns. */
export type Deferred<Result = unknown> = (dispatch: Dispatch, getState: GetState) => Result;

export interface Dispatch {
  (action: Action): Action;
  <Result>(deferred: Deferred<Result>): Result;
}
