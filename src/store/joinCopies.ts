import type { SetLogs } from '../api/records';
import { sameId } from '../runtime/sameId';
import { type Answers, OWNER, SAVED, type SavedEntry } from './savedEntries';
import { takeCopies } from './takeCopies';
import type { AppState, RootState, StoredSlices } from './types';
import { keepUnsentSets } from './unsentSets';

/** What a load from the service brings whole. */
const LOADED: { [Name in SavedEntry]?: (state: RootState) => unknown } = {
  subsState: ({ subsState }) => subsState.subs?.[0],
  fwsState: ({ fwsState }) => fwsState.workoutfeed,
  nextWeekNutrition: ({ appState }) => appState.nextWeekNutrition,
};

/** Whether the service has told all that an unread entry may hold; of sets that wait to be sent it knows nothing. */
export function isGivenAnew(name: SavedEntry, state: RootState, started?: RootState): boolean {
  if (!started || name === 'workoutsRecordsState') return false;
  // Whoever signs in or out begins anew.
  if (state.appState.ac !== started.appState.ac) return true;
  const loaded = LOADED[name]?.(state);
  return Boolean(loaded) && loaded !== LOADED[name]?.(started);
}

/** The state to compare with later: some fields are written in place. */
export const rememberFields = (state: RootState): RootState => ({
  ...state,
  ...Object.fromEntries(SAVED.map((name) => [name, { ...state[name] }])),
});

const userOf = ({ user, prevID }: AppState) => user?.id ?? prevID;

/** Before the entry is written anew: a list that has changed since the start doesn't take them in. */
export async function keepLateSets(answers: Answers, { appState }: RootState): Promise<void> {
  const { [OWNER]: owner = userOf(appState), logs } = answers.get('workoutsRecordsState') ?? {};
  if (owner != null && logs) await keepUnsentSets(owner as string, logs as SetLogs);
}

/**
 * What is to be restored of the entries that were read, at the start or only after it: what the app has changed since it
 * `started` stays. Nothing as long as it can't be told whose they are.
 */
export function copiesToJoin(answers: Answers, state: RootState, started = state): StoredSlices | undefined {
  const { appState } = state;
  const present = userOf(appState);
  const saved = answers.get('appState');
  if (present === undefined && !answers.has('appState')) return undefined;
  // A sign-in is kept before it: it may still name the user before.
  if (saved && present !== undefined && !sameId(userOf(saved), present)) answers.set('appState', undefined);

  const copies = takeCopies(answers, appState);
  for (const name of SAVED) {
    const [now, before] = [state[name], started[name]] as Record<string, unknown>[];
    const isKept = ([field]: [string, unknown]) =>
      now[field] === before[field] || (field === 'user' && appState.isProfileDue);
    if (copies[name]) copies[name] = Object.fromEntries(Object.entries(copies[name]).filter(isKept));
  }
  if (appState.isProfileDue && copies.appState?.user) copies.appState.isProfileDue = false;
  const { workoutsRecordsState: records } = copies;
  if (records) records.logs = { ...records.logs, ...state.workoutsRecordsState.logs };
  return copies;
}
