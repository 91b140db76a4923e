import { setVerticalWorkoutGuide } from '../../store/actions';
import { root } from '../../store/root';
import { State } from '../../store/state';
import type { PlayerStore } from './contract';
import { startsWithTime } from './startState';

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
  const { pause, plan } = getState();
  if (!plan.length) return;
  if (params.initialStartWorkout_homePlace) set({ pause: true });
  else if (pause && State.isVerticalWorkoutGuideHidden()) set({ pause: startsWithTime(plan) });
}
