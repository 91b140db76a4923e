import type { ScriptStep, TrainerProfile, UserInfo } from '../../api/records';
import { translate } from '../../i18n';
import { answeredValue } from './answers';
import type { ChatAnswer } from './inputs/types';
import { CHAT_MODELS } from './models';

export type Script = readonly ScriptStep[];

/** A script may be newer than the app: a question that it can't ask would hold the user up for good. */
const KNOWN: readonly number[] = Object.values(CHAT_MODELS);

/** Answered elsewhere, or of no use to this user. */
function unasked({ place, goal }: UserInfo): number[] {
  const models: number[] = [CHAT_MODELS.Ramadan];
  if (place === 'gym') models.push(CHAT_MODELS.Tools);
  if (goal?.[0] !== 'Losing Fat') models.push(CHAT_MODELS.TrainingMode);
  return models;
}

const needsName = ({ name, reg_method }: UserInfo): boolean =>
  !name || name === 'Guest' || reg_method === 'apple';

/** The questions for this user, in order. */
export function buildScript(trainer: TrainerProfile, flow: string | undefined, info: UserInfo): Script {
  const { trainer_script, workout_script } = trainer;
  const own = flow === 'workouts' && workout_script?.length ? workout_script : (trainer_script ?? []);
  const left = unasked(info);
  const steps = own.filter(({ model }) => KNOWN.includes(model) && !left.includes(model));
  if (!needsName(info)) return steps;
  const name: ScriptStep = {
    model: CHAT_MODELS.Name,
    message: translate('Chat.questions.name.message'),
    summary: translate('Chat.questions.name.summary'),
  };
  return [name, ...steps];
}

export const placeOf = (script: Script, model: number): number =>
  script.findIndex((step) => step.model === model);

/** Some answers lead past the questions that they make needless. */
function jumpFrom(script: Script, { mode_id, value }: ChatAnswer): number {
  if (mode_id === CHAT_MODELS.mealProgramType && value === 'fixed')
    return placeOf(script, CHAT_MODELS.breakfastIngredients);
  if (mode_id === CHAT_MODELS.MealsRate) return placeOf(script, CHAT_MODELS.StartProgram) - 1;
  return -1;
}

/** Only who eats everything, and cooks cheaply, is asked for meals that are easy to order. */
const isPassedOver = (step: ScriptStep | undefined, answers: readonly ChatAnswer[]): boolean =>
  step?.model === CHAT_MODELS.MealOptions &&
  !(
    answeredValue(answers, CHAT_MODELS.FoodType) === 'all' &&
    answeredValue(answers, CHAT_MODELS.MealsType) === 'economic'
  );

/** The step at `place`, or the first one after it that concerns the user; the script's length at its end. */
export function placeFrom(script: Script, place: number, answers: readonly ChatAnswer[]): number {
  let next = place;
  while (isPassedOver(script[next], answers)) next += 1;
  return next;
}

/** Where the questions go on after an answer. A jump that would lead back, round and round, isn't taken. */
export function placeAfter(script: Script, answer: ChatAnswer, answers: readonly ChatAnswer[]): number {
  const next = answer.pointer + 1;
  return placeFrom(script, Math.max(next, jumpFrom(script, answer)), answers);
}
