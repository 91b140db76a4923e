/*
 * Checks that a section with a known id is named by the app's texts in the reader's language, and
 * that another id keeps its own name.
 */
import { SECTION_IDS } from '../../api/records';
import { resetStore } from '../../store/testing';
import { sectionName } from './sectionName';

it.each([
  ['ar', 1, 'إحماء'],
  ['eg', 2, 'إحماء'],
  ['en', 3, 'Warm-up'],
] as const)('names the warm-up in the language of its reader (%s)', (appLang, selectedLanguage, name) => {
  resetStore({ appState: { appLang, selectedLanguage } });
  // The element's own word differs from each expected name, so falling back to it would fail.
  expect(sectionName({ element: { id: SECTION_IDS.warmUp, name: 'تسخين' } })).toBe(name);
  expect(sectionName({ element: { id: 999, name: 'تمدد' } })).toBe('تمدد');
});
