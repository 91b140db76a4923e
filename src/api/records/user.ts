/** A path under the content host, or a full address. */
export type ContentPath = string;

/** The signed-in user as "/user/me" answers it and the store keeps it. */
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

/** The profile and settings map. A save names only the fields that change. */
export interface UserInfo {
  name?: string;
  email?: string;
  /** International, without the "+". */
  mobile?: string;
  profile_pic?: ContentPath;
  /** What the user says of him- or herself. */
  description?: string;
  lang?: string;
  reg_method?: string;
  /** 1 once a registration by e-mail address was accepted. */
  reg_status?: number;
  reg_from?: string;
  country_code?: string;
  reg_country_code?: string;
  city?: string;
  /** The partner who has sent the user. */
  entity_id?: string;
  /** Any value marks the user of a partner. */
  specialUser?: boolean | string;
  already_registered?: boolean;
  import_guest?: boolean;
  orient_status?: 'new' | 'finished' | 'skipped';
  /** The link that the app was installed or first opened with. Not every profile holds a text here. */
  setup_params?: string | object;
  /** The link that opened it last. */
  link_params?: string | object;
  trackingUID?: string;
  adjustUID?: string;
  appsFlyerUID?: string;
  af_status?: string;
  af_media_source?: string;
  af_campaign?: string;

  device_token?: string;
  /** Minutes from local time to UTC. */
  time_offset?: number;
  isHuawei?: boolean;
  os?: string;
  app_ver?: string;
  app_build_ver?: string;
  appInstanceId?: string;
  /** The loyalty service's code of the friend who sent the user. */
  GBReferral?: string;
  /** The balance there. */
  gameBallPoints?: number;

  gender?: string;
  age?: number;
  birthDate?: string;
  height?: number | string;
  weight?: number | string;
  fat?: number | string;
  /** Weight and fat as they were at the sign-up: the charts begin with them. */
  org_weight?: number | string;
  org_fat?: number | string;
  weight_goal?: number | string;
  fat_goal?: number | string;
  /** Cups a day. */
  water_goal?: number;
  /** Of weight or fat. */
  last_info_update?: string;
  s_last_weight_update?: string;
  /** When the user last sent in a body scan for a challenge. */
  last_updated_inbody?: string;
  /** What the service worked out; the schema has the day's calories for each `weight_target`. */
  calories?: { bmr?: number; calories_target?: number; calories_schema?: Record<string, number> };
  calories_target?: number;

  /** Older records hold a plain text. */
  goal?: string | string[];
  weight_target?: string;
  target?: string;
  /** What the user came for: "workouts", "nutrition" or "all". */
  focus?: string;
  /** Such as "bodybuilding". */
  pref?: string;
  place?: string;
  /** From 1, a beginner, to 4. */
  level?: number;
  /** Training days a week. */
  days?: number;
  /** Numbers of training days, or seven marks from the day of the choice on, a 1 for each training day. */
  weekDays?: number[];
  /** Day 1 is a Saturday. */
  weekDaysNumbers?: number[];
  duration?: number | string;
  /** The length of a workout in words, the same in every language. */
  training_target?: string;
  modes?: string[];
  /** The training style, if it is another than the usual one. */
  workout_presets?: string[];
  tools?: string[];
  /** The next ones are answers to the trainer's questions: a text that was offered, or a count. */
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
  /** The trainer's questions were answered. */
  finish_wizard?: boolean;
  /** False when they were about meals only. */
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
  /** The quick workout that was drawn for today. */
  randomFW?: { id?: string | number; endAt?: string };
  /** The stars that the user gave the app. */
  application_rate?: number;
  /** To the questions of a partner's challenge, by their `attr_key`. */
  challenge_answers?: Record<string, string>;
  /** What came of the answers to the partner bank. */
  isWaitingReview?: 'accept' | 'reject';
  local_metric?: boolean;
  freeVersion?: string;
  /** A content host of the user's own. */
  cdnUrl?: string;

  /** The first steps that are done; `boarding_steps` is how many there are. */
  boarding_list?: number[] | 'skipped';
  free_boarding_list?: number[] | 'skipped';
  boarding_steps?: number;
  free_boarding_steps?: number;
  launchCount?: number;
  videoCachingEnabled?: boolean;
  videoPlayerType?: string;

  /** That something was seen, asked or done. */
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
  /** False once the user has closed that task of the home. */
  showInviteTask?: boolean;
  showNotificationsTask?: boolean;
}

export interface ProgressImage {
  code: string;
  date: string;
  weight?: number | string;
  /** A weekly photo or one after a workout; the first ones don't tell. */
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

/** The reminder settings. Each writer keeps the parts that it doesn't know. */
export interface NotificationSystem {
  next_workout?: ReminderSchedule & { title?: string | null };
  water?: Omit<ReminderSchedule, 'schedule'> & { enabled?: boolean; times_per_day?: number };
  meals?: MealReminder[];
  /** Booked classes; the phone doesn't remind of them. */
  upcoming_classes?: { id: string; schedule_type: 'date'; schedule: string | Date; body: string }[];
}

export type SignInNetwork = 'facebook' | 'google' | 'guest' | 'apple' | 'twitter' | 'mobile';

/** Somebody who has joined by the user's invitation. */
export interface InvitedFriend {
  name?: string;
  profile_pic?: string;
}
