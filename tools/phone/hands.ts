// What a user does: finds something, scrolls to it, touches it, types.
import type { Keyboard } from './keyboard';
import { isField, isLeaf, isScroller, isText, shownOf } from './kinds';
import { isSideways, type Scrolling } from './scrolling';
import { pause } from './timers';
import { type Finger, pathTo, touched } from './touches';
import type { Screen, View } from './types';
import type { Waiting } from './waiting';
import { linksOf, textOf } from './words';

/** A text, label, placeholder or `testID` by which a view is found, or the view itself. */
export type Name = string | RegExp | View;

/**
 * Milliseconds for which `tap` waits while something covers a view. New pages and windows of the app ignore touches at
 * first.
 */
const COVERED_FOR = 2000;

function middleOf({ at }: View): [number, number] {
  if (!at) throw new Error('That is no longer there');
  return [at.x + at.width / 2, at.y + at.height / 2];
}

function nameOf(view: View) {
  const { accessibilityLabel: label, placeholder = '' } = view.props;
  return (isText(view) ? textOf(view) : (label ?? (isField(view) ? placeholder : ''))).trim();
}

const titleOf = (name: Name) =>
  typeof name === 'object' && 'tag' in name ? nameOf(name) || name.name : String(name);

interface Parts {
  /** The root views, with their current `at`. */
  drawn(): View[];
  finger: Finger;
  scrolling: Scrolling;
  keyboard: Keyboard;
  waiting: Waiting;
}

export function createHands(
  { platform, height, insets }: Screen,
  { drawn, finger, scrolling, keyboard, waiting }: Parts,
) {
  /** All views that show, from back to front. */
  function shown(): View[] {
    const all: View[] = [];
    const visit = (view: View) => {
      all.push(view);
      if (!isLeaf(view)) shownOf(view.children).forEach(visit);
    };
    shownOf(drawn()).forEach(visit);
    return all;
  }
  const names = () => shown().map(nameOf).filter(Boolean).join(' | ');

  function look(name: Name): View | undefined {
    if (typeof name === 'object' && 'tag' in name) return name;
    const fits = (text: string) => (typeof name === 'string' ? text === name : name.test(text));
    return shown().findLast((view) => view.box?.width && (fits(nameOf(view)) || view.props.testID === name));
  }
  /** The frontmost view of this name. */
  function find(name: Name): View {
    const found = look(name);
    if (found) return found;
    throw new Error(`Nothing is called ${titleOf(name)}. There are: ${names()}`);
  }

  /** All views from the outermost one to this one. */
  function pathOf(name: Name): View[] {
    const view = find(name);
    const path = pathTo(view, drawn());
    if (!path) throw new Error(`${titleOf(view)} is no longer there`);
    return path;
  }
  const scrollersAround = (name: Name) => pathOf(name).filter(isScroller);

  /** How far a scroll view has to move until a view within it shows. */
  function wayTo(name: Name, { tag }: View): [number, number] {
    const path = pathOf(name);
    const at = path.find((one) => one.tag === tag)?.at;
    if (!at) return [0, 0];
    const [x, y] = middleOf(path[path.length - 1]);
    const bottom = Math.min(at.y + at.height, height - keyboard.heightNow());
    return [
      x < at.x || x > at.x + at.width ? at.x + at.width / 2 - x : 0,
      y < at.y || y > bottom ? (at.y + bottom) / 2 - y : 0,
    ];
  }

  /** Scrolls to a view. */
  async function reveal(name: Name) {
    for (const scroller of scrollersAround(name)) {
      const [dx, dy] = wayTo(name, scroller);
      if (isSideways(scroller) ? dx : dy) await scrolling.byFinger(scroller, dx, dy);
    }
  }

  function whatCovers(path: View[], x: number, y: number) {
    if (y > height - keyboard.heightNow()) return 'the keyboard';
    if (platform === 'android' ? y > height - insets.bottom : y < insets.top) return "the phone's own bar";
    const hit = touched(x, y, drawn()) ?? [];
    const tags = path.slice(-2).map(({ tag }) => tag);
    if (hit.some(({ tag }) => tags.includes(tag))) return undefined;
    return hit.map(nameOf).filter(Boolean).at(-1) ?? hit.at(-1)?.name ?? 'nothing that can be touched';
  }

  /** Waits for a view and touches its middle. Fails when something else stays over it there. */
  async function tap(name: Name) {
    await waitFor(name);
    await reveal(name);
    for (const end = Date.now() + COVERED_FOR; ; ) {
      // A touch on a page that still scrolls would only stop it.
      await pause(60);
      const view = find(name);
      const path = pathTo(view, drawn()) ?? [view];
      const [x, y] = middleOf(path[path.length - 1]);
      const cover = whatCovers(path, x, y);
      if (!cover) return finger.tap(x, y);
      if (Date.now() > end) throw new Error(`${titleOf(view)} lies under ${cover}`);
    }
  }

  function waitFor(name: Name, patience?: number): Promise<View>;
  function waitFor<Found>(
    sign: () => Found,
    patience?: number,
  ): Promise<Exclude<Found, false | undefined | null>>;
  function waitFor(what: Name | (() => unknown), patience?: number) {
    const sign = typeof what === 'function' ? what : () => look(what);
    const title = typeof what === 'function' ? 'what was waited for' : titleOf(what);
    return waiting.until(sign, () => `${title} didn't show. There are: ${names()}`, patience);
  }

  return {
    shown,
    find,
    reveal,
    tap,
    /** Waits until a view of this name shows, or until the given function returns something truthy. */
    waitFor,
    texts: () => shown().filter(isText).map(textOf),
    /** Touches a link within a text. */
    async tapLink(name: string) {
      const find = () => {
        for (const text of shown().filter(isText))
          for (const link of linksOf(text)) if (textOf(link).trim() === name) return { text, link };
        return undefined;
      };
      const { text, link } = await waiting.until(
        find,
        () => `There is no link ${name}. There are: ${names()}`,
      );
      return finger.tap(...middleOf(text), { ...link, at: text.at });
    },
    /** Drags a finger from the middle of a view. */
    swipe: (name: Name, dx: number, dy: number) => finger.drag(...middleOf(find(name)), dx, dy),
    async type(name: Name, text: string) {
      await tap(name);
      await pause(50);
      await keyboard.type(text);
    },
    /**
     * Phones scroll to the field that gets the focus, iPhones only in scroll views with
     * `automaticallyAdjustKeyboardInsets`.
     */
    showField(view: View) {
      for (const scroller of scrollersAround(view))
        if (platform === 'android' || scroller.props.automaticallyAdjustKeyboardInsets)
          scrolling.moveBy(scroller, ...wayTo(view, scroller));
    },
  };
}
