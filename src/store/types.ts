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

/** The saved copy of the state, in which any slice or field may be missing. */
export type StoredSlices = { [Name in SliceName]?: Partial<RootState[Name]> };

export type GetState = () => RootState;

/** A thunk: the store calls it at once and returns its result. */
export type Deferred<Result = unknown> = (dispatch: Dispatch, getState: GetState) => Result;

export interface Dispatch {
  (action: Action): Action;
  <Result>(deferred: Deferred<Result>): Result;
}
