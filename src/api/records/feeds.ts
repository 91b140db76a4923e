import type { PostKey } from './challenges';
import type { BadgeRow, ScheduleEntry } from './program';
import type { ContentPath } from './user';

/** A video or an article of the home tab. */
export interface Post {
  id: number;
  type: string;
  title?: string;
  summary?: string;
  thumb?: ContentPath;
  link?: string;
  starred?: number;
  pin?: boolean;
  info?: string[];
  updatedAt?: string;
}

/** A quick-workout challenge as the service lists it. */
export interface QuickChallenge {
  id: number;
  name?: string;
  desc?: string;
  info?: {
    banner?: ContentPath;
    banner_female?: ContentPath;
    wall_pic?: ContentPath;
    wall_pic_female?: ContentPath;
    type?: string;
    tag?: string[];
    subtitle?: string;
    alias?: string;
  };
}

export interface QuickChallengeDetails {
  program?: {
    info?: {
      thumb?: ContentPath;
      thumb_female?: ContentPath;
      wall_pic?: ContentPath;
      wall_pic_female?: ContentPath;
    };
  };
  schedule: { schedule: ScheduleEntry[] };
}

/** The quick workouts that belong to no challenge. */
export interface QuickWorkouts {
  isolation: QuickWorkoutCard[];
  categories: QuickWorkoutCard[];
}

export interface QuickWorkoutCard {
  title?: string;
  banner?: ContentPath;
  banner_female?: ContentPath;
  wall_pic?: ContentPath;
  wall_pic_female?: ContentPath;
  tag?: string;
  desc?: string;
  subtitle?: string;
  items?: QuickWorkoutDay[];
}

/** A workout day that belongs to no program. */
export type QuickWorkoutDay = Partial<ScheduleEntry> & {
  id: number;
  title?: string;
  desc?: string;
  info?: { tag?: string[] };
};

export interface FastWorkoutCategory {
  id: string;
  type: string;
  alias: string;
  title: string;
  desc: string;
  meta_tags: { mode: string; time: string; diff: string };
  items: FastWorkoutCard[];
}

export interface FastWorkoutCard {
  id: number;
  title?: string;
  desc?: string;
  subtitle?: string;
  cardImage?: ContentPath;
  coverImage?: ContentPath;
  type?: string;
  totalValue: number;
  gran: string;
  tag: string | null;
  key?: string | number;
  /** Missing for a challenge, whose days are loaded with its preview card. */
  items?: FastWorkout[];
}

export interface FastWorkout {
  id: string;
  parentId: number;
  type: string;
  elementId: number;
  name?: string;
  category: string;
  gran: string;
  entry: QuickWorkoutDay;
  tag: string | null;
  coverImage?: ContentPath;
}

export interface ChallengePreviewCard {
  id: number | string;
  items: ChallengePreviewDay[];
}

export interface ChallengePreviewDay {
  id: number;
  name?: string | { name?: string };
  gran: string | null;
  media: { type: 'image'; url?: ContentPath };
  element: ScheduleEntry;
}

export interface LiveClass {
  id: string | number;
  key?: string;
  name?: string;
  description?: string;
  /** `date` is "YYYY-MM-DD", `time` is "HH:mm". */
  date?: string;
  time?: string;
  day?: number;
  week?: number;
  actual_day?: number;
  allDay?: boolean;
  extra_days?: number;
  /** In minutes. */
  length?: number;
  type?: string;
  tools?: string[];
  useful_for?: string[];
  Faqs?: { id: number; question: string; answer: string }[];
  video?: ContentPath;
  banner?: ContentPath;
  wall_pic?: ContentPath;
  isFree?: boolean;
  usersCount?: number;
}

/** What the server wants the app to show or do now. */
export interface UserFlashes {
  events?: ServerEvent[];
  notification?: Notice[];
  popup?: ServerPopup[];
}

export interface ServerEvent {
  name: string;
  param?: Record<string, unknown>;
}

/** An in-app notification. Those from the server also have the fields of the banner. */
export interface Notice {
  id: string | number;
  type?: string;
  title?: string;
  subTitle?: string;
  message?: string;
  count?: number;
  /** Milliseconds; in the server's answer a text in UTC. */
  createdAt?: number | string;
  icon?: string;
  details?: PostDetails | BadgeDetails | LevelDetails | StreakDetails;
  appeared?: boolean;
}

/** The post that a notice or a push is about. */
export interface PostDetails {
  timeline_id?: string;
  postid?: PostKey['id'];
}

export interface BadgeDetails {
  title?: string;
  category?: string;
  quantity?: number;
  nextBadgeTitle?: string;
  /** Up to four badges that come next. */
  items?: Partial<BadgeRow>[];
}

export interface LevelDetails {
  levelText?: string;
  pointTextTitle?: string;
  /** How often the user had done each action when the level was reached, by action id. */
  items?: Record<string, number>;
}

/** The points for a whole week of workouts or meals. */
export interface StreakDetails {
  pointText?: number | string;
}

export interface ServerPopup {
  id: number;
  type?: string;
  image?: string;
  img_type?: string;
  header?: string;
  main_text?: string;
  second_text?: string;
  sub_text?: string;
  action_text?: string;
  action?: string;
  main_logo?: boolean;
}
