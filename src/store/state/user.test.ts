/*
 * Checks what is read from the stored user, profile and sign-in fields, and what the writing
 * functions leave in the store. Each test fills a fresh store with `resetStore`, calls the
 * functions and compares their results or `root.state` itself. The gender and the anonymous id in
 * `runtime` live outside that state, so the tests that set them clear them again.
 */
import type { User, UserInfo } from '../../api/records';
import { runtime } from '../../runtime/values';
import { root } from '../root';
import { resetStore } from '../testing';
import { getMetricsState, resetStateValue } from './access';
import { checkForNetwork } from './busy';
import { getAC, getAnonymousId, IsLoggedIn, IsSocialUserAlreadyRegistered } from './signIn';
import {
  getUserBMI,
  getUserGender,
  getUserInfo,
  getUserLevelText,
  getUserWeight,
  setGuestName,
} from './user';

const givenUser = (info: UserInfo, user: User = {}) => resetStore({ appState: { user: { ...user, info } } });

describe('the profile', () => {
  it('is put right in place while it is read', () => {
    givenUser({ goal: 'Lose Weight', email: 'old@service.test' }, { username: 'sara@service.test' });
    // This read has to come first, since it is what converts the goal, adds the preferences and
    // overwrites the email with the username.
    expect(getUserInfo()).toBe(root.state.appState.user?.info);
    expect(root.state.appState.user?.info).toEqual({
      goal: ['Lose Weight'],
      email: 'sara@service.test',
      goal_tracking_prefs: {
        minimizedScreens: [],
        goals: { steps: 1000, water: 16 },
        started_workout: false,
        started_nutration: false,
      },
    });
  });

  it('is empty, and stores nothing, without a record', () => {
    resetStore({ appState: { user: { id: 1 } } });
    // Without a profile each call returns a new empty object, so this name is lost and the next
    // read is empty again.
    getUserInfo().name = 'nobody';
    expect(getUserInfo()).toEqual({});
    expect(root.state.appState.user).toEqual({ id: 1 });
  });

  // '80.25' becomes 802.5, is rounded to 803 and comes out as 80.3. Missing and empty weights turn
  // into 0 before the calculation, but a text that is no number stays NaN.
  it.each([
    [72.46, 72.5],
    [72.44, 72.4],
    ['80.25', 80.3],
    [1.15, 1.2],
    [undefined, 0],
    ['', 0],
    ['heavy', Number.NaN],
  ])('reads the weight %p as %p', (weight, expected) => {
    givenUser({ weight });
    expect(getUserWeight()).toBe(expected);
  });

  // 80 / (180 × 180) × 100 gives 0.2469. A zero height returns 0 early, where the division would
  // give Infinity.
  it.each([
    [80, 180, 0.2469],
    ['80', '180', 0.2469],
    [80, 0, 0],
    [undefined, 180, 0],
  ])('has for %p kg and %p cm the index %p', (weight, height, expected) => {
    givenUser({ weight, height });
    expect(getUserBMI()).toBeCloseTo(expected, 4);
  });

  // A profile without a level counts as level 1. The expected names are text keys, as the
  // translation used here returns the key itself.
  it('names the training level and leaves an unknown one without a name', () => {
    givenUser({});
    expect(getUserLevelText()).toBe('beginner.text');
    givenUser({ level: 4 });
    expect(getUserLevelText()).toBe('professional.text');
    givenUser({ level: 9 });
    expect(getUserLevelText()).toBeUndefined();
  });

  // The profile's gender comes first, then the one in `runtime`, then 'male'.
  it('remembers the gender of a user whose record is gone', () => {
    resetStore({});
    expect(getUserGender()).toBe('male');
    runtime.userGender = 'female';
    expect(getUserGender()).toBe('female');
    runtime.userGender = undefined;
  });

  // Both the user and its `info` are created on the way, and the slice is marked as touched.
  it('takes the name of a guest who has no record yet, to be saved later', () => {
    resetStore({});
    setGuestName('Mona');
    expect(root.state.appState.user).toEqual({ info: { name: 'Mona' } });
    expect([...root.touched]).toEqual(['appState']);
  });
});

describe('sign-in', () => {
  it.each([
    ['t-1', true, 't-1'],
    ['', false, ''],
    [undefined, false, ''],
  ])('with the token %p', (ac, isIn, token) => {
    resetStore({ appState: { ac } });
    expect([IsLoggedIn(), getAC()]).toEqual([isIn, token]);
  });

  // Each reset drops the previous state, so the second check rests on the profile alone.
  it('hears of an earlier registration from either place', () => {
    resetStore({ appState: { alreadySocialRegistered: true } });
    expect(IsSocialUserAlreadyRegistered()).toBe(true);
    givenUser({ already_registered: true });
    expect(IsSocialUserAlreadyRegistered()).toBe(true);
    givenUser({});
    expect(IsSocialUserAlreadyRegistered()).toBe(false);
  });

  it('has a new anonymous id at each call until the start has set one', () => {
    expect(getAnonymousId()).not.toBe(getAnonymousId());
    runtime.anonymousId = 'a-1';
    expect(getAnonymousId()).toBe('a-1');
    runtime.anonymousId = undefined;
  });
});

describe('resetStateValue', () => {
  // Writing to index 1 of a list that doesn't exist yet leaves index 0 undefined. The third
  // argument leads to the other slice; without it the path starts in `appState`.
  it('makes the records and lists on the way, and has the slice saved', () => {
    resetStore({ subsState: { subs: [] } });
    resetStateValue('user.info.name', 'Sara');
    resetStateValue('endedDays[1].day', 3);
    resetStateValue('subs[0].days', 7, 'subs');
    expect(root.state.appState).toMatchObject({
      user: { info: { name: 'Sara' } },
      endedDays: [undefined, { day: 3 }],
    });
    expect(root.state.subsState).toMatchObject({ subs: [{ days: 7 }] });
    expect([...root.touched]).toEqual(['appState', 'subsState']);
  });
});

// The change is made in a nested list, so a copy of the top level alone would fail here.
it('hands out the metrics as a copy', () => {
  resetStore({ metricsState: { weightChartData: { labels: ['Mar 3'] } } });
  (getMetricsState().weightChartData as { labels: string[] }).labels.push('Mar 4');
  expect(root.state.metricsState.weightChartData).toEqual({ labels: ['Mar 3'] });
});

// The check does more than answer: it also dispatches the action that shows the banner.
it('raises the banner when the app is offline', () => {
  const { actions } = resetStore({ network: { isConnected: false } });
  expect(checkForNetwork()).toBe(false);
  expect(actions).toEqual([{ type: 'ShowNoNetwork', data: true }]);
});
