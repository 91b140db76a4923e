import * as SecureStore from 'expo-secure-store';
import { protectedStore } from './protectedStore';

/** Text and access by name. As in the real keychain, a change of the text leaves the access as it is. */
const mockKeychain = new Map<string, { text: string; access?: unknown }>();
/** Changes that are still possible before the phone ends the app. */
let changesLeft: number;

function mockChange(step: () => void): void {
  if (changesLeft-- <= 0) throw new Error('The app has ended');
  step();
}

jest.mock('expo-secure-store', () => ({
  AFTER_FIRST_UNLOCK: 'also in backups',
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 'this device',
  getItemAsync: async (name: string) => mockKeychain.get(name)?.text ?? null,
  setItemAsync: async (name: string, text: string, options?: { keychainAccessible?: unknown }) =>
    mockChange(() => {
      mockKeychain.set(name, { text, access: mockKeychain.get(name)?.access ?? options?.keychainAccessible });
    }),
  deleteItemAsync: async (name: string) => mockChange(() => void mockKeychain.delete(name)),
}));

beforeEach(() => {
  mockKeychain.clear();
  mockKeychain.set('session', { text: 'old', access: SecureStore.AFTER_FIRST_UNLOCK });
  changesLeft = Number.POSITIVE_INFINITY;
});

const entries = () => [...mockKeychain.values()];

test.each([0, 1, 2])(
  'an entry of an earlier version stays on this phone, also after %i changes',
  async (changes) => {
    changesLeft = changes;
    expect(await protectedStore.get('session')).toBe('old');
    changesLeft = Number.POSITIVE_INFINITY;
    expect(await protectedStore.get('session')).toBe('old');
    expect(entries()).toEqual([{ text: 'old', access: 'this device' }]);
  },
);

test.each([0, 1, 2])(
  'a newer one never gives way to it, nor a removal that ends after %i changes',
  async (changes) => {
    changesLeft = changes;
    await protectedStore.set('session', 'new').catch(() => undefined);
    expect(await protectedStore.get('session')).toBe(changes ? 'new' : 'old');
    changesLeft = Number.POSITIVE_INFINITY;
    await protectedStore.set('session', 'newer');
    expect(entries()).toEqual([{ text: 'newer', access: 'this device' }]);

    mockKeychain.set('session', { text: 'old', access: 'also in backups' });
    changesLeft = changes;
    await protectedStore.remove('session').catch(() => undefined);
    expect(await protectedStore.get('session')).toBe([`newer`, 'newer', null][changes]);
    changesLeft = Number.POSITIVE_INFINITY;
    await protectedStore.remove('session');
    expect(entries()).toEqual([]);
  },
);
