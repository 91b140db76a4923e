import { getAC } from './signIn';

/** Tells later whether the user who is signed in now still is. What began signed out belongs to anybody. */
export function rememberUser(): () => boolean {
  const token = getAC();
  return () => !token || getAC() === token;
}
