import type { ProfileAnswer, Sub } from '../../api/records';
import { date } from '../../platform/dates';
import { services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { State } from '../state';
import type { Dispatch } from '../types';
import { getLiveClasses } from './liveClasses';
import { isMarked, setMark } from './marks';
import { noteMealPlan } from './newMeals';
import { daysBefore, keepLocalSchedule } from './programRecord';
import { quietly } from './protocol';
import { getWorkoutsFeedCategories } from './quickWorkouts';
import { getFlashes } from './serverEvents';
import { userMe } from './userRefresh';

/** What asked for a load, where that makes a difference. */
export type LoadSource = '' | 'home' | 'movenextweek' | 'matchandchange' | 'swap' | 'Flashes';

export interface LoadOptions {
  /** Take the points of the answer too. */
  set_game_info: boolean;
  resetCalendar: boolean;
  /** Fetch the server's events afterwards. */
  withFlashes: boolean;
  source: LoadSource;
}

/** Whether the days that were changed on this device give way to those of the server. */
export const takesServerSchedule = ({ source, resetCalendar }: LoadOptions): boolean =>
  resetCalendar || source === 'movenextweek' || source === 'matchandchange';

/** Puts a loaded program into the store and reloads what depends on it. */
export function storeProfile(
  dispatch: Dispatch,
  profile: ProfileAnswer,
  options: LoadOptions & { wasMember: boolean },
): void {
  if (!profile.subs) return;
  const [first] = profile.subs;
  runtime.currentSubId = first?.id;
  dispatch(getWorkoutsFeedCategories(true, false));

  // By its own membership: the stored one may have ended meanwhile.
  const isMember = State.isPremiumUser(first ?? {}, profile.subinfo ?? first?.subinfo ?? {});
  quietly(() => services.IntercomManager.identify(State.getUser(), isMember));
  quietly(() => services.IntercomManager.setInAppMessageVisibility(isMember ? 'VISIBLE' : 'GONE'));
  if (isMember !== options.wasMember) {
    dispatch({ type: 'RESET_ALL_CLASSES' });
    dispatch({ type: 'RESET_CALENDAR' });
  }
  dispatch(getLiveClasses(true, isMember, false));

  profile.set_game_info = options.set_game_info;
  profile.subs = first ? [prepare(first, options)] : [];
  const oldProgram = State.getDefaultSub().program?.id;
  dispatch({ type: 'SetSubs', data: profile });
  if (isMarked('isRebuildDue')) announceProgram(dispatch, oldProgram, first?.program?.id);
  if (first?.nutration) noteMealPlan(dispatch);
  setMark(dispatch, 'isWeekMoved', false);
  setMark(dispatch, 'isWeekMoveLost', false);
  setMark(dispatch, 'isServerScheduleDue', false);
  dispatch({ type: 'SET_CURRENT_CHALLENGES', data: profile.challenges });
  dispatch(userMe(true));

  const { date: metricsDate } = State.getLocalDailyMetrics();
  if (metricsDate && date().diff(metricsDate, 'day') >= 1) {
    dispatch({ type: 'SET_LOCAL_DAILY_METRICS', data: {} });
  }
  quietly(() => services.CloudMessagingManager.analyticsIdentify(profile.subinfo, first));
  // An event that asks for a reload must not start the next one.
  if (options.withFlashes) dispatch(getFlashes(options.source === 'Flashes'));
  if (options.source === 'swap') dispatch({ type: 'START_WORKOUT_SWAP', data: 'FINISHED' });
}

/** The week points out a program that is another one since a rebuild. */
function announceProgram(dispatch: Dispatch, before?: number, now?: number): void {
  setMark(dispatch, 'isRebuildDue', false);
  if (before && now) dispatch({ type: 'toolTipHint', payload: now !== before });
}

/** Completes a fresh record the way that the screens read it. */
function prepare(record: Sub, options: LoadOptions): Sub {
  record.follow = daysBefore(record.range?.follow);
  if (record.supplement?.schedule) record.supplement.schedule = record.supplement.schedule.slice(0, 1);
  if (!takesServerSchedule(options) && !isMarked('isServerScheduleDue')) {
    quietly(() => keepLocalSchedule(State.getDefaultSub(), record));
  }
  return record;
}
