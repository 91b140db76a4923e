import { signIn } from './googlePopUp.web';

const HERE = 'https://app.test/';
const location = Object.getOwnPropertyDescriptor(globalThis, 'location');
beforeAll(() => Object.defineProperty(globalThis, 'location', { value: { href: HERE }, configurable: true }));
afterAll(() => {
  if (location) Object.defineProperty(globalThis, 'location', location);
  else Reflect.deleteProperty(globalThis, 'location');
});

const channel = new BroadcastChannel('signedIn');
afterAll(() => channel.close());

const tokenOf = (claims: object) => `x.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.x`;

/** What `public/signedIn.html` does with the answer of a page. */
function answer(asked: URL, claims?: object) {
  const { state, nonce } = Object.fromEntries(asked.searchParams);
  const token = claims && tokenOf({ nonce, ...claims });
  channel.postMessage(`state=${state}&${token ? `id_token=${token}` : 'error=access_denied'}`);
}

function start() {
  const popUp = { location: { href: '' } };
  const account = signIn('web', popUp as Window);
  return { account, asked: new URL(popUp.location.href) };
}

it('tells who signs in on the page, in any letters', async () => {
  const { account, asked } = start();
  expect(asked.searchParams.get('redirect_uri')).toBe(`${HERE}signedIn.html`);
  answer(asked, { sub: '7', name: 'ليلى', email: 'laila@example.com' });
  expect((await account).user).toEqual({ id: '7', name: 'ليلى', email: 'laila@example.com' });
});

it('after a closed page, the next one counts', async () => {
  const closed = start();
  const next = start();
  const settled = jest.fn();
  closed.account.then(settled, settled);
  answer(closed.asked, { sub: '1' });
  answer(next.asked, { sub: '2' });
  expect((await next.account).user.id).toBe('2');
  expect(settled).not.toHaveBeenCalled();
});

it('takes no token that was made for somebody else', async () => {
  const { account, asked } = start();
  answer(asked, { sub: '7', nonce: 'other' });
  await expect(account).rejects.toThrow('Google');
});

it('says so if the user refuses, and if the browser has blocked the page', async () => {
  const { account, asked } = start();
  answer(asked);
  await expect(account).rejects.toMatchObject({ kind: 'cancelled' });
  await expect(signIn('web', null)).rejects.toMatchObject({ kind: 'blocked' });
});
