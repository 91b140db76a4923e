import type { Position, UserInfo, UserPermission } from '../../src/api/records';
import { date, dayOf } from '../../src/platform/dates';
import type { SampleName } from '../types';
import { type Account, createAccount, type Membership, PROGRAMS } from './account';
import { addDays } from './days';
import { memberIdentities } from './testers';

export const SAMPLE_PASSWORD = 'trivona1';
export const FIRST_NEW_ID = 300;
export const MEMBER = 200;
export const ORGANIZER = 218;

const answers = (): UserInfo => ({
  gender: 'female',
  lang: 'eg',
  already_registered: false,
  finish_wizard: true,
  finishedWorkoutsWizard: true,
  fav_trainer: 9,
  age: 30,
  birthDate: '1996-01-05',
  height: 165,
  weight: 82.4,
  fat: 30,
  org_weight: 84,
  org_fat: 31,
  weight_goal: 70,
  fat_goal: 22,
  water_goal: 8,
  goal: ['Losing Fat'],
  weight_target: 'slow_loss',
  focus: 'all',
  place: 'home',
  level: 1,
  days: 4,
  weekDays: [1, 2, 3, 4],
  tools: ['No Equipment'],
  duration: 'medium',
  training_target: 'تمارين من 41-60 دقيقة',
  modes: ['low_intensity'],
  workout_presets: [],
  meals_style_pref: 'all',
  meal_program_type: 'diverse',
  answer_nut_system: true,
  use_new_nut_system: true,
  country_code: 'EG',
});

interface Sample {
  id: number;
  name?: string;
  mobile: string;
  membership: Membership;
  info: UserInfo;
  at?: Position;
  programId?: number;
  permission?: UserPermission;
}

const SAMPLES: Record<SampleName, () => Sample> = {
  member: () => ({
    id: MEMBER,
    name: 'Sara Ali',
    mobile: '201001234567',
    membership: 'member',
    info: {
      ...answers(),
      reg_method: 'mobile',
      orient_status: 'finished',
      tools: ['Dumbbells'],
      // She has seen the tours of the app, and has been asked how she heard of it.
      isWorkoutTooltipsFinished: true,
      isNutritionTooltipHidden: true,
      hear_aboutus: true,
    },
    at: { week: 3, day: 4 },
  }),
  /** Just registered by mobile number: the app still has to ask everything. */
  new: () => ({
    id: 210,
    mobile: '201001234510',
    membership: 'free',
    info: { reg_method: 'mobile', lang: 'eg', orient_status: 'new' },
  }),
  guest: () => ({
    id: 211,
    name: 'Guest',
    mobile: '',
    membership: 'free',
    info: { ...answers(), reg_method: 'guest', orient_status: 'new' },
  }),
  free: () => ({
    id: 212,
    name: 'منى حسن',
    mobile: '201001234512',
    membership: 'free',
    info: { ...answers(), reg_method: 'email', orient_status: 'finished' },
  }),
  lite: () => ({
    id: 213,
    name: 'كريم عادل',
    mobile: '201001234513',
    membership: 'lite',
    info: { ...answers(), gender: 'male', reg_method: 'email', orient_status: 'finished', place: 'gym' },
    at: { week: 2, day: 1 },
  }),
  orientation: () => ({
    id: 214,
    name: 'Nour Samir',
    mobile: '201001234514',
    membership: 'member',
    info: { ...answers(), reg_method: 'google', orient_status: 'new' },
    at: { week: 1, day: 2 },
  }),
  oldProgram: () => ({
    id: 215,
    name: 'Hany Fouad',
    mobile: '201001234515',
    membership: 'member',
    info: { ...answers(), gender: 'male', reg_method: 'email', orient_status: 'finished' },
    at: { week: 5, day: 2 },
    programId: PROGRAMS.old,
  }),
  /** May pin posts in the timeline of the first challenge. */
  organizer: () => ({
    id: ORGANIZER,
    name: 'Dina Refaat',
    mobile: '201001234518',
    membership: 'member',
    info: { ...answers(), reg_method: 'email', orient_status: 'finished' },
    at: { week: 3, day: 4 },
    permission: { groups_ids: ['c-1'], permissions: [5] },
  }),
  /** Came through a partner company, like `bank`. */
  operator: () => ({
    id: 216,
    name: 'Laila Adel',
    mobile: '201001234516',
    membership: 'free',
    info: { ...answers(), reg_method: 'email', specialUser: true, entity_id: 'VELTO202308' },
  }),
  bank: () => ({
    id: 217,
    name: 'Omar Nabil',
    mobile: '201001234517',
    membership: 'free',
    info: {
      ...answers(),
      gender: 'male',
      reg_method: 'email',
      specialUser: true,
      entity_id: 'PalmoraChallenge1',
    },
  }),
};

const addressOf = (name: SampleName) => `${name === 'member' ? 'sara' : name.toLowerCase()}@example.com`;

const daysBefore = ({ week, day }: Position) =>
  Array.from({ length: (week - 1) * 7 + day - 1 }, (_, i) => ({ w: Math.floor(i / 7) + 1, d: (i % 7) + 1 }));

function createSample(name: SampleName): Account {
  const { id, name: fullName, mobile, membership, info, at, programId, permission = null } = SAMPLES[name]();
  const email = addressOf(name);
  const account = createAccount({
    id,
    email,
    password: SAMPLE_PASSWORD,
    identities: [
      `mail:${email}`,
      ...(mobile ? [`mobile:${mobile}`] : []),
      ...(name === 'member' ? memberIdentities : []),
    ],
    info: { ...info, ...(fullName && { name: fullName }), ...(mobile && { mobile }) },
    membership,
    createdAt: date().subtract(60, 'day').toISOString(),
  });
  account.user.permission = permission;
  account.program.programId = programId ?? account.program.programId;
  account.user.info.selected_program = account.program.programId;
  if (at) {
    const track = daysBefore(at);
    account.program.follow = at;
    account.program.firstDay = addDays(account.program.followFrom, 1 - at.day);
    account.program.lastFollowDate = dayOf(date().subtract(1, 'day'));
    account.program.userInfo.track = track;
    account.program.userInfo.workout_time = track.map((day) => ({ ...day, time: 1500 }));
  }
  if (name === 'member') {
    Object.assign(account.game, {
      points: 120,
      level_id: 3,
      badges: [11, 21, 22, 23],
      actions: { 1: 6, 2: 11 },
    });
  }
  return account;
}

export const createSamples = (): Record<SampleName, Account> =>
  Object.fromEntries(
    (Object.keys(SAMPLES) as SampleName[]).map((name) => [name, createSample(name)]),
  ) as Record<SampleName, Account>;
