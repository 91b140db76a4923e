/** Labels that stay Arabic in every language. */

const ORDINALS = [
  'الأولى',
  'الثانية',
  'الثالثة',
  'الرابعة',
  'الخامسة',
  'السادسة',
  'السابعة',
  'الثامنة',
  'التاسعة',
  'العاشرة',
];

/**
 * The position is the week less 1, so the order matters.
 */
const WEEKS = [
  'الأسبوع الاول',
  'الأسبوع الثاني',
  'الأسبوع الثالث',
  'الأسبوع الرابع',
  'الأسبوع الخامس',
  'الأسبوع السادس',
  'الأسبوع السابع',
  'الأسبوع الثامن',
  'الأسبوع التاسع',
  'الأسبوع العاشر',
  'الأسبوع الاحد عشر',
  'الأسبوع الثاني عشر',
];

/**
 * Keys are in lower case because the lookup lowers its input. September has four letters: "SEPT"
 * is found, "sep" is not.
 */
const MONTHS = new Map([
  ['jan', 'يناير'],
  ['feb', 'فبراير'],
  ['mar', 'مارس'],
  ['apr', 'ابريل'],
  ['may', 'مايو'],
  ['jun', 'يونيه'],
  ['jul', 'يوليو'],
  ['aug', 'اغسطس'],
  ['sept', 'سبتمبر'],
  ['oct', 'اكتوبر'],
  ['nov', 'نوفمبر'],
  ['dec', 'ديسمبر'],
]);

const STRENGTH = 'تمارين قوة ولياقة';
const BODYBUILDING = 'تمارين كمال أجسام';

/**
 * Several names may share a label, as "gym" and "bodybuilding" do.
 */
const TRAININGS = new Map([
  ['home', 'تمارين منزلية'],
  ['functional', STRENGTH],
  ['functional training', STRENGTH],
  ['bodybuilding', BODYBUILDING],
  ['gym', BODYBUILDING],
  ['calisthenics', 'تمارين كاليستانكس'],
]);

/**
 * Weeks 0 and 13 read positions -1 and 12, which hold nothing, and so give an empty string.
 */
export const TranslateWeek = (week: number): string => WEEKS[week - 1] ?? '';

/**
 * Past stage 10, `&&` hands on undefined instead of writing it into the label.
 */
export const getStageNumricLabel = (stage: number): string | undefined =>
  ORDINALS[stage - 1] && `المرحلة ${ORDINALS[stage - 1]}`;

export const TranslateMonth = (month?: string | null): string =>
  MONTHS.get((month ?? '').toLowerCase()) ?? '';

export const TranslatePref = (place?: string | null): string =>
  TRAININGS.get((place ?? '').toLowerCase()) ?? '';
