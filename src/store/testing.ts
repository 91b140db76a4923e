import { type AppStore, createAppStore, restored } from './createStore';
import { root } from './root';
import type { Action, StoredSlices } from './types';

/**
 * For tests: a fresh store behind `root`, nothing saved, with what a test needs in it, for example
 * `resetStore({ appState: { ac: 'T' } })`. `actions` lists the plain actions dispatched since.
 */
export function resetStore(state: StoredSlices = {}): AppStore & { actions: Action[] } {
  const actions: Action[] = [];
  const store = createAppStore(() => (next) => (action) => {
    actions.push(action as Action);
    return next(action);
  });
  store.dispatch(restored(state));
  actions.length = 0;
  root.touched.clear();
  return Object.assign(store, { actions });
}
