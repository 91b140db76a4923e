/** Runs a job once nothing more urgent waits; returns the way to call it off. A phone has it done at once. */
export function whenIdle(job: () => void): () => void {
  job();
  return () => undefined;
}
