import { runtime } from '../../../../runtime/values';
import { setRepeats } from '../../../../store/actions';
import { root } from '../../../../store/root';
import { State } from '../../../../store/state';

function store(copies: ReturnType<typeof State.getShadowNutration>, isNextWeek: boolean): void {
  // The home tab may have to show another meal now.
  if (!isNextWeek) runtime.updateMealTask = true;
  root.dispatch(setRepeats(copies, isNextWeek));
  // Written at once: the user is told that it is done, and only this phone has it.
  void root.flush();
}

/** Repeats a day's meals on other days of its week. All earlier repeats of that week end. */
export function repeatDay(source: number, days: number[], isNextWeek: boolean): void {
  store(
    Array.from({ length: 7 }, (_, slot) => (days.includes(slot + 1) ? source : null)),
    isNextWeek,
  );
}

/** The day shows its own meals again. */
export function endRepeat(day: number, isNextWeek: boolean): void {
  const copies = State.getShadowNutration(isNextWeek);
  store(
    copies.map((copy, slot) => (slot === day - 1 ? null : copy)),
    isNextWeek,
  );
}
