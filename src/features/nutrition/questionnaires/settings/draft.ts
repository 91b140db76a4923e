import {
  fieldOf,
  type NamedFields,
  type NutritionChoice,
  type NutritionQuestion,
  type UserInfo,
} from '../../../../api/records';
import { areOnlyCheeses, foodsIn, toggleFood } from '../../../../helpers/foods';
import { sameId } from '../../../../runtime/sameId';
import type { ChosenCard, MealProgram } from '../../../../widgets/inputs';
import { goalIndex, goalsData } from '../goals';
import {
  answersIn,
  isHidden,
  offeredChoices,
  pickedChoices,
  questionsOf,
  savedAnswers,
  takesMany,
} from '../rules';

/** Profile fields with the ingredients for each meal of a fixed plan. */
const BREAKFAST = 'breakfast_ing';
const INGREDIENTS = [BREAKFAST, 'launch_ing', 'dinner_ing'];

/** The settings on the page, before they are saved. */
export interface Draft {
  mealProgram: MealProgram;
  goal: number;
  questions: readonly NutritionQuestion[];
  /** The profile as it was when the page opened. */
  saved: UserInfo;
  /** What the user has changed since. "" clears the saved answer. */
  answers: UserInfo;
  /** What the page shows as picked, by profile field: a value, or foods such as "milk_free|cheese". */
  picked: Readonly<Record<string, unknown>>;
  /** Fields that are cleared only because their questions are hidden. */
  cleared: readonly string[];
  /** Ids of the questions about foods that are unfolded. */
  openGrids: readonly number[];
  isChanged: boolean;
  hasOnlyCheeses: boolean;
}

/** What a question shows as picked for its saved answer; undefined if it has none or doesn't offer it. */
function savedPick(question: NutritionQuestion, saved: UserInfo): unknown {
  const { target_prop } = question;
  const choices = question.choices ?? [];
  const answer = fieldOf(saved, target_prop);
  if (answer == null) return undefined;
  if (!takesMany(question)) return choices.find(({ value }) => sameId(value, answer))?.value;
  return pickedChoices(String(answer), choices)
    .map(({ value }) => value)
    .join('|');
}

function savedPicks(questions: readonly NutritionQuestion[], saved: UserInfo): Record<string, unknown> {
  const picks = questions.map((question) => [question.target_prop, savedPick(question, saved)] as const);
  return Object.fromEntries(picks.filter(([, pick]) => pick !== undefined));
}

const questionsIn = ({ mealProgram }: Pick<Draft, 'mealProgram'>) =>
  questionsOf(mealProgram, 'hide_in_setting');

export const answerIn = ({ answers, saved }: Draft) => answersIn(answers, saved);

/**
 * Hides the questions that the answers rule out, and clears their answers, unless a visible question fills the same
 * field. When a question comes back, so does its saved answer.
 */
function checkQuestions(draft: Draft): Draft {
  const answerTo = answerIn(draft);
  const all = questionsIn(draft);
  const questions = all.filter((question) => !isHidden(question, answerTo));
  const isShown = (field: string) => questions.some(({ target_prop }) => target_prop === field);
  const hidden = all.filter(({ target_prop }) => !isShown(target_prop));
  const cleared = hidden.map(({ target_prop }) => target_prop);

  const answers: NamedFields = { ...draft.answers };
  for (const field of draft.cleared) delete answers[field];
  for (const field of cleared) answers[field] = '';
  const picked = { ...draft.picked };
  for (const field of cleared) delete picked[field];
  Object.assign(picked, savedPicks(hidden, draft.saved));
  return { ...draft, questions, answers, picked, cleared };
}

export function openDraft(profile: UserInfo): Draft {
  const saved = savedAnswers(profile);
  // The service may no longer offer the fixed plan.
  const isFixed = saved.meal_program_type === 'fixed' && questionsIn({ mealProgram: 'fixed' }).length > 0;
  const mealProgram: MealProgram = isFixed ? 'fixed' : 'diverse';
  const questions = questionsIn({ mealProgram });
  return checkQuestions({
    mealProgram,
    goal: goalIndex(saved.weight_target),
    questions,
    saved,
    answers: { use_new_nut_system: true },
    picked: savedPicks(questions, saved),
    cleared: [],
    openGrids: [],
    isChanged: false,
    hasOnlyCheeses: false,
  });
}

export const pickGoal = (draft: Draft, goal: number): Draft =>
  goal === draft.goal ? draft : { ...draft, goal, isChanged: true };

/** For the other kind of plan nothing is picked at first, and the question about breakfast is unfolded. */
export function pickProgram(draft: Draft, mealProgram: MealProgram): Draft {
  if (mealProgram === draft.mealProgram) return draft;
  const questions = questionsIn({ mealProgram });
  const breakfast = questions.filter(({ target_prop }) => target_prop === BREAKFAST);
  return {
    ...draft,
    mealProgram,
    questions,
    picked: {},
    openGrids: breakfast.map(({ q_id }) => q_id),
    isChanged: true,
  };
}

/**
 * Picks the answer to a question that takes one. It may clear other answers: their questions about foods are then
 * unfolded.
 */
export function pickChoice(draft: Draft, { target_prop, value, ui, reset_target_prop }: ChosenCard): Draft {
  if (sameId(draft.picked[target_prop], value)) return draft;
  const reset = (reset_target_prop ?? '').split(',').filter(Boolean);
  const cleared = draft.cleared.filter((field) => !reset.includes(field));
  const answers: NamedFields = { ...draft.answers };
  const picked = { ...draft.picked };
  if (!ui) answers[target_prop] = value;
  for (const field of reset) {
    answers[field] = '';
    if (field in picked) picked[field] = '';
  }
  picked[target_prop] = value;
  const asked = draft.questions.filter(
    (question) => takesMany(question) && reset.includes(question.target_prop),
  );
  return checkQuestions({
    ...draft,
    answers,
    picked,
    cleared,
    openGrids: asked.length ? asked.map(({ q_id }) => q_id) : draft.openGrids,
    isChanged: true,
  });
}

/** Adds or removes a food. Only cheeses, or no foods at all, can't be saved. */
export function tapFood(draft: Draft, { target_prop }: NutritionQuestion, choice: NutritionChoice): Draft {
  const foods = toggleFood(String(draft.picked[target_prop] ?? ''), String(choice.value));
  const isOnlyCheese = areOnlyCheeses(foodsIn(foods));
  return {
    ...draft,
    answers: { ...draft.answers, [target_prop]: foods },
    picked: { ...draft.picked, [target_prop]: foods },
    cleared: draft.cleared.filter((field) => field !== target_prop),
    isChanged: !isOnlyCheese,
    hasOnlyCheeses: isOnlyCheese,
  };
}

export const shownPicks = (draft: Draft, question: NutritionQuestion): NutritionChoice[] =>
  pickedChoices(String(draft.picked[question.target_prop] ?? ''), offeredChoices(question, answerIn(draft)));

export const toggleGrid = (draft: Draft, { q_id }: NutritionQuestion): Draft => ({
  ...draft,
  openGrids: draft.openGrids.includes(q_id)
    ? draft.openGrids.filter((one) => one !== q_id)
    : [...draft.openGrids, q_id],
});

/** Fields that don't count towards `ENOUGH_ANSWERS`. */
const OPTIONAL = ['meals_filter_pref', 'meals_options_pref', 'meals_class_pref'];
const ALL_ANSWERS = 6;
const ENOUGH_ANSWERS = 4;

export const countFoods = ({ picked }: Draft, field: string): number =>
  foodsIn(String(picked[field] ?? '')).length;

/** If every question on the page is answered, that is enough, however few there are. */
function isAllAnswered(draft: Draft): boolean {
  const isOpen = (question: NutritionQuestion) => {
    const offered = takesMany(question) ? [] : offeredChoices(question, answerIn(draft));
    return (
      offered.length > 0 && !offered.some(({ value }) => sameId(value, draft.picked[question.target_prop]))
    );
  };
  return !draft.questions.some(isOpen);
}

/** Whether there are too few answers for a plan. */
export function lacksAnswers(draft: Draft): boolean {
  const { mealProgram, questions, picked, answers } = draft;
  if (mealProgram === 'fixed')
    return questions.some(
      ({ target_prop }) => INGREDIENTS.includes(target_prop) && countFoods(draft, target_prop) < 2,
    );
  if (isAllAnswered(draft)) return false;
  const fields = Object.keys(picked);
  const telling = fields.filter(
    (field) => !OPTIONAL.includes(field) && picked[field] !== 'options_order_friendly',
  );
  const isTooLittle = telling.length < ENOUGH_ANSWERS;
  if (!picked.meals_style_pref) return true;
  if (picked.meals_style_pref !== 'all') return isTooLittle;
  if (fields.length >= ALL_ANSWERS) return false;
  return isTooLittle || !('meals_class_pref' in answers && 'meals_options_pref' in answers);
}

export const answersToSave = ({ answers, goal, mealProgram }: Draft): UserInfo => ({
  ...answers,
  weight_target: goalsData()[goal].key,
  meal_program_type: mealProgram,
});
