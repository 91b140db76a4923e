import { date, dayOf } from '../platform/dates';
import { runtime } from '../runtime/values';

const entryOf = (type: string, day: string) => `${type}-${day}`;

/** The variant of a message that is shown today; -1 if none has been chosen yet. */
export const getSmartMsgTypeIndex = (type: string): number =>
  runtime.smartMessagesIndex[entryOf(type, dayOf())] ?? -1;

export function setSmartMsgTypeIndex(type: string, index: number): void {
  runtime.smartMessagesIndex[entryOf(type, dayOf())] = index;
  delete runtime.smartMessagesIndex[entryOf(type, dayOf(date().subtract(1, 'day')))];
}

/** A whole number from 0 up to, not including, n. */
export const getRandomInt = (n: number): number => Math.floor(Math.random() * Math.floor(n));
