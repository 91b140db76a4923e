/*
 * Renders the row for the kind of plan, where it applies, and the row for the goal. Both read the
 * draft and answer a choice with a function that makes the next draft from the one before. The
 * draft holds the goal as an index into `goalsData()`, while the saved `weight_target` has to go
 * through `goalIndex` first.
 */
import { translate } from '../../../../i18n';
import { State } from '../../../../store/state';
import { ChoicesList, type MealProgram } from '../../../../widgets/inputs';
import { SettingsRow } from '../../../../widgets/settings';
import { goalIndex, goalsData } from '../goals';
import { pickGoal, pickProgram } from './draft';
import { GoalCards } from './GoalCards';
import type { NutritionSettings } from './useNutritionSettings';

/**
 * Goes to the list both as its target and inside the selected choice, and the two have to match
 * for the choice to be marked.
 */
const PROGRAM = 'meal_program_type';

/**
 * A function, so the texts are translated at each render. A constant would keep the language in
 * use when the module was loaded.
 */
const programs = (): { value: MealProgram; summary: string; desc: string }[] => [
  {
    value: 'fixed',
    summary: translate('fixed.meal.text'),
    desc: translate('nutrition.fixed.meal.description'),
  },
  {
    value: 'diverse',
    summary: translate('diverse.meal.text'),
    desc: translate('nutrition.diverse.meal.description'),
  },
];

/** The goal of the meal plan, and its kind if the service offers both. */
export const PlanRows = ({ draft, change }: Pick<NutritionSettings, 'draft' | 'change'>) => (
  <>
    {State.ApplyingFixedNutFlow() && (
      <SettingsRow
        title={translate('nutririon.system.text')}
        endTitle={translate(`nutrition.${draft.mealProgram}.plan.text`)}
      >
        <ChoicesList
          choices={programs()}
          target_prop={PROGRAM}
          selectedChoices={[{ target_prop: PROGRAM, value: draft.mealProgram }]}
          onChoice={({ value }) => change((before) => pickProgram(before, value))}
        />
      </SettingsRow>
    )}
    <SettingsRow
      title={translate('Profile.popups.nutrProgramChangePopup.goalChangeTitle')}
      endTitle={goalsData()[draft.goal].ar}
    >
      <GoalCards
        saved={goalIndex(draft.saved.weight_target)}
        chosen={draft.goal}
        onChoose={(goal) => change((before) => pickGoal(before, goal))}
      />
    </SettingsRow>
  </>
);
