import type { UserInfo } from '../../../api/records';
import { sleep } from '../../../helpers/asyncSteps';
import { services } from '../../../runtime/services';
import {
  refresh,
  subMatchAndChange,
  updateShadowNutration,
  updateUserInfo,
  updateUserInfoLocal,
} from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { rememberUser } from '../../../store/state/rememberUser';
import type { WorkoutSettingsRecord } from '../record';

/**
 * Stores the settings and has the program rebuilt from them; the meals too, if they are to change now. Resolves
 * whether the service has a program for them: if not, everything is as it was.
 */
export async function saveSettings(record: WorkoutSettingsRecord, nutritionNow = false): Promise<boolean> {
  const isSameUser = rememberUser();
  const stored = State.getUserInfo();
  const before: UserInfo = {};
  for (const field of Object.keys(record)) before[field] = stored[field];
  const meals = State.getShadowNutration();

  root.dispatch(updateUserInfoLocal({ user: { info: { ...record } as UserInfo } }));
  if (nutritionNow) root.dispatch(updateShadowNutration([]));
  const isRebuilt = await root.dispatch(subMatchAndChange(record as UserInfo, true, nutritionNow));
  if (isRebuilt || !isSameUser()) return isRebuilt;

  root.dispatch(updateUserInfoLocal({ user: { info: before } }));
  if (nutritionNow) root.dispatch(updateShadowNutration(meals));
  root.dispatch(refresh());
  return false;
}

/** Has the program rebuilt without storing anything: the load that follows brings the settings. */
export async function changeStyle(record: WorkoutSettingsRecord): Promise<boolean> {
  const isRebuilt = await root.dispatch(subMatchAndChange({ ...record } as UserInfo, true, false));
  if (!isRebuilt) root.dispatch(refresh());
  return isRebuilt;
}

/** Begins the program again with its intro week. */
export async function restartProgram(): Promise<boolean> {
  const isSameUser = rememberUser();
  const { orient_status = 'finished', days = 6 } = State.getUserInfo();
  const marked = root.dispatch(updateUserInfo({ orient_status: 'new' }));
  await sleep(1);
  services.FacebookManager.event('orientationweek', { type: 'restarted' });
  const isRebuilt = await root.dispatch(subMatchAndChange({ orient_status: 'new', days }, true, false, true));
  if (isRebuilt) return true;
  // The service may still be at the mark: what comes later counts there.
  await marked;
  if (!isSameUser()) return false;
  void root.dispatch(updateUserInfo({ orient_status }));
  root.dispatch(refresh());
  return false;
}
