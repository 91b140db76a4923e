import { settings } from '../../api/settings';
import { givenAnswers } from '../../api/testing';
import { openAddress } from '../../platform/links';
import { notifications } from '../../platform/notifications';
import { provide, services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { settle } from '../../store/actions/testing';
import { State } from '../../store/state';
import { resetStore } from '../../store/testing';
import { connect } from '../kits';
import { FirebaseManager } from './FirebaseManager';
import { HuaweiManager } from './HuaweiManager';
import { type HuaweiPushKit, quietFirebase, quietHuaweiPush } from './pushKits';

jest.mock('../../platform/links', () => ({ openAddress: jest.fn(async () => undefined) }));
jest.mock('../../platform/notifications', () => ({
  notifications: {
    createChannel: jest.fn(async () => undefined),
    getStatus: jest.fn(async () => 'blocked'),
    requestPermission: jest.fn(async () => 'blocked'),
    getPushToken: jest.fn(async () => 'PUSH'),
    getAll: async () => [],
    onPress: jest.fn(),
    onPush: jest.fn(),
  },
}));

const phone = jest.mocked(notifications);
const SITE = settings.site;
const events: [string, unknown][] = [];
const playNotification = jest.fn();

let manager: FirebaseManager;
let store: ReturnType<typeof resetStore>;
let sent: ReturnType<typeof givenAnswers>;

const pushed = async (data: Record<string, string>, opened = true) => {
  await manager.dispatch({ data }, opened);
  await settle();
};
const content = () => State.getDynamicContent();

beforeEach(() => {
  jest.clearAllMocks();
  events.length = 0;
  runtime.dynamicContent = undefined;
  sent = givenAnswers(() => ({ body: {} }));
  provide({
    SoundManager: { playNotification },
    TrivonaAnalytics: {
      ...services.TrivonaAnalytics,
      event: (name, properties) => void events.push([name, properties]),
    },
  });
  connect({ firebase: quietFirebase, huaweiPush: quietHuaweiPush });
  store = resetStore({ appState: { ac: 'T', user: { id: 1, public_key: 'KEY' } } });
  manager = new FirebaseManager();
});

test.each<[string, Record<string, string>, object]>([
  [
    'a video',
    { action: 'link', link: `${SITE}app/open/video/https://a.test/v.mp4?t=T&s=S` },
    { type: 'video', link: 'https://a.test/v.mp4', title: 'T', summary: 'S' },
  ],
  [
    'an article',
    { action: 'link', link: `${SITE}app/open/article/rest` },
    { type: 'article', link: `${settings.service}/post/rest` },
  ],
  [
    'a screen',
    { action: 'link', link: `${SITE}app?action=open&type=screen&link=Profile` },
    { type: 'screen', link: 'Profile' },
  ],
  ['a page', { action: 'link', link: `${SITE}faq` }, {}],
  [
    'a web page',
    { action: 'web_url', link: 'https://a.test/' },
    { type: 'web_url', link: 'https://a.test/' },
  ],
  [
    'a signed-in page',
    { action: 'web_url', link: `${SITE}faq`, force_login: 'true' },
    { type: 'web_url', link: `${SITE}faq?u=T` },
  ],
  [
    "a stranger's page",
    { action: 'web_url', link: 'https://a.test/', force_login: 'true' },
    { type: 'web_url', link: 'https://a.test/' },
  ],
  ['a script', { action: 'web_url', link: 'javascript:alert(1)' }, {}],
  [
    'a post',
    { action: 'social', details_timeline_id: '3', details_postid: '4' },
    { type: 'social', details: { timeline_id: '3', postid: '4' } },
  ],
])('an opened push brings %s', async (_name, data, expected) => {
  await pushed(data);
  expect(content()).toMatchObject(expected);
  if (!Object.keys(expected).length) expect(content()).toEqual({});
});

test('pushes that arrive while the app is in front', async () => {
  const receive = phone.onPush.mock.calls[0][0];
  receive({ data: { action: 'link', link: `${SITE}app/open/screen/Profile` } });
  receive({ data: { action: 'web_url', link: 'https://a.test/', 'CIO-Delivery-ID': 'd' } });
  receive({ data: { action: 'social', details_postid: '4' } });
  receive({ _data: { action: 'social', details_postid: '4' } });
  receive({ _data: { action: 'message', intercom_push_type: 'notification' } });
  await settle();
  expect(content()).toEqual({});
  expect(playNotification).toHaveBeenCalledWith('new_message');
  expect(store.getState().appState.intercom_messages).toBe(1);
});

test('a page may open outside the app, and then nothing else happens', async () => {
  settings.customerIO.credential = 'KEY';
  const page = { action: 'web_url', link: `${SITE}faq`, external: 'true', force_login: 'true' };
  await pushed({ ...page, 'CIO-Delivery-ID': 'd' });
  expect(openAddress).toHaveBeenCalledWith(`${SITE}faq?u=T`);
  expect(sent).toEqual([]);
  await pushed({ 'CIO-Delivery-ID': 'd' }, false);
  expect(JSON.parse(sent[0].body!)).toMatchObject({ delivery_id: 'd', event: 'opened', device_id: '' });
  settings.customerIO.credential = '';
});

test('a finished long-running operation calls the first who waits for it', async () => {
  const [first, second] = [jest.fn(), jest.fn()];
  manager.addAsyncCallback('7', first);
  manager.addAsyncCallback('7', second);
  await pushed({ action: 'async_result', orderId: '8', status: 'done' });
  await pushed({ action: 'async_result', orderId: '7', status: 'done' });
  expect(first.mock.calls).toEqual([['7', 'done']]);
  manager.removeAsyncCallback('7');
  await pushed({ action: 'async_result', orderId: '7', status: 'done' });
  expect(second).not.toHaveBeenCalled();
});

test('a pressed reminder records its event', () => {
  const [{ onLocal }] = phone.onPress.mock.calls[0];
  onLocal({ id: 'L-N-1', title: '', body: '', data: { event: 'open water' } });
  manager.event('a undefined b');
  expect(events).toEqual([['open_water', {}]]);
});

test('links tell where the user came from, without tokens, and open their content', async () => {
  manager.handleDynamicLink(undefined, 'open');
  manager.handleDynamicLink(`${SITE}faq?u=SECRET`, 'init');
  manager.handleDynamicLink(`${SITE}x?GBReferral=C1&a=1&u=SECRET`, 'open');
  await settle();
  expect(events).toEqual([
    ['dl_link_ref', { ref: '', from: 'open' }],
    ['dl_link_ref', { ref: `${SITE}faq?u=`, from: 'init' }],
    ['dl_link_ref', { ref: `${SITE}x?GBReferral=C1&a=1&u=`, from: 'open' }],
    ['hasGBReferral', { ref: `${SITE}x?GBReferral=C1&a=1&u=`, from: 'open' }],
    ['GotGBReferral', { GBReferral: 'C1&a=1&u=', from: 'open' }],
  ]);
  expect(store.getState().appState).toMatchObject({
    GBReferral: 'C1&a=1&u=',
    dynamicContent: { type: 'web_url' },
  });
  expect(manager.getSetupRef()).toBe(`${SITE}faq?u=`);
  expect(await manager.generateDynamicLink('promo 1')).toBe(`${SITE}invite/KEY/promo%201`);
});

test('an invitation stays what has led to the app, whatever link opens it afterwards', async () => {
  const open = async (link: string, from: 'init' | 'open') => {
    manager.handleDynamicLink(SITE + link, from);
    await settle();
    const { setup_params, link_params } = State.getDynamicURLInfo();
    return [setup_params, link_params].map((kept) => kept?.replace(SITE, ''));
  };
  expect(await open('faq', 'init')).toEqual(['faq', undefined]);
  expect(await open('invite/A', 'open')).toEqual(['invite/A', undefined]);
  expect(await open('faq', 'init')).toEqual(['invite/A', 'faq']);
  expect(await open('invite/B', 'init')).toEqual(['invite/B', 'faq']);
  expect(content()).toMatchObject({ link: expect.stringContaining('faq') });
});

test('the push token goes to all who send pushes, whatever the user answers', async () => {
  const setdevicetoken = jest.fn();
  provide({ CustomerIOManager: { ...services.CustomerIOManager, setdevicetoken } });
  expect(await manager.getToken()).toBe('PUSH');
  expect(phone.requestPermission).toHaveBeenCalled();
  expect(setdevicetoken).toHaveBeenCalledWith('PUSH');
  phone.getPushToken.mockRejectedValueOnce(new Error('none'));
  await expect(manager.getToken()).rejects.toThrow('none');
});

test("the push provider's analytics know the user, but not by a link's token", async () => {
  const setUser = jest.fn();
  connect({ firebase: { ...quietFirebase, setUser } });
  resetStore({ appState: { ac: 'T', user: { id: 1, info: { setup_params: `${SITE}faq?u=SECRET` } } } });
  await manager.identify();
  expect(setUser).toHaveBeenCalledWith('1', expect.objectContaining({ setup_params: `${SITE}faq?u=` }));
});

test('remote configuration: each parameter is JSON, or empty; a failed fetch leaves none', async () => {
  const config = {
    app_config: '{"reg_config":{"email_reg":false,"max":0,"none":null}}',
    conv_config: 'no JSON',
  };
  const fetchConfig = jest.fn(async (): Promise<Record<string, string>> => config);
  connect({ firebase: { ...quietFirebase, fetchConfig } });
  await manager.getRemoteConfigs();
  const value = (key: string) =>
    manager.getConfigValue<unknown>('app_config', 'reg_config', key as 'email_reg', 'fallback');
  expect(['email_reg', 'max', 'none', 'missing'].map(value)).toEqual([false, 0, 'fallback', 'fallback']);
  expect(manager.getConfigValue('conv_config', 'signup', 'flow', 'before')).toBe('before');
  fetchConfig.mockRejectedValueOnce(new Error('gone'));
  await manager.getRemoteConfigs();
  expect(State.getRemoteConfig()).toEqual({});
});

test("Huawei's notifications carry their data in several places", async () => {
  const onOpened = jest.fn<void, Parameters<HuaweiPushKit['onOpened']>>();
  connect({ huaweiPush: { ...quietHuaweiPush, onOpened } });
  const huawei = new HuaweiManager();
  const [open] = onOpened.mock.calls[0];
  const screen = (name: string) => ({ action: 'link', link: `${SITE}app/open/screen/${name}` });
  for (const [extras, link] of [
    [{ data: JSON.stringify(screen('A')) }, 'A'],
    [{ notification: { data: JSON.stringify(screen('B')) } }, 'B'],
    [{ notification: { userInfo: JSON.stringify(screen('C')) } }, 'C'],
    [screen('D'), 'D'],
    [{ data: 'no JSON' }, 'D'],
  ] as const) {
    open(extras);
    await settle();
    expect(content().link).toBe(link);
  }
  open({ notification: { userInfo: JSON.stringify({ type: 'local', event: 'openmealreminder' }) } });
  const [{ onLocal }] = phone.onPress.mock.lastCall!;
  onLocal({ id: '1', title: '', body: '', data: { type: 'local', event: 'openwaterreminder' } });
  huawei.handleDynamicLink(`${SITE}app?action=open&type=screen&link=E`, 'open');
  await settle();
  expect(events.map(([name]) => name)).toEqual(['openmealreminder', 'openwaterreminder', 'dl_link_ref']);
  expect(content().link).toBe('D');
});
