import { replanMeals } from '../../../store/actions';
import { loadAtLast } from '../../../store/loadAtLast';
import { root } from '../../../store/root';

/**
 * Has the plan made from the saved answers, as often as the user wants to try. Until it is here the old one shows.
 * `from` names the screen for the analytics.
 */
export const loadNewMeals = (from: string, isWanted: () => boolean): Promise<boolean> =>
  loadAtLast(() => root.dispatch(replanMeals(from)), isWanted, 'failure.noNewMeals');
