/*
 * Checks that the stories for each gender have the right number and that their texts exist and
 * differ.
 */
import { translate } from '../../../i18n';
import { resetStore } from '../../../store/testing';
import { storiesForUser } from './stories';

// Four people with name, target and quote must give 12 different texts. A translation equal to its
// key counts as missing.
test.each([
  ['female', 4],
  ['male', 8],
  [undefined, 8],
])('somebody of gender %s meets %i people, each with words of their own', (gender, count) => {
  resetStore({ appState: { selectedLanguage: 3, user: { info: { gender } } } });
  const stories = storiesForUser();
  const words = stories.flatMap(({ userName, target, userQuote }) => [userName, target, userQuote]);
  expect(new Set(words.map((key) => translate(key))).size).toBe(3 * count);
  expect(words.filter((key) => translate(key) === key)).toEqual([]);
});
