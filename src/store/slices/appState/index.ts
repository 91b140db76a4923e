import { Cache } from '../../../api/Cache';
import { runtime } from '../../../runtime/values';
import { isInvitation } from '../../state/links';
import { isGuest } from '../../takeOver';
import { reducerOf, typesOf } from '../reducer';
import { neverShown, userInterface } from './interface';
import { leaveWorkout } from './leftWorkouts';
import { program } from './program';
import { session } from './session';
import type { AppState, AppStateDefaults } from './state';

const notTracking = () => ({ isBusy: false, reason: '' });

const initial = (): AppState =>
  ({
    appLang: 'eg',
    alreadySelectedLanguage: false,
    fromSelectAppLang: false,
    isGoalTrackingBusy: notTracking(),
    showNewWorkoutModesTooltip: true,
    showNewWorkoutModesModal: true,
    lastShownTooltips: neverShown,
    seenVideos: [],
    videos: [],
    welcomeMessage: false,
    cartItems: [],
    cartItemsNextWeek: [],
    codePushConfigs: {},
    nextWeekNutrition: {},
    isNutritionTourDone: false,
    toolTipHint: false,
    whatsNewAppVersion: Cache.appVersion(),
  }) satisfies AppStateDefaults;

const ofPhone = (state: AppState) => ({
  remoteConfig: state.remoteConfig,
  selectedLanguage: state.selectedLanguage,
  alreadySelectedLanguage: Boolean(state.selectedLanguage),
  appLang: state.appLang,
  fromSelectAppLang: false,
  startupdata: state.startupdata,
});

/** A friend's invitation counts for whoever signs up next on this phone, but not a second time. */
function unusedInvitation({ dynamicURLInfo, user }: AppState): Partial<AppState> | undefined {
  const { setup_params } = dynamicURLInfo ?? {};
  const isUsed = !isGuest(user) && user?.info?.setup_params === setup_params;
  return isInvitation(setup_params) && !isUsed ? { dynamicURLInfo: { setup_params } } : undefined;
}

/**
 * A sign-out drops every field that isn't named here. Device settings stay, and what the same user finds again at the
 * next sign-in.
 */
const signOut = (state: AppState): AppState => ({
  ...ofPhone(state),
  user: { info: { trackingUID: state.user?.info?.trackingUID } },
  seenIndicators: [...(state.seenIndicators ?? [])],
  subLastRetrieve: state.subLastRetrieve,
  subLastRetrieveWeek: state.subLastRetrieveWeek,
  subLastRetrieveYear: state.subLastRetrieveYear,
  markedMeals: state.markedMeals,
  nutrQuestionsAnswered: state.nutrQuestionsAnswered,
  hideRedDot: state.hideRedDot,
  lastFollowDate: state.lastFollowDate,
  endedDays: state.endedDays,
  ...leaveWorkout(state),
  ...unusedInvitation(state),
  isWhatsNewShown: state.isWhatsNewShown,
  // If nobody is signed in, the id stays: a second sign-out must not forget whose data this is.
  prevID: state.user?.id ?? state.prevID,
  isGoalTrackingBusy: notTracking(),
  whatsNewAppVersion: Cache.appVersion(),
});

/** Content that a link has opened for one user isn't meant for the next. */
const leaving =
  (leave: (state: AppState) => AppState) =>
  (state: AppState): AppState => {
    runtime.dynamicContent = undefined;
    return leave(state);
  };

const changes = { ...session, ...program, ...userInterface };

export type AppStateChanges = typeof changes;

export const APP_STATE_ACTION_TYPES = { ...typesOf(changes), Logout: 'Logout' } as const;

export const appStateReducer = reducerOf(initial, changes, {
  Logout: leaving(signOut),
  AccountDeleted: leaving((state) => ({
    ...initial(),
    ...ofPhone(state),
    leftWorkouts: state.leftWorkouts,
  })),
});
