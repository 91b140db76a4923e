/*
 * Turns the answers of the questionnaire into profile fields. `resultOf` is the way in: it has
 * `extractBasicInfo` translate the answers, fills the gaps from the present profile and sets the
 * marks for the kind of questionnaire. For each answer, `pointer` leads to the step in the script,
 * and the step's `model` leads to the function that writes the fields. The pointers must therefore
 * belong to the script that is passed along.
 */
import { fieldOf, type TrainerProfile, type UserInfo } from '../../api/records';
import { normalizeUserLevel } from '../../helpers/trainingLevel';
import { TRAINING_TARGETS } from '../../helpers/trainingTargets';
import { convertWeekDaysToBinaryArray, shift_schd } from '../../helpers/weekDays';
import { services } from '../../runtime/services';
import type { AnswerValue, ChatAnswer, Ingredient } from './inputs/types';
import { CHAT_MODELS } from './models';
import type { Script } from './script';

/** The answer is a text from the trainer's script, in Arabic or English. */
function lengthOf(text: string): 'long' | 'medium' | 'short' {
  // Long is tested first, so "medium or long" counts as long. A text with neither word counts as
  // short.
  if (/long/i.test(text) || text.includes('طويلة')) return 'long';
  return /medium/i.test(text) || text.includes('متوسطة') ? 'medium' : 'short';
}

const isIntense = (text: string): boolean => /high/i.test(text) || text.includes('عالية');

const keysOf = (ingredients: Ingredient[]): string => ingredients.map(({ value }) => value).join('|');

/**
 * The `never` lets functions with different parameter types share one table. In return the
 * compiler can't check the value at the call, so a value of the wrong kind shows only at run time.
 */
type Write = (value: never) => UserInfo;

const plain =
  (field: keyof UserInfo): Write =>
  (value: AnswerValue) => ({ [field]: value });

/**
 * Shared by `Level` and `NutritionLevel`, so the later of the two answers decides. A slider value
 * of 99 becomes level 3, and 50 becomes 2.
 */
const level: Write = (value: number) => ({ level: normalizeUserLevel(value, false) });

/** What each kind of answer writes into the profile. */
const FIELDS: Partial<Record<keyof typeof CHAT_MODELS, Write>> = {
  Age: plain('age'),
  Height: plain('height'),
  Weight: plain('weight'),
  weight_goal: plain('weight_goal'),
  Fat: plain('fat'),
  Special: plain('special'),
  LastPractice: plain('last_practice'),
  ContinuesPractice: plain('continues_practice'),
  MuscleUp: plain('muscleup'),
  PullUp: plain('pullup'),
  Dips: plain('dips'),
  Pushups: plain('pushup'),
  Squat: plain('squat'),
  Stairs: plain('stairs'),
  TrainingTarget: (text: string) => {
    const duration = lengthOf(text);
    return { duration, training_target: TRAINING_TARGETS[duration] };
  },
  TrainingMode: (text: string) => ({ modes: [isIntense(text) ? 'high_intensity' : 'low_intensity'] }),
  PorogressSpeed: plain('progress_speed'),
  NutOptions: plain('nut_options'),
  Tools: plain('tools'),
  Level: level,
  // Three days give `weekDays` [1, 2, 3]. A later answer to `WeekDays` replaces that list with
  // seven marks of 0 or 1.
  WorkoutDays: (days: number) => ({ weekDays: Array.from({ length: days }, (_, slot) => slot + 1), days }),
  // `weekDaysNumbers` keeps the days as picked, while the marks in `weekDays` begin with today.
  // The result thus depends on the day on which this runs.
  WeekDays: (days: number[]) => ({
    weekDaysNumbers: days,
    weekDays: shift_schd(convertWeekDaysToBinaryArray(days)),
  }),
  FoodType: plain('meals_style_pref'),
  ExcludeItems: plain('meals_filter_pref'),
  MealsType: plain('meals_class_pref'),
  MealOptions: plain('meals_options_pref'),
  MealsCount: plain('meals_count_pref'),
  MealsRate: plain('meals_change_pref'),
  NutritionLevel: level,
  mealProgramType: plain('meal_program_type'),
  breakfastIngredients: (list: Ingredient[]) => ({ breakfast_ing: keysOf(list) }),
  launchIngredients: (list: Ingredient[]) => ({ launch_ing: keysOf(list) }),
  dinnerIngredients: (list: Ingredient[]) => ({ dinner_ing: keysOf(list) }),
};

/**
 * Keyed by number, since a step of the script carries the number of its model and not the name.
 */
const WRITERS = new Map(
  Object.entries(FIELDS).map(([name, write]) => [CHAT_MODELS[name as keyof typeof CHAT_MODELS], write]),
) as Map<number, Write>;

/** The profile fields of the answers; of two answers to one question the later one counts. */
export function extractBasicInfo(
  script: Script,
  answers: readonly ChatAnswer[],
  birthDate?: string,
): UserInfo {
  const info: UserInfo = {};
  for (const { pointer, value } of answers) {
    try {
      // Throws if `pointer` lies outside the script, and the answer is then logged and skipped
      // like any other spoilt one.
      const { model } = script[pointer];
      // A model without a writer gives undefined, which `Object.assign` ignores. Later answers
      // overwrite the fields of earlier ones.
      Object.assign(info, WRITERS.get(model)?.(value as never));
      // The birth date is written only along with an answered age, never by itself.
      if (model === CHAT_MODELS.Age && birthDate) info.birthDate = birthDate;
    } catch (error) {
      // One spoilt answer must not cost the user the others.
      services.SentryManager.logError(error);
    }
  }
  return info;
}

/** The input for preparing the program. */
export interface ChatResult {
  trainer_id?: number;
  answers: ChatAnswer[];
  script: Script;
  info: UserInfo;
}

interface Questionnaire {
  trainer: TrainerProfile;
  script: Script;
  answers: readonly ChatAnswer[];
  birthDate?: string;
  flow?: string;
}

/** `info` is the whole profile with the answers written over it. It is a copy, because other code changes it. */
export function resultOf(chat: Questionnaire, present: UserInfo): ChatResult {
  const { trainer, script, answers, flow } = chat;
  const answered = extractBasicInfo(script, answers, chat.birthDate);
  // Without an answer for weight or fat, `org_weight` and `org_fat` are undefined here, and the
  // present values fill them in below.
  const info: UserInfo = { ...answered, org_weight: answered.weight, org_fat: answered.fat };
  // Only null and undefined count as unanswered. An empty text, which means "no" for
  // `MealOptions`, is an answer and stays. With a new height of 165, a present 150 is left out.
  const unanswered = Object.entries(present).filter(([field]) => fieldOf(info, field) == null);
  Object.assign(info, Object.fromEntries(unanswered));
  // The focus in the profile decides only if `flow` is missing or empty.
  const isNutrition = flow ? flow === 'nutrition' : present.focus === 'nutrition';
  // Has to come after the merge, which may have brought in an older value of this field.
  info.finishedWorkoutsWizard = !isNutrition;
  if (isNutrition) info.answer_nut_system = true;
  return { trainer_id: trainer.id, answers: [...answers], script, info };
}
