import type { NutritionChoice, NutritionQuestion, UserInfo } from '../../../../api/records';
import { foodsIn, missingIn, toggleFood } from '../../../../helpers/foods';
import type { MealProgram } from '../../../../widgets/inputs';
import { answersIn, isExcluded, isIncluded, offeredChoices, takesMany } from '../rules';

/** Where somebody stands in the questionnaire. */
export interface Progress {
  program: MealProgram;
  questions: readonly NutritionQuestion[];
  at: number;
  /** The profile as it was at the start. */
  saved: UserInfo;
  answers: UserInfo;
  /** The answer to the question in sight: one choice, or the values of several foods. */
  chosen?: NutritionChoice;
  foods: string;
  /** Taps on dearer dishes; they are never taken back. */
  exoticTaps: number;
  /** There is nothing more to ask. */
  isComplete: boolean;
}

export const begin = (
  program: MealProgram,
  questions: readonly NutritionQuestion[],
  saved: UserInfo,
): Progress => ({
  program,
  questions,
  at: 0,
  saved,
  answers: { use_new_nut_system: true },
  foods: '',
  exoticTaps: 0,
  isComplete: false,
});

export const answerIn = ({ answers, saved }: Progress) => answersIn(answers, saved);

/** The answer that the pictures of dishes add up to. */
const classOf = (exoticTaps: number) => (exoticTaps >= 2 ? 'exotic' : 'economic');

export function choose(progress: Progress, choice: NutritionChoice): Progress {
  const { questions, at, answers } = progress;
  const question = questions[at];
  const answer = (value: unknown) => ({ answers: { ...answers, [question.target_prop]: value } });
  // The last question may be one that others depend on.
  const isComplete = progress.isComplete && at === questions.length - 1;
  if (takesMany(question)) {
    const foods = toggleFood(progress.foods, String(choice.value));
    return { ...progress, ...answer(foods), foods, isComplete };
  }
  // The only question of a questionnaire keeps its first answer.
  if (progress.chosen && questions.length === 1) return progress;
  if (question.choices_type !== 'images')
    return { ...progress, ...answer(choice.value), chosen: choice, isComplete };
  const exoticTaps = progress.exoticTaps + (choice.value === 'exotic' ? 1 : 0);
  return { ...progress, ...answer(classOf(exoticTaps)), chosen: choice, exoticTaps, isComplete };
}

export function canGoOn(progress: Progress): boolean {
  const { program, questions, at, chosen, foods } = progress;
  const question = questions[at];
  // Where there is nothing to choose, nobody could ever go on.
  if (!offeredChoices(question, answerIn(progress)).length) return true;
  if (!takesMany(question)) return Boolean(chosen);
  const missing = missingIn(foodsIn(foods));
  return program === 'fixed' ? !missing : missing !== 'otherThanCheese';
}

/** Who fasts isn't asked for the number of meals, nor for what goes with it. */
const NOT_WHEN_FASTING = [1, 6];

/** Goes to the next question, without those that the answers rule out. Only the next one is looked at. */
export function goOn(progress: Progress): Progress {
  const { questions, at, chosen } = progress;
  const answerTo = answerIn(progress);
  const next = questions[at + 1];
  const isFasting = at === 0 && chosen?.value === 'ramadan';
  const isLeft = (question: NutritionQuestion) =>
    !(isFasting && NOT_WHEN_FASTING.includes(question.q_id)) &&
    !(question === next && isExcluded(next, answerTo));

  const left = questions.filter(isLeft);
  // The question in sight may have gone too.
  const place = questions.slice(0, at + 1).filter(isLeft).length;
  if (left[place] && !isIncluded(left[place], answerTo)) left.splice(place, 1);
  if (!left[place]) return { ...progress, isComplete: true };
  return { ...progress, questions: left, at: place, chosen: undefined, foods: '' };
}

/** From 0 to 100. */
export const shareDone = ({ questions, at, isComplete }: Progress): number =>
  isComplete ? 100 : (100 * at) / questions.length;

const SAUDI = 'cuisine_saudi';

/** What is saved in the end. */
export function answersToSave({ answers, saved }: Progress): UserInfo {
  const isSaudi = answers.meals_cuisine_pref === SAUDI || saved.country_code === 'SA';
  return {
    ...answers,
    use_new_nut_system: true,
    answer_nut_system: true,
    meals_cuisine_pref: isSaudi ? SAUDI : '',
  };
}
