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
    if (isLonger && !hasStop(scroller)) scroller.tabIndex = 0;
    else scroller.removeAttribute('tabindex');
  };
  // Also tells the first sizes.
  const observer = new ResizeObserver(decide);
  observer.observe(scroller);
  if (scroller.firstElementChild) observer.observe(scroller.firstElementChild);
  return () => observer.disconnect();
}
