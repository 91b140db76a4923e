import { onBackground } from '../platform/background';
import { beforeRestart } from '../platform/beforeRestart';
import { onChangeElsewhere } from '../platform/otherPages';
import { restartApp } from '../platform/restart';
import { whenIdle } from '../platform/whenIdle';
import { sameId } from '../runtime/sameId';
import { type AppStore, restored } from './createStore';
import { isGivenAnew, keepLateSets, rememberFields, takeLateCopies } from './lateCopies';
import { isApart, root } from './root';
import {
  apartIn,
  type Copy,
  ENTRIES,
  keyOf,
  readEntries,
  report,
  type SavedEntry,
  type SavedSlice,
  sliceOf,
  writeEntry,
} from './savedEntries';
import { isReplaced, loadSession, type Session, saveSession, stateOfSession } from './session';
import { takeCopies } from './takeCopies';
import type { MarkedMeal, RootState } from './types';
import { showUnsentSets } from './unsentSets';

/** Milliseconds from a change to its save, so that a burst of changes is written once. */
const PAUSE = 500;
/** Milliseconds until the phone is asked again for what it couldn't read; after that each time twice as long. */
const PAUSE_AFTER_SILENCE = 5000;

export interface Persistor {
  /** Settles once every saved slice is back, or the phone has had its time; never rejects. */
  restored: Promise<void>;
  /** Writes what is due at once. */
  flush(): Promise<void>;
}

/** Whether a slice is another one by more than the fields that are saved apart. */
function isRestChanged(name: SavedSlice, now: Copy, before: Copy): boolean {
  if (now === before) return false;
  const apart: string[] = apartIn(name).filter((field) => now[field] !== before[field]);
  if (!apart.length) return true;
  const fields = Object.keys({ ...before, ...now });
  return fields.some((field) => now[field] !== before[field] && !apart.includes(field));
}

function isChanged(name: SavedEntry, state: RootState, before: RootState): boolean {
  const slice = sliceOf(name);
  const [now, then] = [state[slice] as unknown as Copy, before[slice] as unknown as Copy];
  return isApart(name) ? now[name] !== then[name] : isRestChanged(slice, now, then);
}

/** Brings the saved slices back and from then on saves each one that changes. A failed write is due again. */
export function persist(store: AppStore): Persistor {
  /** The state that the app has started with, once it has. */
  let started: RootState | undefined;
  /** The state that the stored copies hold. */
  let saved: RootState | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let writing = Promise.resolve();

  /** Entries that the phone didn't take. */
  const failed = new Set<SavedEntry>();
  /** Entries that the phone couldn't read: nothing is written over them, until it could or they are given anew. */
  const unread = new Set<SavedEntry>();

  const dueIn = (state: RootState, before: RootState) =>
    ENTRIES.filter((name) => root.touched.has(name) || failed.has(name) || isChanged(name, state, before));

  async function write(
    names: SavedEntry[],
    state: RootState,
    unreadThen: ReadonlySet<SavedEntry>,
    hasTime: boolean,
  ): Promise<void> {
    // One after the other: the interface gets a turn in between.
    for (const name of names) {
      try {
        const [session] = await Promise.allSettled([name === 'appState' && saveSession(state.appState)]);
        if (!unreadThen.has(name)) await writeEntry(name, state, failed, hasTime);
        if (session.status === 'rejected') throw session.reason;
        failed.delete(name);
      } catch {
        // A phone that stays full is reported once.
        if (!failed.has(name)) report(`${name} can't be saved`);
        failed.add(name);
      }
    }
  }

  function release(names: Iterable<SavedEntry>): void {
    for (const name of names) if (unread.delete(name)) root.touched.add(name);
  }

  function releaseGiven(): void {
    release([...unread].filter((name) => started && isGivenAnew(name, store.getState(), started)));
  }

  /** With time to look first, what is there already isn't written again: most loads bring nothing new. */
  function saveDue(hasTime: boolean): Promise<void> {
    clearTimeout(timer);
    timer = undefined;
    if (!saved) return writing;
    releaseGiven();
    const state = store.getState();
    const names = dueIn(state, saved);
    saved = state;
    root.touched.clear();
    // Those that are read while others are written aren't in this state yet.
    const unreadNow = new Set(unread);
    if (names.length) writing = writing.then(() => write(names, state, unreadNow, hasTime));
    return writing;
  }
  const flush = () => saveDue(false);

  function onChange(): void {
    if (!saved || timer) return;
    if (dueIn(store.getState(), saved).length) timer = setTimeout(() => whenIdle(() => saveDue(true)), PAUSE);
  }
  store.subscribe(onChange);
  root.flush = flush;
  beforeRestart.add(flush);
  onBackground(flush);

  /** Whoever signs in or out does so in all pages of the browser: nothing of this one may go over the new records. */
  async function followOtherPages(): Promise<void> {
    if (!saved || !(await isReplaced())) return;
    saved = undefined;
    await restartApp();
  }
  onChangeElsewhere(keyOf('appState'), followOtherPages);

  /** What was eaten on one page of a browser is on all: an older one would forget it with its own next change. */
  async function takeMarkedMeals(): Promise<void> {
    const { markedMeals } = (await readEntries(['markedMeals'])).get('markedMeals') ?? {};
    if (saved && markedMeals)
      store.dispatch({ type: 'MarkedMeals', markedMeals: markedMeals as MarkedMeal[] });
  }
  onChangeElsewhere(keyOf('markedMeals'), takeMarkedMeals);

  /** A backup brings the user to a new phone without the token: the next one to sign in may be somebody else. */
  function leaveWithoutToken(session?: Session | null): void {
    const { ac, user } = store.getState().appState;
    if (session !== undefined && user?.id && !ac) store.dispatch({ type: 'Logout' });
  }

  async function start(): Promise<void> {
    const [answers, session] = await Promise.all([
      readEntries(ENTRIES),
      loadSession().catch(() => report("The session can't be read")),
    ]);
    for (const name of ENTRIES.filter((one) => !answers.has(one))) {
      unread.add(name);
      report(`The saved ${name} can't be read`);
    }
    const isLost = unread.has('appState') || answers.get('appState') === null;
    const known = isLost ? stateOfSession(session) : undefined;
    if (unread.has('appState') && !known) {
      // Nothing else tells whose the others are.
      for (const name of answers.keys()) unread.add(name);
      answers.clear();
    }
    const copies = takeCopies(answers, known);
    // A phone may keep the token when the app is removed: it counts only beside its user.
    if (known) copies.appState = { ...known, ...copies.appState };
    else if (session && sameId(session.userId, copies.appState?.user?.id))
      copies.appState = { ...copies.appState, ac: session.ac };
    store.dispatch(restored(copies));
    saved = store.getState();
    started = rememberFields(saved);
    onChange();
    leaveWithoutToken(session);
    void catchUp(started, session);
  }

  /** Asks again for what couldn't be read, as long as it takes. */
  async function catchUp(before: RootState, session?: Session | null): Promise<void> {
    for (let pause = PAUSE_AFTER_SILENCE; unread.size; pause *= 2) {
      await new Promise((resolve) => setTimeout(resolve, pause));
      const answers = await readEntries(unread);
      await keepLateSets(answers, store.getState());
      releaseGiven();
      for (const name of answers.keys()) if (!unread.has(name)) answers.delete(name);
      const copies = takeLateCopies(answers, store.getState(), before);
      if (!copies) continue;
      release(answers.keys());
      store.dispatch(restored(copies));
      leaveWithoutToken(session);
      await showUnsentSets();
    }
  }

  return { restored: start().catch(() => report("The state can't be restored")), flush };
}
