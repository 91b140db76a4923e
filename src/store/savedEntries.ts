import { services } from '../runtime/services';
import { getLongText, setLongText } from './longTexts';
import { APART_FIELDS, type ApartField, isApart, UNSAVED_FIELDS } from './root';
import type { RootState, SliceName } from './types';

export type SavedSlice = Exclude<SliceName, 'network'>;
export type SavedEntry = SavedSlice | ApartField;

/**
 * Storage key and slice of each entry, in the order of writing. `appState` comes first, so that a new sign-in is saved
 * even if the browser tab closes at once. `gameInfo` comes before `subsState`, which drops that field only once it has
 * its own entry. The largest entries come last: a browser may close the tab while they are still being written.
 */
const PLACES: Record<SavedEntry, { key: string; slice: SavedSlice }> = {
  appState: { key: 'root', slice: 'appState' },
  gameInfo: { key: 'GAME_INFO', slice: 'subsState' },
  markedMeals: { key: 'MARKED_MEALS', slice: 'appState' },
  nextWeekNutrition: { key: 'NEXT_WEEK_NUTRITION', slice: 'appState' },
  workoutDetails: { key: 'RUNNING_WORKOUT', slice: 'appState' },
  fwsState: { key: 'FAST_WORKOUT_STORAGE', slice: 'fwsState' },
  liveClassesState: { key: 'LIVE_CLASSES_STORAGE', slice: 'liveClassesState' },
  metricsState: { key: 'METRICS_STORAGE', slice: 'metricsState' },
  challengesState: { key: 'CHALLENGES_STORAGE', slice: 'challengesState' },
  workoutsRecordsState: { key: 'WORKOUT_RECORDS', slice: 'workoutsRecordsState' },
  globalState: { key: 'GLOBAL_STORAGE', slice: 'globalState' },
  subsState: { key: 'SUBS_STORAGE', slice: 'subsState' },
};

export const ENTRIES = Object.keys(PLACES) as SavedEntry[];
export const SAVED = ENTRIES.filter((name): name is SavedSlice => !isApart(name));
export const keyOf = (name: SavedEntry) => PLACES[name].key;
export const sliceOf = (name: SavedEntry) => PLACES[name].slice;
export const apartIn = (slice: SavedSlice) => APART_FIELDS.filter((field) => PLACES[field].slice === slice);

/**
 * The field that names an entry's user. If the app ends while a new user's entries are being written, some are still
 * the previous user's.
 */
export const OWNER = '@user';

export type Copy = Record<string, unknown>;

/** The part of the state that an entry saves: a slice, or one field of it. */
export const partOf = (name: SavedEntry, state: RootState): unknown =>
  isApart(name) ? (state[sliceOf(name)] as unknown as Copy)[name] : state[name];

/**
 * Whether an entry has to be written again. Fields of a slice that are saved apart, or never, don't count. If a slice
 * is a new record with the same values, something within these was changed in place.
 */
export function isChanged(name: SavedEntry, now: unknown, before: unknown): boolean {
  if (isApart(name) || now === before) return now !== before;
  const [slice, then] = [now, before] as Copy[];
  const others: string[] = [...apartIn(name), ...(name === 'appState' ? UNSAVED_FIELDS : [])];
  const changed = Object.keys({ ...then, ...slice }).filter((field) => slice[field] !== then[field]);
  return !changed.length || changed.some((field) => !others.includes(field));
}

/**
 * The entries that were read: null for a corrupt one, undefined for one that doesn't exist. Entries that couldn't be
 * read are missing.
 */
export type Answers = Map<SavedEntry, Copy | null | undefined>;

/** Takes a text, since the original error may quote what was stored. */
export const report = (what: string): undefined => {
  services.SentryManager.logError(new Error(what));
};

function parse(name: SavedEntry, text: string | null): Copy | null | undefined {
  try {
    const copy = JSON.parse(text || 'null');
    return typeof copy === 'object' && copy !== null && !Array.isArray(copy) ? copy : undefined;
  } catch {
    report(`The saved ${name} is spoilt`);
    return null;
  }
}

export async function readEntries(names: Iterable<SavedEntry>): Promise<Answers> {
  const answers: Answers = new Map();
  const read = async (name: SavedEntry) => answers.set(name, parse(name, await getLongText(keyOf(name))));
  await Promise.allSettled([...names].map(read));
  return answers;
}

/** Fields that are saved apart stay in their slice as long as their own entry is among the `failed` ones. */
function textOf(name: SavedEntry, state: RootState, failed: ReadonlySet<string>): string {
  const { user, prevID } = state.appState;
  const owner = { [OWNER]: user?.id ?? prevID ?? null };
  const slice: Copy = { ...state[sliceOf(name)] };
  if (isApart(name)) return JSON.stringify({ [name]: slice[name], ...owner });
  for (const field of apartIn(name)) if (!failed.has(field)) delete slice[field];
  // The token is only saved in the protected store.
  if (name === 'appState') for (const field of ['ac', ...UNSAVED_FIELDS]) delete slice[field];
  return JSON.stringify({ ...slice, ...owner });
}

/** Characters. Comparing a shorter text with the stored one would take as long as writing it. */
const LONG = 100_000;

const isThere = (key: string, text: string): Promise<boolean> =>
  getLongText(key).then(
    (found) => found === text,
    () => false,
  );

/**
 * With `hasTime`, a long text is only written if it differs from the stored one. `failed` names the entries whose last
 * write failed: they are always written.
 */
export async function writeEntry(
  name: SavedEntry,
  state: RootState,
  failed: ReadonlySet<string>,
  hasTime: boolean,
): Promise<void> {
  const [key, text] = [keyOf(name), textOf(name, state, failed)];
  const isWorthALook = hasTime && text.length > LONG && !failed.has(name);
  if (isWorthALook && (await isThere(key, text))) return;
  await setLongText(key, text);
}
