import { fieldOf, type NutritionChoice, type NutritionQuestion, type UserInfo } from '../../../api/records';
import { foodsIn } from '../../../helpers/foods';
import { sameId } from '../../../runtime/sameId';
import { State } from '../../../store/state';
import type { MealProgram } from '../../../widgets/inputs';

/** Only questions about foods take several answers. */
export const takesMany = ({ choices_type }: NutritionQuestion): boolean => choices_type === 'bubbles_exclude';

/** The questions of a kind of meal plan, in the service's order. */
export const questionsOf = (program: MealProgram, hidden: 'hide_in_setting' | 'hide_in_nutr') =>
  State.getNutrQuestions(program === 'fixed' ? 'fixed' : '').filter((question) => !question[hidden]);

/** Returns the answer stored in a field of the profile. */
export type AnswerTo = (field: string) => unknown;

/** New answers come before the saved ones, unless they are empty. */
export const answersIn =
  (pending: UserInfo, saved: UserInfo): AnswerTo =>
  (field) =>
    fieldOf(pending, field) || fieldOf(saved, field);

const isOneOf = (answer: unknown, listed: readonly unknown[]) =>
  listed.some((one) => sameId(one, answer ?? ''));

type Exclusion = Pick<NutritionChoice, 'exclude_prop' | 'exclude_prop_val'>;

/** Whether another answer rules out a question or a choice; undefined while there is no such answer. */
function ruleOut({ exclude_prop, exclude_prop_val }: Exclusion, answerTo: AnswerTo): boolean | undefined {
  const answer = exclude_prop && exclude_prop_val && answerTo(exclude_prop);
  return answer ? isOneOf(answer, exclude_prop_val as unknown[]) : undefined;
}
export const isExcluded = (rule: Exclusion, answerTo: AnswerTo): boolean => ruleOut(rule, answerTo) ?? false;

export const isIncluded = ({ include_prop_dict }: NutritionQuestion, answerTo: AnswerTo): boolean =>
  Object.entries(include_prop_dict ?? {}).every(
    // Without a list any answer will do.
    ([field, listed]) => !listed || isOneOf(answerTo(field), listed),
  );

/** If the answer that an exclusion depends on is known, the exclusion alone decides. */
export const isHidden = (question: NutritionQuestion, answerTo: AnswerTo): boolean =>
  ruleOut(question, answerTo) ?? !isIncluded(question, answerTo);

export const offeredChoices = ({ choices }: NutritionQuestion, answerTo: AnswerTo): NutritionChoice[] =>
  (choices ?? []).filter((choice) => !isExcluded(choice, answerTo));

/** The choices whose values are in `foods`, a text such as "milk_free|cheese". */
export function pickedChoices(foods: string, choices?: readonly NutritionChoice[] | null): NutritionChoice[] {
  const picked = foodsIn(foods);
  return (choices ?? []).filter(({ value }) => picked.includes(String(value)));
}

/** With this many picked foods or more, the service finds few meals that fit. */
export const MANY = 5;

const EGGS = ['ing_boiled_egg', 'ing_scrambled_egg'];

/**
 * In old profiles eggs are one ingredient. Returns their breakfast in today's form, or undefined if nothing has to
 * change.
 */
export function renewedBreakfast({ breakfast_ing = '' }: UserInfo): string | undefined {
  const foods = foodsIn(breakfast_ing ?? '');
  if (!foods.includes('ing_egg')) return undefined;
  return [...new Set(foods.flatMap((food) => (food === 'ing_egg' ? EGGS : food)))].join('|');
}

/** The profile, with its breakfast in today's form. */
export const savedAnswers = (profile: UserInfo): UserInfo => ({
  ...profile,
  breakfast_ing: renewedBreakfast(profile) ?? profile.breakfast_ing,
});
