import { Cache } from '../api/Cache';
import { keepUnsentSets } from '../api/setLogSync';
import { onBackground } from '../platform/background';
import { beforeRestart } from '../platform/beforeRestart';
import { whenIdle } from '../platform/whenIdle';
import { sameId } from '../runtime/sameId';
import { services } from '../runtime/services';
import { type AppStore, restored } from './createStore';
import { getLongText, setLongText } from './longTexts';
import { APART_FIELDS, type ApartField, isApart, root, UNSAVED_FIELDS } from './root';
import { loadSession, saveSession } from './session';
import type { AppState, RootState, SliceName, StoredSlices } from './types';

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
} as const satisfies Partial<Record<SliceName, string>>;

type SavedSlice = keyof typeof KEYS;
const SAVED = Object.keys(KEYS) as SavedSlice[];

/** The entries of the fields that are saved apart. */
const APART = {
  gameInfo: { slice: 'subsState', key: 'GAME_INFO' },
  nextWeekNutrition: { slice: 'appState', key: 'NEXT_WEEK_NUTRITION' },
} as const satisfies Record<ApartField, { slice: SavedSlice; key: string }>;

const apartIn = (slice: SavedSlice) => APART_FIELDS.filter((field) => APART[field].slice === slice);

type SavedEntry = SavedSlice | ApartField;
/**
 * Who has just signed in comes first, and stays so even if the page ends at once. The other slices give a field away only
 * once that has its own entry.
 */
const ENTRIES: SavedEntry[] = ['appState', ...APART_FIELDS, ...SAVED.filter((name) => name !== 'appState')];

/** Milliseconds from a change to its save, so that a burst of changes is written once. */
const PAUSE = 500;

export interface Persistor {
  /** Settles once every saved slice is back; never rejects. */
  restored: Promise<void>;
  /** Writes what is due at once. */
  flush(): Promise<void>;
}

const report = (what: string) => (): undefined => {
  // The error itself may quote what was stored.
  services.SentryManager.logError(new Error(what));
};

/** Beside the fields of a slice, each entry names its user: the app may end with only some slices written. */
const OWNER = '@user';

type Copy = Record<string, unknown>;
type Owners = { [Name in SavedSlice]?: string | number | null };

/** What counts only beside the user who is signed in. */
const PROGRAM: SavedSlice[] = ['subsState', 'fwsState', 'liveClassesState', 'challengesState'];
/** What also waits for the return of the user who signed out last. */
const MEASURED: SavedSlice[] = ['metricsState', 'workoutsRecordsState'];

const keyOf = (name: SavedEntry) => (isApart(name) ? APART[name].key : KEYS[name]);

async function load(name: SavedEntry): Promise<Copy | undefined> {
  const text = await getLongText(keyOf(name));
  const copy = text ? JSON.parse(text) : undefined;
  return typeof copy === 'object' && copy !== null && !Array.isArray(copy) ? copy : undefined;
}

/** Drops the copies that another user has left, and has those slices written anew. */
function dropOthers(copies: StoredSlices, owners: Owners): void {
  const { user, prevID } = copies.appState ?? {};
  const isOf = (name: SavedSlice, id: unknown) => owners[name] === undefined || sameId(owners[name], id);
  const others = [
    ...PROGRAM.filter((name) => user?.id === undefined || !isOf(name, user.id)),
    ...MEASURED.filter((name) => !isOf(name, user?.id ?? prevID)),
  ].filter((name) => copies[name]);

  const { workoutsRecordsState: owner } = owners;
  if (owner && others.includes('workoutsRecordsState'))
    void keepUnsentSets(owner, copies.workoutsRecordsState?.logs ?? {});
  for (const name of others) {
    delete copies[name];
    root.touched.add(name);
  }
}

/** A field's own entry counts before its slice's, which has it from a version that saved them together. */
function takeApart(copies: StoredSlices, entries: Map<SavedEntry, Copy>): void {
  const user = copies.appState?.user?.id;
  for (const field of APART_FIELDS) {
    const { slice } = APART[field];
    const entry = entries.get(field);
    if (sameId(entry?.[OWNER], user)) {
      const { [field]: _older, ...rest }: Copy = { ...copies[slice] };
      copies[slice] = entry && field in entry ? { ...rest, [field]: entry[field] } : rest;
    } else root.touched.add(field);
  }
}

async function loadCopies(): Promise<StoredSlices> {
  const entries = new Map<SavedEntry, Copy>();
  await Promise.all(
    ENTRIES.map(async (name) => {
      const entry = await load(name).catch(report(`The saved ${name} can't be read`));
      if (entry) entries.set(name, entry);
    }),
  );
  const copies: StoredSlices = {};
  const owners: Owners = {};
  for (const name of SAVED) {
    const entry = entries.get(name);
    if (!entry) continue;
    const { [OWNER]: owner, ...copy } = entry;
    copies[name] = copy;
    owners[name] = owner as Owners[SavedSlice];
  }
  dropOthers(copies, owners);
  takeApart(copies, entries);
  return copies;
}

/** What was running in the last process has ended with it: its flags would show loaders and hold loads back. */
function endRunning({ appState, metricsState }: StoredSlices): void {
  if (appState) {
    Object.assign(appState, {
      busy2: false,
      silentBusy: false,
      isGoalTrackingBusy: { isBusy: false, reason: '' },
      isUpdatingSteps: false,
      downloading_video: false,
      show_nonetwork: false,
    } satisfies Partial<AppState>);
  }
  if (metricsState) metricsState.busy = false;
}

/** An order to update the app is carried out once another version runs. */
function dropOldOrder({ appState }: StoredSlices): void {
  if (!appState || appState.force_update_message?.version === Cache.installedVersion()) return;
  delete appState.force_update;
  delete appState.force_update_message;
}

/** Whether a slice is another one by more than the fields that are saved apart. */
function isRestChanged(name: SavedSlice, now: Copy, before: Copy): boolean {
  if (now === before) return false;
  const apart: string[] = apartIn(name).filter((field) => now[field] !== before[field]);
  if (!apart.length) return true;
  const fields = Object.keys({ ...before, ...now });
  return fields.some((field) => now[field] !== before[field] && !apart.includes(field));
}

/** Writes an entry; `failed` names those that the phone didn't take. */
async function save(name: SavedEntry, state: RootState, failed: ReadonlySet<SavedEntry>): Promise<void> {
  const { user, prevID } = state.appState;
  const owner = { [OWNER]: user?.id ?? prevID ?? null };
  if (isApart(name)) {
    const slice: Copy = { ...state[APART[name].slice] };
    return setLongText(keyOf(name), JSON.stringify({ [name]: slice[name], ...owner }));
  }
  const record: Copy = { ...state[name], ...owner };
  for (const field of apartIn(name)) if (!failed.has(field)) delete record[field];
  if (name !== 'appState') return setLongText(KEYS[name], JSON.stringify(record));
  // The token has a place of its own.
  for (const field of ['ac', ...UNSAVED_FIELDS]) delete record[field];
  const [session] = await Promise.allSettled([saveSession(state.appState)]);
  await setLongText(KEYS[name], JSON.stringify(record));
  if (session.status === 'rejected') throw session.reason;
}

/** Brings the saved slices back and from then on saves each one that changes. A failed write is due again. */
export function persist(store: AppStore): Persistor {
  let loaded = false;
  /** The state that the stored copies hold. */
  let saved: RootState | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let writing = Promise.resolve();

  /** Entries that the phone didn't take. */
  const failed = new Set<SavedEntry>();

  const isChanged = (name: SavedEntry, state: RootState, before: RootState) => {
    const slice = isApart(name) ? APART[name].slice : name;
    const [now, then] = [state[slice] as unknown as Copy, before[slice] as unknown as Copy];
    return isApart(name) ? now[name] !== then[name] : isRestChanged(name, now, then);
  };
  const dueIn = (state: RootState, before: RootState) =>
    ENTRIES.filter((name) => root.touched.has(name) || failed.has(name) || isChanged(name, state, before));

  async function write(names: SavedEntry[], state: RootState) {
    // One after the other: the interface gets a turn in between.
    for (const name of names) {
      try {
        await save(name, state, failed);
        failed.delete(name);
      } catch {
        // A phone that stays full is reported once.
        if (!failed.has(name)) report(`${name} can't be saved`)();
        failed.add(name);
      }
    }
  }

  function flush(): Promise<void> {
    clearTimeout(timer);
    timer = undefined;
    if (!saved) return writing;
    const state = store.getState();
    const names = dueIn(state, saved);
    saved = state;
    root.touched.clear();
    if (names.length) writing = writing.then(() => write(names, state));
    return writing;
  }

  store.subscribe(() => {
    if (!loaded || timer) return;
    const state = store.getState();
    // The first state after the restore is what the copies hold.
    saved ??= state;
    if (dueIn(state, saved).length) timer = setTimeout(() => whenIdle(flush), PAUSE);
  });
  beforeRestart.add(flush);
  onBackground(flush);

  const start = async () => {
    const [copies, session] = await Promise.all([
      loadCopies(),
      loadSession().catch(report("The session can't be read")),
    ]);
    endRunning(copies);
    dropOldOrder(copies);
    // A phone may keep the token when the app is removed: it counts only beside its user.
    if (session && sameId(session.userId, copies.appState?.user?.id))
      copies.appState = { ...copies.appState, ac: session.ac };
    loaded = true;
    store.dispatch(restored(copies));
    // A backup brings the user to a new phone without the token: the next one to sign in may be somebody else.
    const { ac, user } = store.getState().appState;
    if (session !== undefined && user?.id && !ac) store.dispatch({ type: 'Logout' });
  };
  return { restored: start().catch(report("The state can't be restored")), flush };
}
