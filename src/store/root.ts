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
  /** Saves at once what is due. */
  flush(): Promise<void>;
  /** What was written in place since it was last saved: slices, and fields that are saved apart from theirs. */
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

/**
 * Fields that are saved apart from their slice, since they change far more often, or far less, than what lies beside
 * them: a glass of water earns points, and must not have the whole program written.
 */
export const APART_FIELDS = ['gameInfo', 'markedMeals', 'nextWeekNutrition', 'workoutDetails'] as const;
export type ApartField = (typeof APART_FIELDS)[number];

export const isApart = (name: PropertyKey): name is ApartField =>
  (APART_FIELDS as readonly PropertyKey[]).includes(name);

/** Has the field saved with the next action, whatever that action changes, if it is one that is saved. */
export function markWritten(slice: SliceName, field: PropertyKey): void {
  const isUnsaved = slice === 'appState' && (UNSAVED_FIELDS as readonly PropertyKey[]).includes(field);
  if (!isUnsaved) root.touched.add(isApart(field) ? field : slice);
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
