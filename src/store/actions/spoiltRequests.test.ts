import { createService } from '../../../service';
import { FAULTS, type Fault, spoil } from '../../api/faults';
import { METRIC_IDS } from '../../api/metricIds';
import { getMetricsData } from '../../api/metricsClient';
import { replaceFetch } from '../../platform/http';
import { quietServices, services } from '../../runtime/services';
import { doneDay, resetStore } from '../testing';
import type { Deferred } from '../types';
import {
  getChallengePosts,
  getStartupData,
  googleRegister,
  internalUserUpdateInfo,
  loadSubs,
  login,
  subFollow,
  updateUserInfo,
} from '.';
import { fakeTime } from './testing';

const service = createService();

beforeEach(() => {
  fakeTime();
  // Replaces the services in place, so modules that already hold the object see the quiet ones
  // too.
  Object.assign(services, quietServices());
});
afterEach(() => {
  jest.useRealTimers();
  replaceFetch();
});

const signIn = login('sara@example.com', 'trivona1');
const register = googleRegister({ id: 'g1', email: 'new@b.c', name: 'Sara' });
const report = internalUserUpdateInfo({});
/**
 * The metrics client rejects on failure, while the other roads resolve to a boolean; this makes
 * the outcomes comparable.
 */
const readMetrics: Deferred<Promise<boolean>> = () =>
  getMetricsData([METRIC_IDS.WEIGHT]).then(
    () => true,
    () => false,
  );

/**
 * subFollow resolves to a word, and anything but 'accepted' counts as not done.
 */
const closeDay: Deferred<Promise<boolean>> = async (dispatch) =>
  (await dispatch(subFollow(doneDay({ programId: 2, day: 1, week: 1 })))) === 'accepted';

/** Name, path and request. The last column has the faults after which the request has succeeded all the same. */
const ROADS: [string, string, Deferred<Promise<boolean>>, Fault[]?][] = [
  ['a sign-in', '/api/oauth/token', signIn],
  ['the user of a new token', '/api/user/me', signIn],
  ['a registration', '/api/user/social_register', register],
  ['the start-up data', '/api/startupdata', getStartupData(), ['wrong types']],
  ['the program', '/api/get_profile', loadSubs()],
  [
    'a saved setting',
    '/api/user/info',
    updateUserInfo({ weight: 70 }),
    ['carried out, never answered', 'carried out, answer lost', 'carried out, answered with nothing'],
  ],
  [
    'a report of the app',
    '/api/user/info',
    report,
    ['nothing', 'carried out, answered with nothing', 'null'],
  ],
  ['a closed day', '/api/sub/follow', closeDay, ['wrong types']],
  ['a timeline', '/social/api/v1/social/post/t-1/index', getChallengePosts('t-1')],
  ['metric values', '/metric/getCurrentMetricsValues', readMetrics, ['a list', 'wrong types']],
];

/** The same goal as in the stand-in, because some requests reload the profile. */
const GOAL = ['Losing Fat'];

it.each(ROADS)('%s ends whatever comes, and harms nothing', async (_, path, road, accepted = []) => {
  // These two roads start without a token or user id; the others need a member who is signed in.
  const isSigningIn = road === signIn || road === register;
  for (const fault of Object.keys(FAULTS) as Fault[]) {
    // A fault may be carried out before its answer is lost, so the service's data must not pass on
    // to the next round.
    service.reset();
    const store = resetStore({
      appState: {
        ac: isSigningIn ? '' : service.tokenOf('member'),
        user: { id: isSigningIn ? undefined : 200, info: { goal: GOAL } },
        startupdata: { cdn: 'https://c/' },
      },
      subsState: { subs: [{ id: 7, program_id: 203 }] },
    });
    const { ac, user } = store.getState().appState;
    const asked = spoil(service, path, fault);
    const outcome = store.dispatch(road);
    // The outcome can't be awaited before this: under fake timers, waits and time limits end only
    // when the clock is moved.
    await jest.advanceTimersByTimeAsync(30_000);

    const { appState, subsState } = store.getState();
    const { busy, busy2, silentBusy } = appState;
    // The fault is part of both objects so that a failed comparison names it. A count of 1 shows
    // that the road did reach the spoilt path.
    expect({
      fault,
      isDone: await outcome,
      asked: asked.count,
      busy: busy || busy2 || silentBusy || false,
    }).toEqual({
      fault,
      isDone: accepted.includes(fault),
      asked: 1,
      busy: false,
    });
    // An accepted request may rightly have changed the state.
    if (accepted.includes(fault)) continue;
    expect(appState).toMatchObject({ ac, user: { ...user, info: { goal: GOAL } } });
    expect(appState.startupdata).toEqual({ cdn: 'https://c/' });
    expect(subsState.subs?.[0]).toMatchObject({ id: 7 });
  }
});
