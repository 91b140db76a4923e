import type { Position, ScheduleEntry, Sub } from '../../api/records';
import { copyOf } from '../../runtime/copyOf';

/** Every program day before the given position, from day 1 of week 1 on. */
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

/** What the service has built the program from. Some loads bring the workouts alone. */
function inputsOf({ program }: Partial<Sub>): string {
  const { days, duration, goals, tools } = program?.info ?? {};
  return JSON.stringify([days, duration, goals, tools]);
}

/** Puts the days and exercises that the user changed on this device over those of a fresh record. */
export function keepLocalSchedule(stored: Partial<Sub>, fresh: Sub): void {
  const own = stored.workout?.schedule;
  if (!own?.length || stored.id !== fresh.id || stored.program_id !== fresh.program_id) return;
  const schedule = fresh.workout?.schedule;
  if (!schedule) throw new Error('The program came without its schedule');
  // Here only exercises are swapped: with other settings or days of rest it was rebuilt on another device.
  const isRest = (day?: ScheduleEntry) => Boolean(day?.is_rest);
  if (fresh.program && inputsOf(stored) !== inputsOf(fresh)) return;
  if (own.some((day, place) => schedule[place] && isRest(day) !== isRest(schedule[place]))) return;
  schedule.splice(0, own.length, ...copyOf(own));
}
