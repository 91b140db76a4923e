import { Cache } from '../../../api/Cache';
import type { Notice, Post, ServerPopup } from '../../../api/records';
import { runtime } from '../../../runtime/values';
import { type Changes, take } from '../reducer';
import type { AppState, DynamicContent, TouchPoint } from './state';

const store = take<AppState>();

/** For each place with a coach's tip, the program day on which the tip was last closed. A sign-out resets them. */
export const neverShown: Record<TouchPoint, number> = { Home: 0, Workouts: 0, Meals: 0, InsideMeal: 0 };

export const userInterface = {
  CHANGE_LANGUAGE: store('selectedLanguage'),
  CHANGE_LANGUAGE_FROM_SETTINGS: store('userChangedLang'),
  SWITCH_LANG: store('appLang', 'data'),
  SET_ALREADY_SELECTED_LANG: store('alreadySelectedLanguage', 'payload'),
  SET_FROM_SELECT_APP_LANG: store('fromSelectAppLang', 'payload'),

  SetURLInfo: (state: AppState, { data }: { data?: AppState['dynamicURLInfo'] }) => ({
    dynamicURLInfo: { ...state.dynamicURLInfo, ...data },
  }),
  SET_DYNAMIC_CONTENT: (_state: AppState, { dynamicContent }: { dynamicContent?: DynamicContent }) => {
    runtime.dynamicContent = dynamicContent;
    return { dynamicContent };
  },
  SetGBReferral: (_state: AppState, { data }: { data: { GBReferral?: string } }) => ({
    GBReferral: data.GBReferral,
  }),
  SET_OPEN_I_LINK: store('didOpeniLink', 'data'),
  UNSUPPORTED_DEEP_LINK: store('unsupportedDeepLink', 'data'),
  APP_LAST_ACTIVE: store('appLastActive', 'data'),

  SetFlashes: (_state: AppState, { data }: { data: { notification?: Notice[]; popup?: ServerPopup[] } }) => ({
    notifications: data.notification,
    popup: data.popup,
  }),
  PopupReset: () => ({ popup: [] }),
  PopNotification: ({ notifications }: AppState) => ({ notifications: notifications?.slice(1) }),
  SET_NOTIFICATIONS_LIST: store('notificationsList'),
  SET_NOTFICATION_ONCE: () => ({ notificationSetsOnce: true }),
  CURRENT_POPUP: store('currentPopup', 'data'),
  APP_Startup_Native_Popups_Done: store('appStartupNativePopupsDone', 'payload'),
  OPEN_WELCOME_MESSAGE: store('welcomeMessage', 'data'),
  SET_ANNOUNCEMENT_POPUP_SEEN: store('didSeeAnnouncment', 'data'),
  SET_CLASSES_ANNOUNCEMENT_POPUP_SEEN: store('didSeeClassesAnnouncment', 'data'),
  HIDE_QUOTE_SECTION: store('hideQuoteSection', 'data'),
  FACEBOOK_BANNER: store('facebookBannerStatus'),
  ShowNoNetwork: store('show_nonetwork', 'data'),

  APP_TOUR_SKIPPING: store('appTourSkipping'),
  WORKOUT_TOUR_DONE: store('workoutTourDone'),
  NUTRATION_TOUR_DONE: store('isNutritionTourDone', 'payload'),
  PROFILE_TOUR_DONE: store('profileTourDone'),
  WORKOUT_ELEMENT_TOUR_DONE: store('workoutElementTourDone'),
  VERTICAL_WORKOUT_GUIDE: store('verticalWorkoutGuideStatus'),
  SHOW_NEW_WORKOUT_MODES_TOOLTIP: store('showNewWorkoutModesTooltip', 'data'),
  SHOW_NEW_WORKOUT_MODES_MODAL: store('showNewWorkoutModesModal', 'data'),
  SET_SHOWN_TOOLTIP: (state: AppState, { data }: { data: { touchPoint: TouchPoint; day: number } }) => ({
    lastShownTooltips: { ...(state.lastShownTooltips ?? neverShown), [data.touchPoint]: data.day },
  }),
  SHOW_STARTER_TOOLTIP: store('showStarterWeekToolTip', 'data'),
  HIDE_RED_DOT: store('hideRedDot'),
  HIDE_WORKOUT_ORANGE_DOT: store('hideWorkoutOrangeDot'),
  HideAudioOrangeDot: store('hideAudioOrangeDot'),
  HAS_SEEN_INDICATOR: ({ seenIndicators = [] }: AppState, { data }: { data: string }) => ({
    seenIndicators: seenIndicators.includes(data) ? seenIndicators : [...seenIndicators, data],
  }),
  WHATS_NEW_IS_SHOWN: (_state: AppState, { data }: { data?: boolean }) => ({
    isWhatsNewShown: data,
    whatsNewAppVersion: Cache.appVersion(),
  }),

  Videos: (_state: AppState, { data }: { data: Post[] }) => ({
    videos: data.filter(({ type }) => type === 'Video' || type === 'ActivationVideo'),
    articles: data.filter(({ type }) => type === 'Article'),
    error: '',
    global_message: null,
  }),
  SET_SEEN_REVIEW_VIDEOS: (state: AppState, { currentSeenId }: { currentSeenId: string | number }) => ({
    seenVideos: [...(state.seenVideos ?? []), currentSeenId],
  }),
  DownloadingVideo: (_state: AppState, { data }: { data?: boolean }) => ({
    downloading_video: data,
    error: '',
  }),
  SET_VIDEO_MEDIA_PLAYER: store('videoPlayerType', 'data'),
  SET_VIDEO_CACHING: store('videoCachingEnabled', 'data'),
  SET_IS_AUDIO_COACH_ENABLED: store('isAudioCoachEnabled', 'data'),

  IntercomMessage: (_state: AppState, { data }: { data?: number }) => ({
    intercom_messages: data,
    error: '',
  }),
  SetRate: store('applicationRate', 'data'),
  ShowRate: store('show_rate', 'data'),
  inviteMylist: store('inviteMylist'),
  Invite_Friend_Name: store('invitefriendname'),
  Feedback: (_state: AppState, { data }: { data?: unknown }) => ({
    doFeedBack: data,
    busy: false,
    error: '',
  }),
} satisfies Changes<AppState>;
