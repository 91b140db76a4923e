// Finds texts that can't be read, because they are covered, cut, on top of each other or outside the screen.
import { reachOf } from './fonts';
import { isLeaf, isScroller, isText, shownOf } from './kinds';
import { isSideways } from './scrolling';
import type { Area, Insets, Screen, View } from './types';
import { baseOf, linesOf, SLACK, sideOf, textOf } from './words';

const common = (a: Insets, b: Insets): Insets => ({
  left: Math.max(a.left, b.left),
  right: Math.min(a.right, b.right),
  top: Math.max(a.top, b.top),
  bottom: Math.min(a.bottom, b.bottom),
});
const isEmpty = ({ left, right, top, bottom }: Insets) => right - left < 3 || bottom - top < 3;
const edgesOf = ({ x, y, width, height }: Area): Insets => ({
  left: x,
  right: x + width,
  top: y,
  bottom: y + height,
});

/** The area that the letters of each line cover. */
function inkOf(view: View, { x, y, width }: Area, isRTL: boolean): Insets[] {
  const [inLeft, inTop, inRight] = view.box?.inner ?? [0, 0, 0];
  const room = width - inLeft - inRight;
  const share = { left: 0, center: 0.5, right: 1 }[sideOf(view.props, isRTL)];
  let top = y + inTop;
  return linesOf(view, room + SLACK).lines.map((line) => {
    const left = x + inLeft + (room - Math.min(room, line.width)) * share;
    const base = top + baseOf(line);
    const reaches = line.parts.map(({ run, text }) => reachOf(text, run));
    top += line.height;
    return {
      left,
      right: left + line.width,
      top: base - Math.max(...reaches.map(({ above }) => above)),
      bottom: base + Math.max(...reaches.map(({ below }) => below)),
    };
  });
}

interface Seen {
  text: string;
  lines: Insets[];
  /** The innermost scroll view around the text that scrolls up and down. */
  scroller?: View;
}

/** What a view takes over from the views around it. */
interface Around {
  window: Insets;
  isRTL: boolean;
  /** Within a row that scrolls sideways. */
  isAside: boolean;
  scrollers: View[];
}

const sizeOf = ({ left, right, top, bottom }: Insets) => (right - left) * (bottom - top);
const sum = (values: number[]) => values.reduce((all, one) => all + one, 0);

/** `roomOf`: how far a scroll view can still move its content. */
export function findOverlaps(
  views: View[],
  { platform, width, height, insets, isRTL }: Screen,
  roomOf: (scroller: View) => { down: number; up: number },
): string[] {
  const found: string[] = [];
  let texts: Seen[] = [];

  function read(view: View, at: Area, { window, isRTL, isAside, scrollers }: Around) {
    const text = textOf(view);
    const ink = inkOf(view, at, isRTL);
    const lines = ink.map((line) => common(line, window)).filter((line) => !isEmpty(line));
    if (!text.trim() || !lines.length) return;
    const seen = { text, lines, scroller: scrollers.at(-1) };
    texts.push(seen);
    const [{ top }, { bottom }] = [ink[0], ink[ink.length - 1]];
    const isSplit = (edges: Insets) =>
      (top < edges.top - 3 && bottom > edges.top) || (bottom > edges.bottom + 3 && top < edges.bottom);
    // A text without a limit of its lines is only cut where a single word is too long.
    const { numberOfLines, adjustsFontSizeToFit } = view.props;
    const isTooWide = ink.some(({ left, right }) => right - left > at.width + 1);
    // Texts are cut at the edges of their own box, too.
    if (
      isSplit(edgesOf(at)) ||
      (isTooWide && !numberOfLines && !adjustsFontSizeToFit) ||
      (isSplit(window) && !canMove(seen.scroller, window.top - top, bottom - window.bottom))
    )
      found.push(`is cut: ${text}`);
    // Rows that scroll sideways go on outside the screen, and a narrower frame may cut its texts on purpose.
    const isFree = !isAside && window.left <= 0 && window.right >= width;
    if (isFree && ink.some(({ left, right }) => left < -1 || right > width + 1))
      found.push(`runs out of the screen: ${text}`);
  }

  /** Whether a page can be scrolled so far, either way. */
  function canMove(scroller: View | undefined, down: number, up: number) {
    if (!scroller) return false;
    const room = roomOf(scroller);
    return (up > 0 && up <= room.up) || (down > 0 && down <= room.down);
  }
  /** Whether a text under a floating button becomes free when its page is scrolled. */
  const comesFree = ({ lines, scroller }: Seen, ground: Insets, scrollers: View[]) =>
    !scrollers.includes(scroller!) &&
    canMove(scroller, ground.bottom - lines[0].top, lines[lines.length - 1].bottom - ground.top);

  /** A view with a background hides the texts below it. Reports those that it hides only partly. */
  function cover(ground: Insets, scrollers: View[]) {
    texts = texts.filter((seen) => {
      const hidden = seen.lines.map((line) => common(line, ground)).filter((line) => !isEmpty(line));
      if (!hidden.length) return true;
      const isWhole = sum(hidden.map(sizeOf)) / sum(seen.lines.map(sizeOf)) >= 0.95;
      const isPage = ground.right - ground.left >= width;
      if (!isWhole && !isPage && !comesFree(seen, ground, scrollers))
        found.push(`is partly hidden: ${seen.text}`);
      return false;
    });
  }

  function visit(view: View, around: Around) {
    const { props, at } = view;
    if (!at || props.opacity === 0) return;
    const inner = { ...around, isRTL: props.direction ? props.direction === 'rtl' : around.isRTL };
    if (isText(view)) return read(view, at, inner);
    const { backgroundColor: ground } = props;
    if (typeof ground === 'number' && ground >>> 24 > 100)
      cover(common(edgesOf(at), around.window), around.scrollers);
    if (isLeaf(view)) return;
    if (isScroller(view) || props.overflow === 'hidden') inner.window = common(around.window, edgesOf(at));
    if (isScroller(view) && isSideways(view)) inner.isAside = true;
    else if (isScroller(view)) inner.scrollers = [...around.scrollers, view];
    for (const child of shownOf(view.children)) visit(child, inner);
  }
  const window = { left: 0, right: width, top: 0, bottom: height };
  for (const view of shownOf(views)) visit(view, { window, isRTL, isAside: false, scrollers: [] });

  // At the bottom, only Android's bar counts: iPhones just draw a thin line there.
  const bars = [{ ...window, bottom: insets.top }];
  if (platform === 'android') bars.push({ ...window, top: height - insets.bottom });
  for (const { text, lines, scroller } of texts)
    for (const bar of bars)
      if (lines.some((line) => !isEmpty(common(line, bar))) && !comesFree({ text, lines, scroller }, bar, []))
        found.push(`lies under the phone's own bar: ${text}`);

  texts.forEach((a, index) => {
    for (const b of texts.slice(index + 1))
      if (a.lines.some((one) => b.lines.some((other) => !isEmpty(common(one, other)))))
        found.push(`lie on one another: ${a.text} / ${b.text}`);
  });
  return found;
}
