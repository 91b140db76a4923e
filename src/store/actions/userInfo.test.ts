import { API } from '../../api/API';
import type { User, UserInfo } from '../../api/records';
import { quietServices, services } from '../../runtime/services';
import { failures } from '../failures';
import { stateOfSession } from '../session';
import { resetStore } from '../testing';
import {
  internalUserUpdateInfo,
  loadSubs,
  rebuildProgram,
  replanMeals,
  saveMealAnswers,
  subMatchAndChange,
  updateGoalTrackingPrefs,
  updateUserInfo,
  updateUserInfo_async,
  userMe,
} from './index';
import { fakeTime, namesOf, serve, settle } from './testing';

const user = { id: 1, info: { weight: 80, notification_system: { water: true } } };
const saved = { 'PATCH /user/info': { body: user }, 'GET /user/me': { body: user } };
const refused = { status: 400, body: { error: 'x', error_description: 'Too heavy' } };

const given = (info: UserInfo = {}) =>
  resetStore({ appState: { ac: 'T', deviceToken: 'D', user: { id: 1, info } } });
const info = (store: ReturnType<typeof given>) => store.getState().appState.user?.info;

beforeEach(() => {
  Object.assign(services, quietServices());
  fakeTime();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

describe('a saved setting', () => {
  it('shows at once and takes the answer of the server', async () => {
    const reminders = jest.spyOn(services.CloudMessagingManager, 'reBuildNotificationSystem');
    const store = given({ name: 'Sara', weight: 82 });
    const calls = serve(saved);
    const outcome = store.dispatch(updateUserInfo({ weight: 79 }));
    expect(info(store)).toMatchObject({ name: 'Sara', weight: 79 });
    expect(await outcome).toBe(true);
    expect(info(store)).toMatchObject({ name: 'Sara', weight: 80 });
    expect(reminders).toHaveBeenCalledWith({ water: true });
    expect(calls.map(({ body }) => body)).toEqual([{ info: { weight: 79 } }]);
  });

  it.each([
    ['nothing', updateUserInfo_async({ weight: 79 }), []],
    ['the program', updateUserInfo_async({ weight: 79 }, loadSubs(false)), ['GET /get_profile']],
    [
      'new meals',
      updateUserInfo_async({ weight: 79 }, replanMeals('pinfo_changeweight')),
      ['GET /nut_program_clear', 'GET /nut_program'],
    ],
    [
      "the next week's new meals",
      saveMealAnswers({ weight: 79 }, true),
      ['GET /nut_program_refresh', 'GET /nut_program_nw'],
    ],
  ])('loads what hangs on it: %s', async (_, save, expected) => {
    const event = jest.spyOn(services.FacebookManager, 'event');
    const store = given();
    const calls = serve({ ...saved, 'GET /get_profile': { status: 500 } });
    await store.dispatch(save);
    await settle();
    expect(namesOf(calls).slice(1)).toEqual(expected);
    const isReplanned = expected.includes('GET /nut_program_clear');
    expect(event.mock.calls).toEqual(
      isReplanned ? [['do_nutrition_clear', { from: 'pinfo_changeweight' }]] : [],
    );
  });

  it.each<[string, UserInfo, UserInfo, boolean]>([
    ['has it', { weight: 79 }, { weight: 79 }, true],
    ['has it as a text', { weight: 79 }, JSON.parse('{ "weight": "79" }'), true],
    ['has the same as before', { weight: 82 }, { weight: 82 }, true],
    ['lacks it', { weight: 79 }, { weight: 82 }, false],
  ])(
    'whose answer is lost stands, with what hangs on it, if the service %s',
    async (_, sent, held, isDone) => {
      const store = given({ weight: 82 });
      const calls = serve({
        'PATCH /user/info': 'no answer',
        'GET /user/me': { body: { id: 1, info: held } },
      });
      expect(await store.dispatch(updateUserInfo_async(sent, loadSubs(false)))).toBe(isDone);
      await settle();
      expect(info(store)).toMatchObject(held);
      expect(namesOf(calls).includes('GET /get_profile')).toBe(isDone);
      expect(Boolean(store.getState().appState.global_message)).toBe(!isDone);
    },
  );

  it('goes back when it is refused, and the caller is told', async () => {
    const store = given({ weight: 80 });
    serve({ 'PATCH /user/info': refused });
    expect(await store.dispatch(updateUserInfo_async({ weight: 79, description: 'Strong' }))).toBe(false);
    expect(info(store)).toMatchObject({ weight: 80, description: undefined });
    expect(store.getState().appState).toMatchObject({
      error: 'حدث خطأ!',
      global_message: { body: 'Too heavy' },
    });
  });

  it('goes back to what the service took last, while a newer one was on its way', async () => {
    const store = given({ name: 'Sara' });
    const answers = [{ body: { id: 1, info: { name: 'Mona' } } }, refused];
    serve({ 'PATCH /user/info': () => answers.shift() ?? refused });
    const saves = ['Mona', 'Hoda'].map((name) => store.dispatch(updateUserInfo({ name })));
    expect(await saves[0]).toBe(true);
    expect([await saves[1], info(store)?.name]).toEqual([false, 'Mona']);
  });

  it.each([
    ['the newer one first', [1, 0]],
    ['the older one first', [0, 1]],
  ])('shows what the service has, though two saves overtake each other: %s', async (_, order) => {
    const store = given({ name: 'Sara' });
    let held = 'Sara';
    const arrivals: (() => void)[] = [];
    jest.spyOn(API, 'UserUpdateInfo').mockImplementation(async ({ name = '' }) => {
      await new Promise<void>((arrive) => arrivals.push(arrive));
      held = name;
      return { id: 1, info: { name } };
    });
    jest.spyOn(API, 'UserMe').mockImplementation(async () => ({ id: 1, info: { name: held } }));
    const saves = ['Mona', 'Hoda'].map((name) => store.dispatch(updateUserInfo({ name })));
    for (const turn of order) {
      arrivals[turn]();
      await saves[turn];
    }
    await settle();
    expect(info(store)?.name).toBe(held);
  });

  it('of a hint that was seen stays, though the service doesn’t know of it', async () => {
    const store = given();
    const held = { id: 1, info: { appTour: false, goal_tracking_prefs: {} } };
    serve({ 'PATCH /user/info': refused, 'GET /user/me': { body: held } });
    await store.dispatch(updateUserInfo({ appTour: true }));
    await store.dispatch(updateGoalTrackingPrefs('started_workout', true));
    await store.dispatch(userMe());
    expect(info(store)).toMatchObject({ appTour: true, goal_tracking_prefs: { started_workout: true } });
  });

  it('of a tour that is to begin again doesn’t end it', async () => {
    const store = given({ isWorkoutTooltipsFinished: true });
    serve({ 'PATCH /user/info': refused });
    await store.dispatch(updateUserInfo({ isWorkoutTooltipsFinished: false }));
    expect(info(store)).toMatchObject({ isWorkoutTooltipsFinished: false });
  });

  it.each([
    ['refused', refused, false],
    ['lost', 'no answer' as const, true],
  ])('that meals are planned from is taken back when it is %s', async (_, answer, areMealsDue) => {
    const store = given({ meals_style_pref: 'all' });
    let sent = 0;
    const { info: held = {} } = user;
    serve({
      'PATCH /user/info': () =>
        sent++ ? { body: { id: 1, info: { ...held, weight_target: 'loss' } } } : answer,
    });
    const outcome = store.dispatch(saveMealAnswers({ meals_style_pref: 'vegan', weight_target: 'gain' }));
    expect(info(store)).toMatchObject({ meals_style_pref: 'vegan', weight_target: 'gain' });
    // Another screen changes one of the answers meanwhile.
    void store.dispatch(updateUserInfo({ weight_target: 'loss' }));
    expect(await outcome).toBe(false);
    expect(info(store)).toMatchObject({ meals_style_pref: 'all', weight_target: 'loss' });
    // If only the answer was lost, the service has the new values, and its meal plan is outdated.
    expect(Boolean(store.getState().appState.isMealPlanDue)).toBe(areMealsDue);
  });

  it('has new meals due as soon as it is sent: the app may end before the answer', () => {
    const store = given({ meals_style_pref: 'all' });
    serve(saved);
    const isDue = () => Boolean(store.getState().appState.isMealPlanDue);
    void store.dispatch(saveMealAnswers({ meals_style_pref: 'vegan' }, true));
    expect(isDue()).toBe(false);
    void store.dispatch(saveMealAnswers({ meals_style_pref: 'vegan' }));
    expect(isDue()).toBe(true);
  });

  it('succeeds by its own request, whatever becomes of the reload', async () => {
    const store = given();
    serve({ ...saved, 'GET /get_profile': 'no answer' });
    expect(await store.dispatch(updateUserInfo_async({ weight: 79 }, loadSubs(false)))).toBe(true);
  });
});

it.each([
  [true, ''],
  [false, 'حدث خطأ!'],
])('a report of the app that fails, quiet: %s', async (quiet, error) => {
  const store = given();
  serve({ 'PATCH /user/info': refused });
  await store.dispatch(internalUserUpdateInfo({ af_status: 'x' }, quiet));
  expect(store.getState().appState.error).toBe(error);
});

describe('the refresh of the user', () => {
  it.each([
    ['female', 'profiles/profile_default.jpg', 'profiles/profile_default_f.jpg'],
    ['male', 'profiles/profile_default_f.jpg', 'profiles/profile_default.jpg'],
  ])('%s: replaces the default picture of the others and reports the facts of the device', async (...row) => {
    const [gender, wrong, profile_pic] = row;
    const store = given();
    const calls = serve({ 'GET /user/me': { body: { id: 1, info: { gender, profile_pic: wrong } } } });
    await store.dispatch(userMe());
    await settle();
    expect(info(store)).toMatchObject({ gender, profile_pic });
    expect(calls[1].body).toMatchObject({ info: { profile_pic, device_token: 'D', lang: 'eg' } });
  });

  it('reports no other picture: it may have been changed on another device since', async () => {
    const store = given();
    const calls = serve({ 'GET /user/me': { body: { id: 1, info: { profile_pic: 'mine.jpg' } } } });
    await store.dispatch(userMe());
    expect(calls[1].body).not.toHaveProperty('info.profile_pic');
  });

  it('does not bring back what has been changed since it began', async () => {
    const photos = ['new', 'old'].map((code) => ({ code, date: '2026-05-04T09:00:00.000Z' }));
    const store = given();
    const before = { name: 'Sara', weight: 80, progressImages: photos.slice(1) };
    serve({ 'GET /user/me': { body: { id: 1, info: before } }, 'PATCH /user/info': refused });
    const refresh = store.dispatch(userMe());
    store.dispatch(updateUserInfo({ weight: 79, progressImages: photos }));
    await refresh;
    expect(info(store)).toMatchObject({ name: 'Sara', weight: 79, progressImages: photos });
    expect(store.getState().appState.progressImages).toEqual(photos);
  });

  it('does not bring back what was saved while it was under way', async () => {
    const store = given({ name: 'Sara' });
    serve({ 'PATCH /user/info': { body: { id: 1, info: { name: 'Mona' } } } });
    let answer = (_: User) => {};
    jest.spyOn(API, 'UserMe').mockReturnValue(
      new Promise((resolve) => {
        answer = resolve;
      }),
    );
    const save = store.dispatch(updateUserInfo({ name: 'Mona' }));
    const refresh = store.dispatch(userMe(false, false));
    await save;
    answer({ id: 1, info: { name: 'Sara' } });
    await refresh;
    expect(info(store)?.name).toBe('Mona');
  });

  it('replaces what was assumed while only the token could be read, and reports nothing of that', async () => {
    const store = resetStore({ appState: stateOfSession({ userId: 1, ac: 'T' }) });
    const calls = serve({ 'GET /user/me': { body: { id: 1, info: { name: 'Sara', lang: 'ar' } } } });
    await store.dispatch(userMe());
    const { appState } = store.getState();
    expect(appState).toMatchObject({ appLang: 'ar', selectedLanguage: 1, isProfileDue: false });
    expect([appState.user?.info?.gender, appState.user?.info?.finish_wizard]).toEqual([undefined, undefined]);
    expect(calls[1].body).toHaveProperty('info.lang', 'ar');
  });

  it('ends the loaders of the program load even when it fails', async () => {
    const store = given();
    store.dispatch({ type: 'Busy2' });
    serve({ 'GET /user/me': 'no answer' });
    await store.dispatch(userMe(true));
    expect(store.getState().appState.busy2).toBe(false);
  });
});

describe('a rebuilt program', () => {
  /** The program of the intro week. */
  const INTRO = 180;
  const programOf = (id: number) => ({ id, info: { type: id === INTRO ? 'orientation' : 'normal' } });
  const withProgram = (id?: number) => {
    const store = given({ orient_status: 'new' });
    if (id) store.dispatch({ type: 'UpdateSub', data: { id: 7, program_id: id, program: programOf(id) } });
    return store;
  };

  it.each([
    [203, 203, false],
    [203, 204, true],
    [undefined, 204, false],
    [203, INTRO, false],
    [INTRO, 204, false],
  ])('%s becoming %s: the hint, with the load, is %s', async (before, after, hint) => {
    const store = withProgram(before);
    const subs = [{ id: 7, program_id: after, program: programOf(after) }];
    const calls = serve({
      'POST /sub/match_and_change': { body: { id: after } },
      'GET /get_profile': { body: { data: { Profile: { subs } } } },
    });
    expect(await store.dispatch(rebuildProgram({ days: 3 }))).toBe(true);
    expect(calls[0].body).toEqual({ info: { days: 3, weekDays: [1, 2, 3], orient_status: 'new' } });
    expect(store.getState().appState).toMatchObject({ busy: false, subMatchAndChangeStatus: true });
    expect(store.getState().appState.toolTipHint).toBe(false);
    expect(await store.dispatch(loadSubs())).toBe(true);
    expect(store.getState().appState.toolTipHint).toBe(hint);
  });

  it.each([
    ['the new program', { program_id: 204 }, {}, true],
    ['the new settings', { program_id: 203 }, { days: 3 }, true],
    ['them as texts', { program_id: 203 }, { days: '3' }, true],
    ['neither', { program_id: 203 }, { days: 5 }, false],
  ])('whose answer is lost stands if the service holds %s', async (_, record, held, outcome) => {
    const store = withProgram(203);
    serve({
      'POST /sub/match_and_change': 'no answer',
      'GET /user/me': { body: { id: 1, info: { ...held, orient_status: 'new' } } },
      'GET /workout_program': { body: record },
    });
    expect(await store.dispatch(rebuildProgram({ days: 3 }))).toBe(outcome);
    expect(store.getState().appState.error).toBe(outcome ? '' : failures.noConnection);
  });

  it('empties the ended days before the server answers; a refusal says so and brings them back', async () => {
    const store = withProgram(203);
    store.dispatch({ type: 'ENDED_DAYS', day: 1, week: 1 });
    const { endedDays, lastFollowDate } = store.getState().appState;
    serve({ 'POST /sub/match_and_change': refused });
    const outcome = store.dispatch(subMatchAndChange({}));
    expect(store.getState().appState).toMatchObject({ endedDays: [], lastFollowDate: 'REST_CASE' });
    expect(await outcome).toBe(false);
    expect(store.getState().appState).toMatchObject({
      error: 'لا يوجد برنامج لك فى الوقت الحالي',
      endedDays,
      lastFollowDate,
    });
  });
});
