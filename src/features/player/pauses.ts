import { setVerticalWorkoutGuide } from '../../store/actions';
import { root } from '../../store/root';
import { State } from '../../store/state';
import type { PlayerState, PlayerStore } from './contract';
import { startsWithTime } from './startState';

/** No time runs: the user pauses, or one part of the workout is over and the next one waits. */
export const isStanding = (state: PlayerState): boolean =>
  state.pause || state.displayPauseOverView || state.showWarmupFinishedPopup || state.showMainFinishedPopup;

/** The user has seen how the player works: it begins, unless he first has to get ready. */
export function finishGuide({ params, getState, set }: PlayerStore): void {
  const { plan, showGetReady } = getState();
  set({ showGuideLine: false, pause: showGetReady || (!params.playing && startsWithTime(plan)) });
  root.dispatch(setVerticalWorkoutGuide(true));
}

export const startWhenReady = ({ set }: PlayerStore) => set({ showGetReady: false, pause: false });

/** Another screen lies over the player. */
export const cover = ({ set }: PlayerStore) => set({ pause: true });

/** It is in sight again: what has no time of its own goes on by itself. */
export function uncover({ params, getState, set }: PlayerStore): void {
  const { pause, plan, displayPauseOverView } = getState();
  // Whoever has paused goes on by himself.
  if (!plan.length || displayPauseOverView) return;
  if (params.initialStartWorkout_homePlace) set({ pause: true });
  else if (pause && State.isVerticalWorkoutGuideHidden()) set({ pause: startsWithTime(plan) });
}
