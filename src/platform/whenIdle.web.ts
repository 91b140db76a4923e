/** Then it runs in any case, in milliseconds. */
const LONGEST = 2000;
/** For browsers that can't tell. */
const PAUSE = 300;

/** The page draws and answers the user first: fetching and running more code, or writing a lot, would hold it up. */
export function whenIdle(job: () => void): () => void {
  if (!('requestIdleCallback' in globalThis)) {
    const timer = setTimeout(job, PAUSE);
    return () => clearTimeout(timer);
  }
  const wait = requestIdleCallback(job, { timeout: LONGEST });
  return () => cancelIdleCallback(wait);
}
