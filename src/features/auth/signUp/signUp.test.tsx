import { screen } from '@testing-library/react-native';
import { settings } from '../../../api/settings';
import { device } from '../../../platform/device';
import { connect, kits } from '../../../services/kits';
import { fakeTime } from '../../../store/actions/testing';
import { State } from '../../../store/state';
import type { AppState } from '../../../store/types';
import { events, press, sent, service, type, wait } from '../../../widgets/screen/testing';
import { open, shown, stack } from '../testing';

const quiet = { ...kits };
const as = (id: string) => {
  const user = { id, email: `${id}@b.c`, name: 'Omar Ali' };
  connect({
    google: { ...quiet.google, signIn: async () => ({ user }) },
    apple: {
      ...quiet.apple,
      signIn: async () => (id ? { user: id, email: user.email } : Promise.reject(new Error('cancelled'))),
    },
  });
};

beforeEach(() => {
  fakeTime();
});
afterEach(() => {
  connect(quiet);
  jest.useRealTimers();
});

const profile = { id: 9, name: 'كابتن' };
const outcome = { message: 'm', flow: 'all', result: { trainer_id: 9, answers: [], script: [], info: {} } };
const AFTER = { remoteConfig: { conv_config: { signup: { flow: 'after' } } } };

const quizzed = (state: AppState = {}): AppState => ({
  startupdata: { ipcountry: 'EG', features: ['mobile_reg', 'email_reg'] },
  user: { info: { gender: 'male', goal: ['lose'], days: 3, weekDays: [0, 1, 0, 1, 0, 1, 0] } },
  ...state,
});
/** Has answered the trainer, too, and is asked for an account now. */
const guest = (): AppState => {
  const info = { ...quizzed().user?.info, reg_method: 'guest', already_registered: true };
  return quizzed({ ...AFTER, ac: service.tokenOf('guest'), socialId: 211, user: { id: 211, info } });
};
const PLAIN = { startupdata: { features: ['email_reg'] } };

const withCode = async (number: string, code = '1234') => {
  await type('ادخل رقم الهاتف', number);
  await press('إنشاء حساب', 350);
  await type('الكود', code);
  await wait();
};

describe('by mobile number', () => {
  it('a new account talks to the trainer next', async () => {
    const store = await open('Register', { profile }, quizzed());
    await withCode('01112223334', '9999');
    screen.getByText('خطأ في الكود');
    await type('الكود', '1234');
    await wait();
    expect(shown()).toEqual(['Chat', { profile }]);
    expect(stack()).toEqual(['Chat']);
    expect(sent()).toContain('/api/sub/match_and_change');
    expect(store.getState().appState).toMatchObject({ newUserLogin: true });
    expect(State.getUserInfo()).toMatchObject({ fav_trainer: 9, weekDays: [0, 1, 0, 1, 0, 1, 0] });
    expect(events).toContainEqual(['signup', { type: 'mobilenumber', where: 'Beforescript' }]);
  });

  it('who has answered the trainer already keeps the name, and gets the program that was found', async () => {
    const state = quizzed(AFTER);
    state.user!.info!.name = 'Nour';
    await open('Register', { profile, ...outcome }, state);
    await withCode('01112223334');
    expect(State.getUserName()).toBe('Nour');
    expect(shown()).toEqual(['Prepare', outcome]);
    expect(events).toContainEqual(['signup', { type: 'mobilenumber', where: 'Afterscript' }]);
  });

  it.each([
    ['refused', 'oauth/token', { status: 400, body: { error: 'invalid_grant' } }],
    ['lost', 'user/me', { drop: true }],
  ])('a sign-in that is %s right after the registration is told, and tried again', async (_, path, fault) => {
    await open('Register', { profile }, quizzed());
    service.fault({ path: `/api/${path}`, times: 1, ...fault });
    await withCode('01112223334');
    expect(screen.getByRole('alert')).toHaveTextContent(/حاول/);
    expect(screen.getByLabelText('الكود')).toHaveProp('value', '');
    await type('الكود', '1234');
    await wait();
    // The account exists by now, but the user hasn't answered the questionnaire yet.
    expect(shown()).toEqual(['Chat', { profile }]);
  });

  it('a guest goes on with the new account, not before there is one', async () => {
    await open('Register', { profile, ...outcome }, guest());
    await withCode('01112223334', '9999');
    expect(sent()).not.toContain('/api/sub/match_and_change');
    screen.getByText('خطأ في الكود');
    await type('الكود', '1234');
    await wait();
    expect(shown()).toEqual(['Prepare', outcome]);
    expect(State.getUserInfo().reg_method).toBe('mobile');
    const registration = service.log.findLast(({ path }) => path.endsWith('/social_register'));
    expect(registration?.body).toMatchObject({ form: { info: { import_guest: true } } });
  });

  it('a number with an account comes home', async () => {
    await open('Register', { profile }, quizzed());
    await withCode('01001234567');
    // Going back from the home must not lead to the code screen.
    expect(stack()).toEqual(['Tabbed']);
    expect(sent()).not.toContain('/api/sub/match_and_change');
    expect(events.map(([name]) => name)).not.toContain('signup');
  });
});

describe('by the account of another service', () => {
  it('an earlier refusal says nothing about a new account', async () => {
    as('omar');
    await open('Register', { profile }, quizzed({ ...PLAIN, alreadySocialRegistered: true }));
    await press('التسجيل باستخدام Google');
    expect(shown()).toEqual(['Chat', { profile }]);
    expect(events).toContainEqual(['signup', { type: 'gmail' }]);
  });

  it.each([
    ['omar', 'Prepare', 'google'],
    ['sara', 'Tabbed', 'mobile'],
  ])('a guest who signs up as %s comes to %s', async (id, place, method) => {
    as(id);
    await open('Register', { profile, ...outcome }, { ...guest(), ...PLAIN });
    service.fault({ path: '/api/user/me', drop: true, times: 1 });
    await press('التسجيل باستخدام Google');
    expect(shown()[0]).toBe('Register');
    await press('التسجيل باستخدام Google');
    expect(shown()[0]).toBe(place);
    expect(State.getUserInfo().reg_method).toBe(method);
  });

  it.each([
    ['refused', { status: 400, body: { error: 'exists' } }, 'Login'],
    ['lost', { drop: true }, 'Register'],
  ])('a registration that is %s', async (_, fault, place) => {
    as('omar');
    await open('Register', { profile }, quizzed(PLAIN));
    service.fault({ path: '/api/user/social_register', ...fault });
    await press('التسجيل باستخدام Google');
    expect(shown()[0]).toBe(place);
    // Both screens show the reason.
    screen.getByRole('alert');
  });

  it('Apple, on an iPhone: without an account it says so and sends nothing; the next try works', async () => {
    const phone = jest.replaceProperty(device, 'platform', 'ios');
    as('');
    await open('Register', { profile }, quizzed());
    await press('Apple');
    screen.getByText('حدث خطا، حاول مرة اخري');
    expect(sent()).toEqual([]);
    as('omar');
    await press('Apple');
    expect(shown()[0]).toBe('Chat');
    expect(events).toContainEqual(['clickonsignupmethod', { type: 'AppleID' }]);
    phone.restore();
  });
});

it('where mobile numbers are off, e-mail needs both of its switches, unless it is the only way', async () => {
  const remoteConfig = { app_config: { reg_config: { email_reg: true } } };
  await open('Register', { profile }, quizzed(PLAIN));
  expect(screen.queryByText('التسجيل بالايميل')).toBeNull();
  screen.unmount();
  await open('Register', { profile, ...outcome }, quizzed({ ...PLAIN, remoteConfig }));
  await press('التسجيل بالايميل');
  expect(shown()).toEqual(['RegisterEmail', { profile, ...outcome }]);
  screen.unmount();
  // No other company knows a build without their ids.
  const build = jest.replaceProperty(settings, 'isStandIn', false);
  await open('Register', { profile }, quizzed(PLAIN));
  screen.getByText('التسجيل بالايميل');
  build.restore();
});

it('back goes past the question about notifications to the quiz', async () => {
  await open('Register', { profile, allowNotificationPermissionLater: true }, quizzed(PLAIN));
  await press('رجوع');
  expect(shown()).toEqual(['Wizard', { allowNotificationPermissionLater: true }]);
});

describe('with a partner', () => {
  const scan = async (code: string) => {
    await press('خلي الـ QR كود قدام الكاميرا');
    await press(code, 100);
  };

  it('a bad code is said to be one, and the next may be read', async () => {
    await open('Register', { profile }, quizzed());
    await scan('WRONG');
    screen.getByText('عفواً، الـ QR كود غير صحيح');
    await wait(5000);
    await press('AB12', 100);
    expect(shown()).toMatchObject(['RegisterEmail', { QRCodeSuccess: true, eventName: 'Velto' }]);
  });

  it('a code that is still being asked about leads nowhere once the scanner is closed', async () => {
    await open('Register', { profile }, quizzed());
    service.fault({ path: '/api/validateQRCode', delay: 5000, times: 1 });
    await scan('AB12');
    await press('إغلاق');
    await wait(6000);
    expect(shown()[0]).toBe('Register');
    expect(State.isB2BUser()).toBe(false);
    await scan('AB12');
    expect(shown()[0]).toBe('RegisterEmail');
  });

  it('its users give a mobile number, and are anybody else once they go back', async () => {
    await open('Register', { profile }, quizzed());
    await scan('PAL1');
    screen.getByText('تسجيل حساب جديد بالـ QR كود');
    screen.getByLabelText('رقم الهاتف');
    expect(State.getUserInfo()).toMatchObject({ specialUser: 'specialUser', entity_id: 'PalmoraChallenge1' });
    // Nobody is signed in, so the service has no profile to change.
    expect(sent()).toEqual([]);
    await press('رجوع');
    expect(stack()).toEqual(['Start', 'Register']);
    expect(State.isB2BUser()).toBe(false);
    expect(State.getUserInfo()).toMatchObject({ goal: ['lose'] });
  });
});
