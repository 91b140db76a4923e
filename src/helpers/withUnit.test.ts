/*
 * Checks numbers with their units as they are displayed: fixed units such as "kg", the percent
 * sign, and nouns whose form depends on the number.
 */
import { resetStore } from '../store/testing';
import { unitAfter, withUnit } from './withUnit';

// The last figure has no unit and must not end in a space.
test.each([
  [2, ['٧٠ kg', '١٥٠٠ ml', '\u200f٢٢.٤٪', '٥']],
  [3, ['70 kg', '1,500 ml', '22.4%', '5']],
] as const)('language %i writes the figure first, and its unit behind it', (selectedLanguage, shown) => {
  resetStore({ appState: { selectedLanguage } });
  expect([withUnit('70', 'kg'), withUnit(1500, 'ml'), withUnit(22.4, '%'), withUnit(5)]).toEqual(shown);
});

// The two Arabic variants differ in the forms for 2 and 11. 1505 takes the plural like 5, whereas
// 100 and 2.5 take the singular.
test.each([
  [1, '٠ تمرين، تمرين واحد، تمرينان، ٣ تمارين، ١١ تمرينًا، ١٠٠ تمرين، ١٥٠٥ تمارين، ٢.٥ تمرين', 'تمارين'],
  [2, '٠ تمرين، تمرين واحد، تمرينين، ٣ تمارين، ١١ تمرين، ١٠٠ تمرين، ١٥٠٥ تمارين، ٢.٥ تمرين', 'تمارين'],
  [
    3,
    '0 exercises، 1 exercise، 2 exercises، 3 exercises، 11 exercises، 100 exercises، 1,505 exercises، 2.5 exercises',
    'exercises',
  ],
])(
  'language %i gives each number the form of the noun that belongs to it',
  (selectedLanguage, all, apart) => {
    resetStore({ appState: { selectedLanguage: selectedLanguage as 1 } });
    const unit = { noun: 'exercise' } as const;
    // Texts and numbers are mixed because `withUnit` accepts both.
    const shown = ['0', 1, 2, 3, 11, 100, '1505', '2.5'].map((value) => withUnit(value, unit));
    expect([shown.join('، '), unitAfter('1505', unit)]).toEqual([all, apart]);
  },
);
