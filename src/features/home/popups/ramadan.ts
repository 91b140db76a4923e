import type { UserInfo } from '../../../api/records';
import type { TextKey } from '../../../i18n';
import { State } from '../../../store/state';

interface RamadanQuestion {
  title: TextKey;
  subTitle: TextKey;
  /** Each answer, with the profile fields that it saves. */
  choices: [text: TextKey, saved: UserInfo][];
}

/** Meals of any cuisine. Saving this also marks the question as answered. */
export const ANY_MEALS: UserInfo = { meals_cuisine_pref: '' };

const QUESTIONS: Record<'saudi' | 'other', RamadanQuestion> = {
  saudi: {
    title: 'RamadanPopup.saudi.title',
    subTitle: 'RamadanPopup.saudi.subTitle',
    choices: [
      ['RamadanPopup.saudi.choices.1', { meals_count_pref: 'ramadan', meals_cuisine_pref: 'cuisine_saudi' }],
      ['RamadanPopup.saudi.choices.2', { meals_count_pref: 'ramadan', ...ANY_MEALS }],
    ],
  },
  other: {
    title: 'RamadanPopup.notsaudi.title',
    subTitle: 'RamadanPopup.notsaudi.subTitle',
    choices: [
      ['RamadanPopup.notsaudi.choices.1', { meals_count_pref: 'ramadan', ...ANY_MEALS }],
      ['RamadanPopup.notsaudi.choices.2', ANY_MEALS],
    ],
  },
};

/** The question about meals in Ramadan; undefined if it was answered, or for users without a membership. */
export function ramadanQuestion(): RamadanQuestion | undefined {
  if (!State.isPremiumUser() || State.getUserInfo().meals_cuisine_pref != null) return undefined;
  return QUESTIONS[State.getUserCountryCode() === 'SA' ? 'saudi' : 'other'];
}
