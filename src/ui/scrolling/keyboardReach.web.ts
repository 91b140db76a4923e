const STOPS = 'a[href],button,input,select,textarea,iframe,[tabindex="0"]';

/**
 * Lets the Tab key reach a scroll view that is longer than its place and holds nothing to stop at: then the arrow
 * keys scroll it. The returned function ends it.
 */
export function keepInKeyboardReach(scroller: HTMLElement): () => void {
  const decide = () => {
    const isLonger =
      scroller.scrollHeight > scroller.clientHeight || scroller.scrollWidth > scroller.clientWidth;
    if (isLonger && !scroller.querySelector(STOPS)) scroller.tabIndex = 0;
    else scroller.removeAttribute('tabindex');
  };
  // Also tells the first sizes.
  const observer = new ResizeObserver(decide);
  observer.observe(scroller);
  if (scroller.firstElementChild) observer.observe(scroller.firstElementChild);
  return () => observer.disconnect();
}
