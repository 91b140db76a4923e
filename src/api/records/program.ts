import type { NutritionDay, NutritionPlan, SupplementPlan } from './nutrition';
import type { ContentPath } from './user';

/** A place in a program: days 1 to 7, weeks from 1. */
export interface Position {
  day: number;
  week: number;
}

/** A user's program with plans and progress. Screens show the first one, see `getDefaultSub`. */
export interface Sub {
  id: number;
  program_id: number;
  program?: Program;
  type?: string | number;
  status?: string;
  days?: number;
  range?: { days?: number; follow?: Position };
  /** All days before the current one. Built by the app at every load. */
  follow?: Position[];
  workout?: WorkoutSchedule;
  nutration?: NutritionPlan;
  supplement?: SupplementPlan;
  progress?: { today?: unknown[] };
  graph?: unknown;
  user_info?: SubUserInfo;
  active_days?: number;
  faqs?: Record<string, { msg?: string; msgAR?: string }>;
  cuicom?: boolean;
  exp?: { level?: number; percent?: number };
  subinfo?: SubInfo;
}

export interface SubUserInfo {
  track?: { d: number; w: number }[];
  swaps?: WorkoutSwap[];
  workout_time?: { d: number; w: number; time: number }[];
  /** How many rest days follow the day that was done last. */
  nextRestDays?: number;
}

/** `day` and `week` name the replaced program day, `with_day` and `with_week` the one done in its place. */
export interface WorkoutSwap extends Position {
  with_day: number;
  with_week: number;
  sub_id?: number;
  createdAt?: number;
}

/** The paid membership, which the server reports beside the programs. */
export interface SubInfo {
  status?: number;
  info?: { isGift?: boolean; isPaid?: boolean; payment_method_id?: number };
}

export interface Program {
  id?: number;
  type?: number;
  name?: string;
  desc?: string;
  info?: {
    type?: string;
    alias?: string;
    days?: number;
    duration?: number | string;
    goals?: string[];
    tools?: string[];
    plan?: { level?: string; head?: string; sub?: string }[];
    wall_pic?: ContentPath;
    banner?: ContentPath;
    activity_level?: number;
  };
  trainer?: TrainerProfile;
  overview?: ProgramOverview;
  journey?: ProgramJourney;
}

/** What the older program pages show. */
export interface ProgramJourney {
  tags?: (string | null)[];
  desc?: string;
  metrics?: { title?: string; percent?: number }[];
  phases?: {
    num?: number | string;
    title?: string;
    period?: string;
    plan?: string[];
    goals?: string[];
    fitness?: string[];
  }[];
  next?: string;
}

export interface ProgramOverview {
  goals?: string[];
  goals_icons?: string[];
  phases_number?: number;
  phases_number_description?: string;
  phases_duration?: number;
  phases_duration_description?: string;
  phases?: {
    title?: string;
    description?: string;
    toWeek?: number;
    achievements?: { text?: string; emoji?: string }[];
  }[];
  types?: { type?: string; description?: string }[];
  goal_progress_levels?: { description?: string }[];
  goal_progress_description?: string;
  Faqs?: { question?: string; answer?: string }[];
}

export interface TrainerProfile {
  id?: number;
  tags?: string;
  faq?: { model?: number; question?: string; answer?: string }[];
  info?: {
    name?: string;
    profile_pic?: ContentPath;
    alias?: string;
    listing_image?: ContentPath;
    head_image?: ContentPath;
    listing_desc?: string;
  };
  /** The questions that the trainer asks in the chat. */
  trainer_script?: ScriptStep[];
  /** Used instead of `trainer_script` if the user only sets up workouts. */
  workout_script?: ScriptStep[];
}

export interface ScriptStep {
  model: number;
  message?: string;
  /** The label of the answer in the summary. */
  summary?: string;
  choices?: string[];
  image?: ContentPath;
}

export interface WorkoutSchedule {
  schedule?: ScheduleEntry[] | null;
  /** A workout to try before the program starts; its id is 0. */
  demoDay?: ScheduleEntry;
  /** The last day of the program so far. */
  range?: Position;
  lastFollowDate?: string;
  records?: Record<string, string>;
}

/** One program day. */
export interface ScheduleEntry extends Position {
  id: number;
  title?: string | { name?: string };
  is_rest?: boolean;
  phase?: string;
  phase_length?: number;
  phase_desc?: string;
  notes?: string;
  element?: DayElement;
  sections?: PlanSection[] | null;
}

export interface DayElement {
  id?: number;
  name?: string;
  desc?: string;
  image?: ContentPath;
  image_female?: ContentPath;
  video?: ContentPath;
  video_female?: ContentPath;
}

export const SECTION_IDS = { warmUp: 31, main: 32, coolDown: 33 } as const;

export interface PlanSection {
  element?: { id: number; name?: string } | null;
  guideline?: string;
  notes?: string;
  items?: ExerciseGroup[] | null;
}

export type TrainingMode = 'single' | 'superset' | 'circuit' | 'emom' | 'tabata' | 'amrap' | 'random';

export interface ExerciseGroup {
  mode?: TrainingMode;
  rep?: number;
  sets?: number;
  option?: number;
  addon?: unknown;
  duration?: string | number;
  rest?: string | number;
  items?: ExerciseItem[] | null;
}

export interface ExerciseItem {
  /** Items with a plain value here are skipped everywhere, see `exerciseOf`. */
  element?: ExerciseElement | string | number | null;
  gran?: string;
  rest?: string;
  type?: string | number;
  notes?: string | null;
  /** Set by the app: the id of the section, and in `rep` the number of the last round. */
  sectionID?: number;
  rep?: number;
  /** Set by the app with the first swap: the id of the exercise that the program has here. */
  plannedId?: number;
  /** Set by the app for a swap that only counts for the running workout: the id of the exercise that stays stored. */
  storedId?: number;
}

export interface ExerciseElement {
  id: number;
  /** For an alternative: its own amount. */
  gran?: string;
  name?: string;
  desc?: string;
  descEN?: string;
  note?: string;
  pmg?: string[];
  smg?: string[];
  tools?: string[];
  image?: ContentPath;
  image_female?: ContentPath;
  video?: ContentPath;
  video_female?: ContentPath;
  video_male_v?: ContentPath;
  video_female_v?: ContentPath;
  media?: { trainers?: { trainer_id?: number; video?: ContentPath; video_female?: ContentPath }[] };
  weights?: boolean;
  log_type?: string;
  replaces?: ExerciseElement[] | null;
}

/** The answer of the main load: programs, membership and points. */
export interface ProfileAnswer {
  subs?: Sub[];
  subinfo?: SubInfo;
  challenges?: QuickChallengeProgress[];
  gameinfo?: GameInfo;
  api_type?: undefined;
  /** Set by the app: whether to store `gameinfo`. */
  set_game_info?: boolean;
}

/** The profile answer if it is loaded as a long-running operation. */
export interface AsyncProfileAnswer {
  api_type: 'async';
  data?: { Profile?: ProfileAnswer };
}

export interface QuickChallengeProgress {
  sub_id?: number | null;
  challenge_id: number;
  progress?: { follow?: Position };
}

export interface GameInfo {
  points?: number;
  level_id?: number;
  badges?: number[];
  actions?: Record<string, number>;
  actions_per_day?: Record<string, Record<string, number>>;
}

/** Something the user did that earns points. They are counted by the app, and the action is reported to the service. */
export interface UserAction {
  id?: number;
  /** Used instead of `id`: an element that belongs to an action, see `ActionRow`. */
  element_id?: number;
  quantity: number;
  /** The end of the members' demo day. */
  isDemoDay?: boolean;
}

/** What an action brought the user. */
export type GameResult =
  | { type: 'NEW_LEVEL' | 'NEW_BADGE'; id: number }
  | { type: 'NEW_WORKOUT_STREAK' | 'NEW_MEAL_STREAK'; points: number };

export interface LevelRow {
  id: number;
  title: string;
  min: number;
  max: number;
}

export interface ActionRow {
  id: number;
  key: string;
  elements?: number[];
  levels_factor?: number[];
  count_points?: boolean;
  one_time?: boolean;
}

export interface BadgeRow {
  id: number;
  title_male: string;
  title_female: string;
  icon_male: ContentPath;
  icon_female: ContentPath;
  category: string;
  action_id: number[];
  quantity: number;
}

export interface DayFeedback {
  dailyworkoutevaluation: number;
  level: number;
}

/** Reports a day as done. */
export interface FollowRequest {
  sub_id: number | null;
  program_id?: number;
  day: number;
  week: number;
  type: number;
  feedback?: DayFeedback | null;
  day_type?: number;
  workout_time?: number;
}

/** An entry of today's list. `type` 1 is a workout, 2 the day's meals. */
export interface TodayTask {
  sub_id?: number;
  entry: ScheduleEntry | NutritionDay;
  program?: Program;
  type: 1 | 2;
}
