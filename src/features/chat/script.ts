import type { ScriptStep, TrainerProfile, UserInfo } from '../../api/records';
import { translate } from '../../i18n';
import { toldName } from '../../store/state/user';
import { answeredValue } from './answers';
import type { ChatAnswer } from './inputs/types';
import { CHAT_MODELS } from './models';

export type Script = readonly ScriptStep[];

/**
 * Scripts may be newer than the app. Questions that it doesn't know are left out, since the user couldn't get past
 * them.
 */
const KNOWN: readonly number[] = Object.values(CHAT_MODELS);

/** Questions that are answered elsewhere, or don't concern this user. */
function unasked({ place, goal }: UserInfo): number[] {
  const models: number[] = [CHAT_MODELS.Ramadan];
  if (place === 'gym') models.push(CHAT_MODELS.Tools);
  if (goal?.[0] !== 'Losing Fat') models.push(CHAT_MODELS.TrainingMode);
  return models;
}

const needsName = (info: UserInfo): boolean => !toldName(info) || info.reg_method === 'apple';

/** The questions for this user, in order. */
export function buildScript(trainer: TrainerProfile, flow: string | undefined, info: UserInfo): Script {
  const { trainer_script, workout_script } = trainer;
  const own = flow === 'workouts' && workout_script?.length ? workout_script : (trainer_script ?? []);
  const left = unasked(info);
  const steps = own.filter(({ model }) => KNOWN.includes(model) && !left.includes(model));
  return needsName(info) ? withName(steps) : steps;
}

/** The script with the question for the name, which comes first. */
export function withName(script: Script): Script {
  if (script[0]?.model === CHAT_MODELS.Name) return script;
  const name: ScriptStep = {
    model: CHAT_MODELS.Name,
    message: translate('Chat.questions.name.message'),
    summary: translate('Chat.questions.name.summary'),
  };
  return [name, ...script];
}

export const placeOf = (script: Script, model: number): number =>
  script.findIndex((step) => step.model === model);

/** Some answers make the next questions needless. Returns the index to go on at, negative if none are skipped. */
function jumpFrom(script: Script, { mode_id, value }: ChatAnswer): number {
  if (mode_id === CHAT_MODELS.mealProgramType && value === 'fixed')
    return placeOf(script, CHAT_MODELS.breakfastIngredients);
  if (mode_id === CHAT_MODELS.MealsRate) return placeOf(script, CHAT_MODELS.StartProgram) - 1;
  return -1;
}

/** Only users who eat everything, and chose economic meals, are asked whether meals should be easy to order. */
const isPassedOver = (step: ScriptStep | undefined, answers: readonly ChatAnswer[]): boolean =>
  step?.model === CHAT_MODELS.MealOptions &&
  !(
    answeredValue(answers, CHAT_MODELS.FoodType) === 'all' &&
    answeredValue(answers, CHAT_MODELS.MealsType) === 'economic'
  );

/** Index of the first step from `place` on that concerns the user; the script's length if there is none. */
export function placeFrom(script: Script, place: number, answers: readonly ChatAnswer[]): number {
  let next = place;
  while (isPassedOver(script[next], answers)) next += 1;
  return next;
}

/** Index of the next step after an answer. Never goes back, or the questions could repeat without end. */
export function placeAfter(script: Script, answer: ChatAnswer, answers: readonly ChatAnswer[]): number {
  const next = answer.pointer + 1;
  return placeFrom(script, Math.max(next, jumpFrom(script, answer)), answers);
}
