import { dynamicKey } from './keys';
import { translate } from './translate';

/** The last part of the label's key, by the place or style of training in the profile. */
const STYLES = new Map([
  ['home', 'home'],
  ['functional', 'functional'],
  ['functional training', 'functional'],
  ['bodybuilding', 'bodybuilding'],
  ['gym', 'bodybuilding'],
  ['calisthenics', 'calisthenics'],
]);

/** There are labels up to week 12; later weeks give an empty text. */
export const TranslateWeek = (week: number): string => translate(dynamicKey(`programWeek.${week}`));

export const getStageNumricLabel = (stage: number): string | undefined =>
  translate(dynamicKey(`programStage.${stage}`)) || undefined;

/** `month` is an English short name; that of September is "sept". */
export const TranslateMonth = (month?: string | null): string =>
  translate(dynamicKey(`month.${(month ?? '').toLowerCase()}`));

export const TranslatePref = (place?: string | null): string =>
  translate(dynamicKey(`trainingStyle.${STYLES.get((place ?? '').toLowerCase())}`));
