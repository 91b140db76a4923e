import { resetStore } from '../store/testing';
import { isSingularAfter } from '.';

test.each([
  [2, [true, false, false, true, true]],
  [3, [true, false, false, false, false]],
] as const)('language %i counts in the singular after the right numbers', (selectedLanguage, expected) => {
  resetStore({ appState: { selectedLanguage } });
  expect([1, 2, 10, 11, 30].map(isSingularAfter)).toEqual(expected);
});
