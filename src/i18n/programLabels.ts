import { dynamicKey } from './keys';
import { translate } from './translate';

/** What stands for places and styles of training in a profile, by the last part of the label's key. */
const STYLES = new Map([
  ['home', 'home'],
  ['functional', 'functional'],
  ['functional training', 'functional'],
  ['bodybuilding', 'bodybuilding'],
  ['gym', 'bodybuilding'],
  ['calisthenics', 'calisthenics'],
]);

/** Up to the twelfth week. What has no label gives an empty text. */
export const TranslateWeek = (week: number): string => translate(dynamicKey(`programWeek.${week}`));

export const getStageNumricLabel = (stage: number): string | undefined =>
  translate(dynamicKey(`programStage.${stage}`)) || undefined;

/** September is "sept". */
export const TranslateMonth = (month?: string | null): string =>
  translate(dynamicKey(`month.${(month ?? '').toLowerCase()}`));

export const TranslatePref = (place?: string | null): string =>
  translate(dynamicKey(`trainingStyle.${STYLES.get((place ?? '').toLowerCase())}`));
