import { sameId } from '../runtime/sameId';
import { isApart } from './root';
import { type Answers, SAVED, type SavedEntry } from './savedEntries';
import { takeCopies } from './takeCopies';
import type { AppState, RootState, StoredSlices } from './types';

/** The part of each entry that a load from the service replaces completely. */
const LOADED: { [Name in SavedEntry]?: (state: RootState) => unknown } = {
  subsState: ({ subsState }) => subsState.subs?.[0],
  fwsState: ({ fwsState }) => fwsState.workoutfeed,
  nextWeekNutrition: ({ appState }) => appState.nextWeekNutrition,
};

/** Whether an entry that couldn't be read is outdated, because the state has newer data. */
export function isGivenAnew(name: SavedEntry, state: RootState, started?: RootState): boolean {
  if (!started) return false;
  // A sign-in or sign-out since the start makes all entries outdated.
  if (state.appState.ac !== started.appState.ac) return true;
  const loaded = LOADED[name]?.(state);
  return Boolean(loaded) && loaded !== LOADED[name]?.(started);
}

/**
 * Copies the slices, because some fields are changed in place. `copiesToJoin` compares the later state with this one.
 */
export const rememberFields = (state: RootState): RootState => ({
  ...state,
  ...Object.fromEntries(SAVED.map((name) => [name, { ...state[name] }])),
});

const userOf = ({ user, prevID }: AppState) => user?.id ?? prevID;

/**
 * The parts of the read entries to restore. Fields that have changed since `started` keep their new value. Undefined as
 * long as it isn't known whose entries these are.
 */
export function copiesToJoin(answers: Answers, state: RootState, started = state): StoredSlices | undefined {
  const { appState } = state;
  const present = userOf(appState);
  const saved = answers.get('appState');
  if (present === undefined && !answers.has('appState')) return undefined;
  // A sign-in stores the session first. If the app ended right after that, this entry is still the previous user's.
  if (saved && present !== undefined && !sameId(userOf(saved), present)) answers.set('appState', undefined);

  const copies = takeCopies(answers, appState);
  for (const name of SAVED) {
    const [now, before] = [state[name], started[name]] as Record<string, unknown>[];
    // If a field that is saved apart was restored before, its slice may still contain an older value.
    const isOlder = (field: string) => isApart(field) && !answers.has(field) && Boolean(now[field]);
    const isKept = ([field]: [string, unknown]) =>
      (now[field] === before[field] && !isOlder(field)) || (field === 'user' && appState.isProfileDue);
    if (copies[name]) copies[name] = Object.fromEntries(Object.entries(copies[name]).filter(isKept));
  }
  if (appState.isProfileDue && copies.appState?.user) copies.appState.isProfileDue = false;
  return copies;
}
