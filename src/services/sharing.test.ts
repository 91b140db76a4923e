import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { settings } from '../api/settings';
import { givenAnswers } from '../api/testing';
import type { EventName } from '../runtime/events';
import { provide, services } from '../runtime/services';
import { settle } from '../store/actions/testing';
import { resetStore } from '../store/testing';
import { crashReports } from './crashReports';
import { connect, kits } from './kits';
import './outsideServices';
import { CloudMessagingManager } from './messaging';

const BODY = {
  weight: 71.3,
  org_weight: 78.9,
  weight_goal: 64.7,
  height: 167.4,
  fat: 28.6,
  org_fat: 33.1,
  age: 34.5,
  calories_target: 1873,
  birthDate: '1991-03-17',
  last_updated_inbody: 'SECRET day',
  goal: ['SECRET aim'],
  weight_target: 'SECRET aim',
  target: 'SECRET aim',
  training_target: 'SECRET aim',
  meals_style_pref: 'SECRET diet',
  meals_cuisine_pref: 'SECRET diet',
  chronic_diseases_pref: 'SECRET illness',
  pregnant_pref: 'SECRET state',
};
/**
 * 0.254 is the body mass index as `UserTraits` calculates it. Digits inside a longer number belong to a time or an id.
 */
const HEALTH = /(?<!\d)(71\.3|78\.9|64\.7|167\.4|28\.6|33\.1|34\.5|1873|1991|0\.254)(?!\d)|SECRET/;

const NAMES = /(?:\b(?:event|record|recordEvent)\(\s*|\bevent: |\beventName: |fireEvent=)['"]([\w -]+)['"]/g;

/** The names of all events that the app's code mentions. */
function recordedEvents(folder = join(__dirname, '..')): EventName[] {
  return readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return recordedEvents(path);
    if (!/\.tsx?$/.test(entry.name) || /test/.test(entry.name)) return [];
    return [...readFileSync(path, 'utf8').matchAll(NAMES)].map(([, name]) => name as EventName);
  });
}

/** The properties of the app's events that are about health. */
const DETAILS = {
  milestone: 'SECRET 4KM',
  metric: 'SECRET ml',
  amount: 'SECRET ml',
  sizeType: 'SECRET waist',
  widgettype: 'SECRET waist',
  adjustmentype: 'SECRET steps',
  recipe: 'SECRET dish',
  recipe_id: 'SECRET dish',
  progname: 'SECRET aim',
  key: 'SECRET class',
};

/** What each company has heard. */
const heard: Record<string, unknown[]> = {};
const hearer =
  (company: string) =>
  (...words: unknown[]) => {
    heard[company] = [...(heard[company] ?? []), words];
  };
let sent: ReturnType<typeof givenAnswers>;

beforeAll(async () => {
  const { firebase, loyalty, messenger, attribution } = kits;
  connect({
    firebase: { ...firebase, setUser: hearer('google'), logEvent: hearer('google') },
    loyalty: {
      ...loyalty,
      hasKey: () => true,
      registerPlayer: async (player) => void hearer('loyalty')(player),
      sendEvent: async (event) => hearer('loyalty')(event),
    },
    messenger: { ...messenger, update: hearer('coaches'), logEvent: hearer('coaches') },
    attribution: { ...attribution, track: hearer('attribution') },
  });
  const screenAnalytics = { event: hearer('screens'), setUserProperties: hearer('screens') };
  provide({ screenAnalytics: { ...services.screenAnalytics, ...screenAnalytics } });
  jest.spyOn(crashReports, 'addBreadcrumb').mockImplementation(hearer('crashes'));
  Object.assign(settings.tikTok, { accessToken: 'K', appId: '1' });
  settings.customerIO.credential = 'K';
  settings.loyaltyKeys.eg = 'K';
  const events = recordedEvents();
  const tokens = events.map((name) => [name, { android: name }]);
  settings.attribution.eventTokens = JSON.stringify(Object.fromEntries(tokens));
  sent = givenAnswers(() => ({ body: {} }));

  const info = { name: 'Sara Ali', gender: 'female', place: 'gym', ...BODY };
  resetStore({
    appState: { ac: 'T', user: { id: 7, username: 'sara@example.com', info } },
    subsState: { currentSubInfo: { status: 1 } },
  });
  for (const name of [...events, 'goal_SECRET aim'] as const)
    services.FacebookManager.event(name, { type: 'x', ...DETAILS });
  await CloudMessagingManager.identify();
  CloudMessagingManager.analyticsIdentify();
  await services.CustomerIOManager.identifyUser();
  await settle();
  for (const { url, body } of sent) {
    const isOwn = url.startsWith(settings.service);
    hearer(isOwn ? 'ourselves' : new URL(url).host)(body);
  }
});

it.each([
  ['google', 'startworkout'],
  ['loyalty', 'startworkout'],
  ['screens', 'startworkout'],
  ['crashes', 'startworkout'],
  ['attribution', 'startworkout'],
  ['business-api.tiktok.com', 'Registration'],
  ['track.customer.io', 'sara@example.com'],
])('%s hears of %s, and nothing about health', (company, news) => {
  const words = (heard[company] ?? []).map((one) => JSON.stringify(one));
  expect(words).toContainEqual(expect.stringContaining(news));
  expect(words.filter((one) => HEALTH.test(one))).toEqual([]);
  // The names of events must not reveal that the user was measured, either.
  expect(words.filter((one) => /steps_progress|sizeslogging|setweight|inbody/i.test(one))).toEqual([]);
});

it.each(['ourselves', 'coaches'])('%s hear everything', (company) => {
  const words = JSON.stringify(heard[company]);
  for (const part of ['71.3', 'steps_progress', 'SECRET 4KM', 'goal_SECRET_aim'])
    expect(words).toContain(part);
});

it('nobody else has heard anything', () => {
  expect(Object.keys(heard)).toHaveLength(9);
});
