import type { Position } from './program';

/** A path under the content host, or a full address. */
export type ContentPath = string;

/** The signed-in user, as "/user/me" returns it and as it is stored. */
export interface User {
  id?: number;
  username?: string;
  first_name?: string;
  email?: string;
  phone?: string;
  createdAt?: string;
  /** Only moderators of challenge timelines have one. */
  permission?: UserPermission | null;
  public_key?: string;
  hashed_email_address?: string;
  hashed_phone_number?: string;
  info?: UserInfo;
}

export interface UserPermission {
  groups_ids?: string[];
  permissions?: number[];
}

/** Profile and settings. When saving, send only the changed fields. */
export interface UserInfo {
  name?: string;
  email?: string;
  /** International, without the "+". */
  mobile?: string;
  profile_pic?: ContentPath;
  /** The text that users write about themselves. */
  description?: string;
  lang?: string;
  reg_method?: string;
  /** 1 once a registration by e-mail address was accepted. */
  reg_status?: number;
  reg_from?: string;
  country_code?: string;
  reg_country_code?: string;
  city?: string;
  /** The partner through which the user signed up. */
  entity_id?: string;
  /** Any value means that the user came through a partner. */
  specialUser?: boolean | string;
  already_registered?: boolean;
  import_guest?: boolean;
  orient_status?: 'new' | 'finished' | 'skipped';
  /** The link through which the app was installed or first opened. Some profiles have an object here. */
  setup_params?: string | object;
  /** The link that last opened the app. */
  link_params?: string | object;
  trackingUID?: string;
  adjustUID?: string;
  appsFlyerUID?: string;
  af_status?: string;
  af_media_source?: string;
  af_campaign?: string;

  device_token?: string;
  /** UTC minus local time, in minutes: -120 for UTC+2. */
  time_offset?: number;
  isHuawei?: boolean;
  os?: string;
  app_ver?: string;
  app_build_ver?: string;
  appInstanceId?: string;
  /** The loyalty service's code of the friend who invited the user. */
  GBReferral?: string;
  /** The user's points at the loyalty service. */
  gameBallPoints?: number;

  gender?: string;
  age?: number;
  birthDate?: string;
  height?: number | string;
  weight?: number | string;
  fat?: number | string;
  /** Weight and fat at sign-up, the first points of the charts. */
  org_weight?: number | string;
  org_fat?: number | string;
  weight_goal?: number | string;
  fat_goal?: number | string;
  /** Cups a day. */
  water_goal?: number;
  /** When weight or fat was last changed. */
  last_info_update?: string;
  s_last_weight_update?: string;
  /** When the user last sent in a body scan for a challenge. */
  last_updated_inbody?: string;
  /** Calculated by the service. `calories_schema` has the daily calories for each `weight_target`. */
  calories?: { bmr?: number; calories_target?: number; calories_schema?: Record<string, number> };
  calories_target?: number;

  /** A plain string in older profiles. */
  goal?: string | string[];
  weight_target?: string;
  target?: string;
  /** What the user came for: "workouts", "nutrition" or "all". */
  focus?: string;
  /** The training style, such as "bodybuilding". */
  pref?: string;
  place?: string;
  /** Training level, from 1 (beginner) to 4. */
  level?: number;
  /** Training days a week. */
  days?: number;
  /**
   * Either the numbers of the training days, or seven flags (1 for a training day) that start with the weekday on which
   * the user chose them.
   */
  weekDays?: number[];
  /** The training days by number; 1 is Saturday. */
  weekDaysNumbers?: number[];
  duration?: number | string;
  /** The length of a workout as a text, the same in every language: see `TRAINING_TARGETS`. */
  training_target?: string;
  modes?: string[];
  /** The training style, if it isn't the standard one. */
  workout_presets?: string[];
  tools?: string[];
  /** From here to `nut_options`: answers to the trainer's questions, either an offered text or a number. */
  special?: string;
  last_practice?: string;
  /** Months. */
  continues_practice?: number;
  muscleup?: string;
  pullup?: number;
  dips?: number;
  pushup?: number;
  squat?: number;
  stairs?: number;
  progress_speed?: string;
  nut_options?: string;
  selected_program?: number;
  fav_trainer?: number;
  /** The user has answered the trainer's questions. */
  finish_wizard?: boolean;
  /** False if those questions were only about meals. */
  finishedWorkoutsWizard?: boolean;

  meal_program_type?: string;
  meals_count_pref?: string;
  meals_cuisine_pref?: string;
  meals_style_pref?: string;
  meals_class_pref?: string;
  meals_options_pref?: string;
  meals_change_pref?: string;
  meals_filter_pref?: string;
  breakfast_ing?: string;
  /** For lunch. */
  launch_ing?: string;
  dinner_ing?: string;
  use_new_nut_system?: boolean;
  answer_nut_system?: boolean;
  nut_tour_done?: boolean;

  progressImages?: ProgressImage[];
  goal_tracking_prefs?: GoalTrackingPrefs;
  notification_system?: NotificationSystem;
  /** The quick workout that was chosen at random for today. */
  randomFW?: { id?: string | number; endAt?: string };
  /** The stars that the user gave the app. */
  application_rate?: number;
  /** Answers to the questions of a partner's challenge, by their `attr_key`. */
  challenge_answers?: Record<string, string>;
  /** The partner bank's decision about the user. */
  isWaitingReview?: 'accept' | 'reject';
  local_metric?: boolean;
  freeVersion?: string;
  /** A content host for this user only. */
  cdnUrl?: string;

  /** Ids of the finished onboarding steps; `boarding_steps` is the number of all steps. */
  boarding_list?: number[] | 'skipped';
  free_boarding_list?: number[] | 'skipped';
  boarding_steps?: number;
  free_boarding_steps?: number;
  launchCount?: number;
  videoCachingEnabled?: boolean;
  videoPlayerType?: string;

  /** Flags for what the user has seen, answered or done. */
  acceptedInvite?: boolean;
  appTour?: boolean;
  chatPressed?: boolean;
  checkListIntro?: boolean;
  checkListTour?: boolean;
  hear_aboutus?: boolean;
  isHasWeightLoggingRecords?: boolean;
  isNutritionTooltipHidden?: boolean;
  isWorkoutOnBoardingDismissedTooltipHidden?: boolean;
  isWorkoutTooltipsDismissed?: boolean;
  isWorkoutTooltipsFinished?: boolean;
  joinedFB?: boolean;
  seenActivationVideo?: boolean;
  seenAutoRestAnnounce?: boolean;
  seenMobileNumberPop?: boolean;
  seenOnboarding?: boolean;
  showWorkoutDayMoved?: boolean;
  /** False once the user has closed this task on the home tab. */
  showInviteTask?: boolean;
  showNotificationsTask?: boolean;
}

export interface ProgressImage {
  code: string;
  date: string;
  weight?: number | string;
  /** Whether it is a weekly photo or was taken after a workout. Missing in the oldest photos, which are weekly ones. */
  postpoint?: 'progress' | 'workout' | '';
}

export interface GoalTrackingPrefs {
  minimizedScreens?: string[];
  goals?: { steps?: number; distance?: number; water?: number };
  started_workout?: boolean;
  started_nutration?: boolean;
  steps_unit?: 'step_count' | 'step_distance';
}

/** When a reminder comes: at a date and time, or at a time of day such as "09:00:00". */
interface ReminderSchedule {
  schedule?: string | Date | null;
  schedule_type?: 'date' | 'time';
  repeat_interval?: 'day';
}

export interface MealReminder extends ReminderSchedule {
  /** The meal's id; "55-2" for a day's second snack. */
  id: number | string;
  title?: string;
  enabled?: boolean;
  order?: number;
}

/** The reminder settings. A save must keep the parts that it doesn't change. */
export interface NotificationSystem {
  /** `day` and `week` are the place of the workout in the program. */
  next_workout?: ReminderSchedule & { title?: string | null } & Partial<Position>;
  water?: Omit<ReminderSchedule, 'schedule'> & { enabled?: boolean; times_per_day?: number };
  meals?: MealReminder[];
  /** Booked classes. The app shows no reminders for them. */
  upcoming_classes?: { id: string; schedule_type: 'date'; schedule: string | Date; body: string }[];
}

export type SignInNetwork = 'facebook' | 'google' | 'guest' | 'apple' | 'twitter' | 'mobile';

/** Somebody who has joined by the user's invitation. */
export interface InvitedFriend {
  name?: string;
  profile_pic?: string;
}
