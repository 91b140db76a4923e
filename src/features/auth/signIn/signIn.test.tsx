import { act, fireEvent, screen } from '@testing-library/react-native';
import { device } from '../../../platform/device';
import { SignInFailure } from '../../../platform/signInFailure';
import { connect, kits } from '../../../services/kits';
import { error } from '../../../store/actions';
import { fakeTime } from '../../../store/actions/testing';
import { root } from '../../../store/root';
import { connectionChanged } from '../../../store/slices/network';
import { State } from '../../../store/state';
import { events, find, press, sent, service, type, wait } from '../../../widgets/screen/testing';
import { open, shown, stack } from '../testing';

const quiet = { ...kits };
beforeEach(() => {
  fakeTime();
});
afterEach(() => {
  connect(quiet);
  jest.useRealTimers();
});

const EMAIL = 'الايميل';
const PASSWORD = 'كلمة المرور';
const NUMBER = 'ادخل رقم الهاتف';
const BY_EMAIL = 'الدخول بإستخدام الإيميل';
const EGYPT = { startupdata: { ipcountry: 'EG', features: ['mobile_reg'] } };
/** With mobile numbers switched off, the screen has wide buttons. */
const PLAIN = { startupdata: { features: ['email_reg'], allow_promo: true } };

const asGoogle = (id: string) =>
  connect({
    google: { ...quiet.google, signIn: async () => ({ user: { id, email: 'a@b.c', name: 'Sara' } }) },
  });

describe('by mobile number', () => {
  const sendCode = async (number: string) => {
    await type(NUMBER, number);
    await press('تسجيل الدخول', 350);
  };

  it('number, code, tabs; a wrong code may be tried again', async () => {
    await open('Login', {}, EGYPT);
    await sendCode('٠١٠٠١٢٣٤٥٦٧');
    expect(stack()).toEqual(['Start', 'Login', 'OtpScreen']);
    await type('الكود', '9999');
    await wait();
    screen.getByText('خطأ في الكود');
    expect(screen.getByLabelText('الكود').props.value).toBe('');
    await type('الكود', '1234');
    await wait();
    expect(stack()).toEqual(['Tabbed']);
    expect(service.log[0].body).toEqual({ mobile: '201001234567', channel: 'sms' });
    expect(events).toContainEqual(['login', { type: 'mobilenumber' }]);
  });

  it('a number without an account is told so, where the code was typed', async () => {
    await open('Login', {}, EGYPT);
    await sendCode('01112223334');
    await type('الكود', '1234');
    await wait();
    expect(shown()[0]).toBe('OtpScreen');
    screen.getByRole('alert');
    // The user can go back and correct the number.
    await press('رجوع');
    expect(shown()[0]).toBe('Login');
    expect(screen.queryByRole('alert')).toBeNull();
  });

  it('a code that could not be sent leaves the number and says so', async () => {
    await open('Login', {}, EGYPT);
    service.fault({ path: '/api/user/send_otp', drop: true });
    await sendCode('01001234567');
    screen.getByText('حدث خطأ، برجاء المحاولة مرة اخري');
    expect(shown()[0]).toBe('Login');
    expect(screen.getByLabelText(NUMBER).props.value).toBe('01001234567');
  });
});

describe('by e-mail', () => {
  const signIn = async (address: string, password: string) => {
    await type(EMAIL, address);
    await type(PASSWORD, password);
    await press('دخول');
  };

  it('a refusal says why and keeps the form; then it works', async () => {
    await open('Login', { showLoginWithEmail: true }, EGYPT);
    await press('دخول');
    expect(sent()).toEqual([]);
    await signIn('sara@example.com', 'wrong');
    expect(screen.getAllByRole('alert').length).toBeGreaterThan(0);

    // Closing the form removes the error, but not what was typed.
    await press('رجوع');
    await wait(1000);
    expect(screen.queryByRole('alert')).toBeNull();
    await press(BY_EMAIL, 1000);
    expect(screen.getByLabelText(EMAIL).props.value).toBe('sara@example.com');
    await signIn('sara@example.com', 'trivona1');
    expect(stack()).toEqual(['Tabbed']);
    expect(events).toContainEqual(['login', { type: 'email' }]);
  });

  it('an address that is not verified leads to its code; the next attempt starts afresh', async () => {
    await open('Login', { showLoginWithEmail: true }, { ...EGYPT, loginError: 'NOT_ACTIVATED' });
    await signIn('sara@example.com', 'wrong');
    expect(shown()[0]).toBe('Login');
    await signIn('unverified@example.com', 'trivona1');
    expect(shown()).toEqual(['RegisterVerify', { email: 'unverified@example.com' }]);
    expect(stack()).toHaveLength(1);
  });

  it('who has forgotten the password gets to a new one', async () => {
    await open('Login', { showLoginWithEmail: true }, EGYPT);
    await press('نسيت كلمة المرور؟');
    expect(shown()).toEqual(['ChangePassword', { sendCode: true }]);
  });
});

describe('by the account of another service', () => {
  it.each([
    ['sara', 'Tabbed', ['login', { type: 'gmail' }]],
    ['nobody', 'Wizard', ['signup', { type: 'gmail', from: 'login' }]],
  ])('%s comes to %s', async (id, place, event) => {
    asGoogle(id);
    await open('Login', {}, PLAIN);
    await press('الدخول باستخدام Google');
    expect(stack()).toEqual([place]);
    expect(events).toContainEqual(event);
  });

  it('a lost request is no unknown account', async () => {
    asGoogle('sara');
    await open('Login', {}, PLAIN);
    const end = service.fault({ path: '/api/oauth/token', drop: true });
    await press('الدخول باستخدام Google');
    screen.getByRole('alert');
    expect(shown()[0]).toBe('Login');
    end();
    await press('الدخول باستخدام Google');
    expect(stack()).toEqual(['Tabbed']);
  });

  it.each([
    [new SignInFailure('cancelled'), 'تم الغاء تسجيل الدخول'],
    [new SignInFailure('noServices'), /^خدمات Google/],
    [new SignInFailure('noConnection'), /تأكد من اتصالك بالانترنت/],
    [new SignInFailure('blocked'), /^المتصفح منع/],
    [{ code: '10', message: 'DEVELOPER_ERROR' }, 'حدث خطأ، برجاء المحاولة مرة اخري'],
  ])('Google ends with %j', async (reason, text) => {
    connect({ google: { ...quiet.google, signIn: () => Promise.reject(reason) } });
    await open('Login', {}, PLAIN);
    await press('الدخول باستخدام Google');
    screen.getByText(text);
    expect(sent()).toEqual([]);
  });

  it('Twitter that fails says so', async () => {
    connect({ twitter: { logIn: () => Promise.reject(new Error('no key')) } });
    await open('Login', {}, PLAIN);
    await press('الدخول باستخدام Twitter');
    screen.getByText('حدث خطأ، برجاء المحاولة مرة اخري');
    // The screen below would show the error from the store again.
    await press('رجوع');
    expect(State.getError()).toBeFalsy();
  });

  it.each(['Google', 'Facebook', 'Twitter'])(
    '%s without a connection says so, and leaves no busy page',
    async (name) => {
      const fail = async () => Promise.reject(new Error('failed'));
      connect({
        google: { signIn: fail },
        facebook: { ...quiet.facebook, logIn: fail },
        twitter: { logIn: fail },
      });
      await open('Login', {}, PLAIN);
      root.dispatch(connectionChanged(false));
      await press(`الدخول باستخدام ${name}`);
      screen.getByText(/تأكد من اتصالك بالانترنت/);
      expect(State.getBusy()).toBeFalsy();
    },
  );

  it.each([
    [false, 1],
    // Browsers don't tell that the user has closed the page.
    [true, 3],
  ])('while a page is open (in a browser: %s), three presses open %i', async (isBrowser, count) => {
    jest.replaceProperty(device, 'isBrowser', isBrowser);
    const ask = jest.fn(() => new Promise<never>(() => undefined));
    connect({ google: { signIn: ask }, twitter: { logIn: ask } });
    await open('Login', {}, PLAIN);
    const buttons = ['Google', 'Google', 'Twitter'].map((name) => find(`الدخول باستخدام ${name}`));
    for (const button of buttons) fireEvent.press(button);
    expect(ask).toHaveBeenCalledTimes(count);
    jest.restoreAllMocks();
  });
});

describe("in a browser, while a company's page is open", () => {
  let answer = (_id: string) => {};
  beforeEach(async () => {
    jest.replaceProperty(device, 'isBrowser', true);
    const signIn = () =>
      new Promise<{ user: { id: string } }>((resolve) => {
        answer = (id) => resolve({ user: { id } });
      });
    connect({ google: { signIn } });
    await open('Login', {}, PLAIN);
    await press('الدخول باستخدام Google');
  });
  afterEach(() => jest.restoreAllMocks());

  it('its late answer replaces no other sign-in', async () => {
    await press(BY_EMAIL, 1000);
    await type(EMAIL, 'free@example.com');
    await type(PASSWORD, 'trivona1');
    await press('دخول', 1000);
    const { id } = State.getUser();
    answer('sara');
    await wait();
    expect(id).toBeTruthy();
    expect(State.getUser().id).toBe(id);
  });

  it('a new press takes away the last failure', async () => {
    act(() => void root.dispatch(error('failed')));
    await press('الدخول باستخدام Google');
    expect(screen.queryByRole('alert')).toBeNull();
  });

  it('its late answer signs nobody in on another screen', async () => {
    await press('رجوع');
    answer('sara');
    await wait();
    expect(sent()).toEqual([]);
  });
});

describe('a guest who is signed in already', () => {
  const user = { id: 211, info: { gender: 'female', reg_method: 'guest', already_registered: true } };

  it.each([
    ['Create account', 'إنشاء حساب', undefined],
    ['a Google account without one of ours', 'الدخول باستخدام Google', 'هذا المستخدم غير موجود'],
  ])('comes back to the sign-up from %s', async (_, button, failure) => {
    asGoogle('nobody');
    await open('GuestSignup', {}, { ...PLAIN, ac: service.tokenOf('guest'), socialId: 211, user });
    await press('تسجيل الدخول');
    await press(button);
    expect(shown()[0]).toBe('GuestSignup');
    expect(screen.queryByRole('alert')?.props.children).toBe(failure);
  });
});

it.each([
  ['track-1', 'track-1'],
  ['00000000-0000-0000-0000-000000000000', expect.stringMatching(/./)],
])('a guest whose phone is tracked as %s', async (trackingUID, id) => {
  await open('Login', {}, { ...PLAIN, user: { info: { trackingUID } } });
  await press('الدخول كضيف');
  expect(stack()).toEqual(['Tabbed']);
  const [{ body }] = service.log;
  expect(body).toMatchObject({ network: 'guest', name: 'Guest', user_id: id });
  expect((body as { email: string; user_id: string }).email).toBe((body as { user_id: string }).user_id);
  expect((body as { user_id: string }).user_id).not.toBe('00000000-0000-0000-0000-000000000000');
});

it('offers what is switched on', async () => {
  await open('Login', {}, { startupdata: { features: [] } });
  expect(screen.queryByText(BY_EMAIL)).toBeNull();
  expect(screen.queryByText('الدخول كضيف')).toBeNull();
  screen.unmount();
  await open('Login', {});
  screen.getByLabelText(NUMBER);
  screen.getByText(BY_EMAIL);
  expect(State.getError()).toBeFalsy();
});
