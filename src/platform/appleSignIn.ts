import {
  getCredentialStateAsync,
  AppleAuthenticationScope as Scope,
  AppleAuthenticationCredentialState as State,
  signInAsync,
} from 'expo-apple-authentication';
import { SignInFailure } from './signInFailure';

const STATES = {
  [State.AUTHORIZED]: 'authorized',
  [State.REVOKED]: 'revoked',
  [State.NOT_FOUND]: 'notFound',
  [State.TRANSFERRED]: 'transferred',
} as const;

export const signIn = () =>
  signInAsync({ requestedScopes: [Scope.EMAIL, Scope.FULL_NAME] }).catch((reason) => {
    throw reason?.code === 'ERR_REQUEST_CANCELED' ? new SignInFailure('cancelled') : reason;
  });

export const getCredentialState = async (user: string) => STATES[await getCredentialStateAsync(user)];
