import type { NutritionDay, ScheduleEntry, SetRecord, UserInfo } from '../../api/records';
import { saveWorkoutRecord } from '../../api/setLogSync';
import { State } from '../state';
import type { Action, Deferred, EndedDay, MarkedMeal } from '../types';

/** Makes the creator that puts one value into the store, under the payload field that its type names. */
const put =
  <Value>(type: string, field = 'data') =>
  (value: Value): Deferred<Action> =>
  (dispatch) =>
    dispatch({ type, [field]: value });

/** The same with a value for callers that give none. */
const putOr =
  <Value>(usual: Value, type: string, field = 'data') =>
  (value: Value = usual): Deferred<Action> =>
    put<Value>(type, field)(value);

/** Makes the creator of an action that always says the same. */
const tell = (type: string, payload?: Record<string, unknown>) => (): Deferred<Action> => (dispatch) =>
  dispatch({ type, ...payload });

// Tours, tooltips, indicators and dots
export const workoutTourDone = put<boolean>('WORKOUT_TOUR_DONE', 'workoutTourDone');
export const nutrationTourDone = put<boolean>('NUTRATION_TOUR_DONE', 'payload');
export const profileTourDone = put<boolean>('PROFILE_TOUR_DONE', 'profileTourDone');
export const workoutElementTourDone = put<boolean>('WORKOUT_ELEMENT_TOUR_DONE', 'workoutElementTourDone');
export const appTourSkipping = put<number>('APP_TOUR_SKIPPING', 'appTourSkipping');
export const setVerticalWorkoutGuide = put<boolean>('VERTICAL_WORKOUT_GUIDE', 'verticalWorkoutGuideStatus');
export const showStarterWeekToolTip = put<boolean>('SHOW_STARTER_TOOLTIP');
export const setShowNewWorkoutModesTooltip = putOr(false, 'SHOW_NEW_WORKOUT_MODES_TOOLTIP');
export const setShowNewWorkoutModesModal = putOr(false, 'SHOW_NEW_WORKOUT_MODES_MODAL');
export const seenIndicator = put<string>('HAS_SEEN_INDICATOR');
export const hideRedDot = tell('HIDE_RED_DOT', { hideRedDot: true });
export const hideWorkoutOrangeDot = tell('HIDE_WORKOUT_ORANGE_DOT', { hideWorkoutOrangeDot: true });
export const hideAudioOrangeDot = putOr(true, 'HideAudioOrangeDot', 'hideAudioOrangeDot');
export const hideQuoteSection = put<boolean>('HIDE_QUOTE_SECTION');
export const facebookBannerStatus = put<string>('FACEBOOK_BANNER', 'facebookBannerStatus');
export const openWelcomeMessage = putOr(false, 'OPEN_WELCOME_MESSAGE');
export const setIsWhatsNewShown = putOr(true, 'WHATS_NEW_IS_SHOWN');
export const appStartupNativePopupsDone = put<boolean>('APP_Startup_Native_Popups_Done', 'payload');
export const notficationSetsOnce = tell('SET_NOTFICATION_ONCE');
export const setVideoSeen = put<string | number>('SET_SEEN_REVIEW_VIDEOS', 'currentSeenId');
export const orientationWeekEnd = put<boolean>('ORIENTATION_WEEK_END');

// Language, start and sign-in; the first three are plain actions
export const setAlreadySelectedLang = (payload: boolean) => ({ type: 'SET_ALREADY_SELECTED_LANG', payload });
export const setIsFromSelectAppLang = (payload: boolean) => ({ type: 'SET_FROM_SELECT_APP_LANG', payload });
export const SetIsAudioCoachEnabled = (data: boolean) => ({ type: 'SET_IS_AUDIO_COACH_ENABLED', data });
export const setIsAudioCoachEnabled = put<boolean>('SET_IS_AUDIO_COACH_ENABLED');
export const setAppLastActive = put<string>('APP_LAST_ACTIVE');
export const NewUserLogin = put<boolean>('NEW_USER_LOGIN', 'newUserLogin');
export const newUserLogin = NewUserLogin;
export const setInfo = put<UserInfo>('SetInfo');
export const resetDynamicContent = tell('SET_DYNAMIC_CONTENT', { dynamicContent: {} });

// Program, days and workouts
export const setLastFollowDate = put<string | null>('LastFollowDate', 'lastFollowDate');
export const userStartedWorkout = put<string>('USER_STARTED_WORKOUT', 'date');
export const CurrentWorkoutDetails = put<ScheduleEntry | null>('WORK_OUT_DETAILS', 'workoutDetails');
export const UpdateSubLocal = put<unknown>('UPDATE_SUB_LOCAL', 'graph');
export const updateSubLocal = UpdateSubLocal;
export const loadedSubs = put<boolean>('LOADED_SUB');
export const resetSubMatchAndChangeStatus = tell('SubMatchAndChange', { subMatchAndChangeStatus: false });

/** Marks the given record itself with the program that the day belongs to. */
export const setLastSelectedDay =
  (day: Partial<EndedDay>): Deferred<Action> =>
  (dispatch) => {
    day.sub_id = State.getDefaultSub().id;
    return dispatch({ type: 'LAST_SELECTED_DAY', day });
  };

/** Keeps the logged sets of an exercise. Called directly, not dispatched. */
export const addWorkoutRecord = (elementId: string | number, sets: SetRecord[]): void =>
  saveWorkoutRecord({ [elementId]: sets });

/** A new day has begun. */
export const resetCalendarAndNut = (): Deferred<void> => (dispatch) => {
  dispatch({ type: 'RESET_CALENDAR' });
  dispatch({ type: 'RESET_MarkedMeals' });
};

// Nutrition, water and shopping list
export const MarkedMeals = (type: string, markedMeals: MarkedMeal[]): Deferred<Action> =>
  put<MarkedMeal[]>(type, 'markedMeals')(markedMeals);
export const setWaterCups = put<number>('WaterCup', 'count');
export const updateShadowNutration = put<NutritionDay[]>('SET_SHADOW_NUTRATION', 'shadowNutration');
export const addToCart = put<unknown[]>('ADD_TO_CART');
export const addToCart_nextWeek = put<unknown[]>('ADD_TO_CART_NEXT_WEEK');

// Workouts tab
export const setClassesAnnouncementPopupSeen = put<boolean>('SET_CLASSES_ANNOUNCEMENT_POPUP_SEEN');
export const setOpeniLink = put<boolean>('SET_OPEN_I_LINK');

// Any value
export const refresh = tell('Refresh');
export const error = put<unknown>('Error');

/** Writes in place at a dotted path: no screen is told. */
export const resetStateValue =
  (path: string, value: unknown = null, slice = ''): Deferred<void> =>
  () =>
    State.resetStateValue(path, value, slice);

export const resetSingleStateValue = (key: string, resetValue: unknown): Deferred<Action> =>
  put('RESET_SINGLE_STATE_VALUE')({ key, resetValue });
