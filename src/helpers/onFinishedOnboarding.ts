import { openWelcomeMessage } from '../store/actions';
import { root } from '../store/root';
import { State } from '../store/state';

/** Meals are no step of their own for whoever has chosen everything. */
const MEALS = 4;
const ENOUGH = 4;

/** Welcomes a member who has taken the first steps. */
export function onFinishedOnboarding(): void {
  const { boarding_list, seenOnboarding, focus } = State.getUserInfo();
  if (!Array.isArray(boarding_list) || seenOnboarding) return;
  const done = focus === 'all' ? boarding_list.filter((id) => id !== MEALS) : boarding_list;
  if (done.length >= ENOUGH) root.dispatch(openWelcomeMessage(true));
}
