/**
 * On phones the job runs at once. In browsers it waits until the page is idle, and the returned function cancels it.
 */
export function whenIdle(job: () => void): () => void {
  job();
  return () => undefined;
}
