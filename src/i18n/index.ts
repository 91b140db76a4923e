export { counted, type Noun, nounAfter, outOf } from './counting';
export { Dict } from './Dict';
export {
  digitsIn,
  getArabicNumber,
  getIndianNumber,
  percent,
  shownNumber,
  toEnDecimal,
  toEnDigit,
} from './digits';
export { FontFamilies, getFontByDirection } from './fonts';
export { type DynamicKey, dynamicKey, type GenderedKey, type TextKey, type Translate } from './keys';
export { type Language, languages } from './languages';
export { getPointsQuestions } from './pointsQuestions';
export * from './reminderTexts';
export { fillIn, globalActions, loadLanguage, translate } from './translate';
