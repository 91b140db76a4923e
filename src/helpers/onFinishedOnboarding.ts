import { openWelcomeMessage } from '../store/actions';
import { root } from '../store/root';
import { State } from '../store/state';

/** The id of the step for meals. It doesn't count for users whose focus is "all". */
const MEALS = 4;
const ENOUGH = 4;

/** Shows the welcome message to members who have finished enough onboarding steps. */
export function onFinishedOnboarding(): void {
  const { boarding_list, seenOnboarding, focus } = State.getUserInfo();
  if (!Array.isArray(boarding_list) || seenOnboarding) return;
  const done = focus === 'all' ? boarding_list.filter((id) => id !== MEALS) : boarding_list;
  if (done.length >= ENOUGH) root.dispatch(openWelcomeMessage(true));
}
