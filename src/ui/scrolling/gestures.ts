export interface ScrollListeners {
  beginDrag(): void;
  endDrag(): void;
  beginMomentum(): void;
  endMomentum(): void;
}

/** A scrolling that pauses this long has ended; longer than the steps of a wheel, shorter than a glance. */
export const SETTLE_MS = 120;

/**
 * Tells from what a browser does report (touches, wheel and key presses, scroll steps) when a person drags,
 * lets go and when the content comes to rest. A turn of the wheel or a key counts as a short drag with
 * momentum; scrolling that the app started reports nothing.
 */
export function createScrollGestures(listeners: ScrollListeners) {
  let touching = false;
  let dragging = false;
  /** The person has let go or nudged: what scrolls now is momentum. */
  let pushed: 'released' | 'nudged' | undefined;
  let coasting = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function settle(): void {
    clearTimeout(timer);
    pushed = undefined;
    if (!coasting) return;
    coasting = false;
    listeners.endMomentum();
  }

  function waitForRest(): void {
    clearTimeout(timer);
    timer = setTimeout(settle, SETTLE_MS);
  }

  return {
    touchStart(): void {
      settle();
      touching = true;
    },
    touchEnd(): void {
      touching = false;
      if (!dragging) return;
      dragging = false;
      listeners.endDrag();
      pushed = 'released';
      waitForRest();
    },
    nudge(): void {
      if (touching || coasting) return;
      pushed = 'nudged';
      waitForRest();
    },
    scroll(): void {
      if (touching) {
        if (!dragging) listeners.beginDrag();
        dragging = true;
        return;
      }
      if (!pushed) return;
      if (!coasting) {
        if (pushed === 'nudged') {
          listeners.beginDrag();
          listeners.endDrag();
        }
        coasting = true;
        listeners.beginMomentum();
      }
      waitForRest();
    },
    end(): void {
      clearTimeout(timer);
    },
  };
}
