/**
 * What other companies may learn about the user: nothing leaves for their services that isn't on these lists. They
 * contain nothing about body, health or food, nor goals that reveal them. The service's own analytics and the coaches'
 * messenger get everything.
 */
import { SHARED_EVENTS } from '../runtime/events';
import type { BodyRoute } from '../runtime/routes';

declare const listed: unique symbol;
/** A record that was filtered by this file. Other companies' kits accept no other. */
export type Shared<Value = unknown> = Record<string, Value> & { readonly [listed]: true };

/** How and where something was pressed; not how much was drunk, which dish was eaten or which class the user needs. */
const PROPERTIES = `
  trivona_app_version user_id type user_type from where status state loc action source id program week day date time
  build version cb_version from_background migrationstatus trainingstyle musclegroup enjoyment meal duration
  Sets Totalsets datatype TouchPoint Day
`;

/** Traits by which users may be grouped. */
const GROUPS = `
  program_type selected_program level tool workoutdays sub_type reg_method gender setup_params
`;

const PEOPLE = `${GROUPS}
  name first_name email phone userId id country reg_country city created_at reg_from focus duration b2bentity
  appLang app_version app_build release_version os anonymousId advertisingId appInstanceId isHuawei pushmessages
  onboardinglist onboardingfinishedsteps onboardingliststeps introslides induction points gameBallPoints
  ramadan_challenge Trivona_challenges challenge_keys screen_density screen_height screen_width
`;

const wordsOf = (list: string) => new Set(list.trim().split(/\s+/));

const plain = (event: string) => event.toLowerCase().replace(/\s/g, '_');
const events = new Set(SHARED_EVENTS.map(plain));
const properties = wordsOf(PROPERTIES);
const traits = {
  google: wordsOf(GROUPS),
  loyalty: wordsOf(PEOPLE),
  screenAnalytics: wordsOf(
    `${PEOPLE} wp_cur_prog_id wp_cur_week wp_cur_day wp_cur_day_type wp_next_day_type`,
  ),
};

const pick = <Value>(record: Record<string, Value>, names: Set<string>) =>
  Object.fromEntries(Object.entries(record).filter(([name]) => names.has(name))) as Shared<Value>;

/** The properties that may be shared of an event; undefined if the event isn't shared. */
export const sharedEvent = (name: string, details: Record<string, unknown> = {}): Shared | undefined =>
  events.has(plain(name)) ? pick(details, properties) : undefined;

export const sharedTraits = <Value>(service: keyof typeof traits, record: Record<string, Value>) =>
  pick(record, traits[service]);

const BODY_ROUTES: Record<BodyRoute, true> = {
  GoalTracking: true,
  GoalTrackingPerUserSub: true,
  HealthScreen: true,
  MetricHistory: true,
  NutrationExpanded: true,
  PerformanceBodyfat: true,
  PerformanceOverview: true,
  PerformanceWeight: true,
  PrepareInBody: true,
  StepsExpanded: true,
  UserProgress: true,
  WaterExpanded: true,
  WorkoutExpanded: true,
};

/** The name under which other companies hear of a screen. */
export const sharedScreen = (route: string): string =>
  Object.hasOwn(BODY_ROUTES, route) ? 'Progress' : route;
