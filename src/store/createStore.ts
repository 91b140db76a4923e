import { applyMiddleware, combineReducers, legacy_createStore, type Middleware, type Store } from 'redux';
import { thunk } from 'redux-thunk';
import { root } from './root';
import { appStateReducer } from './slices/appState';
import { challengesReducer } from './slices/challengesState';
import { fwsStateReducer } from './slices/fwsState';
import { globalReducer } from './slices/globalState';
import { liveClassesReducer } from './slices/liveClassesState';
import { metricsReducer } from './slices/metricsState';
import { networkReducer } from './slices/network';
import { subsStateReducer } from './slices/subsState';
import { workoutLogsReducer } from './slices/workoutsRecordsState';
import { isTakeOver } from './takeOver';
import type { Action, Dispatch, RootState, SliceName, StoredSlices } from './types';

export interface AppStore extends Omit<Store<RootState, Action>, 'dispatch'> {
  dispatch: Dispatch;
}

const slices = combineReducers({
  appState: appStateReducer,
  subsState: subsStateReducer,
  fwsState: fwsStateReducer,
  liveClassesState: liveClassesReducer,
  metricsState: metricsReducer,
  challengesState: challengesReducer,
  workoutsRecordsState: workoutLogsReducer,
  network: networkReducer,
  globalState: globalReducer,
});

/** Top-level fields in the stored copies win; all others keep their current value. */
export const restored = (stored: StoredSlices) => ({ type: 'RESTORED', stored }) as const;

function restore(state: RootState, stored: StoredSlices): RootState {
  const next: Record<string, unknown> = { ...state };
  for (const name of Object.keys(stored) as SliceName[]) next[name] = { ...state[name], ...stored[name] };
  return next as unknown as RootState;
}

/** These two slices also hold facts about the phone itself; the others start anew when an account is deleted. */
const withoutAccount = ({ appState, network }: RootState) => ({ appState, network }) as RootState;

/**
 * Creates the store and makes it available through `root`. `middleware` runs after thunk: it sees plain actions only.
 */
export function createAppStore(...middleware: Middleware[]): AppStore {
  const reducer = (stored: RootState | undefined, action: Action): RootState => {
    let state = stored;
    if (isTakeOver(stored?.appState.user, action)) {
      state = slices(stored, { type: 'Logout' });
      root.state = state;
    }
    if (stored && action.type === 'AccountDeleted') state = withoutAccount(stored);
    const next = action.type === 'RESTORED' && state ? restore(state, action.stored) : slices(state, action);
    // Only now: while reducers run, `root.state` has to be the state before the action.
    root.state = next;
    return next;
  };
  const store: AppStore = legacy_createStore(reducer, applyMiddleware(thunk, ...middleware));
  root.dispatch = store.dispatch;
  root.subscribe = store.subscribe;
  return store;
}
