import { loadLanguage, translate } from '../i18n';
import { FAILURES, failureWords } from './failureWords';
import { resetStore } from './testing';

it('says in Arabic what stands in the store, and the same in English', async () => {
  resetStore({ appState: { selectedLanguage: 2 } });
  for (const [text, key] of Object.entries(FAILURES)) expect(translate(key)).toBe(text);
  await loadLanguage(3);
  resetStore({ appState: { selectedLanguage: 3 } });
  expect(failureWords('حاول مرة اخرى !')).toBe('Please try again!');
  expect(failureWords('Wrong code')).toBe('Wrong code');
});
