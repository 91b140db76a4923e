import { isStandardArabic } from '../store/state/language';
import { getUserGender } from '../store/state/user';
import * as addresses from './contentAddresses';
import { dynamicKey } from './keys';
import * as variants from './messageVariants';
import * as programLabels from './programLabels';
import { translate } from './translate';

/** Empty for numbers without a text. */
const TranslateDay = (day: number): string => translate(dynamicKey(`days.${day}`));
const Levels = (level: number): string => translate(dynamicKey(`level.${level}`));

/** Goals by their Arabic labels, which older answers contain. */
const GOALS = new Map([
  ['ثبات وزن', 'estamina'],
  ['زيادة وزن', 'gain'],
  ['فقدان وزن سريع', 'loss'],
  ['فقدان وزن معتدل', 'slow_loss'],
  ['فقدان الوزن المعتدل', 'slow_loss'],
]);

/** Translates a weight goal into its label. For an Arabic label, returns the goal. */
function GoalTranslate(goal?: string | null): string {
  const value = (goal ?? '').toLowerCase();
  if (value === 'estamina') return translate('goal.estamina.weight.stability.text');
  if (value === 'gain')
    return translate(getUserGender() === 'male' ? 'goal.gain.muscles.text' : 'goal.body.tuning.text');
  if (value === 'loss') return translate('goal.fast.weight.loss.text');
  return GOALS.get(value) ?? translate('goal.slow.weight.loss.text');
}

export const Dict = {
  ...programLabels,
  ...addresses,
  ...variants,
  TranslateDay,
  Levels,
  /** Four weeks make a level. */
  TranslateLevel: (week: number): string => Levels(Math.ceil(week / 4)),
  TranslateUserProgramLevel: Levels,
  GoalTranslate,
  translateFWTag: (tag: string): string => (tag === 'new' ? translate('new.text') : tag),
  changeMealName: <Name>(name: Name): Name => name,
  /** The dialect of the coach's voice; English users hear the Egyptian one. */
  getLocale: (): 'ar' | 'eg' => (isStandardArabic() ? 'ar' : 'eg'),
};
