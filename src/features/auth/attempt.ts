import { useEffect, useRef } from 'react';
import { State } from '../../store/state';
import { type Outcome, waitForStore } from '../../store/waitForStore';

/** Value of `socialId` until the attempt has ended. */
const UNDER_WAY = '1';

const nothing = () => {};
let endCurrent = nothing;

/** Clears what earlier attempts have left in the store: it would be taken for the outcome of this one. */
function forgetOutcomes(): void {
  State.resetStateValue('loginError', '');
  State.resetStateValue('alreadySocialRegistered', false);
  State.resetStateValue('isotperror', false);
  State.resetStateValue('login_', undefined);
  const { info } = State.getAppState().user ?? {};
  if (info) {
    delete info.reg_status;
    // For a signed-in user, this belongs to the account.
    if (!State.IsLoggedIn()) delete info.already_registered;
  }
  State.resetStateValue('socialId', UNDER_WAY);
}

/**
 * Whether the current attempt has signed the user in. A user who was signed in before, such as a guest, doesn't count.
 */
export const isSignedIn = (): boolean =>
  State.IsLoggedIn() && State.IsSocialUser() && State.getAppState().socialId !== UNDER_WAY;

/**
 * Call this right before the action that signs in or up. `look` finds the outcome in the store, as for `waitForStore`.
 * The app has only one attempt at a time: a new one ends the wait of the last one, whichever screen started it. Returns
 * a function that ends the wait.
 */
export function startAttempt(look: () => Outcome): () => void {
  endCurrent();
  forgetOutcomes();
  const endWait = waitForStore(look);
  const end = () => {
    endWait();
    if (endCurrent === end) endCurrent = nothing;
  };
  endCurrent = end;
  return end;
}

/** Tells later whether the current attempt still counts: its screen is open, and no other attempt has begun. */
export function rememberAttempt(): () => boolean {
  const end = endCurrent;
  return () => endCurrent === end;
}

/** `startAttempt` for a screen: the wait ends when the screen closes. */
export function useAttempt(): (look: () => Outcome) => void {
  const end = useRef(() => {});
  useEffect(() => () => end.current(), []);
  return (look) => {
    end.current = startAttempt(look);
  };
}
