/*
 * Checks the challenge getters, the split into joined and offered challenges, the quick workouts
 * and the goal defaults against a store that each case fills through `resetStore`. The clock is
 * fixed for the whole file, because most challenge results depend on how a start or end date lies
 * to today. Some reads also repair the state, so one case looks at the store afterwards.
 */
import type { ChallengeDetails, FastWorkoutCategory, UserInfo } from '../../api/records';
import { filterChallenges } from '../challenges';
import { root } from '../root';
import { resetStore } from '../testing';
import {
  freeChallengeId,
  getJoinedChallengeKeys,
  isJoinedNewChallenge,
  isUserHaveNewChallenges,
  shouldUpateMetricPoints,
} from './challenges';
import { getGoalTrackingPrefs, getStepsUnit } from './goalTracking';
import {
  getChallenge,
  getChallengesProgress,
  getFastWorkoutById,
  getFastWorkoutsByType,
  getRandomFastWorkout,
} from './quickWorkouts';

/**
 * Without dates the period still exists but is empty, which differs from a challenge that has no
 * `info` at all.
 */
const challenge = (id: string, from?: string, to?: string) => ({
  id,
  info: { challenge_key: id, details: { period: { from, to } } },
});

// Months count from zero, so this is 10 March, half an hour past local midnight. That half hour
// separates "ends as today begins" from "still running".
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 10, 0, 30) }));
afterEach(() => jest.useRealTimers());

describe('the running of challenges', () => {
  // The last two columns are whether the challenge is running and whether it counts as new.
  // Running compares moments, so an end at the midnight of 10 March is already past at 00:30. New
  // compares whole days, so a start today still counts. An empty end gives no valid time, and a
  // comparison with that is false.
  it.each<[string, string | undefined, string | undefined, boolean, boolean]>([
    ['began yesterday', '2026-03-09', '2026-03-11', true, false],
    ['begins today', '2026-03-10', '2026-03-30', true, true],
    ['begins tomorrow', '2026-03-11', '2026-03-30', false, true],
    ['ends as today begins', '2026-03-01', '2026-03-10', false, false],
    ['has no dates', undefined, undefined, true, true],
    ['has an end that is no date', '2026-03-01', '', false, false],
  ])('when one %s', (_, from, to, isRunning, isNew) => {
    resetStore({ challengesState: { subscriptionsChallenges: [challenge('a', from, to)] } });
    expect([shouldUpateMetricPoints(), isUserHaveNewChallenges()]).toEqual([isRunning, isNew]);
  });

  it('tells who joined after the start of the season', () => {
    const given = (launchSummerChallengeDate?: string) =>
      resetStore({
        appState: { startupdata: { launchSummerChallengeDate } },
        challengesState: {
          subscriptionsChallenges: [{ id: 'a', createdAt: '2026-03-05T10:00:00.000Z' }],
        },
      });
    // The join day is 5 March. A launch on the 4th lies before it, a launch on the 5th does not
    // because the comparison is strict, and without a launch date nobody counts as new.
    const isNew = (launch?: string) => {
      given(launch);
      return isJoinedNewChallenge();
    };
    expect(['2026-03-04', '2026-03-05', undefined].map(isNew)).toEqual([true, false, false]);
  });
});

// A challenge without `info` keeps its place as an empty entry, hence the two commas in a row.
it('joins the keys of the joined challenges', () => {
  resetStore({ challengesState: { subscriptionsChallenges: [challenge('a'), { id: 'x' }, challenge('b')] } });
  expect(getJoinedChallengeKeys()).toBe('a,,b');
});

it('has a free challenge for each gender', () => {
  resetStore();
  expect(freeChallengeId()).toBe(206);
  const startupdata = { free_challenge: 1, free_challenge_female: 2 };
  resetStore({ appState: { startupdata, user: { info: { gender: 'female' } } } });
  expect(freeChallengeId()).toBe(2);
});

describe('filterChallenges', () => {
  const ids = (list: ChallengeDetails[]) => list.map(({ id }) => id);
  const split = (info: UserInfo, data: ChallengeDetails[]) => {
    resetStore({ appState: { user: { info } } });
    // The subscription's `challenge_id` is what makes challenge 1 a joined one, so it appears in
    // the first list for both kinds of user.
    const user_subscriptions = [{ id: 900, group_id: '1', challenge_id: '1', status: 5 }];
    const { subscriptionsChallenges, challenges } = filterChallenges({ data, user_subscriptions });
    return [ids(subscriptionsChallenges), ids(challenges)];
  };
  const data = [
    challenge('1', '2026-01-01'),
    challenge('2', '2026-03-02'),
    challenge('3', '2026-03-09'),
    challenge('4', '2026-03-11'),
  ];

  // On 10 March only challenge 4 is still to begin. Challenge 3 began one day ago and falls within
  // the extra week for partners; challenge 2 began eight days ago and falls outside it.
  it('offers what has not begun, and to partner users for a week more', () => {
    expect(split({}, data)).toEqual([['1'], ['4']]);
    expect(split({ specialUser: true, entity_id: 'P' }, data)).toEqual([['1'], ['3', '4']]);
  });

  // Challenge 5 has no start. Its presence also brings back 2 and 3, which had begun and were left
  // out above.
  it('offers everything when a start cannot be read', () => {
    expect(split({}, [...data, { id: '5' }])).toEqual([['1'], ['2', '3', '4', '5']]);
  });

  it('fails without subscriptions', () => {
    expect(() => filterChallenges({ data })).toThrow();
  });
});

describe('the quick workouts', () => {
  const workout = (elementId: number) => ({ id: `w${elementId}`, elementId });
  // The card id 0 occurs under two types, so an id alone does not identify a card. Element 9
  // exists only inside a challenge, which lets the lookup by element show that it passes over
  // those.
  const feed = [
    { type: 'challenges', items: [{ id: 41, items: [workout(9)] }] },
    { type: 'noequipment', items: [{ id: 0, title: 'HIIT', items: [workout(1)] }] },
    {
      type: 'single',
      items: [
        { id: 0, title: 'Legs', items: [workout(2)] },
        { id: 1, title: 'Arms', items: [workout(3)] },
      ],
    },
  ] as FastWorkoutCategory[];
  beforeEach(() => resetStore({ fwsState: { workoutfeed: feed } }));

  it('are found by element, outside the challenges', () => {
    expect(getFastWorkoutById('3')?.id).toBe('w3');
    expect(getFastWorkoutById(9)).toBeUndefined();
  });

  // Without an id the category itself comes back instead of a card. Ids match across text and
  // number, and a miss gives an empty record, so callers can read fields without a check.
  it('have cards by type and id, since categories count their cards alike', () => {
    expect(getFastWorkoutsByType('single', 0).title).toBe('Legs');
    expect(getFastWorkoutsByType('single').type).toBe('single');
    expect([getChallenge('41').id, getChallenge(7), getFastWorkoutsByType('none')]).toEqual([41, {}, {}]);
    expect(getChallenge(undefined)).toEqual({});
  });

  // Each choice that matches leaves a single workout, so the random pick is predictable. Equipment
  // without a match gives 0, while a missing feed gives undefined.
  it('give a random one for the equipment', () => {
    expect(getRandomFastWorkout('none')).toBe(1);
    expect(getRandomFastWorkout('dumbell', 'Arms')).toBe(3);
    expect(getRandomFastWorkout('kettlebell')).toBe(0);
    resetStore();
    expect(getRandomFastWorkout('none')).toBeUndefined();
  });

  // Day 3 of week 2 gives 11, one more than the 7 + 3 days counted so far. Challenge 6 has no
  // progress: it is left out of the result, but its record in the store receives day 0 of week 1.
  it('count the days of challenges over their weeks, and repair what was not begun', () => {
    const begun = { challenge_id: 7, progress: { follow: { day: 3, week: 2 } } };
    resetStore({ fwsState: { currentChallenges: [{ challenge_id: 6 }, begun] } });
    expect(getChallengesProgress()).toEqual([{ id: 7, active_day: 11 }]);
    expect(root.state.fwsState.currentChallenges?.[0].progress).toEqual({ follow: { day: 0, week: 1 } });
  });
});

// A missing user and a user with an empty `info` are separate cases: the water goal is 10 for the
// first and 16 for the second, and the steps unit differs too.
it('has other goals for strangers than for users without preferences', () => {
  resetStore({ appState: { user: undefined } });
  expect([getGoalTrackingPrefs().goals?.water, getStepsUnit()]).toEqual([10, 'step_distance']);
  resetStore({ appState: { user: { info: {} } } });
  expect([getGoalTrackingPrefs().goals?.water, getStepsUnit()]).toEqual([16, 'step_count']);
});
