import { getAC } from './signIn';

/** Returns a function that tells whether the same user is still signed in. It always says yes if nobody was. */
export function rememberUser(): () => boolean {
  const token = getAC();
  return () => !token || getAC() === token;
}
