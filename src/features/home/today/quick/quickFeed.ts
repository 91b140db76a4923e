import type { FastWorkoutCard } from '../../../../api/records';
import { getWorkoutsFeedCategories } from '../../../../store/actions';
import { root } from '../../../../store/root';
import { State } from '../../../../store/state';

/** The group of stretching workouts, if the feed has one. */
export const getStretchesCard = (): FastWorkoutCard | undefined =>
  State.getWorkoutsFeedCategories()
    .find(({ type, alias }) => type === 'noequipment' && alias === 'HIIT&Stretches')
    ?.items.find(({ title }) => title === 'Stretches');

/** The feed comes with the program. Where that failed, the wizard would have nothing to offer. */
export function loadMissingFeed(): void {
  const { silentBusy } = root.state.appState;
  if (!State.getWorkoutsFeedCategories().length && !silentBusy)
    void root.dispatch(getWorkoutsFeedCategories(true, false));
}
