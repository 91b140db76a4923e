import { services } from '../runtime/services';
import { getLongText, setLongText } from './longTexts';
import { APART_FIELDS, type ApartField, isApart, UNSAVED_FIELDS } from './root';
import type { RootState, SliceName } from './types';

export type SavedSlice = Exclude<SliceName, 'network'>;
export type SavedEntry = SavedSlice | ApartField;

/**
 * In the order in which they are written. Who has just signed in comes first, and stays so even if the page ends at once.
 * The other slices give a field away only once that has its own entry. The largest come last: a browser may end the page
 * while they are still being written.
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

/** Each entry also names its user, because the app may end when only some of them are written. */
export const OWNER = '@user';

export type Copy = Record<string, unknown>;

/** What an entry is about: a slice, or one field of it. */
export const partOf = (name: SavedEntry, state: RootState): unknown =>
  isApart(name) ? (state[sliceOf(name)] as unknown as Copy)[name] : state[name];

/**
 * Whether an entry has to be written again. Fields of a slice that are saved apart, or never, don't count. A slice that is
 * replaced by one with the same fields was changed somewhere inside them.
 */
export function isChanged(name: SavedEntry, now: unknown, before: unknown): boolean {
  if (isApart(name) || now === before) return now !== before;
  const [slice, then] = [now, before] as Copy[];
  const others: string[] = [...apartIn(name), ...(name === 'appState' ? UNSAVED_FIELDS : [])];
  const changed = Object.keys({ ...then, ...slice }).filter((field) => slice[field] !== then[field]);
  return !changed.length || changed.some((field) => !others.includes(field));
}

/**
 * What the phone has answered: null for a corrupt entry, undefined for none. Entries that couldn't be read are missing.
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

/** `kept` names the fields saved apart that have no entry yet: until then they stay in their slice. */
function textOf(name: SavedEntry, state: RootState, kept: ReadonlySet<string>): string {
  const { user, prevID } = state.appState;
  const owner = { [OWNER]: user?.id ?? prevID ?? null };
  const slice: Copy = { ...state[sliceOf(name)] };
  if (isApart(name)) return JSON.stringify({ [name]: slice[name], ...owner });
  for (const field of apartIn(name)) if (!kept.has(field)) delete slice[field];
  // The token lies in the protected store.
  if (name === 'appState') for (const field of ['ac', ...UNSAVED_FIELDS]) delete slice[field];
  return JSON.stringify({ ...slice, ...owner });
}

/** Characters. Reading a shorter text first would take as long as writing it. */
const LONG = 100_000;

const isThere = (key: string, text: string): Promise<boolean> =>
  getLongText(key).then(
    (found) => found === text,
    () => false,
  );

/** `failed` names the entries whose last write failed. They are written without a look at what is stored. */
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
