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

/** A way to get another program. */
export interface Rebuild {
  /** Resolves why the program is still the old one, as the store says it, or nothing once there is a new one. */
  ask: () => Promise<string | undefined>;
  /** Resolves whether the new one is here. */
  load: () => Promise<boolean>;
}

async function match(info: UserInfo): Promise<string | undefined> {
  const isSameUser = rememberUser();
  if (await root.dispatch(subMatchAndChange(info))) return undefined;
  const failure = State.getError() || failures.general;
  // The screens say it themselves.
  if (isSameUser()) root.dispatch(refresh());
  return failure;
}

/**
 * Stores the settings once the service has a program for them. `nutritionNow` tells whether the meals change now or from
 * next week, where they change along.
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

/** Stores nothing: the load brings the settings. */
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
    // The service may still be at the mark: what comes later counts there.
    await marked;
    if (isSameUser()) void root.dispatch(updateUserInfo({ orient_status }));
    return failure;
  },
  load: () => root.dispatch(loadRebuilt(false, true)),
});
