import { encodePairs } from '../src/platform/http';
import { createService } from './index';
import type { StandIn } from './types';

let service: StandIn;
// A new service for each test keeps users, faults, settings and the log of one test out of the
// next. Tests may therefore expect fixed ids such as 200 and exact log contents.
beforeEach(() => {
  service = createService();
});

const ORIGIN = 'http://localhost:4000';

/**
 * Reduces an answer to its status and parsed body. Without a token the spread adds no
 * Authorization header at all, which the 401 tests need. An empty answer gives `data` undefined,
 * because `JSON.parse('')` would throw.
 */
async function call(method: string, path: string, body?: unknown, token?: string) {
  const response = await service.fetch(ORIGIN + path, {
    method,
    headers: { 'Content-Type': 'application/json', ...(token && { Authorization: `Bearer ${token}` }) },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  const text = await response.text();
  return { status: response.status, data: text ? JSON.parse(text) : undefined };
}

/**
 * Asks anew at every call, so it shows the state after the changes made so far. The first `data`
 * is the field that `call` returns, the second belongs to the answer itself.
 */
const loadSub = async (token: string) =>
  (await call('GET', '/api/get_profile', undefined, token)).data.data.Profile.subs[0];

describe('frame', () => {
  it('refuses calls of signed-in users without a known token, and only those', async () => {
    // T999 belongs to no user, so this is the case of a token that is present but unknown. The two
    // calls after it have no token and an empty one in the query.
    const refused = await call('GET', '/api/user/me', undefined, 'T999');
    expect(refused).toEqual({
      status: 401,
      data: { error: 'invalid_token', error_description: expect.any(String) },
    });
    expect((await call('GET', '/api/user/me')).status).toBe(401);
    expect((await call('POST', '/metric/metric?access_token=', {})).status).toBe(401);
    // The start-up data has to be readable before anybody signs in, so a missing token must not be
    // refused here.
    expect((await call('GET', '/api/startupdata')).data.features).toContain('mobile_reg');
    expect((await call('GET', '/api/user/me', undefined, service.tokenOf('member'))).data.id).toBe(200);
  });

  it('refuses a token once its sign-in has ended, and gives another one', async () => {
    // Taken before the sign-ins end, since this is the token that has to become invalid.
    const token = service.tokenOf('member');
    await call('POST', '/control/end-sign-ins', { sample: 'member' });
    expect((await call('GET', '/api/user/me', undefined, token)).data.error).toBe('invalid_token');
    const form = { grant_type: 'password', username: 'sara@example.com', password: 'trivona1' };
    // Signing in again must give a token that works for the same user, id 200; only the earlier
    // sign-in is void.
    const { access_token } = (await call('POST', '/api/oauth/token', form)).data;
    expect((await call('GET', '/api/user/me', undefined, access_token)).data.id).toBe(200);
  });

  it.each([
    ['eg', 'الكوتش بتاعك'],
    ['ar', 'مدربك'],
    ['en', 'coach'],
  ])('speaks the language of the call (%s)', async (lang, coach) => {
    // `call` sends no `lang` header, hence the direct request. The header `eg` gets the Egyptian
    // wording, `ar` the one in Standard Arabic.
    const response = await service.fetch(`${ORIGIN}/api/program/trainers`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', lang },
      body: '{}',
    });
    expect(await response.text()).toContain(coach);
  });

  it('answers a browser before and after each request', async () => {
    // A browser sends this preflight by itself before a request with custom headers. If
    // `trivona-ver` were not among the allowed headers, it would hold back the real request.
    const preflight = await service.fetch(`${ORIGIN}/api/user/me`, { method: 'OPTIONS' });
    expect(preflight.status).toBe(204);
    expect(preflight.headers.get('access-control-allow-headers')).toContain('trivona-ver');
    // This request has no token and is refused, yet the header must be there: without it a page
    // could not even read the refusal.
    const answer = await service.fetch(`${ORIGIN}/api/user/me`);
    expect(answer.headers.get('access-control-allow-origin')).toBe('*');
  });

  it.each([
    ['https://example.com', 403],
    ['http://localhost.example.com:8081', 403],
    ['null', 403],
    ['http://localhost:8081', 200],
    ['http://127.0.0.1', 200],
    ['http://[::1]:4000', 200],
    [undefined, 200],
  ])('a page from %s gets %i from the controls', async (origin, status) => {
    const ask = (path: string, method = 'GET') =>
      service.fetch(ORIGIN + path, { method, headers: { ...(origin && { Origin: origin }) } });
    // Puts a known path into the log, so that the last expectation can tell whether the log's
    // contents got out: they must be in the answer with status 200 and absent from the one with
    // 403.
    await ask('/api/country');
    const answers = [await ask('/control/log'), await ask('/control/flashes', 'POST')];
    expect(answers.map((answer) => answer.status)).toEqual([status, status]);
    expect((await answers[0].text()).includes('/api/country')).toBe(status === 200);
  });

  it('spoils as many answers as told, and logs them all', async () => {
    // With `times: 1` the fault is used up by the first request, so the second one gets the real
    // answer. The fault below has no `times` and matches by the beginning of the path.
    service.fault({ path: '/api/country', status: 503, times: 1 });
    service.fault({ path: '/analytics/*', drop: true });
    expect(await call('GET', '/api/country')).toEqual({ status: 503, data: undefined });
    expect((await call('GET', '/api/country')).data).toEqual({ country: 'EG' });
    await expect(call('GET', '/analytics/health')).rejects.toThrow('fetch failed');
    // Spoiled requests are logged too. The dropped one has no status, because no answer was ever
    // given.
    expect(service.log.map(({ path, status }) => [path, status])).toEqual([
      ['/api/country', 503],
      ['/api/country', 200],
      ['/analytics/health', undefined],
    ]);
  });

  it('holds an answer until its fault ends, while the request itself is carried out', async () => {
    const token = service.tokenOf('member');
    // An hour is far beyond the time a test may take, so the answer can arrive only through
    // `end()`. There is no `status` or `body` in the fault, so the request still reaches the
    // service.
    const end = service.fault({ method: 'PATCH', path: '/api/user/info', delay: 3_600_000 });
    const save = call('PATCH', '/api/user/info', { info: { water_goal: 11 } }, token);
    const answered = jest.fn();
    save.then(answered);
    // Lets the promise callbacks that are already waiting run first. Without this pause,
    // `answered` might be uncalled merely because it had no chance to run yet.
    await new Promise(setImmediate);
    // The new goal is visible to another request while the answer to the saving one is still held.
    // This is the case of an app that waits although its change is already stored.
    expect((await call('GET', '/api/user/me', undefined, token)).data.info.water_goal).toBe(11);
    expect(answered).not.toHaveBeenCalled();
    end();
    expect((await save).status).toBe(200);
  });

  it('lets the caller give a held answer up', async () => {
    service.fault({ path: '/analytics/health', delay: 3_600_000 });
    const abort = new AbortController();
    const asked = service.fetch(`${ORIGIN}/analytics/health`, { signal: abort.signal });
    // Comes after the request has started and before it is awaited. The promise must reject at
    // once instead of sitting out the hour.
    abort.abort();
    await expect(asked).rejects.toThrow('aborted');
  });

  it('is as new after a reset', async () => {
    service.settings.features = ['asyncApi'];
    // A setting that is absent at the start. Reset has to remove it, not just restore the fields
    // that were there, as the check with `not.toHaveProperty` shows.
    service.settings.free_challenge = 1;
    // The bare `*` matches every path, so if this fault outlived the reset, the next call would
    // reject.
    service.fault({ path: '*', drop: true });
    service.reset();
    expect((await call('GET', '/api/startupdata')).data).toMatchObject({
      features: ['mobile_reg', 'email_reg'],
    });
    expect(service.settings).not.toHaveProperty('free_challenge');
    // The one entry is the start-up request above, made after the reset; the log is read last for
    // that reason.
    expect(service.log).toHaveLength(1);
  });
});

describe('accounts', () => {
  // Sends the fields form-encoded, whereas `call` would send JSON. It parses every answer as JSON,
  // so refusals need a JSON body as well.
  const token = (fields: Record<string, string>) =>
    service
      .fetch(`${ORIGIN}/api/oauth/token`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
        body: encodePairs(fields),
      })
      .then(async (answer) => ({ status: answer.status, data: await answer.json() }));

  // Has no `code`, so a test adds the one it needs. The number belongs to nobody until the
  // registration test creates its user.
  const social = { grant_type: 'social', network: 'mobile', user_id: '201009998877', channel: 'sms' };

  it('signs the sample member in by address and by number', async () => {
    const password = { grant_type: 'password', username: 'sara@example.com' };
    // Password and phone number lead to the same account, so both sign-ins give the same token,
    // T200.
    expect((await token({ ...password, password: 'trivona1' })).data).toEqual({ access_token: 'T200' });
    expect((await token({ ...password, password: 'wrong' })).status).toBe(400);
    expect((await token({ ...social, user_id: '201001234567', code: '1234' })).data).toEqual({
      access_token: 'T200',
    });
  });

  it('stores the answers that come with a registration', async () => {
    // Even with the right code, signing in does not create a mobile user; that takes a
    // registration.
    expect((await token({ ...social, code: '1234' })).data.error_description).toBe('not_registered');
    const info = {
      mobile: '201009998877',
      reg_method: 'guest',
      name: 'Nour',
      finish_wizard: true,
      gender: 'female',
    };
    const form = { user_id: null, email: null, name: null, photo: null, network: 'mobile', info };
    const register = (code: string) =>
      call('POST', '/api/user/social_register', { form, code, channel: 'sms' });
    // The wrong code must leave nothing behind: the next call, with the right code, still reports
    // `already_registered: false`. Repeating that one succeeds too, but reports true.
    expect(await register('9999')).toEqual({ status: 400, data: { error: 'incorrect' } });
    expect((await register('1234')).data.info.already_registered).toBe(false);
    expect((await register('1234')).data.info.already_registered).toBe(true);

    const { access_token } = (await token({ ...social, code: '1234' })).data;
    const user = (await call('GET', '/api/user/me', undefined, access_token)).data;
    // `reg_method` was sent as `guest` and comes back as `mobile`, the network of the form.
    // `finish_wizard` was sent as well and must not be kept in the user's info.
    expect(user.info).toMatchObject({
      gender: 'female',
      name: 'Nour',
      reg_method: 'mobile',
      mobile: '201009998877',
    });
    expect(user.info).not.toHaveProperty('finish_wizard');
  });

  it('creates a guest at first sight and keeps an unverified address out until its code is right', async () => {
    const guest = { grant_type: 'social', network: 'guest', user_id: 'abc' };
    const first = await token(guest);
    expect(first.data.access_token).toMatch(/^T\d+$/);
    // The same `user_id` finds the guest created a moment ago, so the token is the same and no
    // second user appears.
    expect((await token(guest)).data).toEqual(first.data);

    const form = { name: 'Ali', email: 'unverified@example.com', password: 'secret', info: {} };
    expect((await call('POST', '/api/user/register', { form })).data).toEqual({ status: true });
    expect((await call('POST', '/api/user/register', { form })).status).toBe(400);
    const signIn = { grant_type: 'password', username: form.email, password: form.password };
    // The marker comes in the place of the token, so a client has to compare the value before
    // using it. After verification the same sign-in gives the token that the verification returned
    // as `ac`.
    expect((await token(signIn)).data.access_token).toBe('NOT_ACTIVATED');
    const verified = await call('PUT', '/api/user/verify', { username: form.email, code: '1234' });
    expect((await token(signIn)).data.access_token).toBe(verified.data.ac);
  });
});

describe('program', () => {
  // Takes the day before the week: `follow(4, 3, token)` finishes day 4 of week 3.
  const follow = (day: number, week: number, token: string) =>
    call(
      'POST',
      '/api/sub/follow',
      { sub_id: 1200, program_id: 203, day, week, type: 1, workout_time: 900 },
      token,
    );

  it('has 84 days with numbers for ids, and meals that can be finished', async () => {
    const { workout, nutration, program_id } = await loadSub(service.tokenOf('member'));
    expect(program_id).toBe(203);
    expect(workout.schedule).toHaveLength(84);
    // The schedule runs on through the weeks, so week w, day d stands at 7 * (w - 1) + d - 1. Week
    // 2, day 2 gives index 8, and index 11 below is week 2, day 5. The 36 rest days leave 48 for
    // workouts.
    expect(workout.schedule[8]).toMatchObject({ id: 22, week: 2, day: 2, is_rest: false, phase_length: 4 });
    expect(workout.schedule.filter((day: { is_rest: boolean }) => day.is_rest)).toHaveLength(36);
    expect(workout.schedule[11].sections[1].items.at(-1).mode).toBe('emom');
    for (const { sections } of nutration.schedule) {
      // The order of meals is the same on every day, and 55 occurs twice, so this id does not
      // single out a meal within a day. The energy check leaves out the sixth entry.
      expect(sections.map((meal: { element: { id: number } }) => meal.element.id)).toEqual([
        34, 55, 51, 55, 53, 4652,
      ]);
      for (const meal of sections.slice(0, 5))
        expect(Number(meal.items[0].items[0].element.info[0].Energy)).toBeGreaterThan(0);
    }
  });

  it('keeps a finished day finished and stays on day 7 until the user moves on', async () => {
    const token = service.tokenOf('member');
    expect((await follow(4, 3, token)).data).toEqual({ day: 4, week: 3, workout_streak: 0 });
    // Finishes the same day a second time. The track must still hold a single entry for it, which
    // is checked below.
    await follow(4, 3, token);
    expect((await follow(5, 3, token)).data.workout_streak).toBe(1);
    await follow(6, 3, token);
    await follow(7, 3, token);
    const { range, user_info } = await loadSub(token);
    // Finishing day 7 does not open week 4 by itself.
    expect(range.follow).toEqual({ week: 3, day: 7 });
    expect(user_info.track.filter(({ d, w }: { d: number; w: number }) => w === 3 && d === 4)).toHaveLength(
      1,
    );

    // The first move starts from week 3, day 7, the second from week 4, day 1, where nothing has
    // been finished yet. Both lead to day 1 of the following week.
    for (const week of [4, 5]) {
      expect((await call('POST', '/api/sub/moveweek', {}, token)).data).toEqual({ status: true });
      expect((await loadSub(token)).range.follow).toEqual({ week, day: 1 });
    }
  });

  it('replaces the intro week by the real program', async () => {
    const token = service.tokenOf('orientation');
    expect((await loadSub(token)).program.info.type).toBe('orientation');
    const info = { orient_status: 'finished', days: 3, weekDays: [1, 2, 3] };
    const matched = await call('POST', '/api/sub/match_and_change', { info }, token);
    const sub = await loadSub(token);
    expect(sub).toMatchObject({
      program_id: matched.data.id,
      program: { info: { type: 'normal', days: 3 } },
    });
    // The three chosen days must show as exactly three workouts among the first seven days; the
    // other four are rest.
    expect(sub.workout.schedule.slice(0, 7).filter((day: { is_rest: boolean }) => !day.is_rest)).toHaveLength(
      3,
    );
  });

  it('delivers the long-running load to its own user only', async () => {
    const token = service.tokenOf('member');
    const started = await call(
      'GET',
      '/async/api/operation/get_profile?date=2026-03-03&faqs=true',
      undefined,
      token,
    );
    expect(started.status).toBe(202);
    const poll = (asker: string) =>
      call('GET', `/async/api/fetchResult?orderId=${started.data.orderId}`, undefined, asker);
    // Another user's question is answered as if the order did not exist. It also must not bring
    // the order forward: the owner's first poll afterwards still finds it in progress, the second
    // gets the result.
    expect((await poll(service.tokenOf('free'))).data).toEqual({ status: 'notfound' });
    expect((await poll(token)).data).toEqual({ status: 'inprogress' });
    expect((await poll(token)).data.result.data.Profile.subs).toHaveLength(1);
  });

  it('puts the chosen recipe in the place of the planned one, and back', async () => {
    const token = service.tokenOf('member');
    // Lists one dish id for each day: the first dish of the first meal. The index is the day, so
    // `[0]` is the first day.
    const dishes = async () =>
      (await call('GET', '/api/nut_program', undefined, token)).data.schedule.map(
        (day: { sections: { items: { items: { element: { id: number } }[] }[] }[] }) =>
          day.sections[0].items[0].items[0].element.id,
      );
    const [planned] = await dishes();
    // Picks whichever of the two recipes is not planned already, because replacing a dish by
    // itself would prove nothing.
    const other = planned === 9001 ? 9002 : 9001;
    await call('PUT', '/api/sub/replace_element', { from: planned, to: other }, token);
    expect((await dishes())[0]).toBe(other);
    // The planned one stands where the other one stood.
    expect(await dishes()).toContain(planned);
    // Since a replacement swaps the two dishes, the same call with `from` and `to` exchanged
    // restores the plan.
    await call('PUT', '/api/sub/replace_element', { from: other, to: planned }, token);
    expect((await dishes())[0]).toBe(planned);
  });
});

describe('metrics and points', () => {
  it('adds water up, replaces steps and keeps sets by their signature', async () => {
    const token = service.tokenOf('free');
    // These paths take the token from the query, not from the Authorization header.
    const metric = (path: string, body: unknown) =>
      call('POST', `/metric/${path}?access_token=${token}`, body);
    const timestamp = new Date().toISOString();
    // Names and values are paired by position: 0.25 litres and 900 steps. Later the 0.5 litres are
    // added, giving 0.75, while 1200 steps replace the 900.
    await metric('metric', { metric: ['water_liters', 'step_count'], value: [0.25, 900], timestamp });
    await metric('metric', { metric: 'water_liters', value: 0.5, timestamp });
    await metric('metric', { metric: 'step_count', value: 1200, timestamp });
    expect(
      (await metric('getCurrentMetricsValues', { metrics: ['water_liters', 'step_count'] })).data,
    ).toEqual({
      water_liters: { value: 0.75 },
      step_count: { value: 1200 },
    });

    const set = {
      signature: '212-1-1-1-73-32-2603031',
      set_type: 'weight',
      set_count: '12',
      set_weight: '20',
    };
    await metric('save/user/set/metric', { user_sets: { 73: [set] } });
    // Same signature, other weight: the stored set is overwritten, so one set with 25 remains.
    // `element_id` was not sent in the set; it is the key 73 it was sent under. Element 74 has no
    // sets and gets no key in the answer.
    await metric('save/user/set/metric', { user_sets: { 73: [{ ...set, set_weight: '25' }] } });
    const stored = (await metric('get/user/set', { user_id: 212, element_id: [73, 74] })).data.user_sets;
    expect(stored).toEqual({ 73: [expect.objectContaining({ set_weight: '25', element_id: 73 })] });
  });

  it('counts reported actions into points, level and badges', async () => {
    const token = service.tokenOf('free');
    // With `calc_points` false the action is still counted, as the totals below show.
    const report = (actions: unknown[], calc_points = true) =>
      call('POST', '/api/useraction/log_actions', { actions, calc_points }, token);
    await report([{ id: 1, quantity: 11 }]);
    await report([{ id: 7, quantity: 1 }]);
    await report([{ id: 7, quantity: 1 }]);
    await report([{ id: 1, quantity: 1 }], false);
    await report([{ id: 11, quantity: 1 }]);
    await report([{ id: 11, quantity: 1 }]);
    const { gameinfo } = (await call('GET', '/api/get_profile', undefined, token)).data.data.Profile;
    expect(gameinfo).toMatchObject({ points: 55, level_id: 2, badges: [21, 22, 23, 24, 25, 36] });
    // Action 1 adds its quantities up, 11 + 1 = 12, while its count for the day is 2, one for each
    // report. Action 7 was reported twice and stays at 1 in both, and action 11 likewise stays at
    // 1 for the day.
    expect(gameinfo.actions).toMatchObject({ 1: 12, 7: 1 });
    expect(Object.values(gameinfo.actions_per_day)).toEqual([{ 1: 2, 7: 1, 11: 1 }]);
  });
});
