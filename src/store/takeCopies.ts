import { Cache } from '../api/Cache';
import { sameId } from '../runtime/sameId';
import { takeBack } from './heldInfo';
import { setDataToLocalStorage, userKey } from './localStorage';
import { readOlderWeeks } from './mealWeeks';
import { APART_FIELDS, root } from './root';
import { type Answers, type Copy, OWNER, SAVED, type SavedSlice, sliceOf } from './savedEntries';
import type { AppState, StoredSlices } from './types';
import { keepUnsentSets } from './unsentSets';

type Owners = { [Name in SavedSlice]?: string | number | null };
type Who = Pick<AppState, 'user' | 'prevID'>;

/** Restored only for the signed-in user. */
const PROGRAM: SavedSlice[] = ['subsState', 'fwsState', 'liveClassesState', 'challengesState'];
/** While nobody is signed in, also restored for the user who signed out last. */
const MEASURED: SavedSlice[] = ['metricsState', 'workoutsRecordsState'];

/** Drops the copies that belong to another user, and has those slices written anew. */
function dropOthers(copies: StoredSlices, owners: Owners, { user, prevID }: Who): void {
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

/** A field's own entry wins over the copy in its slice, which comes from a version that saved them together. */
function takeApart(copies: StoredSlices, answers: Answers, { user }: Who): void {
  for (const field of APART_FIELDS.filter((name) => answers.has(name))) {
    const slice = sliceOf(field);
    const entry = answers.get(field);
    // Each marked meal names its own user.
    if (field === 'markedMeals' ? entry : sameId(entry?.[OWNER], user?.id)) {
      const { [field]: _older, ...rest }: Copy = { ...copies[slice] };
      copies[slice] = entry && field in entry ? { ...rest, [field]: entry[field] } : rest;
    } else root.touched.add(field);
  }
}

/** Resets the flags of work that ended with the last run: they would show loaders and block loads. */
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

/**
 * Nobody knows whether the service took the saves that were running when the app ended. Until the profile is loaded
 * again, the earlier values count.
 */
function endSaves({ appState }: StoredSlices): void {
  if (!appState?.heldInfo) return;
  const shown = JSON.stringify(appState.user?.info);
  Object.assign(appState, takeBack(appState));
  const { id, info } = appState.user ?? {};
  // The profile is unchanged if only marks were being saved (see `profileMarks.ts`).
  if (JSON.stringify(info) !== shown)
    void setDataToLocalStorage(userKey('unsureProfile', id), { isUnsure: true }).catch(() => undefined);
}

/** An order to update the app is done once another version runs. */
function dropOldOrder({ appState }: StoredSlices): void {
  if (!appState || appState.force_update_message?.version === Cache.installedVersion()) return;
  delete appState.force_update;
  delete appState.force_update_message;
}

/** The slices to restore for the signed-in user. `known` names that user when the copy of `appState` doesn't. */
export function takeCopies(answers: Answers, known: Who = {}): StoredSlices {
  const copies: StoredSlices = {};
  const owners: Owners = {};
  for (const name of SAVED) {
    const entry = answers.get(name);
    if (!entry) continue;
    const { [OWNER]: owner, ...copy } = entry;
    copies[name] = copy;
    owners[name] = owner as Owners[SavedSlice];
  }
  const who = copies.appState ?? known;
  dropOthers(copies, owners, who);
  if (copies.appState) readOlderWeeks(copies.appState);
  takeApart(copies, answers, who);
  endRunning(copies);
  endSaves(copies);
  dropOldOrder(copies);
  return copies;
}
