import { onBackground } from '../platform/background';
import { beforeRestart } from '../platform/beforeRestart';
import { inTurn } from '../platform/inTurn';
import { onChangeElsewhere } from '../platform/otherPages';
import { restartApp } from '../platform/restart';
import { whenIdle } from '../platform/whenIdle';
import { sameId } from '../runtime/sameId';
import { setMark } from './actions/marks';
import { type AppStore, restored } from './createStore';
import { isSignInHalfSaved } from './formerGuest';
import { copiesToJoin, isGivenAnew, rememberFields } from './joinCopies';
import { removeDataFromLocalStorage } from './localStorage';
import { root } from './root';
import {
  type Answers,
  ENTRIES,
  isChanged,
  keyOf,
  partOf,
  readEntries,
  report,
  type SavedEntry,
  writeEntry,
} from './savedEntries';
import { isReplaced, loadSession, type Session, saveSession, stateOfSession } from './session';
import type { AppState, MarkedMeal, RootState } from './types';
import { showUnsentSets } from './unsentSets';

/** Milliseconds from a change to its save, so that a burst of changes is written once. */
const PAUSE = 500;
/** Milliseconds until entries that couldn't be read are tried again; doubled after each attempt. */
const PAUSE_AFTER_SILENCE = 5000;

export interface Persistor {
  /** Resolves when all saved slices are back or the phone's storage has timed out; never rejects. */
  restored: Promise<void>;
  /** Saves pending changes at once. */
  flush(): Promise<void>;
}

/**
 * Restores the saved slices, and from then on saves each one that changes. A failed write is tried again with the next
 * save.
 */
export function persist(store: AppStore): Persistor {
  /** The state right after the restore. Undefined before that: then nothing is saved. */
  let started: RootState | undefined;
  /** Set after a sign-in or sign-out in another browser tab. From then on this one saves nothing. */
  let isOutdated = false;
  /**
   * What each stored entry contains. An entry that couldn't be read is missing here, and isn't overwritten until it has
   * been read or the state has newer data (see `isGivenAnew`).
   */
  const held = new Map<SavedEntry, unknown>();
  /** Entries whose last write failed. */
  const failed = new Set<SavedEntry | 'session'>();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const step = inTurn();

  function isDue(name: SavedEntry, state: RootState): boolean {
    if (!held.has(name)) return isGivenAnew(name, state, started);
    const isAgain = root.touched.has(name) || failed.has(name);
    return isAgain || isChanged(name, partOf(name, state), held.get(name));
  }

  async function attempt(name: SavedEntry | 'session', write: Promise<void>): Promise<void> {
    try {
      await write;
      failed.delete(name);
    } catch {
      // A full phone is reported once, not at every save.
      if (!failed.has(name)) report(`${name} can't be saved`);
      failed.add(name);
    }
  }

  /**
   * After a sign-out, the stored token and the stored user would sign the user in again at the next start. If a full
   * phone keeps both, it may still be able to remove the user.
   */
  async function endLastSignIn({ appState }: RootState): Promise<void> {
    if (!appState.ac && failed.has('session') && failed.has('appState'))
      await removeDataFromLocalStorage(keyOf('appState'));
  }

  async function save(hasTime: boolean): Promise<void> {
    if (!started || isOutdated) return;
    const state = store.getState();
    const due = ENTRIES.filter((name) => isDue(name, state));
    for (const name of due) {
      held.set(name, partOf(name, state));
      root.touched.delete(name);
    }
    await attempt('session', saveSession(state.appState));
    // One after another, so that the interface stays responsive.
    for (const name of due) {
      await attempt(name, writeEntry(name, state, failed, hasTime));
      if (name === 'appState') await endLastSignIn(state);
    }
  }

  /**
   * With `hasTime`, long entries are compared with the stored ones first: most loads bring nothing new, and then
   * nothing is written.
   */
  function saveDue(hasTime: boolean): Promise<void> {
    clearTimeout(timer);
    timer = undefined;
    return step(() => save(hasTime));
  }
  const flush = () => saveDue(false);

  function onChange(): void {
    if (timer) return;
    const state = store.getState();
    if (failed.size || ENTRIES.some((name) => isDue(name, state)))
      timer = setTimeout(() => whenIdle(() => saveDue(true)), PAUSE);
  }
  store.subscribe(onChange);
  root.flush = flush;
  root.saveSoon = onChange;
  beforeRestart.add(flush);
  onBackground(flush);

  /**
   * Signing in or out in one browser tab does so in all of them. This one restarts, so that it doesn't overwrite the
   * new records.
   */
  async function followOtherPages(): Promise<void> {
    if (!started || isOutdated || !(await isReplaced())) return;
    isOutdated = true;
    await restartApp();
  }
  onChangeElsewhere(keyOf('appState'), followOtherPages);

  /** Takes over meals that were ticked in another browser tab. Otherwise the next save of this tab would drop them. */
  async function takeMarkedMeals(): Promise<void> {
    const { markedMeals } = (await readEntries(['markedMeals'])).get('markedMeals') ?? {};
    if (started && markedMeals)
      store.dispatch({ type: 'MarkedMeals', markedMeals: markedMeals as MarkedMeal[] });
  }
  onChangeElsewhere(keyOf('markedMeals'), takeMarkedMeals);

  /** Restores entries that were read, at the start or later, unless they are restored already or outdated. */
  function take(answers: Answers, session?: Session | null): void {
    for (const name of answers.keys())
      if (held.has(name) || isGivenAnew(name, store.getState(), started)) answers.delete(name);
    const copies = copiesToJoin(answers, store.getState(), started);
    if (!copies) return;
    store.dispatch(restored(copies));
    for (const name of answers.keys()) held.set(name, partOf(name, started ?? store.getState()));
    // A backup brings the user to a new phone, but not the token. Sign out, since somebody else may sign in next.
    const { ac, user } = store.getState().appState;
    if (session !== undefined && user?.id && !ac) store.dispatch({ type: 'Logout' });
  }

  async function start(): Promise<void> {
    const [answers, session] = await Promise.all([
      readEntries(ENTRIES),
      loadSession().catch(() => report("The session can't be read")),
    ]);
    for (const name of ENTRIES) if (!answers.has(name)) report(`The saved ${name} can't be read`);
    const appState = answers.get('appState') as AppState | null | undefined;
    const isLost = appState === null || !answers.has('appState');
    const known = isLost ? stateOfSession(session) : undefined;
    if (known) store.dispatch(restored({ appState: known }));
    // A phone may keep the token after the app was removed, so it only counts together with its user.
    if (appState && session && sameId(session.userId, appState.user?.id)) appState.ac = session.ac;
    const isHalfSaved = await isSignInHalfSaved(session, appState?.user);
    take(answers, isHalfSaved ? undefined : session);
    if (session && isHalfSaved) {
      const user = { id: session.userId as number, info: { reg_method: undefined } };
      store.dispatch({ type: 'LoginSucc', data: { ac: session.ac, user } });
      setMark(store.dispatch, 'isProfileDue', true);
    }
    started = rememberFields(store.getState());
    onChange();
    void catchUp(session);
  }

  async function catchUp(session?: Session | null): Promise<void> {
    const unread = () => ENTRIES.filter((name) => !held.has(name));
    for (let pause = PAUSE_AFTER_SILENCE; unread().length; pause *= 2) {
      await new Promise((resolve) => setTimeout(resolve, pause));
      take(await readEntries(unread()), session);
      onChange();
      await showUnsentSets();
    }
  }

  return { restored: start().catch(() => report("The state can't be restored")), flush };
}
