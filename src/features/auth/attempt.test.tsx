/*
 * Checks that an attempt to sign in reacts only to its own outcome. Each test fills the store,
 * starts a wait whose `look` gives back a mock once it finds an outcome, then dispatches actions
 * and counts the calls. The current attempt is shared by the whole module, so a new one also ends
 * a wait that another screen or test has left open.
 */
import { renderHook } from '@testing-library/react-native';
import { State } from '../../store/state';
import { resetStore } from '../../store/testing';
import type { AppState } from '../../store/types';
import { isSignedIn, startAttempt, useAttempt } from './attempt';

const signIn = (id: number) => ({ type: 'LoginSucc', data: { ac: 'T', user: { id } } }) as const;

/**
 * Traces of earlier attempts, plus a name that has to survive the clearing.
 */
const leftovers = {
  loginError: 'NOT_ACTIVATED',
  alreadySocialRegistered: true,
  isotperror: true,
  login_: true,
  user: { info: { reg_status: 1, already_registered: true, name: 'منى' } },
} satisfies AppState;

/**
 * `!State.IsSocialUser()` is one of the conditions, so the marker that `startAttempt` puts into
 * `socialId` has to pass for a social user.
 */
const outcome = () =>
  State.IsUserNotActivated() ||
  State.IsSocialUserAlreadyRegistered() ||
  State.IsOPTError() ||
  State.getLoginStatus() ||
  State.getUserInfo().reg_status === 1 ||
  !State.IsSocialUser() ||
  isSignedIn();

it('what earlier attempts have left is no outcome of this one', () => {
  const store = resetStore({ appState: leftovers });
  const act = jest.fn();
  startAttempt(() => outcome() && act);
  // Has nothing to do with signing in, but changes the store, so the wait gets a chance to mistake
  // leftovers for an outcome.
  store.dispatch({ type: 'Busy' });
  expect(act).not.toHaveBeenCalled();
  expect(State.getUserName()).toBe('منى');
  store.dispatch(signIn(3));
  expect(act).toHaveBeenCalledTimes(1);
});

it('a guest who is signed in already has to sign in anew, and keeps what is known of the account', () => {
  const user = { id: 7, info: { already_registered: true } };
  const store = resetStore({ appState: { ac: 'GUEST', socialId: 7, user } });
  const act = jest.fn();
  startAttempt(() => isSignedIn() && act);
  store.dispatch({ type: 'Busy' });
  store.dispatch({ type: 'SocialUser', data: { socialId: '' } });
  expect(act).not.toHaveBeenCalled();
  expect(State.IsSocialUserAlreadyRegistered()).toBe(true);
  store.dispatch(signIn(8));
  expect(act).toHaveBeenCalledTimes(1);
});

it('a new attempt ends the last one, wherever it started; a screen that goes ends only its own', () => {
  const store = resetStore();
  const first = jest.fn();
  const second = jest.fn();
  const screen = renderHook(() => useAttempt());
  screen.result.current(() => isSignedIn() && first);
  startAttempt(() => isSignedIn() && second);
  // The second attempt has replaced this screen's wait by now, so unmounting must leave the second
  // one running.
  screen.unmount();
  store.dispatch(signIn(3));
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledTimes(1);

  const other = renderHook(() => useAttempt());
  other.result.current(() => isSignedIn() && first);
  other.unmount();
  store.dispatch(signIn(4));
  expect(first).not.toHaveBeenCalled();
});
