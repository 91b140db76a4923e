import type { SampleName } from '../types';
import { type Account, createAccount, type NewAccount } from './account';
import { createSamples, FIRST_NEW_ID } from './samples';

/** Everybody who can sign in. */
export class Accounts {
  private all: Account[] = [];
  private samples = createSamples();
  private nextId = FIRST_NEW_ID;

  constructor() {
    this.reset();
  }

  reset(): void {
    this.samples = createSamples();
    this.all = Object.values(this.samples);
    this.nextId = FIRST_NEW_ID;
  }

  sample = (name: SampleName): Account => this.samples[name];

  byToken = (token?: string): Account | undefined =>
    token ? this.all.find((account) => account.token === token) : undefined;

  byId = (id: number): Account | undefined => this.all.find(({ user }) => user.id === id);

  byIdentity = (identity: string): Account | undefined =>
    this.all.find(({ identities }) => identities.includes(identity));

  /** By the address that the user types. */
  byAddress = (address = ''): Account | undefined => this.byIdentity(mailIdentity(address));

  add(account: Omit<NewAccount, 'id'>): Account {
    const added = createAccount({ ...account, id: this.nextId++ });
    this.all.push(added);
    return added;
  }

  remove(account: Account): void {
    this.all = this.all.filter((other) => other !== account);
  }
}

export const mailIdentity = (address: string) => `mail:${address.trim().toLowerCase()}`;
export const mobileIdentity = (number: unknown) => `mobile:${String(number ?? '').replace(/\D/g, '')}`;
