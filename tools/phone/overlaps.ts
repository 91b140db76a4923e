// Finds texts that lie on one another or run out of the screen, which nobody wants to look for in pictures.
import { isLeaf, isScroller, isText, shownOf } from './kinds';
import { isSideways } from './scrolling';
import type { Area, Insets, Screen, View } from './types';
import { linesOf, SLACK, textOf } from './words';

/** What letters may stand over: their lines have air above and below. */
const AIR = 0.3;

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

/** Where the letters of each line stand. */
function inkOf(view: View, { x, y, width }: Area, isRTL: boolean): Insets[] {
  const share = { center: 0.5, right: 1 }[String(view.props.textAlign)] ?? 0;
  let top = y + (view.box?.inner[1] ?? 0);
  return linesOf(view, width + SLACK).lines.map((line) => {
    const wide = Math.min(width, line.width);
    const left = x + (width - wide) * (isRTL ? 1 - share : share);
    const ink = {
      left,
      right: left + wide,
      top: top + line.height * AIR,
      bottom: top + line.height * (1 - AIR),
    };
    top += line.height;
    return ink;
  });
}

interface Seen {
  text: string;
  lines: Insets[];
}

const sizeOf = ({ left, right, top, bottom }: Insets) => (right - left) * (bottom - top);

export function findOverlaps(views: View[], { width, height, isRTL }: Screen): string[] {
  const found: string[] = [];
  let texts: Seen[] = [];

  function read(view: View, at: Area, window: Insets, isRight: boolean, isAside: boolean) {
    const text = textOf(view);
    const ink = inkOf(view, at, isRight);
    const lines = ink.map((line) => common(line, window)).filter((line) => !isEmpty(line));
    if (!text.trim() || !lines.length) return;
    texts.push({ text, lines });
    // A row that scrolls sideways goes on there, and a frame may cut its texts on purpose.
    const isFree = !isAside && window.left <= 0 && window.right >= width;
    if (isFree && ink.some(({ left, right }) => left < -1 || right > width + 1))
      found.push(`runs out of the screen: ${text}`);
  }

  /** What has a ground of its own hides what lies below it. */
  function cover(ground: Insets) {
    texts = texts.filter(({ text, lines }) => {
      const hidden = lines.map((line) => common(line, ground)).filter((line) => !isEmpty(line));
      if (!hidden.length) return true;
      const share = sum(hidden.map(sizeOf)) / sum(lines.map(sizeOf));
      if (share < 0.95 && ground.right - ground.left < width) found.push(`is partly hidden: ${text}`);
      return false;
    });
  }

  const visit = (view: View, window: Insets, isRight: boolean, isAside: boolean) => {
    const { props, at } = view;
    if (!at || props.opacity === 0) return;
    const rtl = props.direction ? props.direction === 'rtl' : isRight;
    if (isText(view)) return read(view, at, window, rtl, isAside);
    const { backgroundColor: ground } = props;
    if (typeof ground === 'number' && ground >>> 24 > 100 && at.width) cover(edgesOf(at));
    if (isLeaf(view)) return;
    const inner = isScroller(view) || props.overflow === 'hidden' ? common(window, edgesOf(at)) : window;
    const isRow = isScroller(view) && isSideways(view);
    for (const child of shownOf(view.children)) visit(child, inner, rtl, isAside || isRow);
  };
  for (const view of shownOf(views))
    visit(view, { left: 0, right: width, top: 0, bottom: height }, isRTL, false);

  texts.forEach((a, index) => {
    for (const b of texts.slice(index + 1))
      if (a.lines.some((one) => b.lines.some((other) => !isEmpty(common(one, other)))))
        found.push(`lie on one another: ${a.text} / ${b.text}`);
  });
  return found;
}

const sum = (values: number[]) => values.reduce((all, one) => all + one, 0);
