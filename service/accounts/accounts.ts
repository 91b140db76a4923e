import type { SampleName } from '../types';
import { type Account, createAccount, type NewAccount } from './account';
import { createSamples, FIRST_NEW_ID } from './samples';

function createState() {
  const samples = createSamples();
  return { samples, all: Object.values(samples), nextId: FIRST_NEW_ID };
}

/** Everybody who can sign in. */
export class Accounts {
  /** All data of this class: `savedWorld.ts` stores and restores only this field. */
  state = createState();

  reset(): void {
    this.state = createState();
  }

  sample = (name: SampleName): Account => this.state.samples[name];

  byToken = (token?: string): Account | undefined =>
    token ? this.state.all.find((account) => account.token === token) : undefined;

  byId = (id: number): Account | undefined => this.state.all.find(({ user }) => user.id === id);

  byIdentity = (identity: string): Account | undefined =>
    this.state.all.find(({ identities }) => identities.includes(identity));

  /** By e-mail address as the user types it: case and surrounding blanks don't matter. */
  byAddress = (address = ''): Account | undefined => this.byIdentity(mailIdentity(address));

  add(account: Omit<NewAccount, 'id'>): Account {
    const added = createAccount({ ...account, id: this.state.nextId++ });
    this.state.all.push(added);
    return added;
  }

  /** Ends all sign-ins of the account, as a new password does. The next one gets another token. */
  endSignIns(account: Account): void {
    account.token += 'x';
  }

  remove(account: Account): void {
    this.state.all = this.state.all.filter((other) => other !== account);
  }
}

export const mailIdentity = (address: string) => `mail:${address.trim().toLowerCase()}`;
export const mobileIdentity = (number: unknown) => `mobile:${String(number ?? '').replace(/\D/g, '')}`;
