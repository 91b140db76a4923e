import { withQuery } from './http';
import { randomId } from './ids';
import { SignInFailure } from './signInFailure';

interface Claims {
  sub: string;
  email?: string;
  name?: string;
  nonce: string;
}

/** The content of a token. Its signature is for the service to check. */
function read(token: string): Claims {
  const base64 = token.split('.')[1].replace(/-/g, '+').replace(/_/g, '/');
  return JSON.parse(new TextDecoder().decode(Uint8Array.from(atob(base64), (sign) => sign.charCodeAt(0))));
}

let endEarlier = () => {};

/**
 * Shows Google's page in a pop-up, null if the browser has blocked it. The page leads to `public/signedIn.html`. Browsers
 * don't tell when a pop-up is closed: then this never settles, and the next call takes its place.
 */
export async function signIn(clientId: string, popUp: Window | null) {
  if (!popUp) throw new SignInFailure('blocked');
  const [state, nonce] = [randomId(), randomId()];
  popUp.location.href = withQuery('https://accounts.google.com/o/oauth2/v2/auth', {
    response_type: 'id_token',
    scope: 'openid email profile',
    client_id: clientId,
    redirect_uri: new URL('/signedIn.html', location.href).href,
    prompt: 'select_account',
    state,
    nonce,
  });

  endEarlier();
  const channel = new BroadcastChannel('signedIn');
  endEarlier = () => channel.close();
  const given = await new Promise<URLSearchParams>((resolve) => {
    channel.onmessage = ({ data }) => {
      const answer = new URLSearchParams(data);
      if (answer.get('state') === state) resolve(answer);
    };
  });
  endEarlier();
  if (given.get('error') === 'access_denied') throw new SignInFailure('cancelled');
  const idToken = given.get('id_token');
  const claims = idToken ? read(idToken) : undefined;
  if (!idToken || claims?.nonce !== nonce) throw new Error(`Google: ${given.get('error')}`);
  return { user: { id: claims.sub, email: claims.email, name: claims.name }, idToken };
}
