import type { ProfileAnswer, Program, Sub } from '../../api/records';
import { date } from '../../platform/dates';
import { services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { State } from '../state';
import type { Dispatch } from '../types';
import { getLiveClasses } from './liveClasses';
import { isMarked, setMark } from './marks';
import { noteOldMetrics } from './metricsRefresh';
import { noteMealPlan } from './newMeals';
import { daysBefore, keepLocalSchedule } from './programRecord';
import { quietly } from './protocol';
import { getWorkoutsFeedCategories } from './quickWorkouts';
import { renameWorkoutReminder } from './reminderSettings';
import { getFlashes } from './serverEvents';
import { userMe } from './userRefresh';

/** What caused a load, if it matters. */
export type LoadSource = '' | 'home' | 'movenextweek' | 'matchandchange' | 'swap' | 'Flashes';

export interface LoadOptions {
  /** Also take the points from the answer. */
  set_game_info: boolean;
  resetCalendar: boolean;
  /** Also fetch the server's events afterwards. */
  withFlashes: boolean;
  source: LoadSource;
}

/** Whether the server's days replace those that were changed on this device. */
export const takesServerSchedule = ({ source, resetCalendar }: LoadOptions): boolean =>
  resetCalendar || source === 'movenextweek' || source === 'matchandchange';

/** Stores a loaded program and reloads what depends on it. */
export function storeProfile(
  dispatch: Dispatch,
  profile: ProfileAnswer,
  options: LoadOptions & { wasMember: boolean },
): void {
  if (!profile.subs) return;
  const [first] = profile.subs;
  runtime.currentSubId = first?.id;
  dispatch(getWorkoutsFeedCategories(true, false));

  // Judged by the membership in the answer, since the stored one may have ended.
  const isMember = State.isPremiumUser(first ?? {}, profile.subinfo ?? first?.subinfo ?? {});
  quietly(() => services.IntercomManager.identify(State.getUser(), isMember));
  quietly(() => services.IntercomManager.setInAppMessageVisibility(isMember ? 'VISIBLE' : 'GONE'));
  if (isMember !== options.wasMember) {
    dispatch({ type: 'RESET_ALL_CLASSES' });
    dispatch({ type: 'RESET_CALENDAR' });
    // Only members' body measurements are loaded.
    noteOldMetrics(dispatch);
  }
  dispatch(getLiveClasses(true, isMember, false));

  profile.set_game_info = options.set_game_info;
  profile.subs = first ? [prepare(first, options)] : [];
  const oldProgram = State.getDefaultSub().program;
  dispatch({ type: 'SetSubs', data: profile });
  if (isMarked('isRebuildDue')) announceProgram(dispatch, oldProgram, first?.program);
  if (first?.nutration) noteMealPlan(dispatch);
  setMark(dispatch, 'isWeekMoved', false);
  setMark(dispatch, 'isWeekMoveLost', false);
  setMark(dispatch, 'isServerScheduleDue', false);
  dispatch({ type: 'SET_CURRENT_CHALLENGES', data: profile.challenges });
  // After the profile, which brings the reminders that another phone has saved.
  void dispatch(userMe(true)).then((isTold) => {
    if (isTold) void dispatch(renameWorkoutReminder());
  });

  const { date: metricsDate } = State.getLocalDailyMetrics();
  if (metricsDate && date().diff(metricsDate, 'day') >= 1) {
    dispatch({ type: 'SET_LOCAL_DAILY_METRICS', data: {} });
  }
  quietly(() => services.CloudMessagingManager.analyticsIdentify(profile.subinfo, first));
  // A reload that an event has caused must not cause the next one.
  if (options.withFlashes) dispatch(getFlashes(options.source === 'Flashes'));
  if (options.source === 'swap') dispatch({ type: 'START_WORKOUT_SWAP', data: 'FINISHED' });
}

/**
 * After a rebuild, has the week's page point out that the program is another one, and that the progress is kept. It
 * isn't when the intro week begins or ends.
 */
function announceProgram(dispatch: Dispatch, before?: Program, now?: Program): void {
  setMark(dispatch, 'isRebuildDue', false);
  if (!before?.id || !now?.id) return;
  const isIntro = [before, now].some(({ info }) => info?.type === 'orientation');
  dispatch({ type: 'toolTipHint', payload: now.id !== before.id && !isIntro });
}

function prepare(record: Sub, options: LoadOptions): Sub {
  record.follow = daysBefore(record.range?.follow);
  if (record.supplement?.schedule) record.supplement.schedule = record.supplement.schedule.slice(0, 1);
  if (!takesServerSchedule(options) && !isMarked('isServerScheduleDue')) {
    quietly(() => keepLocalSchedule(State.getDefaultSub(), record));
  }
  return record;
}
