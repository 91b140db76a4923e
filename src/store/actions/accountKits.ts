import { type FacebookProfile, services } from '../../runtime/services';
import { failures } from '../failures';
import { getNetworkState } from '../state/access';
import type { Dispatch } from '../types';
import { isUnanswered, NO_CONNECTION, showError } from './protocol';
import { forgetRefusal } from './signInSteps';

interface Proven {
  /** By which the service can check with the company that the user has this account. */
  subjectToken?: string | null;
}

/** What a Google or guest account says about its user. */
export interface Profile extends Proven {
  id: string;
  email?: string | null;
  name?: string | null;
}

export interface AppleProfile extends Proven {
  user: string;
  email?: string | null;
  name?: string | null;
}

export interface TwitterProfile extends Proven {
  userID: string;
  userName?: string | null;
  email?: string | null;
}

const FIELDS = ['id', 'name', 'email', 'picture.width(512).height(512)'];

/** The text for a company that has signed nobody in: `refusal`, unless the phone is offline. */
export const whyNoAccount = (reason: unknown, refusal: string): string =>
  isUnanswered(reason) || !getNetworkState().isConnected ? NO_CONNECTION : refusal;

export async function askFacebook(dispatch: Dispatch): Promise<(FacebookProfile & Proven) | undefined> {
  forgetRefusal(dispatch);
  dispatch({ type: 'Busy' });
  const { FacebookManager } = services;
  try {
    await FacebookManager.logInWithPermissions(['email', 'public_profile']);
    const subjectToken = await FacebookManager.getCurrentAccessToken();
    return { ...(await FacebookManager.getUserInfo(FIELDS)), subjectToken };
  } catch (reason) {
    showError(dispatch, whyNoAccount(reason, failures.facebook))(reason);
    return undefined;
  } finally {
    FacebookManager.logOut().catch(() => undefined);
  }
}
