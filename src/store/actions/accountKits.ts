import { type FacebookProfile, services } from '../../runtime/services';
import { failures } from '../failures';
import type { Dispatch } from '../types';
import { showError } from './protocol';
import { forgetRefusal } from './signInSteps';

/** What a Google or guest account says about its user. */
export interface Profile {
  id: string;
  email?: string | null;
  name?: string | null;
}

export interface AppleProfile {
  user: string;
  email?: string | null;
  name?: string | null;
}

export interface TwitterProfile {
  userID: string;
  userName?: string | null;
  email?: string | null;
}

const FIELDS = ['id', 'name', 'email', 'picture.width(512).height(512)'];

export async function askFacebook(dispatch: Dispatch): Promise<FacebookProfile | undefined> {
  forgetRefusal(dispatch);
  dispatch({ type: 'Busy' });
  try {
    await services.FacebookManager.logInWithPermissions(['email', 'public_profile']);
    return await services.FacebookManager.getUserInfo(FIELDS);
  } catch (reason) {
    showError(dispatch, failures.facebook)(reason);
    return undefined;
  }
}
