/** Milliseconds after which the job runs in any case. */
const LONGEST = 2000;
/** Milliseconds to wait in browsers that can't tell when the page is idle. */
const PAUSE = 300;

/** Runs a job once the page is idle: loading code, or writing a lot, would delay drawing and the answers to touches. */
export function whenIdle(job: () => void): () => void {
  if (!('requestIdleCallback' in globalThis)) {
    const timer = setTimeout(job, PAUSE);
    return () => clearTimeout(timer);
  }
  const wait = requestIdleCallback(job, { timeout: LONGEST });
  return () => cancelIdleCallback(wait);
}
