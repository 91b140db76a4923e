import type {
  InvitedFriend,
  MealElement,
  MealItem,
  Notice,
  NutritionDay,
  NutritionPlan,
  NutritionQuestion,
  Position,
  Post,
  PostDetails,
  Program,
  ProgressImage,
  ServerPopup,
  StartupData,
  TrainerProfile,
  UpdateConfig,
  User,
} from '../../../api/records';
import type { LanguageAlias, LanguageId } from '../../../i18n/languages';
import type { HeldInfo } from '../../heldInfo';

/** A program day closed on this device; at most one per date. */
export interface EndedDay extends Position {
  date: string;
  sub_id?: number;
}

/** A day whose media were saved for offline use; its id is made of week and day. */
export interface DownloadedDay extends Position {
  id: string;
  withAlternative?: boolean;
}

/** What the question how a finished meal was has to know. */
export interface MealQuestion {
  meal?: string;
  recipe_id?: MealElement['id'];
  /** What the meal has earned. */
  points: number;
}

/** A slot of the meal plan whose meal was eaten, whatever dish stands there later. */
export interface MarkedMeal extends Position {
  /** The slot; the name is that of the dish. */
  id: number | string;
  name?: string;
  /** Whose it is, and the local date. Earlier versions kept neither. */
  user?: User['id'];
  date?: string;
  /** With it all of the day's meals were eaten. */
  isLast?: boolean;
  /** Until it is answered. */
  question?: MealQuestion;
}

export interface DynamicContent {
  link?: string;
  type?: string;
  title?: string;
  summary?: string;
  /** The page opens with the user signed in. The link itself is saved without the token. */
  signedIn?: true;
  /** The post that a "social" content is about. */
  details?: PostDetails;
}

export interface GlobalMessage {
  title?: string;
  body?: string;
}

export interface ForceUpdateMessage extends GlobalMessage {
  /** The version of the app that has to be replaced. */
  version?: string;
  buttonTitle?: string;
  goTo?: string;
  goToParams?: { url?: string };
}

export type TouchPoint = 'Home' | 'Workouts' | 'Meals' | 'InsideMeal';

/** Fields that are always there after the start, unless a sign-out has dropped them. */
export interface AppStateDefaults {
  appLang: LanguageAlias;
  alreadySelectedLanguage: boolean;
  fromSelectAppLang: boolean;
  isGoalTrackingBusy: { isBusy: boolean; reason: string };
  showNewWorkoutModesTooltip: boolean;
  showNewWorkoutModesModal: boolean;
  lastShownTooltips: Record<TouchPoint, number>;
  seenVideos: (string | number)[];
  videos: Post[];
  welcomeMessage: boolean;
  cartItems: unknown[];
  cartItemsNextWeek: unknown[];
  codePushConfigs: UpdateConfig;
  nextWeekNutrition: Partial<NutritionPlan>;
  isNutritionTourDone: boolean;
  toolTipHint: boolean;
  whatsNewAppVersion: string;
}

/** A message of the talk with the coach; `sender_id` 0 is the coach. */
export interface SupportMessage {
  status?: string;
  sender_id?: number | string;
}

/** A slot for each day of the plan: the day that it repeats, or an entry kept by older versions. */
export type RepeatedDays = (number | NutritionDay | null)[];

export interface AppState extends Partial<AppStateDefaults> {
  // Sign-in, loading and errors
  ac?: string;
  user?: User;
  socialId?: string | number;
  alreadySocialRegistered?: boolean;
  loginError?: string;
  login_?: boolean;
  isotperror?: boolean;
  newUserLogin?: boolean;
  /** Only the token could be read: the profile is assumed, until the service tells it. */
  isProfileDue?: boolean;
  heldInfo?: HeldInfo;
  deviceToken?: string;
  resetPasswordCode?: unknown;
  newAvatar?: string;
  prevID?: number;
  busy?: boolean;
  busy2?: boolean;
  silentBusy?: boolean;
  error?: string;
  global_message?: GlobalMessage | null;
  startupdata?: StartupData;
  startupDataCallStatus?: boolean;
  force_update?: unknown;
  force_update_message?: ForceUpdateMessage;
  remoteConfig?: RemoteConfig;
  cpmessage?: string;
  cpvalue?: number;

  // Program, days and nutrition
  trainers?: TrainerProfile[];
  premiumProgram?: Program;
  subMatchAndChangeStatus?: boolean;
  fromResetProgram?: boolean;
  newProgramsStatus?: boolean;
  lastFollowDate?: string | null;
  lastStartedWorkoutDay?: unknown;
  endedDays?: EndedDay[];
  userStartedWorkout?: string | null;
  lastSelectedDay?: Partial<EndedDay> | null;
  subLastRetrieve?: string | null;
  subLastRetrieveWeek?: number | null;
  subLastRetrieveYear?: number | null;
  /** A new day has made the metric values stale. */
  isMetricsRefreshDue?: boolean;
  orientationWeekEnd?: boolean;
  /** The program has moved to its next week, which no stored load shows yet. */
  isWeekMoved?: boolean;
  /** The same, perhaps: the move had no answer. */
  isWeekMoveLost?: boolean;
  /** The program was rebuilt, or may have been, which no stored load shows yet. */
  isRebuildDue?: boolean;
  /** New meals are wanted, and haven't come yet. */
  isMealPlanDue?: boolean;
  /** The service may still hold the old ones. */
  isMealDropDue?: boolean;
  /** The days as changed on this device must give way to the server's. */
  isServerScheduleDue?: boolean;
  workoutDetails?: WorkoutDetails | null;
  superSetsTutorFinished?: number;
  downloadedDays?: DownloadedDay[];
  downloadDaysPopupFirstTime?: number;
  markedMeals?: MarkedMeal[] | null;
  nutrQuestionsAnswered?: boolean;
  nutr_samples?: MealItem[];
  nutr_questions?: NutritionQuestion[];
  shadowNutration?: RepeatedDays;
  /** What the next week repeats, once that was changed: from its Saturday on it counts in place of `shadowNutration`. */
  ownRepeats?: { from: string; days: RepeatedDays };
  /** The Saturday of the week that `cartItems` are of; `cartItemsNextWeek` are of the one after. */
  cartWeek?: string;
  showNutrPopup?: boolean;
  count?: number;
  progressImages?: ProgressImage[];
  localDailyMetrics?: { date?: string };
  isStepsPermitted?: boolean;
  showRefreshTooltip?: boolean;
  isUpdatingSteps?: boolean;

  // Interface, language and content
  selectedLanguage?: LanguageId;
  userChangedLang?: boolean;
  dynamicURLInfo?: { setup_params?: string; link_params?: string };
  dynamicContent?: DynamicContent;
  GBReferral?: string;
  didOpeniLink?: boolean;
  unsupportedDeepLink?: string;
  notifications?: Notice[];
  popup?: ServerPopup[];
  notificationsList?: Notice[];
  notificationSetsOnce?: boolean;
  currentPopup?: 'EnableNotifications' | '';
  appStartupNativePopupsDone?: boolean;
  didSeeAnnouncment?: boolean;
  didSeeClassesAnnouncment?: boolean;
  hideQuoteSection?: boolean;
  facebookBannerStatus?: string;
  show_nonetwork?: boolean;
  appLastActive?: string;
  appTourSkipping?: number;
  workoutTourDone?: boolean;
  profileTourDone?: boolean;
  workoutElementTourDone?: boolean;
  verticalWorkoutGuideStatus?: boolean;
  showStarterWeekToolTip?: boolean;
  hideRedDot?: boolean;
  hideWorkoutOrangeDot?: boolean;
  hideAudioOrangeDot?: boolean;
  seenIndicators?: string[];
  isWhatsNewShown?: boolean;
  articles?: Post[];
  downloading_video?: boolean;
  videoPlayerType?: string;
  videoCachingEnabled?: boolean;
  isAudioCoachEnabled?: boolean;
  intercom_messages?: number;
  applicationRate?: unknown;
  show_rate?: boolean;
  inviteMylist?: InvitedFriend[];
  invitefriendname?: string;
  doFeedBack?: unknown;
  messages?: SupportMessage[];

  // Only while the process lives: never saved
  activeDay?: number;
  activeWeek?: number;
  currentDay?: number;
  currentWeek?: number;
  seconds?: number;
  secondsPlace?: string;
  current_screen?: string;
  previous_screen?: string;
  current_log?: string;
  whichDayTheUserIsClosing?: Position;
  guestSawRegPopup?: boolean;
}

/** Values by group, section and key. */
export type RemoteConfig = Record<string, Record<string, Record<string, unknown>>>;

/** From this an interrupted workout goes on. */
export interface WorkoutDetails {
  /** The step that was reached. */
  index?: number;
  currentProgress?: number;
  /** How many exercises were reached by going on from one to the next in the player; 0 for whoever trains from the list. */
  numberOfWorkouts?: number;
  /** How long it has run. */
  seconds?: number;
  /** When it began, in milliseconds since 1970. */
  startedAt?: number;
  currentDay?: number | '';
  currentWeek?: number | '';
  /** The members' demo day, whose numbers are those of a real day. */
  isDemoDay?: boolean;
  /** The user was inside the player. */
  isVideoPlayer?: boolean;
}
