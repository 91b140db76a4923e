import { createHash } from 'node:crypto';
import { openAuthSessionAsync } from 'expo-web-browser';
import { replaceFetch } from './http';
import { signIn } from './twitterSignIn';

jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn() }));

const hash = (text: string) => createHash('sha256').update(text).digest('base64url');
jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => crypto.getRandomValues(bytes),
  CryptoDigestAlgorithm: { SHA256: 'sha256' },
  CryptoEncoding: { BASE64: 'base64' },
  digestStringAsync: async (algorithm: string, text: string, { encoding }: { encoding: 'base64' }) =>
    require('node:crypto').createHash(algorithm).update(text).digest(encoding),
}));

/** Twitter's pages, where the user agrees. Gives the account only to the app that has asked for it. */
function playTwitter(stateOf = (sent: string | null) => sent) {
  let challenge: string | null;
  jest.mocked(openAuthSessionAsync).mockImplementation(async (page) => {
    const asked = new URL(page).searchParams;
    challenge = asked.get('code_challenge');
    return {
      type: 'success',
      url: `${asked.get('redirect_uri')}?code=C1&state=${stateOf(asked.get('state'))}`,
    };
  });
  replaceFetch(async (address, { headers, body } = {}) => {
    if (String(address).endsWith('/oauth2/token')) {
      const form = new URLSearchParams(String(body));
      const isAsker = hash(form.get('code_verifier') ?? '') === challenge && form.get('code') === 'C1';
      return isAsker ? Response.json({ access_token: 'T1' }) : new Response('{}', { status: 400 });
    }
    const isKnown = new Headers(headers).get('Authorization') === 'Bearer T1';
    const data = { id: '7', name: 'Mona', username: 'mona7', confirmed_email: 'mona@example.com' };
    return isKnown ? Response.json({ data }) : new Response('{}', { status: 401 });
  });
}
afterEach(() => replaceFetch());

it('tells the account of whoever agrees on the page', async () => {
  playTwitter();
  expect(await signIn('app')).toEqual({
    userID: '7',
    userName: 'Mona',
    email: 'mona@example.com',
    subjectToken: 'T1',
  });
});

it('takes no answer that it has not asked for, and none from a closed page', async () => {
  playTwitter(() => 'other');
  await expect(signIn('app')).rejects.toThrow('Twitter');
  jest.mocked(openAuthSessionAsync).mockResolvedValue({ type: 'cancel' } as never);
  await expect(signIn('app')).rejects.toMatchObject({ kind: 'cancelled' });
});
