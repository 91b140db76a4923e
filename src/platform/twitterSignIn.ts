import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync } from 'expo-crypto';
import { openAuthSessionAsync } from 'expo-web-browser';
import { HttpClient, withQuery } from './http';
import { randomId } from './ids';
import { TWITTER_ANSWER } from './links';
import { SignInFailure } from './signInFailure';

const API = 'https://api.x.com/2';

async function challengeFor(verifier: string): Promise<string> {
  const options = { encoding: CryptoEncoding.BASE64 };
  const hash = await digestStringAsync(CryptoDigestAlgorithm.SHA256, verifier, options);
  return hash.replace(/\+/g, '-').replace(/\//g, '_').replace(/=+$/, '');
}

/** By OAuth 2 with PKCE, which needs no secret. */
export async function signIn(clientId: string) {
  const state = randomId();
  const verifier = randomId() + randomId();
  const page = withQuery('https://x.com/i/oauth2/authorize', {
    response_type: 'code',
    client_id: clientId,
    redirect_uri: TWITTER_ANSWER,
    scope: 'users.read tweet.read users.email',
    state,
    code_challenge: await challengeFor(verifier),
    code_challenge_method: 'S256',
  });
  const end = await openAuthSessionAsync(page, TWITTER_ANSWER);
  if (end.type !== 'success') throw new SignInFailure('cancelled');
  const answer = new URL(end.url).searchParams;
  const code = answer.get('state') === state && answer.get('code');
  if (!code) throw new Error(`Twitter: ${answer.get('error')}`);

  const http = new HttpClient();
  const { data: token } = await http.post<{ access_token: string }>(`${API}/oauth2/token`, {
    form: {
      grant_type: 'authorization_code',
      client_id: clientId,
      redirect_uri: TWITTER_ANSWER,
      code,
      code_verifier: verifier,
    },
  });
  const { data: me } = await http.get<{ data: { id: string; name: string; confirmed_email?: string } }>(
    `${API}/users/me`,
    {
      query: { 'user.fields': 'confirmed_email' },
      headers: { Authorization: `Bearer ${token.access_token}` },
    },
  );
  const { id: userID, name: userName, confirmed_email: email } = me.data;
  return { userID, userName, email, subjectToken: token.access_token };
}
