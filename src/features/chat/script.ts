import type { ScriptStep, TrainerProfile, User } from '../../api/records';
import { translate } from '../../i18n';
import { answeredValue } from './answers';
import type { ChatAnswer } from './inputs/types';
import { CHAT_MODELS } from './models';

export type Script = readonly ScriptStep[];

/** Answered elsewhere, or of no use to this user. */
function unasked({ info: { place, goal } = {} }: User): number[] {
  const losesFat = (Array.isArray(goal) ? goal[0] : goal) === 'Losing Fat';
  const models: number[] = [CHAT_MODELS.Ramadan];
  if (place === 'gym') models.push(CHAT_MODELS.Tools);
  if (!losesFat) models.push(CHAT_MODELS.TrainingMode);
  return models;
}

const needsName = ({ info: { name, reg_method } = {} }: User): boolean =>
  !name || name === 'Guest' || reg_method === 'apple';

/** The questions for this user, in order. */
export function buildScript(trainer: TrainerProfile, flow: string | undefined, user: User): Script {
  const own = (flow === 'workouts' && trainer.workout_script) || trainer.trainer_script || [];
  const left = unasked(user);
  const steps = own.filter(({ model }) => !left.includes(model));
  if (!needsName(user)) return steps;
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
