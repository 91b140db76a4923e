/*
 * Checks the praise with and without a name, in three languages.
 */
import type { LanguageId } from '../i18n/languages';
import { resetStore } from '../store/testing';
import { wellDone } from './wellDone';

it.each<[string | undefined, LanguageId, string]>([
  ['Sara Ali', 3, 'Well done, Sara Ali'],
  ['Guest', 3, 'Well done'],
  ['Guest', 2, 'عاش'],
  [undefined, 1, 'أحسنت'],
])('praises %s in language %d', (name, selectedLanguage, praise) => {
  // The store is filled first because `wellDone` reads the name from it when called.
  resetStore({ appState: { selectedLanguage, user: { info: { name } } } });
  expect(wellDone('Workouts.CelebrationModal.title')).toBe(praise);
});
