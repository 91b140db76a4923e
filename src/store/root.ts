import type { Dispatch, RootState, SliceName } from './types';

/**
 * The door to the store for all who read it: a leaf, so that reducers, the backend client and the
 * dictionaries can read state without importing the store.
 */
interface Root {
  /** The root record. While reducers run it still is the one from before the action. */
  state: RootState;
  dispatch: Dispatch;
  /** Slices that were written in place since they were last saved. */
  touched: Set<SliceName>;
}

const missing: Dispatch = () => {
  throw new Error('The store is not created yet');
};

export const root: Root = { state: {} as RootState, dispatch: missing, touched: new Set() };

/**
 * Writes a field of a stored record in place: readers see it at once, no screen hears of it, and the slice
 * is saved with the next action, whatever that action changes.
 */
export function writeInPlace<Name extends SliceName, Field extends keyof RootState[Name]>(
  slice: Name,
  field: Field,
  value: RootState[Name][Field],
): void {
  root.state[slice][field] = value;
  root.touched.add(slice);
}
