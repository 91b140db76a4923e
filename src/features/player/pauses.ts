import { setVerticalWorkoutGuide } from '../../store/actions';
import { root } from '../../store/root';
import { State } from '../../store/state';
import type { PlayerState, PlayerStore } from './contract';
import { startsWithTime } from './startState';

/** No time runs: the user has paused, or a section is over and the next one waits. */
export const isStanding = (state: PlayerState): boolean =>
  state.pause || state.displayPauseOverView || state.showWarmupFinishedPopup || state.showMainFinishedPopup;

/** Closes the guide. The workout starts, unless the user first has to get into place. */
export function finishGuide({ params, getState, set }: PlayerStore): void {
  const { plan, showGetReady } = getState();
  set({ showGuideLine: false, pause: showGetReady || (!params.playing && startsWithTime(plan)) });
  root.dispatch(setVerticalWorkoutGuide(true));
}

export const startWhenReady = ({ set }: PlayerStore) => set({ showGetReady: false, pause: false });

/** Called when another screen covers the player. */
export const cover = ({ set }: PlayerStore) => set({ pause: true });

/** Called when the player is visible again. The workout resumes, unless the user first has to get into place. */
export function uncover({ params, getState, set }: PlayerStore): void {
  const { pause, plan, displayPauseOverView } = getState();
  // The user has paused, and resumes when ready.
  if (!plan.length || displayPauseOverView) return;
  if (params.initialStartWorkout_homePlace) set({ pause: true });
  else if (pause && State.isVerticalWorkoutGuideHidden()) set({ pause: startsWithTime(plan) });
}
