import type { ActionOf, ActionType } from '../slices/actions';
import { State } from '../state';
import type { StatePath, Writable } from '../state/access';
import type { Action, AppState, Deferred, EndedDay } from '../types';

type Payload<Type extends ActionType> = Exclude<keyof ActionOf<Type>, 'type'> & string;

type Value<Type extends ActionType, Field extends Payload<Type>> = Exclude<ActionOf<Type>[Field], undefined>;

/** Makes an action creator that stores one value. */
const put =
  <Type extends ActionType, Field extends Payload<Type> = 'data' & Payload<Type>>(
    type: Type,
    field = 'data' as Field,
  ) =>
  (value: Value<Type, Field>) =>
    ({ type, [field]: value }) as unknown as Action;

const putOr =
  <Type extends ActionType, Field extends Payload<Type> = 'data' & Payload<Type>>(
    usual: Value<Type, Field>,
    type: Type,
    field = 'data' as Field,
  ) =>
  (value = usual) =>
    put(type, field)(value);

const tell = (action: Action) => () => action;

// Tours, tooltips, indicators and dots
export const workoutTourDone = put('WORKOUT_TOUR_DONE', 'workoutTourDone');
export const nutrationTourDone = put('NUTRATION_TOUR_DONE', 'payload');
export const profileTourDone = put('PROFILE_TOUR_DONE', 'profileTourDone');
export const workoutElementTourDone = put('WORKOUT_ELEMENT_TOUR_DONE', 'workoutElementTourDone');
export const appTourSkipping = put('APP_TOUR_SKIPPING', 'appTourSkipping');
export const setVerticalWorkoutGuide = put('VERTICAL_WORKOUT_GUIDE', 'verticalWorkoutGuideStatus');
export const showStarterWeekToolTip = put('SHOW_STARTER_TOOLTIP');
export const setShowNewWorkoutModesTooltip = putOr(false, 'SHOW_NEW_WORKOUT_MODES_TOOLTIP');
export const setShowNewWorkoutModesModal = putOr(false, 'SHOW_NEW_WORKOUT_MODES_MODAL');
export const seenIndicator = put('HAS_SEEN_INDICATOR');
export const hideRedDot = tell({ type: 'HIDE_RED_DOT', hideRedDot: true });
export const hideWorkoutOrangeDot = tell({ type: 'HIDE_WORKOUT_ORANGE_DOT', hideWorkoutOrangeDot: true });
export const hideAudioOrangeDot = putOr(true, 'HideAudioOrangeDot', 'hideAudioOrangeDot');
export const hideQuoteSection = put('HIDE_QUOTE_SECTION');
export const facebookBannerStatus = put('FACEBOOK_BANNER', 'facebookBannerStatus');
export const openWelcomeMessage = putOr(false, 'OPEN_WELCOME_MESSAGE');
export const setIsWhatsNewShown = putOr(true, 'WHATS_NEW_IS_SHOWN');
export const appStartupNativePopupsDone = put('APP_Startup_Native_Popups_Done', 'payload');
export const notficationSetsOnce = tell({ type: 'SET_NOTFICATION_ONCE' });
export const setVideoSeen = put('SET_SEEN_REVIEW_VIDEOS', 'currentSeenId');
export const orientationWeekEnd = put('ORIENTATION_WEEK_END');

// Language, start and sign-in
export const setAlreadySelectedLang = put('SET_ALREADY_SELECTED_LANG', 'payload');
export const setIsFromSelectAppLang = put('SET_FROM_SELECT_APP_LANG', 'payload');
export const setIsAudioCoachEnabled = put('SET_IS_AUDIO_COACH_ENABLED');
export const setAppLastActive = put('APP_LAST_ACTIVE');
export const newUserLogin = put('NEW_USER_LOGIN', 'newUserLogin');
export const setInfo = put('SetInfo');
export const resetDynamicContent = tell({ type: 'SET_DYNAMIC_CONTENT', dynamicContent: {} });

// Program, days and workouts
export const setLastFollowDate = put('LastFollowDate', 'lastFollowDate');
export const userStartedWorkout = put('USER_STARTED_WORKOUT', 'date');
export const currentWorkoutDetails = put('WORK_OUT_DETAILS', 'workoutDetails');
export const updateSubLocal = put('UPDATE_SUB_LOCAL', 'graph');
export const loadedSubs = put('LOADED_SUB');
export const resetSubMatchAndChangeStatus = tell({
  type: 'SubMatchAndChange',
  subMatchAndChangeStatus: false,
});

/** Adds the id of the program to `day` itself. */
export const setLastSelectedDay =
  (day: Partial<EndedDay>): Deferred<Action> =>
  (dispatch) => {
    day.sub_id = State.getDefaultSub().id;
    return dispatch({ type: 'LAST_SELECTED_DAY', day });
  };

/** Called on a new day. */
export const resetCalendarAndNut = (): Deferred<void> => (dispatch) => {
  dispatch({ type: 'RESET_CALENDAR' });
  dispatch({ type: 'FORGET_OLD_MEALS' });
};

// Nutrition, water and shopping list
export const setWaterCups = put('WaterCup', 'count');
export const updateShadowNutration = put('SET_SHADOW_NUTRATION', 'shadowNutration');
export const addToCart = put('ADD_TO_CART');
export const addToCart_nextWeek = put('ADD_TO_CART_NEXT_WEEK');

// Workouts tab
export const setClassesAnnouncementPopupSeen = put('SET_CLASSES_ANNOUNCEMENT_POPUP_SEEN');
export const setOpeniLink = put('SET_OPEN_I_LINK');

/** The number of unread conversations in the support messenger. */
export const intercomMessages = put('IntercomMessage');

// Any value
export const refresh = tell({ type: 'Refresh' });
export const error = put('Error');

/** Writes in place, so no screen redraws. */
export const resetStateValue =
  <Slice extends Writable = ''>(
    path: StatePath<Slice>,
    value: unknown = null,
    slice?: Slice,
  ): Deferred<void> =>
  () =>
    State.resetStateValue(path, value, slice);

export const resetSingleStateValue = <Field extends keyof AppState>(
  key: Field,
  resetValue: AppState[Field],
): Action => ({
  type: 'RESET_SINGLE_STATE_VALUE',
  data: { key, resetValue } as ActionOf<'RESET_SINGLE_STATE_VALUE'>['data'],
});
