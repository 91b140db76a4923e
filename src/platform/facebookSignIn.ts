import {
  AccessToken,
  GraphRequest,
  GraphRequestManager,
  LoginManager,
  Settings,
} from 'react-native-fbsdk-next';

/** Until this is called, Facebook's kit is off. */
export function logIn(permissions: string[]) {
  Settings.initializeSDK();
  logOut();
  return LoginManager.logInWithPermissions(permissions);
}

/** The kit forgets the account and its tokens. */
export const logOut = () => LoginManager.logOut();

export const getAccessToken = async () => (await AccessToken.getCurrentAccessToken())?.accessToken;

export const request = (path: string): Promise<unknown> =>
  new Promise((resolve, reject) => {
    const answer = (error?: object, result?: object) => (error ? reject(error) : resolve(result));
    new GraphRequestManager().addRequest(new GraphRequest(path, undefined, answer)).start();
  });
