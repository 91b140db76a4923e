import type { ScriptStep, UserInfo } from '../../api/records';
import { counted, fillIn, getIndianNumber, type Noun, percent, translate } from '../../i18n';
import { REQUIRED_TOOLS, TOOLS } from '../../widgets/inputs';
import type { AnswerValue, ChatAnswer, GivenAnswer } from './inputs/types';
import { CHAT_MODELS as ASKS } from './models';

/** The answer to a kind of question. If the script was played again there are two, and the later one counts. */
export const answerTo = (answers: readonly ChatAnswer[], model: number): ChatAnswer | undefined =>
  answers.findLast(({ mode_id }) => mode_id === model);

export const answeredValue = (answers: readonly ChatAnswer[], model: number): AnswerValue | undefined =>
  answerTo(answers, model)?.value;

/** Index of the answer with the week days, if the number of workout days was changed since. */
export function outdatedDays(answers: readonly ChatAnswer[]): number | undefined {
  const days = answerTo(answers, ASKS.WeekDays);
  const count = answeredValue(answers, ASKS.WorkoutDays);
  if (!days || count === undefined || (days.value as number[])?.length === count) return undefined;
  return answers.indexOf(days);
}

export function getToolName(tool: string): string {
  const known = TOOLS.find(({ value }) => value === tool);
  return known ? translate(known.label) : tool;
}

function wordsFor({ model }: ScriptStep, { value, text, suffix = '' }: GivenAnswer): string {
  if (model === ASKS.Tools) return (value as string[]).map(getToolName).join(',');
  if (model === ASKS.WeekDays) {
    const training = (value as number[]).length;
    const days = `${training} ${translate('Chat.Workout.Days.Number')}`;
    return `${days} , ${7 - training} ${translate('Chat.Rest.Days.Number')} `;
  }
  return text || `${value} ${suffix}`;
}

/** The answer as text, in the form that is stored: with Latin digits. */
export const answerText = (step: ScriptStep, given: GivenAnswer): string =>
  wordsFor(step, given).replace(/,\s*$/, '');

/** As on the card where the user picked it: there, "no equipment" is called body weight. */
function shownTool(tool: string): string {
  const card = [...REQUIRED_TOOLS, ...TOOLS].find(({ value }) => value === tool);
  return card ? translate(card.label) : tool;
}

/** The nouns for answers that are numbers. The unit stored with the answer has only one form. */
export const COUNTED: Partial<Record<number, Noun>> = {
  [ASKS.Age]: 'year',
  [ASKS.ContinuesPractice]: 'month',
  [ASKS.PullUp]: 'rep',
  [ASKS.Dips]: 'rep',
  [ASKS.Pushups]: 'rep',
  [ASKS.Squat]: 'rep',
  [ASKS.Stairs]: 'stair',
};

function shownWeek(training: number): string {
  const days = counted(training, 'trainingDay');
  const rest = 7 - training;
  return rest ? fillIn(fillIn(translate('Chat.week'), '###', days), '***', counted(rest, 'restDay')) : days;
}

/** The text for the user's bubble and the summary. A name stays as it was typed. */
export function shownAnswer({ mode_id, value, value_text }: ChatAnswer): string {
  if (mode_id === ASKS.Name) return value_text;
  if (mode_id === ASKS.Tools) return (value as string[]).map(shownTool).join(translate('list.comma'));
  if (mode_id === ASKS.WeekDays && Array.isArray(value)) return shownWeek(value.length);
  if (mode_id === ASKS.Fat && typeof value === 'number') return percent(value);
  const noun = COUNTED[mode_id];
  return noun && typeof value === 'number' ? counted(value, noun) : String(getIndianNumber(value_text));
}

const FIRST_VALUES: Record<number, AnswerValue> = {
  [ASKS.Weight]: 70,
  [ASKS.weight_goal]: 70,
  [ASKS.Height]: 170,
  [ASKS.PullUp]: 0,
  [ASKS.Pushups]: 0,
  [ASKS.Squat]: 0,
  [ASKS.Stairs]: 0,
  [ASKS.Dips]: 0,
  [ASKS.ContinuesPractice]: 0,
  [ASKS.Level]: 25,
  [ASKS.NutritionLevel]: 25,
  [ASKS.WorkoutDays]: 4,
  [ASKS.FoodType]: 'all',
  [ASKS.MealsType]: 'economic',
  [ASKS.MealOptions]: 'options_order_friendly',
  [ASKS.MealsRate]: '3',
};

const LISTS: readonly number[] = [
  ASKS.Tools,
  ASKS.WeekDays,
  ASKS.breakfastIngredients,
  ASKS.launchIngredients,
  ASKS.dinnerIngredients,
];

export function getDefaultValue({ model }: ScriptStep, { gender }: UserInfo): AnswerValue {
  if (model === ASKS.Fat) return gender === 'male' ? 7 : 10;
  if (LISTS.includes(model)) return [];
  return FIRST_VALUES[model] ?? '';
}

/** How far each kind of answer moves the progress bar, in percent. The name and the start don't. */
const SHARES: Record<number, number> = {
  [ASKS.Name]: 0,
  [ASKS.StartProgram]: 0,
  [ASKS.Fat]: 15,
  [ASKS.Level]: 15,
  [ASKS.Tools]: 5,
  [ASKS.FoodType]: 5,
  [ASKS.ExcludeItems]: 5,
  [ASKS.MealsType]: 5,
  [ASKS.MealsCount]: 5,
  [ASKS.MealOptions]: 5,
  [ASKS.NutritionLevel]: 5,
  [ASKS.mealProgramType]: 5,
};

const CHOICES: readonly number[] = [
  ASKS.Choice,
  ASKS.Special,
  ASKS.LastPractice,
  ASKS.MuscleUp,
  ASKS.TrainingTarget,
  ASKS.PorogressSpeed,
  ASKS.NutOptions,
  ASKS.TrainingMode,
];

/** Answered with one of the texts that the script offers. */
export const isChoice = ({ model }: ScriptStep): boolean => CHOICES.includes(model);

export function progressShare(step: ScriptStep, { place, goal }: UserInfo): number {
  const { model } = step;
  if (isChoice(step)) return goal?.includes('Losing Fat') ? 5 : 10;
  if (model === ASKS.WorkoutDays) return place === 'gym' ? 10 : 5;
  return SHARES[model] ?? 10;
}
