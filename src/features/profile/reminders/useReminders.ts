import { useState } from 'react';
import type { MealReminder } from '../../../api/records';
import { date as dateOf } from '../../../platform/dates';
import { services } from '../../../runtime/services';
import { saveReminders } from '../../../store/actions';
import { State } from '../../../store/state';
import { useWheelValue } from '../../../ui';
import { useSaving } from '../useSaving';
import { askToRemind } from './askToRemind';
import { mealRemindersOfToday, replaceMeal, timeOfMeal } from './mealReminders';

/** What the wheels in the popup are for, and what they may show. */
interface Picking {
  /** Undefined for the time of the next workout. */
  meal?: MealReminder;
  min: Date;
  max: Date;
}

/** The reminders while the user changes them. They only take effect when all are saved together. */
export function useReminders() {
  const [meals, setMeals] = useState(mealRemindersOfToday);
  const [isPlanKnown] = useState(() => Boolean(State.getTasks()));
  const [workoutDate, setWorkoutDate] = useState(State.getWorkoutReminder);
  const [picking, setPicking] = useState<Picking>();
  const wheels = useWheelValue<Date | undefined>(undefined);
  const { save, screen } = useSaving();

  const change = (meal: MealReminder) => setMeals((list) => replaceMeal(list, meal));

  const open = (start: () => Date, next: () => Picking) =>
    void askToRemind(() => {
      wheels.change(start());
      setPicking(next());
    });

  const pickMealTime = (pressed: MealReminder) => {
    const meal = { ...pressed, enabled: true };
    open(
      () => timeOfMeal(meal),
      () => ({ meal, min: dateOf().startOf('day').toDate(), max: dateOf().endOf('day').toDate() }),
    );
  };

  function saveAll(): void {
    // A reminder that is over is kept as it is, because the next proposal uses its time of day.
    const past = State.getNotificationSystem()?.next_workout;
    const next_workout = {
      ...State.workoutReminderAt(workoutDate ?? new Date()),
      ...(!workoutDate && { schedule: null, ...past }),
    };
    // A plan that hasn't loaded shows no meals: their reminders stay as they are.
    void save(saveReminders({ next_workout, ...(isPlanKnown && { meals }) }));
    const chosen = workoutDate && dateOf(workoutDate);
    services.FacebookManager.event('workoutreminder', {
      from: 'notifications',
      date: chosen?.format('dddd DD MMMM') ?? '',
      time: chosen?.format('hh:mm A') ?? '',
    });
  }

  return {
    meals,
    workoutDate,
    picking,
    date: wheels.value,
    onDateChange: wheels.change,
    screen,
    pickMealTime,

    pickWorkoutTime: () =>
      open(
        () => workoutDate ?? State.offerReminder(new Date()),
        () => ({ min: new Date(), max: State.latestReminder() }),
      ),

    switchMeal(meal: MealReminder): void {
      change({ ...meal, enabled: !meal.enabled });
      if (!meal.enabled && !meal.schedule) pickMealTime(meal);
    },

    keepTime(): void {
      const meal = picking?.meal;
      const date = wheels.settled();
      if (meal) change({ ...meal, schedule: dateOf(date).format('HH:mm:ss') });
      else setWorkoutDate(date);
      setPicking(undefined);
    },

    closePopup(): void {
      const meal = picking?.meal;
      // A reminder without a time can't be on.
      if (meal && !meal.schedule) change({ ...meal, enabled: false });
      setPicking(undefined);
    },

    save(): void {
      // Notifications may have been blocked since the reminders were switched on.
      const isAnyOn = workoutDate || meals.some(({ enabled }) => enabled);
      if (isAnyOn) void askToRemind(saveAll);
      else saveAll();
    },
  };
}
