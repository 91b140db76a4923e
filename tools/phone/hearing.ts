// What a screen reader says by itself, and where it stops when its user swipes through the screen.
import { isDrawing, isField, isHidden, isSwitch, isText, shownOf } from './kinds';
import type { Platform, Props, View } from './types';
import { textOf } from './words';

interface Spoken extends Props {
  accessible?: boolean;
  accessibilityRole?: string;
  role?: string;
  accessibilityValue?: { text?: string; now?: number; min?: number; max?: number };
  accessibilityState?: Record<string, unknown>;
  accessibilityElementsHidden?: boolean;
  accessibilityViewIsModal?: boolean;
  importantForAccessibility?: string;
}

/** Something that the reader stops at. */
export interface Stop {
  view: View;
  name: string;
  /** The name with value, states and role, as it is said. */
  words: string;
}

interface Parts {
  /** The root views, with their current `at`. */
  drawn(): View[];
  /** The styles that animations have set. */
  stylesOf(tag: number): Props;
}

const propsOf = ({ props }: View): Spoken => props;

export function createHearing(platform: Platform, { drawn, stylesOf }: Parts) {
  const isIPhone = platform === 'ios';
  const heard: string[] = [];

  function isSilent(view: View): boolean {
    const { accessibilityElementsHidden, importantForAccessibility, opacity } = propsOf(view);
    const isCovered = isIPhone
      ? accessibilityElementsHidden
      : importantForAccessibility === 'no-hide-descendants';
    return isHidden(view) || Boolean(isCovered) || (stylesOf(view.tag).opacity ?? opacity) === 0;
  }
  function audible(views: View[]): View[] {
    const all = shownOf(views).filter((view) => !isSilent(view));
    const modal = isIPhone && all.findLast((view) => propsOf(view).accessibilityViewIsModal);
    return modal ? [modal] : all;
  }
  const isControl = (view: View) => propsOf(view).accessible === true || isField(view) || isSwitch(view);

  function nameOf(view: View): string {
    const { accessibilityLabel, placeholder = '' } = view.props;
    if (accessibilityLabel) return accessibilityLabel;
    if (isText(view)) return textOf(view);
    if (isField(view)) return placeholder;
    // On Android, a control is left out of the name of what is around it.
    const within = audible(view.children).filter((child) => isIPhone || !isControl(child) || isText(child));
    return within.map(nameOf).filter(Boolean).join(' ');
  }

  function valueIn({ accessibilityValue = {}, text: typed }: Spoken): string | undefined {
    const { text, now, min = 0, max } = accessibilityValue;
    if (text || now === undefined || max === undefined) return text || typed;
    // As iPhones do: a share, for which they don't subtract `min`.
    return isIPhone ? `${Math.trunc((now / (max - min)) * 100)}%` : String(now);
  }

  function stopAt(view: View): Stop {
    const props = propsOf(view);
    const states = Object.entries(props.accessibilityState ?? {}).filter(([, value]) => value === true);
    const role = props.role ?? props.accessibilityRole;
    const name = nameOf(view);
    const words = [name, valueIn(props), ...states.map(([state]) => state), role === 'none' ? '' : role];
    return { view, name, words: words.filter(Boolean).join(', ') };
  }

  const stopsIn = (views: View[]): Stop[] =>
    audible(views).flatMap((view) => {
      if (isDrawing(view)) return [];
      if (isText(view)) return propsOf(view).accessible === false && isIPhone ? [] : [stopAt(view)];
      if (!isControl(view)) return stopsIn(view.children);
      // An iPhone can't reach a control within another.
      return [stopAt(view), ...(isIPhone ? [] : stopsIn(view.children).filter((one) => isControl(one.view)))];
    });

  function inside(view: View, among: View[]): View[] | undefined {
    for (const one of among) {
      const found = one.tag === view.tag ? [one] : inside(view, one.children);
      if (found) return found;
    }
    return undefined;
  }

  return {
    heard,
    stops: () => stopsIn(drawn()).filter(({ words }) => words),
    say: (text: string) => void heard.push(text),
    /** Puts the reader's focus on a view, or on the first stop in it. Only iPhones do so for any view. */
    focus(view: View) {
      const first = isIPhone && stopsIn(inside(view, drawn()) ?? [])[0];
      if (first) heard.push(first.words);
    },
  };
}
