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
 * Opens Google's page in a pop-up, which leads to `public/signedIn.html`. Browsers don't tell when a pop-up is closed:
 * then this never settles, and the next call takes its place. Nothing may be awaited before the pop-up opens, or Safari
 * blocks it.
 */
export async function signIn({ webClientId }: { webClientId: string }) {
  const [state, nonce] = [randomId(), randomId()];
  const address = withQuery('https://accounts.google.com/o/oauth2/v2/auth', {
    response_type: 'id_token',
    scope: 'openid email profile',
    client_id: webClientId,
    redirect_uri: new URL('/signedIn.html', location.href).href,
    prompt: 'select_account',
    state,
    nonce,
  });
  const page = window.open(address, 'googleSignIn', 'popup,width=480,height=640');
  if (!page) throw new SignInFailure('blocked');
  // If it was open already, it may lie behind this window.
  page.focus();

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
