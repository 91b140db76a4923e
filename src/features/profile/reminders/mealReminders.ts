import { MEAL_IDS, type MealReminder } from '../../../api/records';
import { date, dayOf } from '../../../platform/dates';
import { State } from '../../../store/state';

/** Where the wheels start for a meal without a time. */
const USUAL_TIMES: Record<string, string> = {
  [MEAL_IDS.breakfast]: '09:00:00',
  [MEAL_IDS.snack]: '12:00:00',
  [MEAL_IDS.lunch]: '14:00:00',
  [MEAL_IDS.secondSnack]: '17:00:00',
  [MEAL_IDS.dinner]: '20:00:00',
};

/** Today, at the meal's own time or else at the usual one. */
export const timeOfMeal = ({ id, schedule }: MealReminder): Date =>
  date(`${dayOf()} ${schedule ?? USUAL_TIMES[String(id)] ?? '12:00:00'}`).toDate();

const isSame = (a: MealReminder, b: MealReminder) => String(a.id) === String(b.id);

/** A reminder for each of today's meals: the stored one, or else one that is off. */
export function mealRemindersOfToday(): MealReminder[] {
  const stored = State.getNotificationSystem()?.meals ?? [];
  const meals = State.getTodayMealsMainInfo([MEAL_IDS.notes]);
  const secondSnack = State.findSecondSnack(meals);
  return meals.map((meal) => {
    const fresh: MealReminder = {
      enabled: false,
      id: meal === secondSnack ? MEAL_IDS.secondSnack : meal.id,
      title: meal.name,
      schedule_type: 'time',
      repeat_interval: 'day',
    };
    const known = stored.find((reminder) => isSame(reminder, fresh));
    // With the id of the plan: the texts of the reminders are looked up by it, and the stored one may be of another
    // type.
    return known ? { ...known, id: fresh.id, title: fresh.title } : fresh;
  });
}

/** The list with one reminder changed. Meals with the same id share it, such as the first and the third snack. */
export const replaceMeal = (list: MealReminder[], changed: MealReminder): MealReminder[] =>
  list.map((meal) => (isSame(meal, changed) ? { ...changed, title: meal.title } : meal));
