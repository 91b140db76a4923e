export interface ScrollListeners {
  beginDrag(): void;
  endDrag(): void;
  beginMomentum(): void;
  endMomentum(): void;
}

/**
 * Milliseconds without a scroll step after which scrolling has ended. Longer than the pauses of a mouse wheel, but too
 * short to notice.
 */
export const SETTLE_MS = 120;

/**
 * Finds out when the user drags and lets go, and when the content comes to rest, from what a browser reports: touches,
 * wheel and key presses, and scroll steps. A turn of the wheel or a key counts as a short drag with momentum; scrolling
 * by the app reports nothing.
 */
export function createScrollGestures(listeners: ScrollListeners) {
  let touching = false;
  let dragging = false;
  /** Set once the user has let go, or used the wheel or a key: what scrolls now is momentum. */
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
