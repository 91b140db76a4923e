const STOPS = 'a[href],button,input,select,textarea,iframe,[tabindex="0"]';

/** What is away from the page doesn't stop the Tab key. */
const hasStop = (scroller: HTMLElement): boolean =>
  [...scroller.querySelectorAll(STOPS)].some((stop) => stop.getClientRects().length > 0);

/**
 * Lets the Tab key reach a scroll view that is longer than its place and holds nothing to stop at: then the arrow
 * keys scroll it. The returned function ends it.
 */
export function keepInKeyboardReach(scroller: HTMLElement): () => void {
  const decide = () => {
    const isLonger =
      scroller.scrollHeight > scroller.clientHeight || scroller.scrollWidth > scroller.clientWidth;
    const isStop = isLonger && !hasStop(scroller);
    // A change is looked at again.
    if (isStop === scroller.hasAttribute('tabindex')) return;
    if (isStop) scroller.tabIndex = 0;
    else scroller.removeAttribute('tabindex');
  };
  // Also tells the first sizes.
  const sizes = new ResizeObserver(decide);
  const watch = () => {
    sizes.disconnect();
    sizes.observe(scroller);
    if (scroller.firstElementChild) sizes.observe(scroller.firstElementChild);
  };
  watch();
  // Other items may be as large, and no stop. Watched anew, the sizes are told once the page has been laid out.
  const items = new MutationObserver(watch);
  items.observe(scroller, { childList: true, subtree: true, attributeFilter: ['tabindex'] });
  return () => {
    items.disconnect();
    sizes.disconnect();
  };
}
