/** Pixels. A shorter movement is a click. */
const SLACK = 5;
/** The row moves on by this share of the pulled distance, so that a short pull also reaches the next item. */
const SWING = 0.8;
const SNAP_MS = 500;

/** The scroll position of the item that is nearest to `wished`. */
function nearestItem(row: HTMLElement, wished: number): number {
  const start = (element: Element) => {
    const { left, right } = element.getBoundingClientRect();
    return getComputedStyle(row).direction === 'rtl' ? right : left;
  };
  const items = [...(row.firstElementChild?.children ?? [])];
  const positions = items.map((item) => row.scrollLeft + start(item) - start(row));
  return positions.reduce(
    (best, position) => (Math.abs(position - wished) < Math.abs(best - wished) ? position : best),
    positions[0] ?? wished,
  );
}

/** Lets a mouse pull a row, as a finger does: most mice can't scroll sideways. */
export function letMousePull(
  row: HTMLElement,
  gestures: { touchStart(): void; touchEnd(): void },
  signal: AbortSignal,
): void {
  const follow = (event: PointerEvent) => {
    const { clientX: from } = event;
    const position = row.scrollLeft;
    const snaps = getComputedStyle(row).scrollSnapType !== 'none';
    let pulled = false;
    const end = new AbortController();

    const move = ({ clientX }: PointerEvent) => {
      if (!pulled && Math.abs(clientX - from) < SLACK) return;
      if (!pulled) {
        pulled = true;
        gestures.touchStart();
        getSelection()?.removeAllRanges();
        Object.assign(row.style, { scrollSnapType: 'none', userSelect: 'none' });
      }
      row.scrollLeft = position + from - clientX;
    };
    const release = () => {
      end.abort();
      if (!pulled) return;
      // The browser reports a click after the pull, which must not press what lies under the mouse.
      const swallow = (click: MouseEvent) => click.stopPropagation();
      row.addEventListener('click', swallow, { capture: true, once: true });
      setTimeout(() => row.removeEventListener('click', swallow, { capture: true }));
      row.style.userSelect = '';
      gestures.touchEnd();
      if (snaps) {
        const wished = row.scrollLeft + (row.scrollLeft - position) * SWING;
        row.scroll({ left: nearestItem(row, wished), behavior: 'smooth' });
      }
      setTimeout(() => Object.assign(row.style, { scrollSnapType: '' }), snaps ? SNAP_MS : 0);
    };
    window.addEventListener('pointermove', move, { signal: end.signal });
    window.addEventListener('pointerup', release, { signal: end.signal });
    window.addEventListener('pointercancel', release, { signal: end.signal });
  };

  row.addEventListener(
    'pointerdown',
    (event) => event.pointerType === 'mouse' && event.button === 0 && follow(event),
    { signal },
  );
  // Otherwise the browser would drag the picture itself.
  row.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
}
