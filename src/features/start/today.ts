/*
 * Turns today's tasks of the default subscription into plain data for the screen. The workout
 * decides whether there is a day at all; the meals are optional and come from the nutrition plan's
 * sections.
 */
import { MEAL_IDS, type MealElement, type NutritionDay, type ScheduleEntry } from '../../api/records';
import { Dict } from '../../i18n';
import { State } from '../../store/state';

export interface TodayMeal {
  /** Its place in the day: both snacks have the same id in the plan. */
  id: number;
  /** Breakfast, lunch ... */
  kind: string;
  /**
   * The dishes joined into one text: "Rice" and "Chicken" become "Rice · Chicken".
   */
  name: string;
  picture?: string;
}

export interface Today {
  title: string;
  picture?: string;
  day: number;
  week: number;
  meals: TodayMeal[];
}

/**
 * The title is either a text or an object with a name; if both are missing, the result is empty.
 */
const titleOf = ({ title }: ScheduleEntry): string => (typeof title === 'string' ? title : title?.name) ?? '';

const addressOf = (path?: string) => (path ? Dict.Image(path) : undefined);

/** What the stored program has for today; nothing without a program. */
export function readToday(): Today | undefined {
  const tasks = State.getTodayTasks([State.getDefaultSub()]);
  // Type 1 is the workout and type 2 the nutrition day; the first of each counts.
  const workout = tasks.find(({ type }) => type === 1)?.entry as ScheduleEntry | undefined;
  const plan = tasks.find(({ type }) => type === 2)?.entry as NutritionDay | undefined;
  // Without a workout there is no day, even if a nutrition plan was found.
  if (!workout) return undefined;
  const { element, day, week } = workout;
  // `place` is the index before anything is dropped, so the ids stay unique but may have gaps: if
  // section 1 has no dishes, the ids run 0, 2, 3.
  const meals = (plan?.sections ?? []).flatMap(({ element: { id, name: kind = '' }, items = [] }, place) => {
    const dishes = items
      .flatMap((group) => group.items ?? [])
      .map((item) => item.element)
      .filter((dish): dish is MealElement => Boolean(dish?.name));
    // Returning an empty list makes `flatMap` drop the section: one without named dishes, or the
    // notes, which are no meal.
    if (!dishes.length || id === MEAL_IDS.notes) return [];
    const name = dishes.map((dish) => dish.name).join(' · ');
    return [{ id: place, kind, name, picture: addressOf(dishes[0].image) }];
  });
  // Any gender other than "female", also a missing one, gets the general picture.
  const image = State.getUserGender() === 'female' ? element?.image_female : element?.image;
  return { title: titleOf(workout), picture: addressOf(image), day, week, meals };
}
