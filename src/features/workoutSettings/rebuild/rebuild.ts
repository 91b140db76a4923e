import type { UserInfo } from '../../../api/records';
import { sleep } from '../../../helpers/asyncSteps';
import { services } from '../../../runtime/services';
import {
  forgetRepeats,
  loadRebuilt,
  refresh,
  subMatchAndChange,
  updateUserInfo,
  updateUserInfoLocal,
} from '../../../store/actions';
import { failures } from '../../../store/failures';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { rememberUser } from '../../../store/state/rememberUser';
import type { WorkoutSettingsRecord } from '../record';

/** A way to have the program rebuilt. */
export interface Rebuild {
  /** Requests the new program. Resolves with undefined if there is one, otherwise with the store's error text. */
  ask: () => Promise<string | undefined>;
  /** Loads the new program. Resolves whether that worked. */
  load: () => Promise<boolean>;
}

async function match(info: UserInfo): Promise<string | undefined> {
  const isSameUser = rememberUser();
  if (await root.dispatch(subMatchAndChange(info))) return undefined;
  const failure = State.getError() || failures.general;
  // Clears the store's error, because the settings screens show the failure themselves.
  if (isSameUser()) root.dispatch(refresh());
  return failure;
}

/**
 * Stores the settings once the service has a program for them. `nutritionNow` tells whether the meals change now or
 * from next week. Undefined if they don't change.
 */
export const saveSettings = (record: WorkoutSettingsRecord, nutritionNow?: boolean): Rebuild => ({
  ask: async () => {
    const isSameUser = rememberUser();
    const failure = await match({ ...record });
    if (failure || !isSameUser()) return failure;
    root.dispatch(updateUserInfoLocal({ user: { info: { ...record } } }));
    if (nutritionNow !== undefined) root.dispatch(forgetRepeats(!nutritionNow));
    return undefined;
  },
  load: () => root.dispatch(loadRebuilt(nutritionNow)),
});

/** Doesn't store the settings, since they come with the new program. */
export const changeStyle = (record: WorkoutSettingsRecord): Rebuild => ({
  ask: () => match({ ...record }),
  load: () => root.dispatch(loadRebuilt()),
});

/** Begins the program again with its intro week. */
export const restartProgram = (): Rebuild => ({
  ask: async () => {
    const isSameUser = rememberUser();
    const { orient_status = 'finished', days = 6 } = State.getUserInfo();
    const marked = root.dispatch(updateUserInfo({ orient_status: 'new' }));
    await sleep(1);
    services.FacebookManager.event('orientationweek', { type: 'restarted' });
    const failure = await match({ orient_status: 'new', days });
    if (!failure) return undefined;
    // The first save may still be running, and the service keeps what arrives last.
    await marked;
    if (isSameUser()) void root.dispatch(updateUserInfo({ orient_status }));
    return failure;
  },
  load: () => root.dispatch(loadRebuilt(false, true)),
});
