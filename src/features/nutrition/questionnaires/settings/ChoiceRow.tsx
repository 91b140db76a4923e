import type { Ref } from 'react';
import type { View } from 'react-native';
import type { NutritionQuestion } from '../../../../api/records';
import { ChoicesList } from '../../../../widgets/inputs';
import { SettingsRow } from '../../../../widgets/settings';
import { offeredChoices } from '../rules';
import { answerIn, pickChoice } from './draft';
import type { NutritionSettings } from './useNutritionSettings';

interface ChoiceRowProps extends Pick<NutritionSettings, 'draft' | 'change'> {
  question: NutritionQuestion;
  opened?: boolean;
  rowRef?: Ref<View>;
}

/** A question that takes one answer. */
export const ChoiceRow = ({ question, draft, change, ...row }: ChoiceRowProps) => (
  <SettingsRow {...row} title={question.summary ?? ''}>
    <ChoicesList
      choices={offeredChoices(question, answerIn(draft))}
      target_prop={question.target_prop}
      ui_type={question.ui_type}
      selectedChoices={Object.entries(draft.picked).map(([target_prop, value]) => ({ target_prop, value }))}
      onChoice={(choice) => change((before) => pickChoice(before, choice))}
    />
  </SettingsRow>
);
