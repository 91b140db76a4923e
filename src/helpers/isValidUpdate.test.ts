/*
 * Checks when a user may log a new weight. The clock stands at noon on 13 March 2026, and the
 * store is filled anew before each call, since `isValidUpdate` takes the user, the challenges and
 * the season from there.
 */
import { resetStore } from '../store/testing';
import { isValidUpdate } from './isValidUpdate';

/**
 * This period includes the 13th, while the one of `over` ended in February.
 */
const running = { id: 'a', info: { details: { period: { from: '2026-03-01', to: '2026-03-30' } } } };
const over = { id: 'b', info: { details: { period: { from: '2026-02-01', to: '2026-02-20' } } } };
/**
 * Months count from 0, so 2 is March.
 */
const at = (day: number, hour = 12) => new Date(2026, 2, day, hour).toISOString();

const SEASON = { ramadanStartDate: '2026-03-05', b2bStartDate: '2026-03-04', b2bEndDate: '2026-03-20' };

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 13, 12) }));
afterEach(() => jest.useRealTimers());

// A weight from the 6th at 12:00 is due again on the 13th at 12:00, which is just reached; one
// from 13:00 is an hour short. A last weight before the season skips the wait, except on
// `b2bStartDate` itself. With a missing or unreadable start the wait applies.
it.each<[string, boolean, string | undefined, object, Record<string, string>]>([
  ['without a running challenge', true, at(12), over, SEASON],
  ['without a weight before', true, undefined, running, SEASON],
  ['a week later to the minute', true, at(6), running, SEASON],
  ['an hour too early', false, at(6, 13), running, SEASON],
  ['when the last one was before the season', true, at(3, 23), running, { ramadanStartDate: '2026-03-11' }],
  ['when the season begins with the last one', false, at(11), running, { ramadanStartDate: '2026-03-11' }],
  [
    'when the last one was on the first day of the partners',
    false,
    at(11),
    running,
    {
      ramadanStartDate: '2026-03-12',
      b2bStartDate: '2026-03-11',
    },
  ],
  ['without a season', false, at(11), running, {}],
  ['with a season that is no date', false, at(11), running, { ramadanStartDate: 'soon' }],
])('a new weight %s: %s', (_, isValid, last, challenge, startupdata) => {
  resetStore({
    appState: { startupdata, user: { info: { s_last_weight_update: last } } },
    challengesState: { subscriptionsChallenges: [challenge as never] },
  });
  expect(isValidUpdate()).toBe(isValid);
});

// For partner users the season starts on the 20th, so a weight from the 11th lies before it and
// needs no wait. For others it began on the 5th, and the next weight is due on the 18th.
it('the season of users who came through a partner begins when that of the partners ends', () => {
  const isValidFor = (info: object) => {
    resetStore({
      appState: { startupdata: SEASON, user: { info: { s_last_weight_update: at(11), ...info } } },
      challengesState: { subscriptionsChallenges: [running as never] },
    });
    return isValidUpdate();
  };
  expect([isValidFor({}), isValidFor({ specialUser: true, entity_id: 'VELTO202308' })]).toEqual([
    false,
    true,
  ]);
});
