import { METRIC_IDS } from '../../../../api/metricIds';
import type { NutritionDay } from '../../../../api/records';
import { valueOfToday } from '../../../../services/metrics';
import { State } from '../../../../store/state';
import { recipeOf } from '../../meals/meal';
import { dateOf, isToday } from '../../plan/days';

const NUTRIENTS = ['Protein', 'Fat', 'Carbs'] as const;
export type Macros = Record<(typeof NUTRIENTS)[number], number>;

/** The macronutrients of a day in whole grams; null if one of them is unknown. */
export function macrosOf(entry: NutritionDay): Macros | null {
  const sums: Macros = { Protein: 0, Fat: 0, Carbs: 0 };
  for (const section of entry.sections ?? []) {
    const info = recipeOf(section)?.info;
    const figures = Array.isArray(info) ? info[0] : undefined;
    for (const name of NUTRIENTS) sums[name] += Number(figures?.[name] ?? 0);
  }
  if (NUTRIENTS.some((name) => !sums[name])) return null;
  for (const name of NUTRIENTS) sums[name] = Math.round(sums[name] / 1000);
  return sums;
}

const numberOf = (value: unknown): number => Number(value) || 0;

function eatenOn(day: number, isNextWeek: boolean): number {
  if (isToday(day, isNextWeek)) return valueOfToday(METRIC_IDS.CALORIES_NUT);
  if (isNextWeek || day > State.getToday('Nutration')) return 0;
  const { metricsLastPeriodInDays: series } = State.getMetricsState();
  return numberOf(series?.[`${METRIC_IDS.CALORIES_NUT}-weekly`]?.[dateOf(day).format('MMM D')]);
}

/** Kilocalories. The target is that of the day's own plan, even if it repeats the meals of another day. */
export const caloriesOf = (day: number, isNextWeek: boolean): [eaten: number, target: number] => [
  eatenOn(day, isNextWeek),
  State.getTodayNutrationsNeeds(day, State.getActiveWeek(), isNextWeek, true).energy,
];
