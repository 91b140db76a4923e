import type { AppState, Dispatch, RootState, SliceName } from './types';

/**
 * Access to the store for everybody who only reads or dispatches. It imports nothing of the store, so that reducers,
 * the API client and the texts can use it.
 */
interface Root {
  /** While reducers run, this is still the state before the action. */
  state: RootState;
  dispatch: Dispatch;
  /** Calls back after each action, within its dispatch. */
  subscribe(listener: () => void): () => void;
  flush(): Promise<void>;
  /** Has what is `touched` saved soon, without waiting for an action. */
  saveSoon(): void;
  /** Slices, and fields that are saved apart, that were changed in place since the last save. */
  touched: Set<SliceName | ApartField>;
}

const missing = () => {
  throw new Error('The store is not created yet');
};

export const root: Root = {
  state: {} as RootState,
  dispatch: missing,
  subscribe: missing,
  flush: async () => undefined,
  saveSoon: () => undefined,
  touched: new Set(),
};

/** Fields of `appState` that end with the app. */
export const UNSAVED_FIELDS = [
  'activeDay',
  'activeWeek',
  'currentDay',
  'currentWeek',
  'seconds',
  'secondsPlace',
  'current_screen',
  'previous_screen',
  'current_log',
  'whichDayTheUserIsClosing',
  'guestSawRegPopup',
  'progressPictures',
] as const satisfies (keyof AppState)[];

/**
 * Fields that are saved apart from their slice, because they change far more often, or far less, than the rest of it: a
 * glass of water earns points, and must not have the whole program written.
 */
export const APART_FIELDS = ['gameInfo', 'markedMeals', 'nextWeekNutrition', 'workoutDetails'] as const;
export type ApartField = (typeof APART_FIELDS)[number];

export const isApart = (name: PropertyKey): name is ApartField =>
  (APART_FIELDS as readonly PropertyKey[]).includes(name);

/** Has a field saved that was changed in place. */
export function markWritten(slice: SliceName, field: PropertyKey): void {
  const isUnsaved = slice === 'appState' && (UNSAVED_FIELDS as readonly PropertyKey[]).includes(field);
  if (isUnsaved) return;
  root.touched.add(isApart(field) ? field : slice);
  root.saveSoon();
}

/** Changes a stored record in place. `State` has the new value at once, but no screen redraws. */
export function writeInPlace<Name extends SliceName, Field extends keyof RootState[Name]>(
  slice: Name,
  field: Field,
  value: RootState[Name][Field],
): void {
  root.state[slice][field] = value;
  markWritten(slice, field);
}
