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
  Sub,
  TrainerProfile,
  UpdateConfig,
  User,
} from '../../../api/records';
import type { LanguageAlias, LanguageId } from '../../../i18n/languages';
import type { HeldInfo } from '../../heldInfo';
import type { ItemPlace } from '../../state/entries';

/** A program day that was closed on this device. There is at most one per date. */
export interface EndedDay extends Position {
  date: string;
  sub_id?: number;
}

/** A day whose videos were downloaded. `id` is "@week-day". */
export interface DownloadedDay extends Position {
  id: string;
  withAlternative?: boolean;
}

/** What the question "How was your meal?" needs to know. */
export interface MealQuestion {
  meal?: string;
  recipe_id?: MealElement['id'];
  points: number;
}

/** A slot of the meal plan whose meal was eaten, even if another dish stands there later. */
export interface MarkedMeal extends Position {
  /** The id of the slot; `name` is that of the dish. */
  id: number | string;
  name?: string;
  /** The owner and the local date. Earlier versions stored neither. */
  user?: User['id'];
  date?: string;
  /** All of the day's meals were eaten with this one. */
  isLast?: boolean;
  /** Removed once it is answered. */
  question?: MealQuestion;
}

export interface DynamicContent {
  link?: string;
  type?: string;
  title?: string;
  summary?: string;
  /** Opens the page with the user signed in. The stored link doesn't contain the token. */
  signedIn?: true;
  /** For content of the type "social". */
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

/** Fields that have a value from the start. A sign-out may drop them. */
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

/** A message in the conversation with the coach, whose `sender_id` is 0. */
export interface SupportMessage {
  status?: string;
  sender_id?: number | string;
}

/** For each day of the meal plan, the day whose meals it repeats. Older versions stored a copy of that day. */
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
  /** Only the token could be read: this profile is a guess, until the service sends the real one. */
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
  /**
   * The metric values have to be loaded again: after a new day, a start of the app or a sign-in they may be out of
   * date.
   */
  isMetricsRefreshDue?: boolean;
  orientationWeekEnd?: boolean;
  /** The program has moved to its next week, but the stored program is still that of the old one. */
  isWeekMoved?: boolean;
  /** The request to move to the next week got no answer, so the program may have moved or not. */
  isWeekMoveLost?: boolean;
  /** The program was rebuilt, or may have been, and has to be loaded. */
  isRebuildDue?: boolean;
  /** New meals were requested and haven't arrived yet. */
  isMealPlanDue?: boolean;
  /** The service may still have the old meals. Until it has dropped them, each load brings those. */
  isMealDropDue?: boolean;
  /** The next load has to replace the stored schedule, including changes made on this device, by the server's. */
  isServerScheduleDue?: boolean;
  workoutDetails?: WorkoutDetails | null;
  /** Workouts that users left halfway by signing out, by user id. */
  leftWorkouts?: Record<string | number, WorkoutDetails>;
  superSetsTutorFinished?: number;
  downloadedDays?: DownloadedDay[];
  downloadDaysPopupFirstTime?: number;
  markedMeals?: MarkedMeal[] | null;
  nutrQuestionsAnswered?: boolean;
  nutr_samples?: MealItem[];
  nutr_questions?: NutritionQuestion[];
  shadowNutration?: RepeatedDays;
  /** Repeats that were changed for the next week. From the Saturday in `from` on they replace `shadowNutration`. */
  ownRepeats?: { from: string; days: RepeatedDays };
  /** The Saturday of the week that `cartItems` belong to. `cartItemsNextWeek` belong to the week after it. */
  cartWeek?: string;
  showNutrPopup?: boolean;
  count?: number;
  progressImages?: ProgressImage[];
  /** The pictures of `progressImages` as data URLs, by code; "" if the service no longer has the picture. */
  progressPictures?: Record<string, string>;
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

export interface WorkoutDetails {
  /** The step in the workout's plan. */
  index?: number;
  currentProgress?: number;
  /** How many exercises the user has reached by moving on in the player. Stays 0 when training from the list. */
  numberOfWorkouts?: number;
  seconds?: number;
  /** Milliseconds since 1970. Identifies the workout. */
  startedAt?: number;
  currentDay?: number | '';
  currentWeek?: number | '';
  /** The program that the day belongs to. Earlier versions stored neither. */
  subId?: Sub['id'] | null;
  programId?: Sub['program_id'];
  /** The day was still to be done when the workout began: it wasn't trained again. */
  isFirstTime?: boolean;
  /** The members' demo day. Its day and week are those of a real day. */
  isDemoDay?: boolean;
  /** The user was in the player, not in the list. */
  isVideoPlayer?: boolean;
  /** Exercises that were swapped for this workout only. */
  swaps?: WorkoutSwap[];
}

/** The ids of the exercise that the program had there before all swaps, and of the one that the workout has. */
export interface WorkoutSwap extends ItemPlace {
  from?: number;
  to?: number;
}
