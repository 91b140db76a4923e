const STOPS = 'a[href],button,input,select,textarea,iframe,[tabindex="0"]';

/** Hidden elements don't count: the Tab key skips them. */
const hasStop = (scroller: HTMLElement): boolean =>
  [...scroller.querySelectorAll(STOPS)].some((stop) => stop.getClientRects().length > 0);

/**
 * Lets the Tab key reach a scroll view whose content is longer than itself and has nothing to focus: then the arrow
 * keys scroll it. Returns a function that ends this.
 */
export function keepInKeyboardReach(scroller: HTMLElement): () => void {
  const decide = () => {
    const isLonger =
      scroller.scrollHeight > scroller.clientHeight || scroller.scrollWidth > scroller.clientWidth;
    const isStop = isLonger && !hasStop(scroller);
    // Setting the attribute triggers the observer below, so without this check it would never end.
    if (isStop === scroller.hasAttribute('tabindex')) return;
    if (isStop) scroller.tabIndex = 0;
    else scroller.removeAttribute('tabindex');
  };
  // Also called once with the first sizes.
  const sizes = new ResizeObserver(decide);
  let frame = 0;
  const watch = () => {
    sizes.disconnect();
    sizes.observe(scroller);
    if (scroller.firstElementChild) sizes.observe(scroller.firstElementChild);
  };
  watch();
  // New items may have the same size, but nothing to focus. Observing again calls `decide` after the next layout. If
  // that changes the attribute, observing at once would have the browser report an endless loop of sizes.
  const items = new MutationObserver(() => {
    cancelAnimationFrame(frame);
    frame = requestAnimationFrame(watch);
  });
  items.observe(scroller, { childList: true, subtree: true, attributeFilter: ['tabindex'] });
  return () => {
    cancelAnimationFrame(frame);
    items.disconnect();
    sizes.disconnect();
  };
}
