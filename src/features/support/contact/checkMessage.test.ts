/*
 * Checks `checkMessage` one field at a time and then all together, against the Arabic texts that
 * the user reads.
 */
import { resetStore } from '../../../store/testing';
import { checkMessage, type Message } from './checkMessage';

/**
 * Valid in every field, so that a case which replaces one field can only bring that field's error.
 * The mobile "0100" has just the 4 characters required.
 */
const GOOD: Message = { name: 'Mona', email: 'mona@example.com', mobile: '0100', message: 'Help' };
const NAME = 'الاسم لازم يكون من ٣ لـ ٢٥٥ حرف';
const EMAIL = 'الايميل مش مظبوط';
const MOBILE = 'رقم الموبايل لازم يكون من ٤ لـ ٢٠ رقم';

beforeAll(() => void resetStore());

// The limits are tested on both sides, such as 255 and 256 for the name. An empty third value
// means no error. The pattern knows only lower case, so "MonA@" fails at the "A" before the "@",
// while "Mona@" passes. The mobile is measured by length alone: "call me at the gym.." has exactly
// 20 characters and passes.
it.each<[keyof Message, string, string]>([
  ['name', 'Mo', NAME],
  ['name', 'm'.repeat(255), ''],
  ['name', 'm'.repeat(256), NAME],
  ['email', 'mona@Example.com', EMAIL],
  ['email', 'Mona@example.com', ''],
  ['email', 'MonA@example.com', EMAIL],
  ['email', 'mona@example', EMAIL],
  ['email', 'mona.@example.com', EMAIL],
  ['email', 'mona@-example.com', EMAIL],
  ['email', 'my mail: mona+app@mail.example.com', ''],
  ['mobile', '010', MOBILE],
  ['mobile', 'call me at the gym..', ''],
  ['mobile', '0'.repeat(21), MOBILE],
  ['message', '', 'الرسالة لسه فاضية'],
  ['message', 'Hey', 'الرسالة قصيرة جدًا'],
  ['message', 'm'.repeat(1024), ''],
  ['message', 'm'.repeat(1025), 'رسالتك فيها ١٠٢٥ حرف، والرسالة أقصاها ١٠٢٤'],
])('%s, case %#', (field, text, error) => {
  expect(checkMessage({ ...GOOD, [field]: text })).toEqual(error ? [error] : []);
});

// An empty form gives exactly one error for each field, so the empty message isn't also reported
// as too short.
it('names all faults in the order of the fields', () => {
  const errors = checkMessage({ name: '', email: '', mobile: '', message: '' });
  expect(errors).toEqual([NAME, EMAIL, MOBILE, 'الرسالة لسه فاضية']);
});
