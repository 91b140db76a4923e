import type { Position, ScheduleEntry, Sub } from '../../api/records';
import { copyOf } from '../../runtime/copyOf';

export function daysBefore(position?: Partial<Position> | null): Position[] {
  const week = position?.week ?? 1;
  const day = position?.day ?? 1;
  const days: Position[] = [];
  for (let w = 1; w <= week; w++) {
    const last = w < week ? 7 : day - 1;
    for (let d = 1; d <= last; d++) days.push({ day: d, week: w });
  }
  return days;
}

/** What the program was built from. It is missing in loads that bring only the workouts. */
function inputsOf({ program }: Partial<Sub>): string {
  const { days, duration, goals, tools } = program?.info ?? {};
  return JSON.stringify([days, duration, goals, tools]);
}

/** Keeps the days and exercises that were changed on this device when the program is loaded again. */
export function keepLocalSchedule(stored: Partial<Sub>, fresh: Sub): void {
  const own = stored.workout?.schedule;
  if (!own?.length || stored.id !== fresh.id || stored.program_id !== fresh.program_id) return;
  const schedule = fresh.workout?.schedule;
  if (!schedule) throw new Error('The program came without its schedule');
  // This device only swaps exercises. If settings or rest days differ, the program was rebuilt on another device.
  const isRest = (day?: ScheduleEntry) => Boolean(day?.is_rest);
  if (fresh.program && inputsOf(stored) !== inputsOf(fresh)) return;
  if (own.some((day, place) => schedule[place] && isRest(day) !== isRest(schedule[place]))) return;
  schedule.splice(0, own.length, ...copyOf(own));
}
