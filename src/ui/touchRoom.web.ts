import type { PressableProps } from 'react-native';

/** The smallest width and height that a finger hits reliably. */
const ROOM = 44;

const BUTTONS = 'a[href],button,[role=button],[role=checkbox],[role=radio],[role=switch],[role=tab]';
const CONTROLS = `${BUTTONS},input,select,textarea,iframe,[role=link],[role=slider]`;

const between = (low: number, value: number, high: number) => Math.min(Math.max(value, low), high);

/** The distance of a point from a button, undefined if it lies outside of the button's touch area. */
function distanceTo(button: Element, x: number, y: number): number | undefined {
  const { left, right, top, bottom, width, height } = button.getBoundingClientRect();
  const nearest = { x: between(left + 1, x, right - 1), y: between(top + 1, y, bottom - 1) };
  const aside = Math.abs(x - nearest.x);
  const above = Math.abs(y - nearest.y);
  if (aside > Math.max((ROOM - width) / 2, 0) + 1 || above > Math.max((ROOM - height) / 2, 0) + 1)
    return undefined;
  // False if something else covers the button there.
  const isInSight = button.contains(document.elementFromPoint(nearest.x, nearest.y));
  return isInSight ? Math.hypot(aside, above) : undefined;
}

/**
 * The button that the user meant with a touch just beside it. If the touch has hit a control, only buttons inside that
 * control count.
 */
function meantButton(target: Element, x: number, y: number): HTMLElement | undefined {
  const around = target.closest(CONTROLS) ?? document;
  let meant: { button: HTMLElement; distance: number } | undefined;
  for (const button of around.querySelectorAll<HTMLElement>(BUTTONS)) {
    const distance = distanceTo(button, x, y);
    if (distance !== undefined && distance < (meant?.distance ?? ROOM)) meant = { button, distance };
  }
  return meant?.button;
}

document.addEventListener(
  'click',
  (event) => {
    const { target, isTrusted, detail, clientX, clientY } = event;
    const isTouch = isTrusted && detail > 0 && matchMedia('(pointer:coarse)').matches;
    const button = isTouch && target instanceof Element && meantButton(target, clientX, clientY);
    if (!button) return;
    event.preventDefault();
    event.stopPropagation();
    button.click();
  },
  { capture: true },
);

/** Nothing to do for a single button: the listener above serves the whole page. */
export const useTouchRoom = (_reach: Pick<PressableProps, 'hitSlop' | 'onLayout'>) => undefined;
