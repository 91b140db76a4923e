import { runtime } from '../../../../runtime/values';
import { setRepeats } from '../../../../store/actions';
import { root } from '../../../../store/root';
import { State } from '../../../../store/state';

function store(copies: ReturnType<typeof State.getShadowNutration>, isNextWeek: boolean): void {
  // The home's next meal may be another one now.
  if (!isNextWeek) runtime.updateMealTask = true;
  root.dispatch(setRepeats(copies, isNextWeek));
  // The user is told at once that it's done, and only the phone knows of it.
  void root.flush();
}

/** Shows a day's meals on others of its week too, in place of all earlier repeats. */
export function repeatDay(source: number, days: number[], isNextWeek: boolean): void {
  store(
    Array.from({ length: 7 }, (_, slot) => (days.includes(slot + 1) ? source : null)),
    isNextWeek,
  );
}

/** The day follows the plan again. */
export function endRepeat(day: number, isNextWeek: boolean): void {
  const copies = State.getShadowNutration(isNextWeek);
  store(
    copies.map((copy, slot) => (slot === day - 1 ? null : copy)),
    isNextWeek,
  );
}
