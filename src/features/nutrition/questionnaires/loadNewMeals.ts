import { replanMeals } from '../../../store/actions';
import { loadAtLast } from '../../../store/loadAtLast';
import { root } from '../../../store/root';

/**
 * Loads a new plan, made from the saved answers. After each failure the user is asked whether to try again. Until the
 * new plan is there, the old one is shown. `from` names the screen for analytics.
 */
export const loadNewMeals = (from: string, isWanted: () => boolean): Promise<boolean> =>
  loadAtLast(() => root.dispatch(replanMeals(from)), isWanted, 'failure.noNewMeals');
