import { Cache } from '../api/Cache';
import type { User } from '../api/records';
import { withoutTokens } from '../api/withoutTokens';
import { isSignupScreenOrderAfter } from '../helpers/signUpOrder';
import { parseName } from '../helpers/texts';
import { date } from '../platform/dates';
import { device } from '../platform/device';
import { windowSize } from '../platform/window';
import { State } from '../store/state';
import { getAppInstanceId, getBuildNumber, getVersion, hasHMS, notificationPermission } from './deviceInfo';

export type Traits = Record<string, unknown>;

/** Measured at the start: reports ignore that the phone is turned. */
const { height, width } = windowSize();
export const screen = { density: device.pixelRatio, height, width };

/** Joins a list with commas, without those that empty entries leave at either end. */
export const joined = (value: unknown): unknown =>
  Array.isArray(value)
    ? value
        .join(',')
        .trimStart()
        .replace(/^,+|,+$/g, '')
    : (value ?? '');

/** Not the usual BMI: height is in centimetres, so 24.7 comes out as 0.247. Without weight and height it is 100. */
const bodyMassIndex = (weight: unknown, height: unknown): number =>
  (Number(weight || 1) / Number(height || 1) ** 2) * 100;

export const phoneOf = (mobile?: string): string => (mobile ? `+${mobile}` : '');

export const emailOf = ({ username, email, info }: User): string => username || email || info?.email || '';

/** In seconds since 1970; now if there is no time. */
const secondsOf = (time?: string | null): number => Math.floor(date(time ?? undefined).valueOf() / 1000);

function profileTraits(user: User): Traits {
  const { info } = user;
  if (!info) return {};
  const link = info.setup_params;
  return {
    name: info.name || '',
    first_name: parseName(info.name).firstName,
    email: emailOf(user),
    weight_target: info.weight_target,
    training_target: info.training_target || '',
    weight: info.weight || '',
    height: info.height || '',
    bmi: bodyMassIndex(info.weight, info.height),
    target: info.target || '',
    goal: joined(info.goal),
    program_type: info.place,
    reg_method: info.reg_method,
    age: info.age,
    gender: info.gender,
    fat: info.fat,
    selected_program: info.selected_program,
    // The traits are also shared with other companies.
    setup_params: typeof link === 'string' ? withoutTokens(link) : link,
    birth_date: info.birthDate,
    created_at: secondsOf(user.createdAt),
    country: info.country_code,
    reg_country: info.reg_country_code,
    city: info.city || '',
    userId: user.id,
    id: user.id,
    level: info.level,
    duration: info.duration,
    tool: Array.isArray(info.tools) ? joined(info.tools) : '',
    workoutdays: info.days,
    cuisinetype: info.meals_style_pref,
    recipetype: info.meals_class_pref,
    numberofmeals: info.meals_count_pref,
    foodpreference: info.meals_cuisine_pref || '',
    mealsoptions: info.meals_options_pref || '',
    reg_from: info.reg_from || 'mobile',
    focus: info.focus || '',
    onboardingliststeps: info.boarding_steps || '',
    workout_mode: info.modes?.[0] || '',
    b2bentity: info.entity_id || '',
    mealplantype: info.meal_program_type || '',
    appLang: info.lang || 'eg',
    phone: phoneOf(info.mobile || user.phone),
    last_updated_inbody: info.last_updated_inbody,
    advertisingId: info.trackingUID || '',
  };
}

/** What reports say about the user, the program, the device and the app. */
export async function getUserInfo(): Promise<Traits> {
  return {
    ...profileTraits(State.getUser()),
    sub_type: State.getUserSubType(),
    app_version: Cache.version(),
    app_build: getBuildNumber(),
    release_version: getVersion(),
    os: device.platform,
    anonymousId: State.getAnonymousId(),
    isHuawei: hasHMS(),
    device_token: State.getDeviceToken() || '',
    onboardinglist: State.userHasBoardingList(),
    onboardingfinishedsteps: State.getFinishedBoardingSteps(),
    points: State.getUserPoints(),
    pushmessages: await notificationPermission(),
    introslides: 'v2',
    induction: false,
    appInstanceId: await getAppInstanceId(),
    ramadan_challenge: State.isJoinedChallenge(),
    Trivona_challenges: State.isJoinedNewChallenge(),
    screen_density: screen.density,
    screen_height: screen.height,
    screen_width: screen.width,
    challenge_keys: State.getJoinedChallengeKeys(),
  };
}

export async function getUserInfoStrings(): Promise<Record<string, string>> {
  const traits = Object.entries(await getUserInfo());
  return Object.fromEntries(traits.map(([name, value]) => [name, String(value ?? '')]));
}

/** Whether users sign up before or after the trainer's questions, which analytics call the script. */
export const whereSignupNavigated = (): { where: 'Afterscript' | 'Beforescript' } => ({
  where: isSignupScreenOrderAfter() ? 'Afterscript' : 'Beforescript',
});
