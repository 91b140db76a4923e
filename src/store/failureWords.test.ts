import { loadLanguage } from '../i18n';
import { failures } from './failures';
import { failureWords, reasonWords } from './failureWords';
import { resetStore } from './testing';

it('says in Arabic what stands in the store, and the same in English', async () => {
  resetStore({ appState: { selectedLanguage: 1 } });
  for (const text of Object.values(failures)) expect(failureWords(text)).toBe(text);
  resetStore({ appState: { selectedLanguage: 2 } });
  expect(failureWords(failures.noProgram)).toBe(failures.noProgram);
  expect(failureWords(failures.outOfOrder)).toMatch(/^حصلت/);
  await loadLanguage(3);
  resetStore({ appState: { selectedLanguage: 3 } });
  expect(failureWords(failures.tryAgain)).toBe('Please try again in a little while.');
  expect(failureWords('Wrong code')).toBe('Wrong code');
});

it('speaks to a woman in her own form, also where the title has said already that something is wrong', () => {
  resetStore({ appState: { selectedLanguage: 2, user: { info: { gender: 'female' } } } });
  expect(failureWords(failures.tryAgain)).toBe('حاولي مرة اخرى !');
  expect(reasonWords(failures.general)).toBe('حاولي مرة اخرى !');
  expect(failureWords(failures.noProgram)).toBe(failures.noProgram);
});
