/*
 * Shows one question as a settings row that ends with the chosen answer, and turns a choice into a
 * change of the draft. It keeps no state: the choices and the mark on them are worked out from the
 * draft on each render.
 */
import type { Ref } from 'react';
import type { View } from 'react-native';
import type { NutritionQuestion } from '../../../../api/records';
import { sameId } from '../../../../runtime/sameId';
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
export function ChoiceRow({ question, draft, change, ...row }: ChoiceRowProps) {
  const { target_prop } = question;
  const choices = offeredChoices(question, answerIn(draft));
  // Compared with `sameId`, as answers and choices may differ in type, such as '4' and 4. Without
  // a match the row has no end title.
  const picked = choices.find(({ value }) => sameId(value, draft.picked[target_prop]));
  return (
    <SettingsRow {...row} title={question.summary ?? ''} endTitle={picked?.summary}>
      <ChoicesList
        choices={choices}
        target_prop={target_prop}
        ui_type={question.ui_type}
        selectedChoices={Object.entries(draft.picked).map(([target_prop, value]) => ({ target_prop, value }))}
        onChoice={(choice) => change((before) => pickChoice(before, choice))}
      />
    </SettingsRow>
  );
}
