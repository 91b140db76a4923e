import { MEAL_IDS, type MealItem, type MealSection, type NutritionQuestion } from '../../api/records';
import { cartOf, repeatsOf } from '../mealWeeks';
import { getAppState } from './access';
import { getDefaultSub } from './program';
import { getSchdEntry, getWeekNutrition } from './schedule';
import { getToday, getWeek } from './today';
import { getUserInfo } from './user';
import { isPremiumUser } from './userType';

const getTodaySections = (): MealSection[] =>
  getSchdEntry(getDefaultSub(), getToday('Nutration'), getWeek(), 'Nutration')?.sections ?? [];

export const getTodayMeals = (): MealItem[] =>
  getTodaySections().flatMap((section) => (section.items ?? []).flatMap((group) => group.items ?? []));

export const getTodayMealsMainInfo = (
  exceptIds: MealSection['element']['id'][] = [],
): MealSection['element'][] =>
  getTodaySections()
    .map((section) => section.element)
    .filter(({ id }) => !exceptIds.includes(id));

/** Finds the second snack of a day in plans that give it the same id as the first. */
export const findSecondSnack = (meals: MealSection['element'][]): MealSection['element'] | undefined =>
  meals.some(({ id }) => id === MEAL_IDS.secondSnack)
    ? undefined
    : meals.filter(({ id }) => id == MEAL_IDS.snack)[1];

export interface Nutrients {
  /** Grams; `energy` is in kilocalories. */
  fat: number;
  carbs: number;
  fiber: number;
  energy: number;
  protein: number;
}

/**
 * A day's totals. Only the first recipe of each meal counts. Users who aren't members get zeros, unless `force` is set.
 */
export function getTodayNutrationsNeeds(
  day?: number,
  week?: number,
  nextWeek = false,
  force = false,
): Nutrients {
  const isOpen = force === true || isPremiumUser();
  const entry =
    isOpen &&
    getSchdEntry(getDefaultSub(), day || getToday('Nutration'), week || getWeek(), 'Nutration', nextWeek);
  const meals = (entry ? (entry.sections ?? []) : []).map(
    (section) => section.items?.[0]?.items?.[0]?.element?.info?.[0] ?? {},
  );
  // Some amounts come as texts.
  const sum = (name: string, round = (amount: number) => amount) =>
    meals.reduce((total, meal) => total + (round(Number(meal[name])) || 0), 0);
  const grams = (name: string) => Math.round(sum(name) / 1000);
  return {
    fat: grams('Fat'),
    carbs: grams('Carbs'),
    fiber: grams('Fiber'),
    energy: sum('Energy', Math.ceil),
    protein: grams('Protein'),
  };
}

export function getUserTargetCalories(): number {
  const { calories, weight_target = '', calories_target } = getUserInfo();
  return calories?.calories_schema?.[weight_target] ?? calories_target ?? 0;
}

/** The questions of one kind, by default those that have none. */
export function getNutrQuestions(systemType = ''): NutritionQuestion[] {
  const { nutr_questions: questions } = getAppState();
  // They are stored as the service sent them, which may not be a list.
  if (!Array.isArray(questions)) return [];
  return questions.filter(({ system_type }) => (system_type || '') === systemType);
}

export const ApplyingFixedNutFlow = (): boolean =>
  getNutrQuestions('fixed').some((question) => !question.hide_in_nutr);

export function getNutrQuestionsAnsweredState(): boolean {
  const { use_new_nut_system, answer_nut_system } = getUserInfo();
  return Boolean(getAppState().nutrQuestionsAnswered || use_new_nut_system || answer_nut_system);
}

export const getNutrSamples = (): MealItem[] => getAppState().nutr_samples ?? [];

export const isMealProgramNotFixed = (): boolean => getUserInfo().meal_program_type !== 'fixed';

/** Always true: free users may use the nutrition plan. */
export const EnableNutForFreeUser = (): boolean => true;

export const getWeekMeals = () => getWeekNutrition()?.schedule;

export const getShadowNutration = (isNextWeek = false) => repeatsOf(getAppState(), isNextWeek);

export const getSwaps = () => getDefaultSub().user_info?.swaps ?? [];

export const getCart = (isNextWeek = false): unknown[] =>
  cartOf(getAppState())[isNextWeek ? 'cartItemsNextWeek' : 'cartItems'];

/** Whether the service sent the newer form of the shopping list. */
export const isShoppingListV2 = (): boolean => Object.keys(getWeekNutrition()?.cart ?? {}).length > 0;

export const getRequiredWaterCups = (): number => getUserInfo().water_goal || 14;
