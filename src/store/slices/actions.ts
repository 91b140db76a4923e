import type { StoredSlices } from '../types';
import type { AppStateChanges } from './appState';
import type { ChallengesChanges } from './challengesState';
import type { FwsChanges } from './fwsState';
import type { GlobalAction } from './globalState';
import type { LiveClassesChanges } from './liveClassesState';
import type { MetricsChanges } from './metricsState';
import type { NetworkChanges } from './network';
import type { ActionsOf } from './reducer';
import type { SubsChanges } from './subsState';
import type { WorkoutsRecordsChanges } from './workoutsRecordsState';

/** All plain actions, derived from the tables of the slices: an action that no slice handles doesn't compile. */
export type Action =
  | ActionsOf<AppStateChanges>
  | ActionsOf<SubsChanges>
  | ActionsOf<FwsChanges>
  | ActionsOf<LiveClassesChanges>
  | ActionsOf<MetricsChanges>
  | ActionsOf<ChallengesChanges>
  | ActionsOf<WorkoutsRecordsChanges>
  | ActionsOf<NetworkChanges>
  | GlobalAction
  | { type: 'Logout' }
  // Unlike a sign-out, this keeps nothing for the user's return.
  | { type: 'AccountDeleted' }
  // Handled by the store itself, see `createStore.ts`.
  | { type: 'RESTORED'; stored: StoredSlices };

export type ActionType = Action['type'];

export type ActionOf<Type extends ActionType> = Extract<Action, { type: Type }>;
