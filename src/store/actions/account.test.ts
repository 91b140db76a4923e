/*
 * Runs the account actions against a simulated service and checks what they send, what they leave
 * in the store and which callbacks they call. A test first sets replies with answer or
 * service.fault, then dispatches an action, and reads the requests back through sent and the state
 * through appState. The tests share `store`, which signIn replaces with that of a signed-in
 * member; beforeEach does so for each test, and a test that needs another start replaces it again
 * before it dispatches.
 */
import { createService } from '../../../service';
import type { UserInfo } from '../../api/records';
import { settings } from '../../api/settings';
import { replaceFetch } from '../../platform/http';
import { quietServices, services } from '../../runtime/services';
import { resetStore } from '../testing';
import {
  appleRegister,
  changeLanguage,
  changeUserAvatar,
  deleteProfile,
  getNutrQuestions,
  getProgressImageWithID,
  googleRegister,
  inviteActivate,
  mobileRegistration,
  progressImages,
  registerByMail,
  twitterRegistration,
  updateDynamicURLInfo,
  updateGoalTrackingPrefs,
  userSendMessage,
} from '.';

const service = createService();
const PHOTO = '/api/user_progress';
const INVITE = '/api/invite/activate';

let store: ReturnType<typeof resetStore>;
/**
 * A function, because `store` is replaced during the tests: a state read once would belong to a
 * store that is no longer in use.
 */
const appState = () => store.getState().appState;
const answer = (path: string, body: unknown) => service.fault({ path, status: 200, body });
const sent = (path: string) => service.log.filter((request) => request.path === path);

/**
 * `info` is the profile as the service knows it, while `more` is spread into appState next to the
 * user. The photo tests need both places, since a list of progress images exists in each.
 */
const signIn = (info: UserInfo = {}, more: object = {}) => {
  store = resetStore({ appState: { ac: service.tokenOf('member'), user: { id: 200, info }, ...more } });
};

beforeEach(() => {
  service.reset();
  replaceFetch(service.fetch);
  // The actions import this same object, so its members are replaced in place. A new object would
  // not reach them.
  Object.assign(services, quietServices());
  signIn();
});
afterAll(() => replaceFetch());

describe('progress photos', () => {
  const old = { code: 'k0', date: '2026-01-01T00:00:00.000Z' };

  test.each([
    ['the local one', { progressImages: [old] }, { progressImages: [old] }],
    ['a local one that was not there yet', { progressImages: [old] }, {}],
    ['one that another phone has begun', {}, {}],
  ])('an upload joins the saved list and comes first in %s', async (_, known, local) => {
    signIn(known, local);
    // The older photo is in this answer in all three cases. In the last one the phone knows of no
    // photo at all, so the upload has to load the profile first: otherwise it would save a list
    // with just k1 and lose k0.
    answer('/api/user/me', { id: 200, info: { progressImages: [old] } });
    answer(PHOTO, { key: 'k1' });
    const done = jest.fn();
    expect(await store.dispatch(progressImages('iVBOR', 80, 'progress', done))).toBe(true);

    // The date is taken from the clock during the upload, so just its form is compared: a year
    // from 2020 to 2099 and a Z at the end.
    const own = {
      code: 'k1',
      weight: 80,
      postpoint: 'progress',
      date: expect.stringMatching(/^20[2-9].*Z$/),
    };
    // The two lists run in opposite directions: the new photo goes to the end of the saved one, k0
    // then k1, and to the front of the local one, k1 then k0.
    expect(sent('/api/user/info')[0].body).toMatchObject({ info: { progressImages: [old, own] } });
    expect(appState().progressImages).toEqual([own, old]);
    expect(done).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['without a key', { status: 200, body: {} }, undefined],
    ['refused', { status: 413, body: { error_description: 'Too large' } }, 'Too large'],
  ])('an upload %s saves nothing', async (_, fault, message) => {
    service.fault({ path: PHOTO, ...fault });
    const alert = jest.spyOn(services, 'alert');
    const done = jest.fn();
    expect(await store.dispatch(progressImages('iVBOR', 80, '', done))).toBe(false);
    expect(done).not.toHaveBeenCalled();
    expect(sent('/api/user/info')).toEqual([]);
    // Without an alert there is no first call, and the optional access gives undefined, which is
    // what the row without a key expects. For the refusal it is the service's own
    // error_description.
    expect(alert.mock.calls[0]?.[0]).toBe(message);
  });

  test("an upload on a slow line doesn't go to the next user", async () => {
    // Changes the user after the service has answered the profile request but before the action
    // receives that answer. The action then goes on under another token and must stop before it
    // sends the photo, or the picture would land in the wrong account.
    replaceFetch(async (...request) => {
      const found = await service.fetch(...request);
      if (request[0].includes('/user/me')) resetStore({ appState: { ac: service.tokenOf('free') } });
      return found;
    });
    expect(await store.dispatch(progressImages('iVBOR'))).toBe(false);
    expect(sent(PHOTO)).toEqual([]);
  });

  // The first row has a prefix without "image/", which is completed; the second is already
  // complete and must not be changed twice. A photo without data gives an empty string instead of
  // undefined.
  test.each([
    ['data:png;base64,iVBOR', 'data:image/png;base64,iVBOR'],
    ['data:image/png;base64,iVBOR', 'data:image/png;base64,iVBOR'],
    [undefined, ''],
  ])('a stored %s shows as %s', async (data, picture) => {
    answer(`${PHOTO}/k1`, { data });
    expect(await store.dispatch(getProgressImageWithID('k1'))).toBe(picture);
  });
});

describe('invitations', () => {
  const account = { id: 'g', userID: 't', user: 'a', email: 'a@b.c', name: 'Ali', userName: 'ali' };

  test.each([
    ['e-mail', () => registerByMail({ ...account, password: 'trivona1' }), '/api/user/register'],
    ['mobile number', () => mobileRegistration('201001112223', '1234'), '/api/user/social_register'],
    ['Google', () => googleRegister(account), '/api/user/social_register'],
    ['Apple', () => appleRegister(account), '/api/user/social_register'],
    ['Twitter', () => twitterRegistration(account), '/api/user/social_register'],
  ])('whoever signs up by %s has come by one, also at the second attempt', async (_, signUp, path) => {
    const setup_params = `${settings.site}invite/TOKEN`;
    store = resetStore({ appState: { dynamicURLInfo: { setup_params } } });
    // Fails the first attempt only. The invitation must still be in the store for the second one,
    // so a failed sign-up may not use it up.
    service.fault({ path, status: 503, body: 'Unavailable', times: 1 });
    expect(await store.dispatch(signUp())).toBe(false);
    expect(await store.dispatch(signUp())).toBe(true);
    for (const { body } of sent(path)) expect(body).toMatchObject({ form: { info: { setup_params } } });
    // The loop above would also pass with no requests at all, so the count proves that both
    // attempts were sent.
    expect(sent(path)).toHaveLength(2);
  });

  test.each([
    ['Ali', 'Ali'],
    ['1', undefined],
    ['', undefined],
    [true, undefined],
  ])('the answer "%s" names %s', async (name, expected) => {
    signIn({ setup_params: `${settings.site}invite/TOKEN/CODE` });
    // The body is JSON text, so the name Ali arrives in quotation marks. The texts "1" and "" and
    // the value true are no names: the invitation still counts as activated and is reported, but
    // no friend's name is stored.
    answer(INVITE, JSON.stringify(name));
    const event = jest.spyOn(services.FacebookManager, 'event');
    expect(await store.dispatch(inviteActivate())).toBe(true);
    expect(appState()).toMatchObject({ busy: false });
    expect(appState().invitefriendname).toBe(expected);
    expect(event).toHaveBeenCalledWith('verifiedinvitation');
  });

  test('only a complete invitation is activated', async () => {
    // This link ends after TOKEN. An activation needs the part behind it as well, which is sent as
    // `promo`, so here nothing goes out.
    signIn({ setup_params: `${settings.site}invite/TOKEN` });
    expect(await store.dispatch(inviteActivate())).toBe(false);
    expect(service.log).toEqual([]);

    signIn({ setup_params: `${settings.site}invite/TOKEN/CODE` });
    answer(INVITE, '"1"');
    expect(await store.dispatch(inviteActivate())).toBe(true);
    expect(sent(INVITE)[0].body).toEqual({ token: 'TOKEN', promo: 'CODE' });
  });

  // An answer settles the matter, even a refusal: the second dispatch then sends nothing, and the
  // count stays at 1. A 503 settles nothing, so the second dispatch asks again and the count is 2.
  test.each([
    ['no name', { status: 200, body: '1' }, 1],
    ['a refusal', { status: 400, body: { error: 'used' } }, 1],
    ['no answer', { status: 503, body: 'Unavailable' }, 2],
  ])('after %s, later starts ask for the gift as often as they should', async (_, reply, expected) => {
    signIn({ setup_params: `${settings.site}invite/TOKEN/CODE` });
    service.fault({ path: INVITE, ...reply });
    await store.dispatch(inviteActivate());
    await store.dispatch(inviteActivate());
    expect(sent(INVITE)).toHaveLength(expected);
  });

  // Three starts: a user without a link, a link without a user, then both. Just the last sends a
  // request, and it leaves out setup_params, which is empty there, so that an empty value isn't
  // saved in the profile.
  test('the links that opened the app are reported once there is one and a user', async () => {
    signIn({}, { dynamicURLInfo: { setup_params: '' } });
    expect(await store.dispatch(updateDynamicURLInfo())).toBe(false);
    store = resetStore({ appState: { dynamicURLInfo: { link_params: 'x' } } });
    expect(await store.dispatch(updateDynamicURLInfo())).toBe(false);
    expect(service.log).toEqual([]);

    signIn({}, { dynamicURLInfo: { setup_params: '', link_params: 'x' } });
    await store.dispatch(updateDynamicURLInfo());
    const { info } = sent('/api/user/info')[0].body as { info: object };
    expect(info).toMatchObject({ link_params: 'x' });
    expect(info).not.toHaveProperty('setup_params');

    // It only counts for a sign-up.
    signIn({}, { dynamicURLInfo: { setup_params: `${settings.site}invite/TOKEN` } });
    expect(await store.dispatch(updateDynamicURLInfo())).toBe(false);
  });
});

describe('account', () => {
  test('the contact form hears of success and failure', async () => {
    answer('/api/user/send_message', { status: true });
    expect(await store.dispatch(userSendMessage({ message: 'Hi' }))).toBe(true);
    expect(appState().error).toBe('');
    service.fault({ path: '*', drop: true });
    expect(await store.dispatch(userSendMessage({ message: 'Hi' }))).toBe(false);
    expect(appState().error).toBe('حاول مرة اخرى !');
  });

  test('a new picture ends the loader, so does a refused one', async () => {
    answer('/api/update_user_photo', { image: 'profiles/200.jpg' });
    await store.dispatch(changeUserAvatar('iVBOR'));
    expect(appState()).toMatchObject({ newAvatar: 'profiles/200.jpg', busy: false });
    // The refusal covers every path, so a look at the profile for the new picture would fail too.
    // The loader must end all the same.
    service.fault({ path: '*', status: 400, body: {} });
    expect(await store.dispatch(changeUserAvatar('iVBOR'))).toBe(false);
    expect(appState().busy).toBe(false);
  });

  test('a deletion that fails is not reported as done', async () => {
    const done = jest.fn();
    service.fault({ path: '/api/user/delete', drop: true, times: 1 });
    // Called without the test's store, since deleteProfile dispatches to the root store by itself.
    expect(await deleteProfile(done)).toBe(false);
    expect(done).not.toHaveBeenCalled();
    answer('/api/user/delete', { status: true });
    expect(await deleteProfile(done)).toBe(true);
    expect(done).toHaveBeenCalledWith({ status: true });
  });

  test('nutrition questions outlive a failed fetch', async () => {
    const questions = [{ q_id: 1, target_prop: 'meals_style_pref' }];
    answer('/api/elementv2/nutScript', questions);
    await store.dispatch(getNutrQuestions());
    service.fault({ path: '*', drop: true });
    await store.dispatch(getNutrQuestions());
    expect(appState()).toMatchObject({ nutr_questions: questions });
  });
});

describe('preferences', () => {
  const prefs = () => appState().user?.info?.goal_tracking_prefs;

  test('each change keeps the other preferences', async () => {
    const goals = { steps: 1000, distance: 6, water: 10 };
    signIn({ goal_tracking_prefs: { minimizedScreens: ['progress/water'], goals } });

    // The name of the change is mapped to one goal: distance goes from 6 to 8, while steps, water
    // and the minimized screens stay as they were.
    await store.dispatch(updateGoalTrackingPrefs('update_distance_goal', 8));
    expect(prefs()).toEqual({ minimizedScreens: ['progress/water'], goals: { ...goals, distance: 8 } });
    // This preference works as a switch: a screen that isn't in the list is added, and the same
    // call again removes it.
    await store.dispatch(updateGoalTrackingPrefs('minimizedScreens', 'progress/steps'));
    expect(prefs()?.minimizedScreens).toEqual(['progress/water', 'progress/steps']);
    await store.dispatch(updateGoalTrackingPrefs('minimizedScreens', 'progress/steps'));
    expect(prefs()?.minimizedScreens).toEqual(['progress/water']);
    expect(sent('/api/user/info')).toHaveLength(3);

    // Every plain object inherits a member called toString, so a careless lookup by name would
    // take it for a known preference. The count of requests stays at 3; the cast merely gets the
    // name past the type check.
    await store.dispatch(updateGoalTrackingPrefs('toString' as 'steps_unit', 'step_count'));
    expect(sent('/api/user/info')).toHaveLength(3);
  });

  test('another language drops the program, and only a synced one is sent', async () => {
    store = resetStore({ subsState: { subs: [{ id: 7, program_id: 203 }] } });
    store.dispatch(changeLanguage(3, false));
    expect(appState()).toMatchObject({ appLang: 'en', selectedLanguage: 3, userChangedLang: true });
    expect(store.getState().subsState.subs).toEqual([]);
    expect(service.log).toEqual([]);

    // There is no language 9, so the choice stays at 3.
    store.dispatch(changeLanguage(9 as 3));
    expect(appState().selectedLanguage).toBe(3);
    store.dispatch(changeLanguage(1));
    // changeLanguage doesn't wait for its report, so the pending promises need a turn before the
    // request is in the log.
    await new Promise(setImmediate);
    expect(sent('/api/user/info')[0].body).toMatchObject({ info: { lang: 'ar' } });
  });
});
