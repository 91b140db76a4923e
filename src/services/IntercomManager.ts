import { Cache } from '../api/Cache';
import type { User } from '../api/records';
import { settings } from '../api/settings';
import { device } from '../platform/device';
import { provide } from '../runtime/services';
import { storeRestored } from '../store';
import { intercomMessages } from '../store/actions/setters';
import { root } from '../store/root';
import { State } from '../store/state';
import { rememberUser } from '../store/state/rememberUser';
import { notificationPermission } from './deviceInfo';
import { kits } from './kits';
import { joined, phoneOf } from './UserTraits';

type Properties = Record<string, unknown>;

function quietly(step: () => void): void {
  try {
    step();
  } catch {
    // The next program load tells the messenger again who the member is.
  }
}

/** Shown to the coaches beside a member's conversation. */
export async function customAttributes(user: User): Promise<Properties> {
  const info = user.info ?? {};
  const program = State.getWorkoutProgramAttrs();
  return {
    os_name: device.platform,
    user_profile: `${settings.site}admin/#/user/details/${user.id}`,
    height: info.height,
    weight: info.weight,
    age: info.age,
    gender: info.gender,
    fat: info.fat,
    program_type: info.place,
    selected_program: info.selected_program,
    calories_target: State.getUserTargetCalories(),
    sub_type: State.getUserSubType(),
    focus: info.focus,
    level: info.level,
    workoutdays: info.days,
    duration: info.duration,
    tool: Array.isArray(info.tools) ? info.tools.join(',') : '',
    foodpreference: info.meals_cuisine_pref || undefined,
    mealsoptions: info.meals_options_pref || undefined,
    numberofmeals: info.meals_count_pref || undefined,
    cuisinetype: info.meals_style_pref || undefined,
    recipetype: info.meals_class_pref || undefined,
    wp_cur_day: program.wp_cur_day,
    wp_cur_prog_id: program.wp_cur_prog_id,
    wp_cur_prog_name: program.wp_cur_prog_name,
    wp_cur_week: program.wp_cur_week,
    wp_cur_day_type: program.wp_cur_day_type,
    wp_next_day_type: program.wp_next_day_type,
    goal: joined(info.goal),
    b2bentity: info.entity_id || '',
    mealplantype: info.meal_program_type || '',
    appLang: info.lang || 'eg',
    pushmessages: await notificationPermission(),
    ramadan_challenge: State.isJoinedChallenge(),
    Trivona_challenges: State.isJoinedNewChallenge(),
    app_version: Cache.version(),
    challenge_keys: State.getJoinedChallengeKeys(),
    ...(program.wp_cur_day_type === 'workout' && { wp_cur_workout: program.wp_cur_workout }),
  };
}

/**
 * Tells the messenger who the member is. Other users have no coach to write to and are skipped, unless `force` is set.
 */
async function identify(user: User = State.getUser(), force = false): Promise<void> {
  if (!force && !State.isPremiumUser()) return;
  const isSameUser = rememberUser();
  try {
    kits.messenger.logOut();
    if (!user.id) return;
    const person = {
      email: user.username,
      userId: String(user.id),
      name: user.info?.name,
      languageOverride: State.isArabicLang() ? 'ar' : 'en',
    };
    kits.messenger.logIn(person);
    const attributes = await customAttributes(user);
    // A user who has signed out meanwhile must not be signed in again.
    if (!isSameUser()) return;
    kits.messenger.update({ ...person, phone: phoneOf(user.info?.mobile), customAttributes: attributes });
  } catch {
    // Tried again with the next program load.
  }
}

/** The messenger in which members write to their coaches. */
export const IntercomManager = {
  identify,
  displayMessenger: (): void => quietly(() => kits.messenger.open()),
  setdevicetoken: (token: string): void =>
    quietly(() => {
      if (State.isPremiumUser()) kits.messenger.setDeviceToken(token);
    }),
  setInAppMessageVisibility: (value: 'VISIBLE' | 'GONE' = 'VISIBLE'): void =>
    quietly(() => kits.messenger.setInAppMessageVisibility(value)),
  logEvent: (name: string, properties: Properties = {}): void =>
    quietly(() => {
      if (State.isPremiumUser()) kits.messenger.logEvent(name, properties);
    }),
  signOut: (): void => quietly(() => kits.messenger.logOut()),
};

provide({ IntercomManager });

/** Waits for the restored state, which would overwrite the count. */
async function storeCount(count?: number): Promise<void> {
  await storeRestored;
  if (count !== undefined) root.dispatch(intercomMessages(count));
}
quietly(() => {
  kits.messenger
    .getUnreadCount()
    .then(storeCount)
    .catch(() => undefined);
});
quietly(() => kits.messenger.onUnreadCount((count) => void storeCount(count)));
