import { translate } from '../i18n';
import { encodePairs, type HttpResponse, watchRefusals } from '../platform/http';
import { sameId } from '../runtime/sameId';
import { services } from '../runtime/services';
import { runtime } from '../runtime/values';
import { readDeletion } from '../services/askedDeletion';
import { signOutLocally } from '../services/signOutLocally';
import { isTokenRefused } from '../store/actions/protocol';
import { State } from '../store/state';
import { isTrainingElsewhere } from '../store/workoutElsewhere';
import { navigationRef } from './navigation/navigationRef';

/** The access token that the service no longer accepts. */
let refusedToken = '';
/** False while a workout is running or ending. */
let mayLeave = false;

function leave(): void {
  // Before the sign-out, since the text depends on the user's gender.
  const [title, text] = [translate('signInEnded.title'), translate('signInEnded.text', true)];
  signOutLocally();
  navigationRef.reset({ index: 1, routes: [{ name: 'Intro', params: { logout: true } }, { name: 'Login' }] });
  services.alert(title, text);
}

/**
 * Never in the middle of a workout, also one in another tab: a sign-out starts all tabs of a browser anew. Without a
 * connection the user stays in the app, because nobody could sign in.
 */
async function leaveIfDue(): Promise<void> {
  if (!refusedToken || (await isTrainingElsewhere())) return;
  if (!mayLeave || runtime.endingDay || !State.getNetworkState().isConnected) return;
  // Several requests may have been refused at the same time: the first one has signed the user out.
  if (refusedToken === State.getAC()) leave();
}

/** The metrics service gets the token in the address. */
const isSentWith = (token: string, { headers, url }: HttpResponse['request']): boolean =>
  headers.Authorization === `Bearer ${token}` ||
  url.split(/[?&]/).includes(encodePairs({ access_token: token }));

/** Answers to requests of an earlier user, or of a sign-in that isn't finished, don't count. */
async function onRefusal({ data, request }: HttpResponse): Promise<void> {
  const token = State.getAC();
  if (!token || !isTokenRefused(data) || !isSentWith(token, request)) return;
  // Guests couldn't sign in again.
  if (State.isUserGuest()) return;
  // Then the account may be gone: see `accountDeletion`.
  if (sameId((await readDeletion())?.user, State.getUser().id)) return;
  refusedToken = token;
  await leaveIfDue();
}

/**
 * Leads to the sign-in screen once the service no longer accepts the user's access token, for example after the password
 * was changed on another device.
 */
export function followSignIn(): () => void {
  watchRefusals(onRefusal);
  return () => watchRefusals();
}

/** Not while a workout is running or ending. */
export function allowLeaving(isAllowed: boolean): void {
  mayLeave = isAllowed;
  if (isAllowed) void leaveIfDue();
}
