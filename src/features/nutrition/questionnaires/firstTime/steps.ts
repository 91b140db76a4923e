import type { NutritionChoice, NutritionQuestion, UserInfo } from '../../../../api/records';
import { missingIn, toggleFood } from '../../../../helpers/foods';
import { sameId } from '../../../../runtime/sameId';
import type { MealProgram } from '../../../../widgets/inputs';
import {
  answersIn,
  isExcluded,
  isIncluded,
  offeredChoices,
  pickedChoices,
  savedAnswers,
  takesMany,
} from '../rules';

export interface Progress {
  program: MealProgram;
  questions: readonly NutritionQuestion[];
  at: number;
  /** The profile as it was at the start. */
  saved: UserInfo;
  answers: UserInfo;
  /** The answer to the current question: one choice here, or the values of several foods in `foods`. */
  chosen?: NutritionChoice;
  foods: string;
  /** How often an expensive dish was pressed. Picking another one doesn't lower it. */
  exoticTaps: number;
  /** There is nothing more to ask. */
  isComplete: boolean;
}

export const answerIn = ({ answers, saved }: Progress) => answersIn(answers, saved);

/** Fills the known answer into the current question. Pictures of dishes never start with one. */
function openQuestion(progress: Progress): Progress {
  const { questions, at } = progress;
  const question = questions.at(at);
  const answerTo = answerIn(progress);
  const known = question && question.choices_type !== 'images' && answerTo(question.target_prop);
  const opened = { ...progress, chosen: undefined, foods: '' };
  if (!known) return opened;
  if (takesMany(question)) return { ...opened, foods: String(known) };
  return { ...opened, chosen: offeredChoices(question, answerTo).find(({ value }) => sameId(value, known)) };
}

export const begin = (
  program: MealProgram,
  questions: readonly NutritionQuestion[],
  profile: UserInfo,
): Progress =>
  openQuestion({
    program,
    questions,
    at: 0,
    saved: savedAnswers(profile),
    answers: { use_new_nut_system: true },
    foods: '',
    exoticTaps: 0,
    isComplete: false,
  });

/** The picked foods that the question offers. `foods` may contain others, such as eggs of a user who is vegan now. */
export const shownFoods = (progress: Progress): NutritionChoice[] =>
  pickedChoices(progress.foods, offeredChoices(progress.questions[progress.at], answerIn(progress)));

/** The answer that follows from the pressed pictures of dishes. */
const classOf = (exoticTaps: number) => (exoticTaps >= 2 ? 'exotic' : 'economic');

export function choose(progress: Progress, choice: NutritionChoice): Progress {
  const { questions, at, answers } = progress;
  const question = questions[at];
  const answer = (value: unknown) => ({ answers: { ...answers, [question.target_prop]: value } });
  // Questions after this one may have been skipped because of its answer, so a new answer can bring them back.
  const isComplete = progress.isComplete && at === questions.length - 1;
  if (takesMany(question)) {
    const foods = toggleFood(progress.foods, String(choice.value));
    return { ...progress, ...answer(foods), foods, isComplete };
  }
  // The only question of a questionnaire keeps its first answer.
  if (questions.length === 1 && question.target_prop in answers) return progress;
  if (question.choices_type !== 'images')
    return { ...progress, ...answer(choice.value), chosen: choice, isComplete };
  const exoticTaps = progress.exoticTaps + (choice.value === 'exotic' ? 1 : 0);
  return { ...progress, ...answer(classOf(exoticTaps)), chosen: choice, exoticTaps, isComplete };
}

export function canGoOn(progress: Progress): boolean {
  const { program, questions, at, chosen } = progress;
  const question = questions[at];
  // Without choices the user could never go on.
  if (!offeredChoices(question, answerIn(progress)).length) return true;
  if (!takesMany(question)) return Boolean(chosen);
  const missing = missingIn(shownFoods(progress).map(({ value }) => String(value)));
  return program === 'fixed' ? !missing : missing !== 'otherThanCheese';
}

/** Ids of questions that are skipped for users who fast: the number of meals, and what goes with it. */
const NOT_WHEN_FASTING = [1, 6];

/** The answers, including the current one. The user may have left a known answer unchanged. */
function answersWithShown(progress: Progress): UserInfo {
  const { questions, at, chosen, foods, answers } = progress;
  const { target_prop } = questions[at];
  return chosen || foods ? { [target_prop]: answerIn(progress)(target_prop), ...answers } : answers;
}

/** Goes to the next question. Those that the answers rule out are dropped, but only the next one is checked. */
export function goOn(before: Progress): Progress {
  const progress = { ...before, answers: answersWithShown(before) };
  const { questions, at, chosen } = progress;
  const answerTo = answerIn(progress);
  const next = questions[at + 1];
  const isFasting = at === 0 && chosen?.value === 'ramadan';
  const isLeft = (question: NutritionQuestion) =>
    !(isFasting && NOT_WHEN_FASTING.includes(question.q_id)) &&
    !(question === next && isExcluded(next, answerTo));

  const left = questions.filter(isLeft);
  // The current question may have been dropped, too.
  const place = questions.slice(0, at + 1).filter(isLeft).length;
  if (left[place] && !isIncluded(left[place], answerTo)) left.splice(place, 1);
  if (!left[place]) return { ...progress, isComplete: true };
  return openQuestion({ ...progress, questions: left, at: place });
}

/** From 0 to 100. */
export const shareDone = ({ questions, at, isComplete }: Progress): number =>
  isComplete ? 100 : (100 * at) / questions.length;

const SAUDI = 'cuisine_saudi';

export function answersToSave({ answers, saved }: Progress): UserInfo {
  const isSaudi = answers.meals_cuisine_pref === SAUDI || saved.country_code === 'SA';
  return {
    ...answers,
    use_new_nut_system: true,
    answer_nut_system: true,
    meals_cuisine_pref: isSaudi ? SAUDI : '',
  };
}
