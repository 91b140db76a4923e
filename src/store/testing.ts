import { dayOf } from '../platform/dates';
import { type AppStore, createAppStore, restored } from './createStore';
import type { DoneDay } from './doneDays';
import { root } from './root';
import type { Action, StoredSlices } from './types';

/**
 * A fresh store behind `root` for tests, with the given state and nothing saved, for example `resetStore({ appState: {
 * ac: 'T' } })`. `actions` lists the plain actions dispatched since.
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

/** Day 4 of week 3, whose workout has just ended. */
export const doneDay = (more: Partial<DoneDay> = {}): DoneDay => ({
  day: 4,
  week: 3,
  startedAt: 1,
  user: '',
  seconds: 1500,
  endedAt: new Date().toISOString(),
  date: dayOf(),
  subId: null,
  programId: 0,
  workout: { exercises: 12, calories: 90, title: 'Legs', dayExercises: 14 },
  ...more,
});
