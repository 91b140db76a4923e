/*
 * Shows a question about foods as a row that unfolds into a grid, with a warning below it that
 * depends on the kind of plan. Whether it is unfolded and what is picked both live in the draft.
 * Folding and tapping are handed to `change` as functions of the draft before, so they don't work
 * on the one captured at render.
 */
import type { NutritionQuestion } from '../../../../api/records';
import { translate } from '../../../../i18n';
import { speakToUser } from '../../../../widgets/questions';
import { SettingsRow } from '../../../../widgets/settings';
import { ExcludeFood } from '../bubbles/ExcludeFood';
import { ExcludeFoodWarning } from '../bubbles/ExcludeFoodWarning';
import { MANY, offeredChoices } from '../rules';
import { answerIn, countFoods, type Draft, shownPicks, tapFood, toggleGrid } from './draft';
import type { NutritionSettings } from './useNutritionSettings';

function IngredientsWarnings({ draft, field }: { draft: Draft; field: string }) {
  // One count decides between the warnings, so they never show together: 1 gives the limit, 2
  // gives the cheese warning if breakfast is cheese alone, and 3 gives neither.
  const count = countFoods(draft, field);
  return (
    <>
      {count < 2 && <ExcludeFoodWarning message={translate('chat.meals.limit.text', true)} />}
      {field === 'breakfast_ing' && draft.hasOnlyCheeses && count === 2 && (
        <ExcludeFoodWarning message={translate('cheese.meal.warning.text')} />
      )}
    </>
  );
}

interface FoodsRowProps extends Pick<NutritionSettings, 'draft' | 'change'> {
  question: NutritionQuestion;
}

/** A question about foods: what a meal of a fixed plan is made from, or what a diverse plan leaves out. */
export function FoodsRow({ question, draft, change }: FoodsRowProps) {
  const { message, target_prop, q_id } = question;
  const isFixed = draft.mealProgram === 'fixed';
  // The end title, the marks in the grid and the check against `MANY` share this list, so they
  // agree.
  const picks = shownPicks(draft, question);
  return (
    <SettingsRow
      title={speakToUser(message)}
      endTitle={picks.map(({ summary = '' }) => summary)}
      isOpen={draft.openGrids.includes(q_id)}
      onToggle={() => change((before) => toggleGrid(before, question))}
    >
      <ExcludeFood
        choices={offeredChoices(question, answerIn(draft))}
        selectedChoices={picks}
        mealType={isFixed ? draft.mealProgram : ''}
        onChoose={(choice) => change((before) => tapFood(before, question, choice))}
      />
      {isFixed ? (
        <IngredientsWarnings draft={draft} field={target_prop} />
      ) : (
        picks.length >= MANY && <ExcludeFoodWarning />
      )}
    </SettingsRow>
  );
}
