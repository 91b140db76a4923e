import { API } from '../../api/API';
import { recordOf } from '../../api/endPoints/answers';
import { date, dayOf, weekDayOf } from '../../platform/dates';
import { addDoneDays } from '../doneDays';
import { weekOf } from '../mealWeeks';
import { State } from '../state';
import { rememberUser } from '../state/rememberUser';
import type { Deferred, Dispatch } from '../types';
import { getScoreSchema } from './challenges';
import { awaitGameInfo } from './effortReports';
import { setMark } from './marks';
import { noteOldMetrics, refreshMetricsIfDue } from './metricsRefresh';
import { fetchCurrent } from './programChanges';
import { getNutritionNextWeek } from './programParts';
import { type LoadOptions, type LoadSource, storeProfile, takesServerSchedule } from './programStore';
import { GENERAL_ERROR, isUnanswered, later, request, showError } from './protocol';

const ALREADY_RUNNING = 'Already Running';

/** Loads that follow a change on the server. One that was already running doesn't include the change. */
const FOLLOWS_CHANGE: LoadSource[] = ['movenextweek', 'matchandchange', 'swap', 'Flashes'];

const loads = new Set<Promise<boolean>>();

/** Whether a load has found no connection, and none has succeeded since for the same user. */
let isMissing = () => false;

/**
 * Whether a new connection is the time to load the program: without one a load has failed, or a new week of meals has
 * begun. Waits for the loads that are running.
 */
export async function isLoadDue(): Promise<boolean> {
  while (loads.size) await Promise.all(loads);
  const { saturday } = State.getDefaultSub().nutration ?? {};
  return isMissing() || (saturday !== undefined && saturday < weekOf());
}

/** Loads the whole program and what depends on it. Resolves whether it was stored. */
export const loadSubs =
  (
    set_game_info = true,
    resetCalendar = false,
    source: LoadSource = '',
    withFlashes = true,
  ): Deferred<Promise<boolean>> =>
  async (dispatch) => {
    const isSameUser = rememberUser();
    const options: LoadOptions = { set_game_info, resetCalendar, withFlashes, source };
    let isRefused = false;
    const load = fetchProgram(dispatch, options, () => {
      isRefused = true;
    });
    loads.add(load);
    const isStored = await load;
    loads.delete(load);
    if (!isRefused || !FOLLOWS_CHANGE.includes(source) || !loads.size) return isStored;

    await Promise.all(loads);
    return isSameUser() && dispatch(loadSubs(set_game_info, resetCalendar, source, withFlashes));
  };

function fetchProgram(dispatch: Dispatch, options: LoadOptions, onRefused: () => void): Promise<boolean> {
  beginLoad(dispatch, options);
  const wasMember = State.isPremiumUser();
  const takeGameInfo = awaitGameInfo();

  return request(dispatch, {
    call: async () => {
      const saturday = weekOf();
      const answer = await fetchCurrent(() => API.GetProfile());
      // A profile that was loaded as a long-running operation comes wrapped.
      const profile = answer.api_type === 'async' ? recordOf(answer.data?.Profile) : answer;
      const meals = profile.subs?.[0]?.nutration;
      if (meals) meals.saturday = saturday;
      profile.gameinfo = options.set_game_info ? await takeGameInfo(profile.gameinfo) : undefined;
      const { gameInfo } = State.getSubsState();
      await addDoneDays(profile);
      // The reward of a workout was booked meanwhile, and this record lacks it.
      if (State.getSubsState().gameInfo !== gameInfo) profile.gameinfo = undefined;
      return profile;
    },
    onSuccess: (profile) => {
      isMissing = () => false;
      const set_game_info = profile.gameinfo !== undefined;
      storeProfile(dispatch, profile, { ...options, set_game_info, wasMember });
      refreshMetricsIfDue(dispatch);
      later(500, () => dispatch(getNutritionNextWeek()));
      dispatch(getScoreSchema());
      dispatch({ type: 'LOADED_SUB', data: true });
      // With a program, `userMe` ends the loaders.
      if (!profile.subs) dispatch({ type: 'RefreshAll' });
    },
    onFailure: (reason) => {
      if (isUnanswered(reason)) isMissing = rememberUser();
      if (reason === ALREADY_RUNNING) onRefused();
      else if (State.getNetworkState().isConnected) showError(dispatch, GENERAL_ERROR)(reason);
      else dispatch({ type: 'RefreshAll' });
    },
  });
}

/** Shows the loader, notes the date, and clears what belongs to an earlier day. */
function beginLoad(dispatch: Dispatch, options: LoadOptions): void {
  const { resetCalendar, source } = options;
  const now = date();
  const today = dayOf(now);
  const last = State.getSubLastRetrieveInfo().date;
  if (last && last !== today) {
    dispatch({ type: 'FORGET_OLD_MEALS' });
    noteOldMetrics(dispatch);
  }
  // Unless the new week's meals were loaded in advance, last week's would show meanwhile.
  const lacksMeals =
    last !== today && weekDayOf(now) === 1 && State.getWeekNutrition()?.saturday !== weekOf(0, now);
  const isSilent = source === 'home' && State.getDefaultSub().id && !lacksMeals;
  dispatch({ type: isSilent ? 'SilentBusy' : 'Busy2' });

  dispatch({ type: 'SUB_LAST_RETRIEVE', date: today, week: now.isoWeek(), year: now.year() });
  if (resetCalendar) dispatch({ type: 'RESET_CALENDAR' });
  // If this load fails, the next one has to do it.
  if (takesServerSchedule(options)) setMark(dispatch, 'isServerScheduleDue', true);
}
