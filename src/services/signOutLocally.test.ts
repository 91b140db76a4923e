import { settings } from '../api/settings';
import { givenAnswers } from '../api/testing';
import { provide, services } from '../runtime/services';
import { settle } from '../store/actions/testing';
import { State } from '../store/state';
import { resetStore } from '../store/testing';
import { CustomerIOManager } from './CustomerIOManager';
import { IntercomManager } from './IntercomManager';
import { connect, kits } from './kits';
import { signOutLocally } from './signOutLocally';

const told: [string, Record<string, unknown>?][] = [];
const tell =
  (name: string) =>
  (record?: Record<string, unknown>): void =>
    void told.push([name, record]);
const names = () => told.splice(0).map(([name]) => name);

const info = { name: 'Sara', tools: ['mat', 'band'], goal: ['', 'Losing Fat'] };
const user = { id: 7, username: 'sara@example.com', info };
const member = {
  appState: { ac: 'T', user, deviceToken: 'PUSH' },
  subsState: { currentSubInfo: { status: 1 } },
};

beforeEach(() => {
  told.length = 0;
  connect({
    messenger: {
      ...kits.messenger,
      logOut: tell('logOut'),
      logIn: tell('logIn'),
      update: tell('update'),
      logEvent: (name) => tell('event')({ name }),
    },
  });
  settings.customerIO.credential = 'KEY';
  resetStore(member);
});

describe('the messenger', () => {
  test('learns who the member is', async () => {
    await IntercomManager.identify();
    expect(told.map(([name]) => name)).toEqual(['logOut', 'logIn', 'update']);
    expect(told[2][1]).toMatchObject({
      email: 'sara@example.com',
      userId: '7',
      phone: '',
      languageOverride: 'ar',
      customAttributes: {
        user_profile: `${settings.site}admin/#/user/details/7`,
        tool: 'mat,band',
        goal: 'Losing Fat',
        pushmessages: 'N/A',
      },
    });
    expect(told[2][1]?.customAttributes).not.toHaveProperty('wp_cur_workout');
  });

  test('hears nothing of others, unless it is forced', async () => {
    resetStore({ appState: { user } });
    await IntercomManager.identify();
    IntercomManager.logEvent('a');
    expect(names()).toEqual([]);
    await IntercomManager.identify(undefined, true);
    expect(names()).toEqual(['logOut', 'logIn', 'update']);
  });

  test('learns of people without a profile, too', async () => {
    await IntercomManager.identify({ id: 7, info: null } as never);
    expect(told[2]?.[1]).toMatchObject({ userId: '7', phone: '', customAttributes: { tool: '' } });
  });
});

test('planned messages know the person, then the phone; nobody is nobody', async () => {
  const sent = givenAnswers(() => ({}));
  await CustomerIOManager.setdevicetoken('PUSH');
  CustomerIOManager.setScreen('Landing');
  expect(sent.map(({ method, url }) => `${method} ${new URL(url).pathname}`)).toEqual([
    'PUT /api/v1/customers/7',
    'PUT /api/v1/customers/7/devices',
    'POST /api/v1/customers/7/events',
  ]);
  resetStore();
  expect(await CustomerIOManager.identifyUser()).toBe(false);
  await CustomerIOManager.setdevicetoken('PUSH');
  expect(sent).toHaveLength(3);
});

describe('a sign-out', () => {
  const reminders = jest.fn();
  beforeEach(() => {
    reminders.mockReset();
    provide({
      CloudMessagingManager: { ...services.CloudMessagingManager, reBuildNotificationSystem: reminders },
    });
  });

  test('leaves the next user neither conversations nor messages nor reminders', async () => {
    const sent = givenAnswers(() => 'no answer');
    reminders.mockImplementation(() => {
      throw new Error('gone');
    });
    const setUser = jest.spyOn(services.SentryManager, 'setUser');
    const identified = IntercomManager.identify();
    signOutLocally();
    await identified;
    await settle();
    expect(
      names()
        .filter((name) => name !== 'update')
        .at(-1),
    ).toBe('logOut');
    expect(sent.map(({ method, url }) => `${method} ${new URL(url).pathname}`)).toEqual([
      'DELETE /api/v1/customers/7/devices/PUSH',
    ]);
    expect(reminders).toHaveBeenCalledWith();
    // Crash reports no longer contain the id of the last user.
    expect(setUser.mock.calls).toEqual([[{}]]);
    expect(State.IsLoggedIn()).toBe(false);
  });
});
