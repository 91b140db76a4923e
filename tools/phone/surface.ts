// Connects the app's views with layout, animations, scrolling, touches and the keyboard.
import { createAnimation } from './animation';
import { createAppearing } from './appearing';
import { createHands } from './hands';
import { createKeyboard } from './keyboard';
import { isLeaf, shownOf } from './kinds';
import { loadLayout } from './layout';
import { createScrolling } from './scrolling';
import { createFinger, follow, touched } from './touches';
import type { Later, Screen, Send, Tell, View } from './types';
import { createViews } from './views';
import type { Waiting } from './waiting';

interface Parts {
  /** Runs code of the app, and reports what it throws. */
  guard(run: () => void): void;
  later: Later;
  tell: Tell;
  waiting: Waiting;
}

export async function createSurface(screen: Screen, { guard, later, tell, waiting }: Parts) {
  // The place last sent to the app for each view, by tag.
  const told = new Map<number, string>();
  // True until something is drawn or moved, so `settle` does nothing before the first drawing.
  let isPlaced = true;
  const moved = () => {
    isPlaced = false;
  };
  const send: Send = (...event) => guard(() => views.send(...event));

  const animation = createAnimation(later);
  // These callbacks name parts that are created further down. That works as long as none of them
  // is called before those lines have run.
  const views = createViews({
    later,
    settle,
    onDrawn() {
      moved();
      // Waiting for a timer lets drawings that follow each other directly share one layout: the
      // first `settle` does the work, and the later ones find everything placed.
      later(settle, 0);
    },
    onTouchClaim: (...claim) => finger.claim(...claim),
    onCommand(view, command, input) {
      scrolling.command(view, command, input);
      keyboard.command(view, command, input);
    },
  });
  const keyboard = createKeyboard(screen, {
    send,
    tell,
    later,
    onOpen: (view) => later(() => hands.showField(view), 50),
  });
  const scrolling = createScrolling(screen, {
    send,
    later,
    boxOf: views.boxOf,
    // How much of a box the keyboard covers. On a screen 740 high with a keyboard of 300, a box at
    // 600 that is 60 high gives 600 + 60 - 740 + 300 = 220. A box that ends above the keyboard
    // gives 0.
    keyboardOver: (box) => Math.max(0, box.y + box.height - screen.height + keyboard.heightNow()),
    onMove: moved,
  });
  const greet = createAppearing(screen, { send, later, focus: keyboard.focus });
  const finger = createFinger({ send, scrolling, viewsAt: (x, y) => touched(x, y, drawn()) });
  const hands = createHands(screen, { drawn, finger, scrolling, keyboard, waiting });
  // `settle` uses `layOut`, so it must not run before this has loaded.
  const layOut = await loadLayout(screen, { shiftOf: scrolling.shiftOf, onPlaced: views.setBox });

  /** Lays out all views if anything has changed, and sends the app the events that result. */
  function settle() {
    if (isPlaced) return;
    // Set before the work, not after it: if an event sent below makes the app move something,
    // `moved` clears it again and the next `settle` sees that. It also makes a nested call return
    // at once.
    isPlaced = true;
    layOut(views.top());
    const there = new Set<number>();
    const shown = new Set<number>();
    const visit = (among: View[], isShown: boolean) => {
      // Nothing inside a view that is out of sight counts as shown, but such views are still
      // visited, because they exist and may need their events.
      const inSight = new Set(isShown ? shownOf(among) : []);
      for (const view of among) {
        there.add(view.tag);
        if (inSight.has(view)) shown.add(view.tag);
        tellPlace(view);
        greet(view);
        if (!isLeaf(view)) visit(view.children, inSight.has(view));
      }
    };
    visit(views.top(), true);
    // The keyboard gets two separate tests, as a view can still exist without being shown.
    keyboard.leaveWith(
      ({ tag }) => there.has(tag),
      ({ tag }) => shown.has(tag),
    );
  }
  function tellPlace(view: View) {
    if (!view.props.onLayout || !view.box) return;
    const { left: x, top: y, width, height } = view.box;
    const place = [x, y, width, height].join();
    // An `onLayout` handler often draws again. Keeping quiet about an unchanged place stops that
    // from going round in circles.
    if (told.get(view.tag) === place) return;
    told.set(view.tag, place);
    send(view, 'topLayout', { layout: { x, y, width, height } });
  }
  /** The root views, with their current `at`. */
  function drawn() {
    // `follow` derives `at` from the boxes, so the layout must be current first. It runs on every
    // call, even when nothing was laid out, since animations change transforms without a new
    // layout.
    settle();
    follow(views.top(), animation.stylesOf);
    return views.top();
  }

  return { animation, views, keyboard, scrolling, finger, hands, drawn };
}
