import type {
  GameInfo,
  Position,
  QuickChallengeProgress,
  SubUserInfo,
  User,
  UserInfo,
} from '../../src/api/records';
import { needOf } from '../meals/need';
import { localDay } from './days';

export type Membership = 'free' | 'lite' | 'member';

/** What the program is generated from at every load. `follow` is where it stood after the last change. */
export interface ProgramState {
  subId: number;
  programId: number;
  follow: Position;
  /** The local day from which `follow` counts: see `positionOf`. */
  followFrom: string;
  /** A local day on which the program had or has the first day of a week: from it count the chosen weekdays. */
  firstDay: string;
  /** Where the program stood when it was last rebuilt, and the days before it in that week that had a workout. */
  changed?: Position & { workouts: number[] };
  /** Local day of the last finished workout. */
  lastFollowDate: string;
  userInfo: Required<Pick<SubUserInfo, 'track' | 'swaps' | 'workout_time'>> & SubUserInfo;
  challenges: QuickChallengeProgress[];
  /** Recipes that the user has replaced: the chosen recipe's id by the planned one's. */
  recipes: Record<number, number>;
}

export interface Account {
  token: string;
  user: User & { id: number; info: UserInfo };
  password?: string;
  /** Ways to sign in: "mail:sara@example.com", "google:1234", "mobile:201001234567". */
  identities: string[];
  /** E-mail accounts only get a token once they are verified. */
  verified: boolean;
  membership: Membership;
  program: ProgramState;
  game: Required<GameInfo>;
}

/** Program ids. Those up to 179 belong to the old generation of programs. */
export const PROGRAMS = { old: 150, orientation: 180, normal: 203 } as const;

export interface NewAccount {
  id: number;
  email?: string | null;
  password?: string;
  identities: string[];
  info: UserInfo;
  membership?: Membership;
  createdAt?: string;
}

/** The service works these fields out itself: call this after each change of a profile. */
function withNeed(info: UserInfo): UserInfo {
  const {
    resting: bmr,
    target: weight_target,
    byTarget: calories_schema,
    calories: calories_target,
  } = needOf(info);
  return Object.assign(info, {
    weight_target,
    calories: { bmr, calories_target, calories_schema },
    calories_target,
  });
}

export const createAccount = ({ id, email, password, identities, info, ...more }: NewAccount): Account => ({
  token: `T${id}`,
  user: {
    id,
    username: email || `user${id}`,
    email: email || '',
    createdAt: more.createdAt ?? new Date().toISOString(),
    permission: null,
    public_key: `PK${id}`,
    hashed_email_address: '',
    hashed_phone_number: '',
    info: withNeed({
      profile_pic: 'profiles/profile_default.jpg',
      progressImages: [],
      notification_system: {},
      ...info,
    }),
  },
  password,
  identities,
  verified: !email?.startsWith('unverified'),
  membership: more.membership ?? 'free',
  program: {
    subId: id + 1000,
    programId: info.orient_status === 'new' ? PROGRAMS.orientation : PROGRAMS.normal,
    follow: { week: 1, day: 1 },
    followFrom: localDay(info),
    firstDay: localDay(info),
    lastFollowDate: '',
    userInfo: { track: [], swaps: [], workout_time: [] },
    challenges: [],
    recipes: {},
  },
  game: { points: 0, level_id: 1, badges: [], actions: {}, actions_per_day: {} },
});

/** Merges field by field; nested records are replaced whole. */
export function updateInfo({ user }: Account, changes: UserInfo): void {
  const now = new Date().toISOString();
  const isNew = (name: 'weight' | 'fat') => name in changes && changes[name] !== user.info[name];
  const isWeightNew = isNew('weight');
  const isBodyNew = isWeightNew || isNew('fat');
  Object.assign(
    user.info,
    changes,
    isBodyNew && { last_info_update: now },
    isWeightNew && { s_last_weight_update: now },
  );
  withNeed(user.info);
}
