import type { ContentPath, UserInfo, UserPermission } from './user';

export interface ChallengeDetails {
  id: string;
  challenge_id?: string;
  title?: string;
  timeline_id?: string;
  createdAt?: string;
  stat?: { subscribers?: number } | null;
  subscribers?: { id: number; image?: ContentPath }[] | null;
  info?: ChallengeInfo | null;
}

export interface ChallengeInfo {
  image?: ContentPath;
  bg_image?: ContentPath;
  bg_color?: string[] | null;
  description?: string;
  terms?: string;
  challenge_key?: string;
  allow_free?: boolean;
  details?: { period?: { from?: string; to?: string } | null; intro?: string } | null;
  target?: { metric?: string; text?: string } | null;
  preparing?: { intro?: string; list?: { text?: string }[] } | null;
  awards?: { rank?: number; award_details?: { title?: string; logo?: string } }[] | null;
  faq?: { question?: string; answer?: string }[] | null;
  inbody_frequency?: string;
  /** Asked before joining. Without `answers` the user may enter any text. The answer is saved under `attr_key`. */
  questions?: { question: string; answers?: string[]; attr_key: string }[] | null;
}

export interface ChallengeSubscription {
  id: number;
  group_id: string;
  /** A copy of `group_id`, set on the phone. */
  challenge_id?: string;
  /** 1 pending, 2 accepted, 3 and 4 rejected, 5 left. */
  status: number;
}

export interface ActiveChallenges {
  data?: ChallengeDetails[];
  user_subscriptions?: ChallengeSubscription[];
}

export interface FeedPost {
  id: number;
  timeline_id?: string;
  title?: string;
  description?: string;
  image?: ContentPath;
  video?: ContentPath;
  createdAt?: string;
  pin?: boolean;
  user?: { id: number; name?: string; profile_pic?: ContentPath; permission?: UserPermission | null };
  stat?: { interactions?: Record<string, number>; comments?: number };
  /** Whether the user likes the post. */
  user_ineraction?: boolean;
}

export interface PostKey {
  timeline_id?: string;
  /** A string if it comes from a push. */
  id: number | string;
}

export interface FeedComment {
  /** Missing in a comment that was just written. */
  id?: number;
  post_id: number;
  timeline_id?: string;
  content?: string;
  createdAt?: string;
  user?: Partial<NonNullable<FeedPost['user']>>;
}

export interface FeedInteraction {
  post_id: number;
  timeline_id?: string;
  type?: string;
}

export interface FeedReport {
  post_id: number;
  timeline_id?: string;
  description: string;
}

/** The points for each action in a running challenge. */
export interface ScoreSchema {
  pointsPerKg?: number;
  pointsPerWaterDay?: number;
  pointsPerWorkout?: number;
  pointsPerMeal?: number;
}

export interface LeaderBoard {
  status?: boolean;
  data?: LeaderBoardRow[];
}

export interface LeaderBoardRow {
  u_id: number;
  value?: number;
  challenge_weight_points?: number;
  weight?: number;
  weight_updatedAt?: string;
  /** The date of the last body scan. */
  last_updated_inbody?: string;
  user?: { id: number; name?: string; profile_pic?: ContentPath };
}

/** The answers to a partner challenge's questions. */
export interface ChallengeAnswers {
  n_id?: string | number;
  answers?: { question: string; answer: unknown }[];
  answers_result?: boolean | 'accept' | 'reject';
  user_name?: string;
  user_info?: UserInfo;
  entity?: string;
  mobile?: string;
}
