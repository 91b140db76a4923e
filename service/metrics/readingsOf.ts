/*
 * Joins an account's kept readings with the local days of its user, which `Readings` needs to
 * group them by day.
 */
import type { Account } from '../accounts/account';
import { localDay } from '../accounts/days';
import { keeper } from '../app';
import { Readings } from './readings';
import { createSampleReadings } from './samples';

const keptReadings = keeper('readings', createSampleReadings);

export const readingsOf = (account: Account) =>
  new Readings(keptReadings(account), (at) => localDay(account.user.info, at));
