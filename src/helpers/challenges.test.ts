/*
 * Checks a challenge's status, its day counts, the check-points for body scans and the points for
 * a target. Most of this depends on today, so those tests set the clock first. Only the body-scan
 * cases fill the store, with the challenges and the user's latest scan.
 */
import type { ChallengeDetails } from '../api/records';
import { resetStore } from '../store/testing';
import {
  calUserPoints,
  challengeDuration,
  challengeReminderTime,
  generateStatus,
  isOver,
  isValidInBody_Fn,
  leaderBoardVerifyInbody,
} from './challenges';

const at = (time: string) => jest.useFakeTimers({ now: new Date(time) });
afterEach(() => jest.useRealTimers());

// Bare dates are local days: a challenge begins and ends at the user's midnight.
it.each([
  ['2024-02-29T23:59:00', 'joined'],
  ['2024-03-01T00:00:00', 'during'],
  ['2024-03-29T23:59:00', 'during'],
  ['2024-03-30T00:01:00', 'expired'],
])('a challenge of March is at %s: %s', (now, status) => {
  at(now);
  expect(generateStatus(['c-1'], 'c-1', '2024-03-01', 20, '2024-03-30')).toBe(status);
});

it('a challenge that the user is not in tells whether others are', () => {
  expect([14, 15, undefined].map((count) => generateStatus(['c-2'], 'c-1', undefined, count))).toEqual([
    'firstJoin',
    'join',
    'firstJoin',
  ]);
  // An invalid first day makes every comparison with it false, and the last day is still ahead, so
  // no status fits.
  expect(generateStatus(['c-1'], 'c-1', 'soon', 20, '2999-03-30')).toBeUndefined();
});

it('a challenge without a last day is never over', () => {
  // The clock advances with each reading.
  let now = 0;
  // Were the missing last day read as the current moment, the next reading would already be later
  // and the challenge over.
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => ++now);
  expect(isOver({ id: 'c-1' })).toBe(false);
  clock.mockRestore();
});

it('counts days from date to date', () => {
  at('2024-03-28T22:00:00');
  const period = { from: '2024-03-01', to: '2024-03-30' };
  // On the evening of the 28th the 30th is 2 days away, since only dates count.
  expect([challengeDuration(period), challengeReminderTime(period), challengeDuration()]).toEqual([29, 2, 0]);
  expect(challengeDuration({ from: 'soon', to: '2024-03-30' })).toBeUndefined();
});

describe('a body scan counts from the latest check-point on', () => {
  const challenges: ChallengeDetails[] = [
    { id: 'c-1', info: { details: { period: { from: '2024-03-01', to: '2024-03-30' } } } },
    { id: 'endless', info: { details: { period: { from: '2024-03-01' } } } },
  ];
  // With steps of 14 days from 1 March the check-points are the 15th and the 29th, then 12 April
  // if there is no last day. The last day is a check-point itself, so on the 30th a scan from the
  // 29th no longer counts. Before the first day there is no check-point.
  it.each([
    ['2024-03-20', 'two_weeks', '2024-03-15', true],
    ['2024-03-20', 'two_weeks', '2024-03-14', false],
    ['2024-03-20', 'month', '2024-03-01', true],
    ['2024-03-20', 'yearly', '2024-03-14', false],
    ['2024-03-30', 'two_weeks', '2024-03-29', false],
    ['2024-03-30', 'two_weeks', '2024-03-30', true],
    ['2024-02-20', 'two_weeks', '2024-02-20', false],
    ['2024-04-20', 'two_weeks', '2024-04-12', true, 'endless'],
    ['2024-04-20', 'two_weeks', '2024-04-11', false, 'endless'],
  ])('on %s, %s: one of %s', (today, frequency, uploaded, isValid, id = 'c-1') => {
    at(`${today}T12:00:00`);
    resetStore({
      appState: { user: { id: 1, info: { last_updated_inbody: uploaded } } },
      challengesState: { subscriptionsChallenges: challenges },
    });
    expect(isValidInBody_Fn(id, frequency)).toBe(isValid);
    expect(leaderBoardVerifyInbody(id, frequency, uploaded)).toBe(isValid);
    expect(leaderBoardVerifyInbody(id, frequency)).toBe(false);
  });
});

it('gives a thousand points for the target, none for the wrong way', () => {
  // -1.5 of -3 is half the way; -4 goes past the target and is capped. A target of 0 gives no
  // points, which avoids dividing by it.
  const points = [
    [-1.5, -3],
    [-4, -3],
    [1, -3],
    [2, 0],
  ].map(([value, target]) => calUserPoints(value, target));
  expect(points).toEqual([500, 1000, 0, 0]);
});
