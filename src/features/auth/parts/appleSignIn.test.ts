import { keyValueStore } from '../../../platform/keyValueStore';
import type { AppleCredential } from '../../../services/accountKits';
import { connect, kits } from '../../../services/kits';
import { getDataFromLocalStorage, removeDataFromLocalStorage } from '../../../store/localStorage';
import { isAppleUserAuthorized, requestAppleCredentials } from './appleSignIn';

const ask = (credential?: AppleCredential) => {
  const signIn = async () => credential ?? Promise.reject(new Error('cancelled'));
  connect({ apple: { ...kits.apple, signIn } });
  return requestAppleCredentials();
};
const fullName = { givenName: 'Mona', familyName: 'Hassan' };

beforeEach(() => removeDataFromLocalStorage('APPLE_ID'));

it('remembers what Apple tells only once, for the account that it told it of', async () => {
  await expect(ask()).rejects.toThrow('cancelled');
  expect(await getDataFromLocalStorage('APPLE_ID')).toBeNull();
  const known = { user: 'A', email: 'mona@example.com', name: 'Mona Hassan' };
  const first = { user: 'A', email: 'mona@example.com', fullName, identityToken: 'PROOF-1' };
  expect(await ask(first)).toEqual({ ...known, subjectToken: 'PROOF-1' });
  expect(JSON.stringify(await getDataFromLocalStorage('APPLE_ID'))).not.toContain('PROOF');
  expect(await ask({ user: 'A', identityToken: 'PROOF-2' })).toEqual({ ...known, subjectToken: 'PROOF-2' });
  expect(await ask({ user: 'B', fullName: { givenName: 'Omar' } })).toEqual({
    user: 'B',
    email: '',
    name: 'Omar',
  });
  expect(await ask({ user: 'A' })).toEqual(known);
});

it('a first account without an address stays the stored one; a family name alone is no name', async () => {
  expect(await ask({ user: 'A', fullName: { familyName: 'Hassan' } })).toEqual({
    user: 'A',
    email: '',
    name: '',
  });
  await ask({ user: 'B', email: 'b@example.com' });
  expect(await ask({ user: 'B' })).toMatchObject({ email: '' });
});

it.each(['get', 'set'] as const)('the first account signs in on a phone that fails to %s', async (call) => {
  const fault = jest.spyOn(keyValueStore, call).mockRejectedValueOnce(new Error('No space left'));
  expect(await ask({ user: 'A', email: 'mona@example.com', fullName })).toMatchObject({
    name: 'Mona Hassan',
  });
  expect(fault).toHaveBeenCalledTimes(1);
  fault.mockRestore();
});

it('tells whether Apple still vouches for the account', async () => {
  const answer = jest.fn().mockResolvedValueOnce('authorized').mockResolvedValueOnce('revoked');
  connect({ apple: { ...kits.apple, getCredentialState: answer } });
  expect(await isAppleUserAuthorized({ user: 'A' })).toBe(true);
  expect(await isAppleUserAuthorized({ user: 'A' })).toBe(false);
  expect(await isAppleUserAuthorized({ user: '' })).toBeNull();
});
