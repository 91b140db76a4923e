import { type Call, keptFor, tokenOf } from '../app';
import type { Account } from './account';
import type { Accounts } from './accounts';

/**
 * Copies what a guest has done into the account that the guest has just registered, if the registration asks for it
 * (`import_guest`).
 */
export function importGuest(c: Call, accounts: Accounts, account: Account): void {
  const guest = accounts.byToken(tokenOf(c));
  if (!account.user.info.import_guest || guest?.user.info.reg_method !== 'guest') return;
  account.game = structuredClone(guest.game);
  account.program = { ...structuredClone(guest.program), subId: account.program.subId };
  keptFor.set(account, structuredClone(keptFor.get(guest) ?? {}));
}
