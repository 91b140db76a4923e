import type { SignInNetwork, UserInfo } from '../../src/api/records';
import { bodyOf, type Call, type Context, type Routes, refuse } from '../app';
import type { Words } from '../words';
import type { Account } from './account';
import { type Accounts, mailIdentity, mobileIdentity } from './accounts';
import { importGuest } from './importGuest';
import { QR_CODES } from './testers';

/** Accepted from everybody, as one-time code and as e-mail code. */
const CODE = '1234';

const WRONG_CODE: Words = ['Wrong code', 'الكود غير صحيح'];
const WRONG_PASSWORD: Words = ['Wrong email or password', 'البريد الإلكتروني أو كلمة المرور غير صحيحة'];

const NETWORKS: readonly string[] = [
  'facebook',
  'google',
  'guest',
  'apple',
  'twitter',
  'mobile',
] satisfies SignInNetwork[];

interface TokenForm {
  grant_type: string;
  username: string;
  password: string;
  network: string;
  user_id: string;
  email: string;
  name: string;
  code: string;
}

interface RegistrationForm {
  name?: string | null;
  email?: string | null;
  password?: string;
  network?: string;
  user_id?: string | number | null;
  photo?: string | null;
  info?: UserInfo;
}

const socialIdentity = (network: string, userId: unknown) =>
  network === 'mobile' ? mobileIdentity(userId) : `${network}:${userId}`;

const addByMail = (accounts: Accounts, email: string, password?: string, info: UserInfo = {}) =>
  accounts.add({
    email,
    password,
    identities: [mailIdentity(email)],
    info: { ...info, reg_method: 'email' },
  });

const tokenAnswer = (c: Call, account: Account) =>
  c.json({ access_token: account.verified ? account.token : 'NOT_ACTIVATED' });

function socialToken(c: Call, { accounts }: Context, form: Partial<TokenForm>) {
  const { network = '', user_id: userId, code } = form;
  if (!NETWORKS.includes(network) || !userId) return refuse(c, 400, 'invalid_request');
  if (network === 'mobile' && code !== CODE) return refuse(c, 400, 'invalid_grant', 'incorrect');
  const identity = socialIdentity(network, userId);
  const known = accounts.byIdentity(identity);
  if (known) return tokenAnswer(c, known);
  if (network !== 'guest') return refuse(c, 400, 'invalid_grant', 'not_registered');
  const info = { name: form.name || 'Guest', reg_method: 'guest' };
  return tokenAnswer(c, accounts.add({ identities: [identity], info }));
}

function passwordToken(c: Call, { accounts }: Context, { username, password }: Partial<TokenForm>) {
  // Any address that begins with "unverified" gets an account, so that verification can be tried at any time.
  if (username?.startsWith('unverified') && !accounts.byAddress(username))
    addByMail(accounts, username, password);
  const account = accounts.byAddress(username);
  if (!account?.password || account.password !== password)
    return refuse(c, 400, 'invalid_grant', WRONG_PASSWORD);
  return tokenAnswer(c, account);
}

/** Registration, sign-in and the codes that belong to them. */
export const signInRoutes: Routes = (app, context) => {
  const { accounts } = context;

  app.post('/api/oauth/token', (c) => {
    const form = bodyOf<TokenForm>(c);
    return form.grant_type === 'social' ? socialToken(c, context, form) : passwordToken(c, context, form);
  });

  app.post('/api/user/send_otp', (c) => c.json({ status: Boolean(bodyOf<{ mobile: string }>(c).mobile) }));

  app.post('/api/user/social_register', (c) => {
    const { form = {}, code } = bodyOf<{ form: RegistrationForm; code: string }>(c);
    const { network = '', email, name, photo, info = {} } = form;
    if (!NETWORKS.includes(network)) return refuse(c, 400, 'invalid_request');
    if (network === 'mobile' && code !== CODE) return c.json({ error: 'incorrect' }, 400);
    const userId = network === 'mobile' ? info.mobile : form.user_id;
    if (!userId) return refuse(c, 400, 'invalid_request');
    const identity = socialIdentity(network, userId);
    const alreadyRegistered = Boolean(accounts.byIdentity(identity));
    if (!alreadyRegistered) {
      const stored: UserInfo = { ...info, reg_method: network };
      if (network === 'mobile') {
        // New users answer the app's questions only after the sign-in.
        delete stored.finish_wizard;
      } else if (name) stored.name = name;
      if (photo) stored.profile_pic = photo;
      importGuest(c, accounts, accounts.add({ email, identities: [identity], info: stored }));
    }
    return c.json({ info: { already_registered: alreadyRegistered } });
  });

  app.post('/api/user/register', (c) => {
    const { name, email, password, info } = bodyOf<{ form: RegistrationForm }>(c).form ?? {};
    if (!email || !password) return refuse(c, 400, 'invalid_request');
    if (accounts.byAddress(email))
      return refuse(c, 400, 'already_registered', [
        'This email is already registered',
        'البريد الإلكتروني مسجل بالفعل',
      ]);
    importGuest(c, accounts, addByMail(accounts, email, password, { ...info, ...(name && { name }) }));
    return c.json({ status: true });
  });

  app.put('/api/user/verify', (c) => {
    const { username, code } = bodyOf<{ username: string; code: string }>(c);
    const account = accounts.byAddress(username);
    if (!account || String(code) !== CODE) return refuse(c, 400, 'wrong_code', WRONG_CODE);
    account.verified = true;
    return c.json({ ac: account.token, user: account.user });
  });

  app.post('/api/user/reset_password', (c) =>
    accounts.byAddress(bodyOf<{ username: string }>(c).username)
      ? c.json({ status: true })
      : refuse(c, 400, 'unknown_user', ["This email isn't registered", 'هذا البريد الإلكتروني غير مسجل']),
  );

  app.patch('/api/user/password_by_code', (c) => {
    const { username, code, password } = bodyOf<{ username: string; code: string; password: string }>(c);
    const account = accounts.byAddress(username);
    if (!account || String(code) !== CODE || !password) return refuse(c, 400, 'wrong_code', WRONG_CODE);
    account.password = password;
    return c.json({ status: true });
  });

  app.get('/api/validateQRCode', (c) => {
    const entity = QR_CODES[c.req.query('code') ?? ''];
    return entity ? c.json({ title: 'Velto', entity }) : refuse(c, 400, 'invalid_code');
  });
};
