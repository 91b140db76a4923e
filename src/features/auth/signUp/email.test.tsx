import { screen } from '@testing-library/react-native';
import { provide, services } from '../../../runtime/services';
import { connect, kits } from '../../../services/kits';
import { fakeTime } from '../../../store/actions/testing';
import { State } from '../../../store/state';
import type { AppState } from '../../../store/types';
import { events, press, sent, service, type, wait } from '../../../widgets/screen/testing';
import { open, shown, stack } from '../testing';
import { isEmail } from './emailFaults';

const quiet = { ...kits };
beforeEach(() => {
  fakeTime();
});
afterEach(() => {
  connect(quiet);
  jest.useRealTimers();
});

const profile = { id: 9, name: 'كابتن' };
const outcome = { message: 'm', flow: 'all', result: { trainer_id: 9, answers: [], script: [], info: {} } };
const EGYPT = { ipcountry: 'eg', features: ['mobile_reg'] };
const CODE = 'من فضلك قم بإدخال الكود المكون من ٤ ارقام';
const PAGE = '<html><h1>Gateway Time-out</h1></html>';
const FAULT = 'يجب ملء جميع البيانات بشكل صحيح';

describe('a new account', () => {
  const user = { info: { gender: 'male', reg_status: 1 } };
  const fill = async (email: string, password = 'trivona1', name = 'Omar') => {
    await type('الاسم', name);
    await type('الايميل', email);
    await type('كلمة المرور', password);
  };
  const submit = () => press('إنشاء حساب', 500);

  it.each([
    ['omar@example.com', 'trivona1', '', FAULT],
    ['omar@example', 'trivona1', 'Omar', 'الايميل غير صحيح'],
    ['omar@example.com', '1234567', 'Omar', 'كلمة المرور لازم تكون ٨ حروف أو أرقام على الأقل'],
  ])('%s, %s, "%s": %s', async (email, password, name, text) => {
    await open('RegisterEmail', { profile }, { user });
    await fill(email, password, name);
    await submit();
    screen.getByText(text);
    expect(sent()).toEqual([]);
  });

  it('of a partner needs a number of the country', async () => {
    const partner = { info: { specialUser: 'specialUser', entity_id: 'VELTO202308' } };
    await open('RegisterEmail', { eventName: 'Event' }, { user: partner, startupdata: EGYPT });
    screen.getByText('اهلاً بزوار Event');
    await type('الاسم', 'Omar');
    await type('ايميل الشغل', 'omar@example.com');
    await type('كلمة المرور', 'trivona1');
    await submit();
    screen.getByText(FAULT);
    await type('رقم الهاتف', '+966 50 123 4567');
    await submit();
    screen.getByText('ادخل رقم صحيح');
    await type('رقم الهاتف', '+20 ١٠٠ ١٢٣ ٤٥٦٧');
    await submit();
    expect(service.log[0].body).toMatchObject({ form: { info: { mobile: '201001234567' } } });
    expect(shown()[0]).toBe('Chat');
  });

  it.each([
    ['lost', { drop: true }],
    ['refused', { status: 400, body: { error: 'invalid_grant' } }],
    ['answered with a page', { status: 403, body: PAGE }],
  ])('is refused, then made once, though its first sign-in is %s', async (_what, fault) => {
    await open('RegisterEmail', { profile }, { user });
    await fill('sara@example.com');
    await submit();
    screen.getByRole('alert');
    expect(sent()).toEqual(['/api/user/register']);

    await type('الايميل', 'omar@example.com');
    service.fault({ path: '/api/oauth/token', ...fault, times: 1 });
    await submit();
    expect(shown()[0]).toBe('RegisterEmail');
    screen.getByRole('alert');
    await submit();
    expect(stack()).toEqual(['Chat']);
    expect(shown()[1]).toEqual({ profile });
    expect(sent().filter((path) => path.endsWith('register'))).toHaveLength(2);
    expect(events).toContainEqual(['signup', { type: 'email', where: 'Beforescript' }]);
  });

  it.each([
    ['exists although its answer was lost', { drop: true }, true, ['register', 'token']],
    ['exists although a page came back', { status: 403, body: PAGE }, true, ['register', 'token']],
    [
      'exists although a gateway gave up',
      { status: 504, body: { error: 'timeout' } },
      true,
      ['register', 'token'],
    ],
    ['was never asked for', { drop: true }, false, ['register', 'token', 'register', 'token']],
    [
      'was only promised',
      { body: { status: true } },
      false,
      ['register', 'token', 'token', 'register', 'token'],
    ],
  ])('%s: the same form leads to it at the next press', async (_what, answer, exists, requests) => {
    const email = 'omar@example.com';
    await open('RegisterEmail', { profile }, { user });
    if (exists) {
      const body = JSON.stringify({ form: { email, password: 'trivona1', info: {} } });
      const headers = { 'Content-Type': 'application/json' };
      await service.fetch('http://localhost/api/user/register', { method: 'POST', headers, body });
      service.log.length = 0;
    }
    service.fault({ path: '/api/user/register', ...answer, times: 1 });
    await fill(`${email} `);
    await submit();
    screen.getByRole('alert');
    await submit();
    expect(stack()).toEqual(['Chat']);
    const entries = sent().map((path) => path.split('/').at(-1) ?? '');
    expect(entries.filter((name) => ['register', 'token'].includes(name))).toEqual(requests);
  });

  it('whose address has to be verified goes on after the code where it would have gone', async () => {
    const remoteConfig = { conv_config: { signup: { flow: 'after' } } };
    await open('RegisterEmail', { profile, ...outcome }, { user, remoteConfig });
    service.fault({ path: '/api/oauth/token', body: { access_token: 'NOT_ACTIVATED' }, times: 1 });
    await fill('omar@example.com');
    await submit();
    expect(stack()).toEqual(['RegisterVerify']);
    expect(shown()[1]).toEqual({ profile, ...outcome, email: 'omar@example.com' });

    await press('تفعيل');
    screen.getByText(FAULT);
    await type(CODE, '9999');
    await press('تفعيل');
    screen.getByText('الكود غير صحيح');
    await type(CODE, ' ١٢٣ ٤\n');
    await press('تفعيل');
    expect(shown()).toEqual(['Prepare', outcome]);
  });
});

it('a verified member comes home; a code for a new password is only handed on', async () => {
  await open('RegisterVerify', { email: 'sara@example.com' });
  await type(CODE, '1234');
  await press('تفعيل');
  expect(stack()).toEqual(['Tabbed']);
  screen.unmount();

  await open('RegisterVerify', { email: 'sara@example.com', resetPassword: true });
  await type(CODE, '12');
  await press('اعادة تعيين كلمة السر');
  const params = { email: 'sara@example.com', sendCode: false, resetWithCode: true, code: '12' };
  expect(shown()).toEqual(['ChangePassword', params]);
  expect(sent()).toEqual([]);
});

describe('a guest becomes a member', () => {
  const guest = (): AppState => ({
    ac: service.tokenOf('guest'),
    socialId: 5,
    user: {
      id: 5,
      info: { name: 'Guest', reg_method: 'guest', trackingUID: 'track', already_registered: true },
    },
  });
  const DONE = 'تم التسجيل بنجاح';
  const onSignup = jest.fn();
  beforeEach(() => onSignup.mockClear());

  const fill = async (email: string) => {
    await type('الايميل', email);
    await type('كلمة المرور', 'trivona1');
    await press('تسجيل');
  };

  it('by e-mail: success shows when the new account is signed in, and its caller goes on', async () => {
    await open('GuestSignup', { onSignup, withBackIcon: true }, guest());
    await fill('sara@example.com');
    screen.getByRole('alert');
    service.fault({ path: '/api/oauth/token', drop: true, times: 1 });
    await fill('omar@example.com');
    expect(screen.queryByText(DONE)).toBeNull();
    await press('تسجيل');
    screen.getByText(DONE);
    expect(service.log.find(({ path }) => path.endsWith('/register'))?.body).toMatchObject({
      form: { info: { import_guest: true, trackingUID: 'track' } },
    });
    await wait(3000);
    expect(stack()).toEqual(['Start']);
    await wait(1000);
    expect(onSignup).toHaveBeenCalledTimes(1);
  });

  const byFacebook = async (id: string) => {
    const FacebookManager = {
      ...services.FacebookManager,
      logInWithPermissions: async () => ({}),
      getUserInfo: async () => ({ id, name: 'Omar', email: 'o@b.c' }),
    };
    provide({ FacebookManager });
    await press('الدخول بالفيسبوك');
  };

  it.each([
    ['Guest', '', 'Omar'],
    ['Nour', 'Nour', 'Nour'],
  ])(
    'the guest %s is called "%s" after a sign-up by e-mail, "%s" by Facebook',
    async (name, byMail, byOther) => {
      const state = guest();
      state.user!.info!.name = name;
      await open('GuestSignup', {}, state);
      await fill('omar@example.com');
      expect([State.getUserInfo().reg_method, State.getUserName()]).toEqual(['email', byMail]);
      expect(JSON.stringify(service.log)).not.toContain('Guest');
      screen.unmount();
      await open('GuestSignup', {}, state);
      await byFacebook('omar');
      expect([State.getUserInfo().reg_method, State.getUserName()]).toEqual(['facebook', byOther]);
    },
  );

  it.each([
    ['omar', DONE],
    ['sara', 'هذا الحساب مُسجل من قبل'],
  ])('by Facebook as %s: %s', async (id, text) => {
    // With a push token, the sign-in is followed by a report, which clears the store's error.
    await open('GuestSignup', { withBackIcon: true }, { ...guest(), deviceToken: 'PUSH' });
    await byFacebook(id);
    screen.getByText(text);
    // The home below still shows what the guest had.
    const loaded = service.log.map(({ path }) => path);
    expect(loaded).toEqual(expect.arrayContaining(['/api/get_profile', '/api/challenge/active']));
  });

  it('closing calls the caller once, even while the success shows', async () => {
    const signIn = async () => ({ user: { id: 'omar', email: 'o@b.c', name: 'Omar' } });
    connect({ google: { ...quiet.google, signIn } });
    await open('GuestSignup', { onSignup }, guest());
    await press('الدخول بجوجل');
    screen.getByText(`${DONE}، يمكنك الآن الاستمرار`);
    await press('إغلاق');
    expect(stack()).toEqual(['Start']);
    await wait(5000);
    expect(onSignup).toHaveBeenCalledTimes(1);
  });
});

it.each([
  ['sara.ali+1@mail.example.com', true],
  ['سارة@مثال.مصر', true],
  ['a@b', false],
  ['a b@c.de', false],
  ['.a@b.co', false],
  ['a..b@c.co', false],
  ['a@-b.co', false],
  ['a@b..co', false],
  [`${'a'.repeat(65)}@b.co`, false],
])('%s is an address: %s', (text, isOne) => expect(isEmail(text)).toBe(isOne));
