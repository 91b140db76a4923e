import { useEffect, useRef } from 'react';
import { State } from '../../store/state';
import { type Outcome, waitForStore } from '../../store/waitForStore';

/** Stands in the place of the account's id while nobody knows how the attempt ends. */
const UNDER_WAY = '1';

let endCurrent = () => {};

/** What earlier attempts have left would be taken for the outcome of this one. */
function forgetOutcomes(): void {
  State.resetStateValue('loginError', '');
  State.resetStateValue('alreadySocialRegistered', false);
  State.resetStateValue('isotperror', false);
  State.resetStateValue('login_', undefined);
  const { info } = State.getAppState().user ?? {};
  if (info) {
    delete info.reg_status;
    // It tells of the account that is signed in, if one is.
    if (!State.IsLoggedIn()) delete info.already_registered;
  }
  State.resetStateValue('socialId', UNDER_WAY);
}

/** Signed in by the attempt under way: somebody who was signed in before it, such as a guest, doesn't count. */
export const isSignedIn = (): boolean =>
  State.IsLoggedIn() && State.IsSocialUser() && State.getAppState().socialId !== UNDER_WAY;

/**
 * Call it right before the creator that signs in or up. `look` finds the outcome in the store, as for
 * `waitForStore`. There is one attempt in the whole app: a new one, wherever it starts, ends the wait of the
 * last one. Returns the end of this one.
 */
export function startAttempt(look: () => Outcome): () => void {
  endCurrent();
  forgetOutcomes();
  endCurrent = waitForStore(look);
  return endCurrent;
}

/** `startAttempt` for a screen that takes its wait along when it goes away. */
export function useAttempt(): (look: () => Outcome) => void {
  const end = useRef(() => {});
  useEffect(() => () => end.current(), []);
  return (look) => {
    end.current = startAttempt(look);
  };
}
