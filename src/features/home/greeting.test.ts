/*
 * Checks that the name "Guest" is left out of the greeting, even after registering by email, and
 * that longer names are cut to two words.
 */
import { resetStore } from '../../store/testing';
import { nameToGreet } from './greeting';

test.each([
  ['a guest', { name: 'Guest', reg_method: 'guest' }, ''],
  ['the account that a guest has made', { name: 'Guest', reg_method: 'email' }, ''],
  ['whoever has told a name', { name: 'Mona Hassan Ali', reg_method: 'guest' }, 'Mona Hassan'],
])('how %s is greeted', (_, info, name) => {
  resetStore({ appState: { user: { id: 7, info } } });
  expect(nameToGreet()).toBe(name);
});
