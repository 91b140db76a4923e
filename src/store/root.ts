import type { AppState, Dispatch, RootState, SliceName } from './types';

/**
 * The door to the store for all who read it: a leaf, so that reducers, the backend client and the
 * dictionaries can read state without importing the store.
 */
interface Root {
  /** The root record. While reducers run it still is the one from before the action. */
  state: RootState;
  dispatch: Dispatch;
  /** Calls back after each action, inside its dispatch. Returns the end of it. */
  subscribe(listener: () => void): () => void;
  /** Slices that were written in place since they were last saved. */
  touched: Set<SliceName>;
}

const missing = () => {
  throw new Error('The store is not created yet');
};

export const root: Root = {
  state: {} as RootState,
  dispatch: missing,
  subscribe: missing,
  touched: new Set(),
};

/** Fields of `appState` that mean nothing after a restart: they are never saved. */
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
] as const satisfies (keyof AppState)[];

/** Has the slice saved with the next action, whatever that action changes, if the field is one that is saved. */
export function markWritten(slice: SliceName, field: PropertyKey): void {
  const isUnsaved = slice === 'appState' && (UNSAVED_FIELDS as readonly PropertyKey[]).includes(field);
  if (!isUnsaved) root.touched.add(slice);
}

/** Writes a field of a stored record in place: readers see it at once, no screen hears of it. */
export function writeInPlace<Name extends SliceName, Field extends keyof RootState[Name]>(
  slice: Name,
  field: Field,
  value: RootState[Name][Field],
): void {
  root.state[slice][field] = value;
  markWritten(slice, field);
}
