/** Pixels. A shorter movement is a click. */
const SLACK = 5;
/** A row moves on by this share of the pulled distance, so that a short pull also reaches the next item. */
const SWING = 0.8;
const SNAP_MS = 500;

interface Drag {
  /** Called when the movement is no click any more. Returns false if this drag is for something else. */
  begin(distance: number, target: EventTarget | null): boolean;
  /** Called with the distance from where the mouse button was pressed. */
  move(distance: number): void;
  end(): void;
}

/** Tells how a mouse drags an element along one axis, as a finger does. What lies under the mouse isn't pressed. */
export function followMouse(node: HTMLElement, axis: 'x' | 'y', drag: Drag, signal: AbortSignal): void {
  const follow = ({ clientX, clientY, target }: PointerEvent) => {
    let isDragging = false;
    const end = new AbortController();

    const move = (event: PointerEvent) => {
      const way = { x: event.clientX - clientX, y: event.clientY - clientY };
      if (!isDragging) {
        if (Math.max(Math.abs(way.x), Math.abs(way.y)) < SLACK) return;
        const isAlong = Math.abs(way[axis]) >= Math.abs(way[axis === 'x' ? 'y' : 'x']);
        if (!isAlong || !drag.begin(way[axis], target)) {
          end.abort();
          return;
        }
        isDragging = true;
        getSelection()?.removeAllRanges();
        node.style.userSelect = 'none';
      }
      drag.move(way[axis]);
    };
    const release = () => {
      end.abort();
      if (!isDragging) return;
      // The browser reports a click after the drag, which must not press what lies under the mouse.
      const swallow = (click: MouseEvent) => click.stopPropagation();
      node.addEventListener('click', swallow, { capture: true, once: true });
      setTimeout(() => node.removeEventListener('click', swallow, { capture: true }));
      node.style.userSelect = '';
      drag.end();
    };
    window.addEventListener('pointermove', move, { signal: end.signal });
    window.addEventListener('pointerup', release, { signal: end.signal });
    window.addEventListener('pointercancel', release, { signal: end.signal });
  };

  node.addEventListener(
    'pointerdown',
    (event) => event.pointerType === 'mouse' && event.button === 0 && follow(event),
    { signal },
  );
  // Otherwise the browser would drag the picture itself.
  node.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
}

/** The scroll position at which the item that is nearest to `wished` snaps. */
function nearestItem(scroller: HTMLElement, axis: 'x' | 'y', wished: number): number {
  const { direction, scrollPaddingTop, scrollPaddingInlineStart } = getComputedStyle(scroller);
  const isMirrored = axis === 'x' && direction === 'rtl';
  const inset = Number.parseFloat(axis === 'x' ? scrollPaddingInlineStart : scrollPaddingTop) || 0;
  const start = (element: Element) => {
    const { left, right, top } = element.getBoundingClientRect();
    if (axis === 'y') return top;
    return isMirrored ? right : left;
  };
  const before = axis === 'x' ? scroller.scrollLeft : scroller.scrollTop;
  const edge = start(scroller) + (isMirrored ? -inset : inset);
  const items = [...(scroller.firstElementChild?.children ?? [])];
  const positions = items.map((item) => before + start(item) - edge);
  return positions.reduce(
    (best, position) => (Math.abs(position - wished) < Math.abs(best - wished) ? position : best),
    positions[0] ?? wished,
  );
}

/** Lets a mouse pull a row or a wheel: most mice can't scroll sideways, and a wheel asks to be turned by hand. */
export function letMousePull(
  scroller: HTMLElement,
  axis: 'x' | 'y',
  gestures: { touchStart(): void; touchEnd(): void },
  signal: AbortSignal,
): void {
  const [place, side] = axis === 'x' ? (['scrollLeft', 'left'] as const) : (['scrollTop', 'top'] as const);
  let from = 0;
  let snaps = false;
  followMouse(
    scroller,
    axis,
    {
      begin() {
        from = scroller[place];
        snaps = getComputedStyle(scroller).scrollSnapType !== 'none';
        gestures.touchStart();
        scroller.style.scrollSnapType = 'none';
        return true;
      },
      move(distance) {
        scroller[place] = from - distance;
      },
      end() {
        gestures.touchEnd();
        if (snaps) {
          const swing = axis === 'x' ? (scroller[place] - from) * SWING : 0;
          const wished = scroller[place] + swing;
          scroller.scroll({ [side]: nearestItem(scroller, axis, wished), behavior: 'smooth' });
        }
        setTimeout(() => Object.assign(scroller.style, { scrollSnapType: '' }), snaps ? SNAP_MS : 0);
      },
    },
    signal,
  );
}
