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
  mobile?: string;
  profile_pic?: ContentPath;
  /** What the user says of him- or herself. */
  description?: string;
  lang?: string;
  reg_method?: string;
  reg_status?: number;
  reg_from?: string;
  country_code?: string;
  reg_country_code?: string;
  city?: string;
  entity_id?: string;
  /** Any value marks the user of a partner. */
  specialUser?: boolean | string;
  already_registered?: boolean;
  import_guest?: boolean;
  orient_status?: 'new' | 'finished' | 'skipped';
  setup_params?: unknown;
  link_params?: unknown;
  trackingUID?: string;
  adjustUID?: string;
  appsFlyerUID?: string;
  af_status?: string;
  af_media_source?: string;
  af_campaign?: string;

  device_token?: string;
  time_offset?: number;
  isHuawei?: boolean;
  os?: string;
  app_ver?: string;
  app_build_ver?: string;
  appInstanceId?: string;
  GBReferral?: string;
  gameBallPoints?: number;

  gender?: string;
  age?: number;
  birthDate?: string;
  height?: number | string;
  weight?: number | string;
  fat?: number | string;
  org_weight?: number | string;
  org_fat?: number | string;
  weight_goal?: number | string;
  fat_goal?: number | string;
  water_goal?: number;
  last_info_update?: string;
  s_last_weight_update?: string;
  /** When the user last sent in a body scan for a challenge. */
  last_updated_inbody?: string;
  calories?: { calories_schema?: Record<string, number>; [name: string]: unknown };
  calories_target?: number;

  /** Older records hold a plain text. */
  goal?: string | string[];
  weight_target?: string;
  target?: string;
  focus?: string;
  pref?: string;
  place?: string;
  level?: number;
  days?: number;
  weekDays?: number[];
  weekDaysNumbers?: number[];
  duration?: number | string;
  training_target?: string;
  modes?: string[];
  workout_presets?: string[];
  tools?: string[];
  progress_speed?: string;
  selected_program?: number;
  fav_trainer?: number;
  finish_wizard?: boolean;
  finishedWorkoutsWizard?: boolean;
  last_change_program?: string;

  meal_program_type?: string;
  meals_count_pref?: string;
  meals_cuisine_pref?: string;
  meals_style_pref?: string;
  meals_class_pref?: string;
  meals_options_pref?: string;
  meals_change_pref?: string;
  meals_filter_pref?: string;
  breakfast_ing?: string;
  launch_ing?: string;
  dinner_ing?: string;
  use_new_nut_system?: boolean;
  answer_nut_system?: boolean;
  nut_tour_done?: boolean;

  progressImages?: ProgressImage[];
  goal_tracking_prefs?: GoalTrackingPrefs;
  notification_system?: NotificationSystem;
  randomFW?: { id?: string | number; endAt?: string };
  application_rate?: unknown;
  local_metric?: boolean;
  freeVersion?: string;
  /** A content host of the user's own. */
  cdnUrl?: string;
  joinedFB?: boolean;

  boarding_list?: number[] | 'skipped';
  free_boarding_list?: number[] | 'skipped';
  boarding_steps?: number;
  free_boarding_steps?: number;
  launchCount?: number;
  videoCachingEnabled?: boolean;
  videoPlayerType?: string;

  /** Marks and answers that only their own feature knows. */
  [field: string]: unknown;
}

export interface ProgressImage {
  code: string;
  date: string;
  weight?: number | string;
  postpoint?: unknown;
  [field: string]: unknown;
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
  [part: string]: unknown;
}

export type SignInNetwork = 'facebook' | 'google' | 'guest' | 'apple' | 'twitter' | 'mobile';

/** Somebody who has joined by the user's invitation. */
export interface InvitedFriend {
  name?: string;
  profile_pic?: string;
  [field: string]: unknown;
}
