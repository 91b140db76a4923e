import { AuthenticationToken, LoginManager, Profile, Settings } from 'react-native-fbsdk-next';

/**
 * Facebook's "limited" sign-in. Without the permission to track, iPhones get no other: tokens of the usual one are
 * invalid then. Until this is called, Facebook's kit is off.
 */
export function logIn(permissions: string[]) {
  Settings.initializeSDK();
  logOut();
  return LoginManager.logInWithPermissions(permissions, 'limited');
}

/** The kit forgets the account and its tokens. */
export const logOut = () => LoginManager.logOut();

/** Not an access token: a signed one, which names the user and this app. */
export const getAccessToken = async () =>
  (await AuthenticationToken.getAuthenticationTokenIOS())?.authenticationToken;

/** The user's profile as "/me" would return it. After a limited sign-in, Facebook answers no requests. */
export async function request(_path: string): Promise<unknown> {
  const profile = await Profile.getCurrentProfile();
  if (!profile?.userID) throw new Error('Facebook gives no profile');
  const { userID: id, name, email, imageURL: url } = profile;
  return { id, name, email, picture: { data: { url } } };
}
