/*
 * Moves the player between steps and decides what a touch or an ended countdown leads to. The
 * state is read afresh from the store on each call, and a change is written in one `set`, so that
 * step, progress and windows change together. At a border between sections `next` only opens a
 * window and keeps the index; the handlers of that window then call it again with the overlay
 * skipped. Beside the store, the moves keep the number of exercises reached in `runtime` and clear
 * the stored seconds.
 */
import { getLastNumOfWorkout } from '../../helpers/plan/steps';
import { runtime } from '../../runtime/values';
import { State } from '../../store/state';
import type { PlayerMoves, PlayerState, PlayerStore } from './contract';
import { keepPlace } from './resumeRecord';

/** Reset with each step. */
const FRESH_STEP = {
  timerSeconds: 0,
  addrestsec: 0,
  amrapPlaying: null,
  currentAmrapModel: null,
} satisfies Partial<PlayerState>;

const SECTION_ENDS = { showWarmupFinishedPopup: false, showMainFinishedPopup: false };

/** The first call gives 2: the exercise that was left and the new one. */
function countOn(): void {
  runtime.numberOfWorkouts = (runtime.numberOfWorkouts || 1) + 1;
}

function countBack(): void {
  // Stops at 1, and a count that never began stays 0: 2 gives 1, 1 gives 1, 0 gives 0.
  if (runtime.numberOfWorkouts) runtime.numberOfWorkouts = Math.max(runtime.numberOfWorkouts - 1, 1);
}

export function createMoves(store: PlayerStore): PlayerMoves {
  const { params, getState, set } = store;

  const endOfSection = () => getLastNumOfWorkout(getState().plan, getState().point);

  /** The window to show if the next step begins another section. */
  function sectionEnd(): Partial<PlayerState> | undefined {
    const { index, firstMainWorkoutIndex, firstCoolWorkoutIndex } = getState();
    // With a warm-up of one step the main part starts at 1, so the window comes when step 0 is
    // left.
    if (index + 1 === firstMainWorkoutIndex) return { showWarmupFinishedPopup: true };
    return index + 1 === firstCoolWorkoutIndex ? { showMainFinishedPopup: true } : undefined;
  }

  function next(skipOverlay = false): void {
    const { index, currentProgress, plan, isLeaving } = getState();
    if (isLeaving) return;
    State.setSeconds(0);
    // Must run before the index changes, because the record holds the step that is being left.
    if (params.touchpoint === 'workouts') keepPlace(store, true);
    const fresh = { ...FRESH_STEP, showOrangeBorder: true };
    // The index stays on the last step, so further calls end here again. This also guarantees that
    // `plan[index + 1]` exists below.
    if (index >= plan.length - 1) {
      set({ ...fresh, pause: true, showFinishBtn: true, currentProgress: endOfSection() });
      return;
    }
    const ready = { ...fresh, pause: false, startOver: false };
    const end = skipOverlay ? undefined : sectionEnd();
    if (end) {
      set({ ...ready, ...end });
      return;
    }
    if (!plan[index + 1].is_rest) countOn();
    set({ ...ready, ...SECTION_ENDS, index: index + 1, currentProgress: currentProgress + 1 });
  }

  // Unlike `next`, leaves `pause` as it is: whoever steps back from the finish stays paused.
  function prev(): boolean {
    const { index, currentProgress, plan, isLeaving } = getState();
    if (isLeaving) return false;
    State.setSeconds(0);
    if (index === 0) return false;
    if (!plan[index - 1].is_rest) countBack();
    set({
      ...FRESH_STEP,
      index: index - 1,
      currentProgress: currentProgress - 1,
      startOver: false,
      showFinishBtn: false,
    });
    return true;
  }

  const isCovered = () => {
    const { showWarmupFinishedPopup, showMainFinishedPopup, showGuideLine } = getState();
    return showWarmupFinishedPopup || showMainFinishedPopup || showGuideLine;
  };

  function closeAllPopup(): boolean {
    const wasOpen = isCovered();
    if (wasOpen) set({ ...SECTION_ENDS, showGuideLine: false, pause: false });
    return wasOpen;
  }

  /** Closes windows only if one was open before: otherwise the move has just opened it. */
  function touch(move: () => void): void {
    const wasCovered = isCovered();
    move();
    if (wasCovered) closeAllPopup();
  }

  return {
    next,
    prev,
    closeAllPopup,
    onClickLeft: () => touch(next),
    onClickRight: () => touch(prev),

    onWorkoutTimerEnd(of = getState().index) {
      const { index, isTimer, showFinishBtn, lastWorkoutFinished } = getState();
      // A step without a time can't end by itself, and a countdown that outlives its step passes
      // an old index and is ignored.
      if (!isTimer || of !== index) return;
      if (!store.isLast()) {
        if (!getState().showWarmupFinishedPopup && !getState().showMainFinishedPopup) next();
      } else if (!showFinishBtn) {
        set({
          showFinishBtn: true,
          ...(!lastWorkoutFinished && { lastWorkoutFinished: true, currentProgress: endOfSection() }),
        });
      }
    },

    onWarmWorkoutFinishedLayerClicked() {
      set({ showWarmupFinishedPopup: false });
      // The index is still the last step before the border, so without `true` the same window
      // would open again.
      next(true);
    },
    onMainWorkoutFinishedLayerClicked() {
      set({ showMainFinishedPopup: false });
      next(true);
    },

    displayPauseOverViewOnPress() {
      const { displayPauseOverView, pause } = getState();
      // Sets both flags, whichever of them was on. With a picture there is no other way to resume.
      const isHeld = !(displayPauseOverView || pause);
      store.stopWatch.current?.setPause(isHeld);
      set({ displayPauseOverView: isHeld, pause: isHeld });
    },
    pauseOnPress: () => set({ pause: !getState().pause }),
    updateSecond: (timerSeconds) => set({ timerSeconds }),
  };
}
