import { services } from '../runtime/services';
import { resetStore } from '../store/testing';
import {
  dynamicKey,
  fillIn,
  getArabicNumber,
  getIndianNumber,
  loadLanguage,
  type TextKey,
  translate,
} from '.';
import type { LanguageId } from './languages';

const speak = (selectedLanguage: LanguageId, gender?: string) =>
  resetStore({ appState: { selectedLanguage, user: { info: { gender } } } });

describe('translate', () => {
  it('answers in the language chosen at that moment', () => {
    const inAll = (key: TextKey) =>
      ([1, 2, 3] as const).map((id) => {
        speak(id);
        return translate(key);
      });
    expect(inAll('cup.text')).toEqual(['كوب', 'كوب', 'cup']);
    expect(inAll('seconds.text')).toEqual(['ثوانٍ', 'ثواني', 'sec']);
    expect(inAll('trivona.tab.more')).toEqual(['المزيد', 'المزيد', 'More']);
  });

  it.each([
    ['a name', 'Ahmed', 'Ahmed'],
    ['the one entry without a full stop', 'lose', 'lose'],
    ['nothing', '', ''],
    ['a server text with a full stop', 'Well done. Go on', ''],
    ['a number', 5 as unknown as string, 5],
    ['no value', undefined as unknown as string, undefined],
  ])('gives for %s', (_, key, expected) => {
    speak(2);
    expect(translate(dynamicKey(key))).toBe(expected);
  });

  it('takes the form for the gender by its presence, else the plain text', () => {
    const forBoth = (ask: () => string) =>
      ['male', 'female', undefined].map((gender) => {
        speak(2, gender);
        return ask();
      });
    const man = 'محتاج مساعدة؟';
    expect(forBoth(() => translate('ProgramDetails.SupportSection.title', true))).toEqual([
      man,
      'محتاجة مساعدة؟',
      man,
    ]);
    expect(forBoth(() => translate('ProgramDetails.SupportSection.title.male', true))).toEqual([
      man,
      man,
      man,
    ]);
    expect(forBoth(() => translate('cup.text', true))).toEqual(['كوب', 'كوب', 'كوب']);
    expect(forBoth(() => translate('VerticalWorkout.enterInfoOfLastset', true))).toEqual(['', '', '']);
    expect(translate('VerticalWorkout.enterInfoOfLastset')).not.toBe('');
  });

  it('refuses misspelt and half keys when compiled', () => {
    speak(3);
    // @ts-expect-error
    expect(translate('cup.txt')).toBe('');
    // @ts-expect-error Only its forms for men and women have a text.
    expect(services.translate('Swap.Reset.title')).toBe('');
    expect(services.translate('Swap.Reset.title', true)).toContain('###');
  });

  it('puts a value in the place of the first run only, as it is', () => {
    expect(fillIn('### and ###', '###', "Legs $& $' $1")).toBe("Legs $& $' $1 and ###");
  });
});

describe('digits', () => {
  it('are Arabic in both Arabic languages and stay as they are in English', () => {
    for (const id of [1, 2] as const) {
      speak(id);
      expect([12.5, 0, '3 x', '', undefined].map(getIndianNumber)).toEqual([
        '١٢.٥',
        '٠',
        '٣ x',
        '',
        undefined,
      ]);
    }
    speak(3);
    expect([12.5, '3'].map(getIndianNumber)).toEqual([12.5, '3']);
    expect(['١٢٣', 7, '', '۴'].map(getArabicNumber)).toEqual(['123', '7', '', '۴']);
  });
});

describe('in a browser', () => {
  afterEach(() => jest.useRealTimers());

  it('a language travels when it is first needed; until then the one before it serves', async () => {
    jest.useFakeTimers();
    jest.doMock('../platform/network', () => ({ watchConnection: () => () => undefined }));
    let failures = 2;
    jest.doMock('./built/en.json', () => {
      if (failures-- > 0) throw new Error('Network');
      return { 'cup.text': 'cup' };
    });
    const { getLanguageDictionary, loadDictionary } =
      require('./dictionaries.web') as typeof import('./dictionaries.web');
    expect(getLanguageDictionary('Egyptian')).toBeUndefined();
    await loadDictionary('Egyptian');

    expect(getLanguageDictionary('English')?.['cup.text']).toBe('كوب');
    await jest.advanceTimersByTimeAsync(3000);
    expect(getLanguageDictionary('English')?.['cup.text']).toBe('cup');
  });

  it('is there at once on phones', async () => {
    await expect(loadLanguage(3)).resolves.toBeUndefined();
  });
});
