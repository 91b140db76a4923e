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

/** The plain actions, as the slices' own tables tell them: one that no slice takes doesn't compile. */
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
  // Every slice takes this one in its own way.
  | { type: 'Logout' }
  // Nothing is kept for a return.
  | { type: 'AccountDeleted' }
  // The store itself takes this one, at the start.
  | { type: 'RESTORED'; stored: StoredSlices };

export type ActionType = Action['type'];

export type ActionOf<Type extends ActionType> = Extract<Action, { type: Type }>;
