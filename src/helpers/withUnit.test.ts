import { resetStore } from '../store/testing';
import { withUnit } from './withUnit';

test.each([
  [2, ['٧٠ kg', '١٥٠٠ ml', '\u200f٢٢.٤٪', '٥']],
  [3, ['70 kg', '1,500 ml', '22.4%', '5']],
] as const)('language %i writes the figure first, and its unit behind it', (selectedLanguage, shown) => {
  resetStore({ appState: { selectedLanguage } });
  expect([withUnit('70', 'kg'), withUnit(1500, 'ml'), withUnit(22.4, '%'), withUnit(5)]).toEqual(shown);
});
