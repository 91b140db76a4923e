import { services } from '../runtime/services';
import { getLongText, setLongText } from './longTexts';
import { APART_FIELDS, type ApartField, isApart, UNSAVED_FIELDS } from './root';
import type { RootState, SliceName } from './types';

/** The largest comes last: a browser may end the page while it is still being written. */
const KEYS = {
  appState: 'root',
  fwsState: 'FAST_WORKOUT_STORAGE',
  liveClassesState: 'LIVE_CLASSES_STORAGE',
  metricsState: 'METRICS_STORAGE',
  challengesState: 'CHALLENGES_STORAGE',
  workoutsRecordsState: 'WORKOUT_RECORDS',
  globalState: 'GLOBAL_STORAGE',
  subsState: 'SUBS_STORAGE',
} as const satisfies Record<Exclude<SliceName, 'network'>, string>;

export type SavedSlice = keyof typeof KEYS;
export const SAVED = Object.keys(KEYS) as SavedSlice[];

/** The entries of the fields that are saved apart. */
const APART = {
  gameInfo: { slice: 'subsState', key: 'GAME_INFO' },
  markedMeals: { slice: 'appState', key: 'MARKED_MEALS' },
  nextWeekNutrition: { slice: 'appState', key: 'NEXT_WEEK_NUTRITION' },
  workoutDetails: { slice: 'appState', key: 'RUNNING_WORKOUT' },
} as const satisfies Record<ApartField, { slice: SavedSlice; key: string }>;

export type SavedEntry = SavedSlice | ApartField;
/**
 * Who has just signed in comes first, and stays so even if the page ends at once. The other slices give a field away only
 * once that has its own entry.
 */
export const ENTRIES: SavedEntry[] = [
  'appState',
  ...APART_FIELDS,
  ...SAVED.filter((name) => name !== 'appState'),
];

export const keyOf = (name: SavedEntry) => (isApart(name) ? APART[name].key : KEYS[name]);
export const sliceOf = (name: SavedEntry): SavedSlice => (isApart(name) ? APART[name].slice : name);
export const apartIn = (slice: SavedSlice) => APART_FIELDS.filter((field) => APART[field].slice === slice);

/** Beside the fields of a slice, each entry names its user: the app may end with only some slices written. */
export const OWNER = '@user';

export type Copy = Record<string, unknown>;

/** What the phone has answered: null is a spoilt entry, undefined none. One that it couldn't read is missing. */
export type Answers = Map<SavedEntry, Copy | null | undefined>;

/** The error itself may quote what was stored. */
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

/** `kept` names the fields of the slice that have no entry of their own yet. */
function textOf(name: SavedEntry, state: RootState, kept: ReadonlySet<SavedEntry>): string {
  const { user, prevID } = state.appState;
  const owner = { [OWNER]: user?.id ?? prevID ?? null };
  const slice: Copy = { ...state[sliceOf(name)] };
  if (isApart(name)) return JSON.stringify({ [name]: slice[name], ...owner });
  for (const field of apartIn(name)) if (!kept.has(field)) delete slice[field];
  // The token has a place of its own.
  if (name === 'appState') for (const field of ['ac', ...UNSAVED_FIELDS]) delete slice[field];
  return JSON.stringify({ ...slice, ...owner });
}

/** A shorter text is written as quickly as it is read, and most of those have changed. */
const LONG = 100_000;

const isThere = (key: string, text: string): Promise<boolean> =>
  getLongText(key).then(
    (found) => found === text,
    () => false,
  );

/** `failed` names the entries that the phone hasn't taken: those are written in any case. */
export async function writeEntry(
  name: SavedEntry,
  state: RootState,
  failed: ReadonlySet<SavedEntry>,
  hasTime: boolean,
): Promise<void> {
  const [key, text] = [keyOf(name), textOf(name, state, failed)];
  const isWorthALook = hasTime && text.length > LONG && !failed.has(name);
  if (isWorthALook && (await isThere(key, text))) return;
  await setLongText(key, text);
}
