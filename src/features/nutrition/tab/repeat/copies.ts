import { runtime } from '../../../../runtime/values';
import { updateShadowNutration } from '../../../../store/actions';
import { root } from '../../../../store/root';
import { State } from '../../../../store/state';

type Copies = ReturnType<typeof State.getShadowNutration>;

function store(copies: Copies): void {
  // The home's next meal may be another one now.
  runtime.updateMealTask = true;
  root.dispatch(updateShadowNutration(copies));
}

/** Shows a day's meals on others too, in place of all earlier repeats. */
export function repeatDay(source: number, days: number[]): void {
  store(Array.from({ length: 7 }, (_, slot) => (days.includes(slot + 1) ? source : null)));
}

/** The day follows the plan again. */
export function endRepeat(day: number): void {
  store(State.getShadowNutration().map((copy, slot) => (slot === day - 1 ? null : copy)));
}
