// Touches: which view they hit, and the events that the app gets.
import { inDrawingOrder, isHidden, isLeaf, isScroller } from './kinds';
import { type Scrolling, STEP_TIME, STEPS } from './scrolling';
import { pause } from './timers';
import type { Area, Insets, Props, Send, View } from './types';

/** A length in points. Percentages refer to `whole`. */
export const amount = (value: number | string, whole: number) =>
  String(value).endsWith('%')
    ? (Number.parseFloat(String(value)) / 100) * whole
    : Number.parseFloat(String(value));

/** Sets the `at` of every view: where it is drawn, once transforms have moved it. */
export function follow(views: View[], stylesOf: (tag: number) => Props, dx = 0, dy = 0) {
  for (const view of views) {
    const { box, tag, props } = view;
    if (!box) continue;
    let [x, y] = [dx, dy];
    for (const one of stylesOf(tag).transform ?? props.transform ?? []) {
      x += amount(one.translateX ?? 0, box.width);
      y += amount(one.translateY ?? 0, box.height);
    }
    view.at = { x: box.x + x, y: box.y + y, width: box.width, height: box.height };
    if (!isLeaf(view)) follow(view.children, stylesOf, x, y);
  }
}

function reachOf({ pointerEvents, hitSlop }: Props): Partial<Insets> {
  if (pointerEvents === 'box-none' || !hitSlop) return {};
  if (typeof hitSlop !== 'number') return hitSlop;
  return { left: hitSlop, top: hitSlop, right: hitSlop, bottom: hitSlop };
}

const isWithin = (
  x: number,
  y: number,
  at: Area,
  { left = 0, top = 0, right = 0, bottom = 0 }: Partial<Insets>,
) => x >= at.x - left && x <= at.x + at.width + right && y >= at.y - top && y <= at.y + at.height + bottom;

/** The views at a point, the outermost first. The `hitSlop` around a view belongs to it. */
export function touched(x: number, y: number, among: View[]): View[] | undefined {
  for (const view of inDrawingOrder(among).reverse()) {
    const { at, props } = view;
    if (!at || isHidden(view) || props.pointerEvents === 'none') continue;
    const isInside = isWithin(x, y, at, reachOf(props));
    if (!isInside && (props.overflow === 'hidden' || isScroller(view))) continue;
    const isWhole = isLeaf(view) || props.pointerEvents === 'box-only';
    const inner = isWhole ? undefined : touched(x, y, view.children);
    if (inner) return [view, ...inner];
    if (isInside && props.pointerEvents !== 'box-none') return [view];
  }
  return undefined;
}

/** From the outermost view to this one. */
export function pathTo(target: View, among: View[]): View[] | undefined {
  for (const view of among) {
    if (view.tag === target.tag) return [view];
    const inner = isLeaf(view) ? undefined : pathTo(target, view.children);
    if (inner) return [view, ...inner];
  }
  return undefined;
}

const TOUCH_TIME = 50;

interface Parts {
  send: Send;
  scrolling: Scrolling;
  viewsAt(x: number, y: number): View[] | undefined;
}

export type Finger = ReturnType<typeof createFinger>;

export function createFinger({ send, viewsAt, scrolling }: Parts) {
  /** Whether the app's JavaScript has claimed the touch, so that the phone doesn't scroll. */
  let isClaimed = false;

  const say = (view: View, type: string, x: number, y: number) => {
    const touch = {
      identifier: 0,
      pageX: x,
      pageY: y,
      locationX: x - (view.at?.x ?? 0),
      locationY: y - (view.at?.y ?? 0),
      timestamp: performance.now(),
      force: 1,
      target: view.tag,
    };
    send(view, type, { ...touch, touches: /Start|Move/.test(type) ? [touch] : [], changedTouches: [touch] });
  };

  return {
    claim(_view: View, isJS: boolean, blocksPhone: boolean) {
      isClaimed = Boolean(isJS && blocksPhone);
    },
    /** `onto`: a link within the text at this point. Returns the view that was touched. */
    async tap(x: number, y: number, onto?: View) {
      const view = onto ?? viewsAt(x, y)?.at(-1);
      if (!view) return undefined;
      say(view, 'topTouchStart', x, y);
      await pause(TOUCH_TIME);
      say(view, 'topTouchEnd', x, y);
      return view;
    },
    async drag(x: number, y: number, dx: number, dy: number) {
      const views = viewsAt(x, y);
      const view = views?.at(-1);
      if (!views || !view) return;
      isClaimed = false;
      say(view, 'topTouchStart', x, y);
      for (let step = 1; step <= STEPS; step++) {
        await pause(STEP_TIME);
        say(view, 'topTouchMove', x + (dx * step) / STEPS, y + (dy * step) / STEPS);
        // At the second step, the phone decides whether the finger scrolls.
        const scroller =
          step === 2 &&
          !isClaimed &&
          views.findLast((one) => isScroller(one) && scrolling.canMove(one, dx, dy));
        if (scroller) {
          say(view, 'topTouchCancel', x, y);
          await scrolling.byFinger(scroller, dx, dy);
          return;
        }
      }
      say(view, 'topTouchEnd', x + dx, y + dy);
    },
  };
}
